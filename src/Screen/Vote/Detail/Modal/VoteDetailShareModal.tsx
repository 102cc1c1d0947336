import { VOTE_LOGS } from '@/Model/logs/vote'
import { ShareModalSegment } from '@/Segment/Share/ShareModalSegment'
import { useVoteDetailContext } from '../VoteDetailProvider'

export const VoteDetailShareModal = () => {
  const { voteDetail, setModalVisible } = useVoteDetailContext()
  return (
    <ShareModalSegment
      item={voteDetail}
      setModalVisible={setModalVisible}
      firebaseLogEventOnShare={VOTE_LOGS.detail.share}
    />
  )
}

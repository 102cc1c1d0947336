/*
 * Hands the vote on screen to the shared share segment, together with the setter that hides the
 * modal and the log event for sharing from here.
 */
import { VOTE_LOGS } from '@/Model/logs/vote'
import { ShareModalSegment } from '@/Segment/Share/ShareModalSegment'
import { useVoteDetailContext, useVoteDetailStore } from '../VoteDetailProvider'

export const VoteDetailShareModal = () => {
  const voteDetail = useVoteDetailContext(state => state.voteDetail)
  const { setModalVisible } = useVoteDetailStore().getState()
  return (
    <ShareModalSegment
      item={voteDetail}
      setModalVisible={setModalVisible}
      firebaseLogEventOnShare={VOTE_LOGS.detail.share}
    />
  )
}

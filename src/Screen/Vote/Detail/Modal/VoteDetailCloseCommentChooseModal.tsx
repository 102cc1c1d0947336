/*
 * Lets the author give up choosing a comment and get the spent credit back. A press runs
 * endChoosing through the author provider, whose inProgress locks the card while the request is on
 * its way. The updated vote from the reply goes into the detail store before the credit is
 * refreshed and the toast shown.
 */
import { axiosCloseCommentChoose } from '@/Api/votes'
import { RadiusButtonV2 } from '@/Component/Button'
import { showBlackToast } from '@/Helper/toast'
import { refreshCredit } from '@/Store/Member/creditHistoryStore'
import { findVoteChange } from '@/Store/Vote/findVoteChange'
import { useVoteDetailAuthorContext } from '../VoteDetailAuthorProvider'
import { useVoteDetailStore } from '../VoteDetailProvider'
import { ChoosingCard, choosingButton } from './ChoosingCard'

export const VoteDetailCloseCommentChooseModal = () => {
  const detail = useVoteDetailStore()
  const { voteId, setVoteDetail, setModalVisible } = detail.getState()
  const { inProgress: ending, run } = useVoteDetailAuthorContext()

  const endChoosing = async () => {
    const { modalCount } = detail.getState()
    // The second argument tests a vote for the wanted change: the choosing has ended once
    // supportCommentChoice is off.
    const reply = await axiosCloseCommentChoose(
      voteId,
      findVoteChange(voteId, vote => !vote.supportCommentChoice),
    )
    if (reply) {
      setVoteDetail(reply.updatedVote)
      // What the choosing had cost comes back.
      refreshCredit()
      showBlackToast({ text1: '댓글 채택이 취소되었습니다.' })
    }
    // Reached with or without a reply, so the card closes after a failure too, but only if it is
    // still the modal that the press came from.
    if (detail.getState().modalCount === modalCount) setModalVisible(false)
  }

  return (
    <ChoosingCard
      title="채택하고 싶은 댓글이 없으신가요?"
      content={'채택하고 싶은 댓글이 없는 경우, 댓글 채택을 취소할 수 있습니다.\n사용된 크레딧은 반환됩니다.'}
      sending={ending}
    >
      <RadiusButtonV2
        color="PURPLE"
        priority="SECONDARY"
        text="나중에 하기"
        disabled={ending}
        onPress={() => setModalVisible(false)}
        style={choosingButton}
      />
      <RadiusButtonV2
        color="PURPLE"
        priority="PRIMARY"
        text="채택 취소하기"
        loadingText=""
        loading={ending}
        onPress={() => run(endChoosing)}
        style={choosingButton}
      />
    </ChoosingCard>
  )
}

/*
 * Has the author confirm the choice of the comment held as target in the comment store. A press
 * sends it to the server; the updated vote then goes into the detail store, the credit is
 * refreshed, the comments are loaded anew and the card closes. The busy state comes from the
 * author provider, so it is shared with the card that ends the choosing.
 */
import { axiosChooseVoteComment, axiosChooseVoteReply } from '@/Api/votes'
import { RadiusButtonNew } from '@/Component/Button'
import { showBlackToast } from '@/Helper/toast'
import type { VoteComment } from '@/Model/vote'
import { refreshCredit } from '@/Store/Member/creditHistoryStore'
import { findVoteChange } from '@/Store/Vote/findVoteChange'
import { useVoteDetailAuthorContext } from '../VoteDetailAuthorProvider'
import { useVoteDetailCommentContext, useVoteDetailCommentStore } from '../VoteDetailCommentProvider'
import { useVoteDetailStore } from '../VoteDetailProvider'
import { ChoosingCard, choosingButton } from './ChoosingCard'

const chooseOnServer = (voteId: string, { _id, authorId, parentCommentId }: VoteComment) => {
  // A refusal may be due to another comment, which was chosen on another device.
  const find = findVoteChange(voteId, (vote, wasRefused) => !wasRefused && vote.commentChosen)
  // A parentCommentId marks a reply, which has an endpoint and field names of its own.
  return parentCommentId
    ? axiosChooseVoteReply({ voteId, targetReplyAuthorId: authorId, targetReplyId: _id }, find)
    : axiosChooseVoteComment({ voteId, targetCommentAuthorId: authorId, targetCommentId: _id }, find)
}

export const VoteDetailChooseCommentModal = () => {
  const detail = useVoteDetailStore()
  const { voteId, setVoteDetail, setModalVisible } = detail.getState()
  const targetComment = useVoteDetailCommentContext(state => state.targetComment)
  const { getComments } = useVoteDetailCommentStore().getState()
  const { inProgress: choosing, run } = useVoteDetailAuthorContext()

  const choose = async () => {
    if (!targetComment) return
    // Kept from before the request: when the count differs afterwards, this modal has been closed
    // or replaced meanwhile, and closing would hit the wrong one.
    const { modalCount } = detail.getState()
    const reply = await chooseOnServer(voteId, targetComment)
    if (reply) {
      setVoteDetail(reply.updatedVote)
      // What the choosing had cost comes back.
      refreshCredit()
    }
    // Asks the store and not the reply, so the comments are also loaded when there was no reply
    // but the vote there is marked as chosen. It has to come after setVoteDetail, and the await
    // keeps the card open until the list is up to date.
    if (detail.getState().voteDetail.commentChosen) await getComments()
    if (reply) showBlackToast({ text1: '댓글 채택이 완료되었습니다.' })
    if (detail.getState().modalCount === modalCount) setModalVisible(false)
  }

  return (
    <ChoosingCard
      title="해당 댓글을 채택하시겠어요?"
      content="댓글 채택 시 채택된 톨바너에게 크레딧이 전달되고 사용한 크레딧을 돌려받을 수 있습니다."
      sending={choosing}
    >
      <RadiusButtonNew
        color="PURPLE"
        priority="SECONDARY"
        text="다음에 하기"
        disabled={choosing}
        onPress={() => setModalVisible(false)}
        style={choosingButton}
      />
      <RadiusButtonNew
        color="PURPLE"
        priority="PRIMARY"
        text={choosing ? '' : '채택하기'}
        loading={choosing}
        onPress={() => run(choose)}
        style={choosingButton}
      />
    </ChoosingCard>
  )
}

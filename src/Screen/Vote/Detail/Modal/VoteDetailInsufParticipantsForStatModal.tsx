/*
 * Explains that too few verified members have voted for the statistics and offers to share the
 * vote. The confirm button runs share through useBusy, which gives it its loading state. Sharing
 * doesn't close the card; the cancel button does.
 */
import { RadiusButton } from '@/Component/Button'
import { TitleContentModal } from '@/Component/Modal'
import { tellSharingFailed } from '@/Helper/toast'
import { useBusy } from '@/Helper/useBusy'
import { shareDynamicLink } from '@/Navigation/shareLinks'
import { getShareMessage } from '@/Segment/Share/shareMessage'
import { useVoteDetailContext, useVoteDetailStore } from '../VoteDetailProvider'

/** Sharing the vote brings the members that its statistics still lack. */
export const VoteDetailInsufParticipantsForStatModal = () => {
  const voteDetail = useVoteDetailContext(state => state.voteDetail)
  const { setModalVisible } = useVoteDetailStore().getState()
  const [sharing, run] = useBusy()

  // Returns the promise so that run can tell when the sharing is over. The catch sits at the end
  // of the chain, so a failure goes to tellSharingFailed instead of reaching run as a rejection.
  const share = () =>
    shareDynamicLink({
      destination: { voteId: voteDetail._id },
      message: getShareMessage(voteDetail),
      firebaseLogEventOnSuccess: 'share_vote',
      firebaseLogEventOnCancel: 'stop_share_vote',
    }).catch(tellSharingFailed)

  return (
    <TitleContentModal
      head={false}
      title="👤 앗, 아직 참여자 수가 부족해요!"
      content={'본인 인증 유저의 투표가\n일정 수 이상 필요해요!\n글을 공유하고 표를 모아볼까요?'}
      buttonSymmetric={false}
      LeftButton={<RadiusButton type="PURPLE_CANCEL" text="취소" onPress={() => setModalVisible(false)} />}
      RightButton={
        <RadiusButton
          type="PURPLE_CONFIRM"
          text="투표글 공유하러 가기"
          loading={sharing}
          onPress={() => run(share)}
        />
      }
    />
  )
}

/*
 * Offers to mail the link of a project that is taken part in on a PC. While the request runs, the
 * confirm button is gone and the cancel button shows the progress in its place, so a second
 * request can't be started from here.
 */
import { axiosSendResearchParticipationLink } from '@/Api/researches'
import { RadiusButtonV2 } from '@/Component/Button'
import { TitleModal } from '@/Component/Modal'
import { showBlackToast } from '@/Helper/toast'
import { useBusy } from '@/Helper/useBusy'
import { useIsShown } from '@/Helper/useIsShown'
import { useResearchDetailScreenStore } from '@/Store/Research/researchDetailScreenStore'

export const ResearchDetailSendParticipationLinkModal = () => {
  const researchId = useResearchDetailScreenStore(state => state.researchDetail._id)
  const { setResearchDetailModalVisible } = useResearchDetailScreenStore.getState()
  const isShown = useIsShown()
  const [sending, run] = useBusy()

  const send = () =>
    run(async () => {
      const answer = await axiosSendResearchParticipationLink(researchId)
      // Without an answer the modal stays open, and the link can be asked for again.
      if (!answer) return
      showBlackToast({ text1: answer.message })
      // The toast comes either way, but hiding needs this check: the screen's modals share one
      // visible flag, and a late answer could close another one.
      if (isShown()) setResearchDetailModalVisible(false)
    })

  return (
    <TitleModal
      title={'PC 환경에서 참여 가능한 프로젝트예요.\n참여 가능한 링크를 계정 이메일 주소로 전달할까요?'}
      LeftButton={
        <RadiusButtonV2
          color="BLUE"
          priority="SECONDARY"
          text="취소"
          loadingText="참여 링크 전송하는 중 "
          loading={sending}
          onPress={() => setResearchDetailModalVisible(false)}
        />
      }
      RightButton={
        !sending && <RadiusButtonV2 color="BLUE" priority="PRIMARY" text="링크 받기" onPress={send} />
      }
    />
  )
}

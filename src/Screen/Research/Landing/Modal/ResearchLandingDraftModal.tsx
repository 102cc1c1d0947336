/*
 * Offers the two ways on from an unfinished registration: continue it, or delete the draft and
 * start anew. Both end in `openRegistration`, which opens the same screen; what differs is whether
 * the draft is still there. Starting anew waits for the deletion first.
 */
import { RadiusButtonV3 } from '@/Component/Button'
import { StandardModal } from '@/Component/Modal'
import { moderateScale } from '@/Helper/scale'
import { useBusy } from '@/Helper/useBusy'
import { useIsShown } from '@/Helper/useIsShown'
import { useAppNavigation } from '@/Navigation/navigation'
import { useResearchStore } from '@/Store/Research/researchStore'
import { useResearchLandingContext } from '../ResearchLandingScreenProvider'

const shape = { height: moderateScale(48) }

/** Asks whether an unfinished registration goes on. */
export const ResearchLandingDraftModal = () => {
  const navigation = useAppNavigation()
  const setModalVisible = useResearchLandingContext(state => state.setModalVisible)
  // Asked after the deletion: if the sheet has gone by then, opening the registration would pull
  // the member away from wherever they went.
  const isShown = useIsShown()
  // While the deletion runs, one button shows it and the other is disabled, so the draft cannot be
  // continued halfway through.
  const [deleting, run] = useBusy()

  const openRegistration = () => {
    navigation.navigate('ResearchUploadScreen')
    setModalVisible(false)
  }
  // The registration would still find a draft that is only about to go.
  const startAnew = () =>
    run(async () => {
      await useResearchStore.getState().deleteResearchDraft()
      if (isShown()) openRegistration()
    })

  return (
    <StandardModal
      setModalVisible={setModalVisible}
      header="작성을 진행 중인 프로젝트가 있어요!"
      title="이어서 진행할까요?"
      Buttons={[
        <RadiusButtonV3
          key="new"
          variant="HOLLOW"
          text="새로 등록하기"
          loading={deleting}
          onPress={startAnew}
          style={shape}
        />,
        <RadiusButtonV3
          key="on"
          text="이어하기"
          disabled={deleting}
          onPress={openRegistration}
          style={shape}
        />,
      ]}
    />
  )
}

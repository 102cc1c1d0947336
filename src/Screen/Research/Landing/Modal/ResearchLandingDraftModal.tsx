import { RadiusButtonV3 } from '@/Component/Button'
import { StandardModal } from '@/Component/Modal'
import { moderateScale } from '@/Helper/scale'
import { useAppNavigation } from '@/Navigation/navigation'
import { useResearchStore } from '@/Store/Research/researchStore'
import { useResearchLandingContext } from '../ResearchLandingScreenProvider'

const shape = { height: moderateScale(48) }

/** Asks whether an unfinished registration goes on. */
export const ResearchLandingDraftModal = () => {
  const navigation = useAppNavigation()
  const setModalVisible = useResearchLandingContext(state => state.setModalVisible)

  const openRegistration = () => {
    navigation.navigate('ResearchUploadScreen')
    setModalVisible(false)
  }
  const startAnew = () => {
    useResearchStore.getState().deleteResearchDraft()
    openRegistration()
  }

  return (
    <StandardModal
      setModalVisible={setModalVisible}
      header="작성을 진행 중인 프로젝트가 있어요!"
      title="이어서 진행할까요?"
      Buttons={[
        <RadiusButtonV3 key="new" variant="HOLLOW" text="새로 등록하기" onPress={startAnew} style={shape} />,
        <RadiusButtonV3 key="on" text="이어하기" onPress={openRegistration} style={shape} />,
      ]}
    />
  )
}

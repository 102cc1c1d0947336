/*
 * Explains that a project with participants can't be deleted and closes on confirmation. The
 * condition itself isn't checked here; opening this modal already presumes it.
 */
import { RadiusButton } from '@/Component/Button'
import { TitleContentModal } from '@/Component/Modal'
import { useResearchDetailScreenStore } from '@/Store/Research/researchDetailScreenStore'

export const ResearchDetailUnableToDeleteModal = () => {
  const { setResearchDetailModalVisible } = useResearchDetailScreenStore.getState()
  return (
    <TitleContentModal
      title="프로젝트를 삭제할 수 없습니다"
      content="참여자가 존재하는 프로젝트는 삭제할 수 없습니다"
      LeftButton={
        <RadiusButton
          type="BLUE_CONFIRM"
          styleType="NARROW"
          text="확인"
          onPress={() => setResearchDetailModalVisible(false)}
        />
      }
    />
  )
}

/*
 * Explains that a project can't be edited once it has participants or an hour has passed since
 * upload. The rule is only stated here, and the one button just closes the modal.
 */
import { RadiusButton } from '@/Component/Button'
import { TitleContentModal } from '@/Component/Modal'
import { useResearchDetailScreenStore } from '@/Store/Research/researchDetailScreenStore'

export const ResearchDetailUnableToEditModal = () => {
  const { setResearchDetailModalVisible } = useResearchDetailScreenStore.getState()
  return (
    <TitleContentModal
      title="프로젝트를 수정할 수 없습니다"
      content="참여자가 존재하거나, 업로드 후 1시간이 지난 프로젝트는 수정할 수 없습니다"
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

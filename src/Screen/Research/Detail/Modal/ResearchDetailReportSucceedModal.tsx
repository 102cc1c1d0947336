/*
 * Confirms that the project was reported. The button fetches the store when pressed, so the card
 * subscribes to nothing and just hides the modal.
 */
import { RadiusButton } from '@/Component/Button'
import { TitleModal } from '@/Component/Modal'
import { useResearchDetailScreenStore } from '@/Store/Research/researchDetailScreenStore'

export const ResearchDetailReportSucceedModal = () => (
  <TitleModal
    title="신고되었습니다"
    RightButton={
      <RadiusButton
        type="BLUE_CONFIRM"
        styleType="NARROW"
        text="확인"
        onPress={() => useResearchDetailScreenStore.getState().setResearchDetailModalVisible(false)}
      />
    }
  />
)

/*
 * Confirms that changed answers have arrived. Its one button closes the popup and leaves.
 */
import { RadiusButtonV3 } from '@/Component/Button'
import { StandardPopup } from '@/Component/Modal'
import { useResearchParticipateContext } from '../ResearchParticipateScreenProvider'
import { popupButton } from './resultButton'

export const ResearchParticipateResponseUpdatedPopup = () => {
  const setModalVisible = useResearchParticipateContext(state => state.setModalVisible)
  const leave = useResearchParticipateContext(state => state.leave)
  // Hides the popup before leaving, so that it doesn't stay open over the screen while that goes
  // away.
  const confirm = () => {
    setModalVisible(false)
    leave()
  }
  return (
    <StandardPopup
      setModalVisible={setModalVisible}
      title="응답이 수정되었습니다"
      Buttons={[
        <RadiusButtonV3 key="confirm" color="PURPLE" text="확인" onPress={confirm} style={popupButton} />,
      ]}
    />
  )
}

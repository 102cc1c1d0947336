/*
 * Asks whether to resume, and both buttons work on the screen's store. The later button just hides
 * the modal, while the other calls `goOnToForm` and then opens the participation screen with the
 * project that was open when the card rendered.
 */
import { StyleSheet } from 'react-native'
import { RadiusButtonV3 } from '@/Component/Button'
import { StandardModal } from '@/Component/Modal'
import { moderateScale } from '@/Helper/scale'
import { useAppNavigation } from '@/Navigation/navigation'
import { useResearchDetailScreenStore } from '@/Store/Research/researchDetailScreenStore'

/** Offers to go on with an earlier attempt. */
export const ResearchDetailContinueParticipateModal = () => {
  const navigation = useAppNavigation()
  // A snapshot, not a subscription: `goOn` hands over this very `researchDetail`, even if the
  // store has changed since the last render.
  const { researchDetail, setResearchDetailModalVisible, goOnToForm } =
    useResearchDetailScreenStore.getState()
  const close = () => setResearchDetailModalVisible(false)
  const goOn = () => {
    goOnToForm()
    navigation.navigate('ResearchParticipateScreen', { researchDetail })
  }
  return (
    <StandardModal
      header="이전에 참여하신 이력이 확인되었습니다."
      title="이어서 참여하시겠어요?"
      Buttons={[
        <RadiusButtonV3
          key="later"
          variant="LIGHT"
          text="다음에 하기"
          onPress={close}
          style={styles.button}
        />,
        <RadiusButtonV3 key="goOn" text="이어서 하기" onPress={goOn} style={styles.button} />,
      ]}
      setModalVisible={setResearchDetailModalVisible}
      options={{ force: true }}
    />
  )
}

const styles = StyleSheet.create({ button: { minHeight: moderateScale(48) } })

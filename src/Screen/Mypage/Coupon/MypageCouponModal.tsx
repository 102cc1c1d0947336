/*
 * Confirms a registered coupon and offers the way to the credit history. Visibility and coupon
 * name come from the coupon screen's store, so it must be drawn inside that screen's provider.
 * Both ways out, the button and plain closing, end in clearStates.
 */
import { StyleSheet } from 'react-native'
import { RadiusButtonNew } from '@/Component/Button'
import { BlackBackgroundModal, ModalContentContainer } from '@/Component/Modal'
import { H2 } from '@/Component/Theme/StyledText'
import { moderateScale } from '@/Helper/scale'
import { useAppNavigation } from '@/Navigation/navigation'
import { font } from '@/Resource/font'
import { useCouponScreenState, useCouponScreenStore } from './couponScreenStore'

/** Names the coupon that was taken, and leads to the credit that it brought. */
export const MypageCouponModal = () => {
  const navigation = useAppNavigation()
  const visible = useCouponScreenState(state => state.modalVisible)
  const couponName = useCouponScreenState(state => state.couponName)
  const { setModalVisible, clearStates } = useCouponScreenStore().getState()

  // The modal is closed before the screen is replaced. Since it is a replace and not a navigate,
  // going back from the history doesn't return to the coupon form.
  const showHistory = () => {
    setModalVisible(false)
    navigation.replace('MypageCreditHistoryScreen', {})
    clearStates()
  }

  // A coupon name is put in brackets on a line of its own above the message; without a name the
  // message starts directly.
  return (
    <BlackBackgroundModal
      name="쿠폰 등록 완료"
      modalVisible={visible}
      setModalVisible={setModalVisible}
      onModalHide={clearStates}
    >
      <ModalContentContainer style={styles.card}>
        <H2 style={styles.text}>
          {`${couponName && `[${couponName}]\n`}톨바네 쿠폰이 등록되었습니다!\n등록 내역을 확인해 보시겠어요? `}
        </H2>
        <RadiusButtonNew color="PURPLE" text="등록 내역 확인하기" onPress={showHistory} />
      </ModalContentContainer>
    </BlackBackgroundModal>
  )
}

const styles = StyleSheet.create({
  card: { gap: moderateScale(24), paddingVertical: moderateScale(24) },
  text: { ...font.medium, lineHeight: moderateScale(24), textAlign: 'center' },
})

/*
 * Shows the two required consents of an order and passes the taps on to the order store. They
 * behave differently: the order condition flips on the spot, while the service terms are accepted
 * in the term sheet.
 */
import { StyleSheet, View } from 'react-native'
import { moderateScale } from '@/Helper/scale'
import { Agreement } from '../Agreement'
import { usePaymentOrderContext, usePaymentOrderStore } from '../PaymentOrderScreenProvider'

export const PaymentOrderAgreementSection = () => {
  const store = usePaymentOrderStore()
  const agreeServiceUse = usePaymentOrderContext(state => state.agreeServiceUse)
  const agreeOrderCondition = usePaymentOrderContext(state => state.agreeOrderCondition)
  // Read without subscribing, since only the two flags above have to cause a render.
  const { toggleAgreeServiceUse, toggleAgreeOrderCondition, showModal } = store.getState()

  /** Only who has the terms in view can accept them. */
  const onPressAgreeServiceUse = () => {
    // Taking the consent back needs no terms, so it flips directly. The other way only opens the
    // sheet, and the box here stays empty until the sheet's own box is ticked.
    if (agreeServiceUse) toggleAgreeServiceUse()
    else showModal({ modalType: 'TERM' })
  }
  return (
    <View style={styles.section}>
      <Agreement
        text="(필수) 프로젝트 서비스 사용에 대해 동의합니다."
        checked={agreeServiceUse}
        onPress={onPressAgreeServiceUse}
      />
      <Agreement
        text="(필수) 주문 내용과 위의 유의사항을 확인했으며, 결제 진행에 동의합니다."
        checked={agreeOrderCondition}
        onPress={toggleAgreeOrderCondition}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  section: { paddingVertical: moderateScale(12), paddingHorizontal: moderateScale(16) },
})

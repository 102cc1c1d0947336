import { StyleSheet, Text, TouchableOpacity, View } from 'react-native'
import { CheckBox } from '@/Component/Choice'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'
import { usePaymentOrderContext, usePaymentOrderStore } from '../PaymentOrderScreenProvider'

export const PaymentOrderAgreementSection = () => {
  const store = usePaymentOrderStore()
  const agreeServiceUse = usePaymentOrderContext(state => state.agreeServiceUse)
  const agreeOrderCondition = usePaymentOrderContext(state => state.agreeOrderCondition)
  const { toggleAgreeServiceUse, toggleAgreeOrderCondition, showModal } = store.getState()

  /** Only who has the terms in view can accept them. */
  const onPressAgreeServiceUse = () => {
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

const Agreement = ({ text, checked, onPress }: { text: string; checked: boolean; onPress: () => void }) => (
  <TouchableOpacity
    role="checkbox"
    aria-checked={checked}
    activeOpacity={0.8}
    onPress={onPress}
    style={styles.agreement}
  >
    <CheckBox checked={checked} />
    <Text lineBreakStrategyIOS="hangul-word" style={styles.text}>
      {text}
    </Text>
  </TouchableOpacity>
)

const styles = StyleSheet.create({
  section: { paddingVertical: moderateScale(12), paddingHorizontal: moderateScale(16) },
  agreement: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(10),
    minHeight: moderateScale(48),
  },
  text: {
    flex: 1,
    ...font.medium,
    fontSize: moderateScale(13),
    lineHeight: moderateScale(19),
    color: themeColors().grey.deep,
  },
})

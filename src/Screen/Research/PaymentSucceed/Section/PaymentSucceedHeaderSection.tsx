/*
 * Shows a check mark above a fixed success message, the same for each payment.
 */
import { StyleSheet, Text, View } from 'react-native'
import { CheckSymbol } from '@/Component/Symbol'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'

export const PaymentSucceedHeaderSection = () => (
  <View style={styles.section}>
    <CheckSymbol size={moderateScale(80)} color={blue.main} />
    <Text role="heading" lineBreakStrategyIOS="hangul-word" style={styles.title}>
      프로젝트가 성공적으로 등록되었어요
    </Text>
  </View>
)

const { blue } = themeColors()
/**
 * The bottom margin adds to the gap of 20 that the screen puts between sections, setting the
 * message further apart from the boxes below.
 */
const styles = StyleSheet.create({
  section: { alignItems: 'center', gap: moderateScale(16), marginBottom: moderateScale(12) },
  title: { ...font.bold, fontSize: moderateScale(20), textAlign: 'center', color: blue.text },
})

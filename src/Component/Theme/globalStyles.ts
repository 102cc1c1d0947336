import { StyleSheet } from 'react-native'
import { moderateScale } from '@/Helper/scale'

export const globalTextStyles = StyleSheet.create({
  bold: { fontFamily: 'Pretendard-Bold' },
  semibold: { fontFamily: 'Pretendard-SemiBold' },
  medium: { fontFamily: 'Pretendard-Medium' },
})

export const globalStyles = StyleSheet.create({
  screen__horizontalPadding: { paddingHorizontal: moderateScale(20) },
  authScreen__horizontalPadding: { paddingHorizontal: moderateScale(25) },
  funnelScreen__horizontalPadding: { paddingHorizontal: moderateScale(12) },
})

export const shadowStyles = StyleSheet.create({
  /** The shadow of a card on a light ground. */
  default: { boxShadow: '0 2px 12px rgba(31, 34, 51, 0.08)' },
})

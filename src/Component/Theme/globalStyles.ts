import { StyleSheet } from 'react-native'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'

export const globalTextStyles = StyleSheet.create({
  bold: font.bold,
  semibold: font.semibold,
  medium: font.medium,
})

export const globalStyles = StyleSheet.create({
  screen__horizontalPadding: { paddingHorizontal: moderateScale(20) },
  authScreen__horizontalPadding: { paddingHorizontal: moderateScale(25) },
  funnelScreen__horizontalPadding: { paddingHorizontal: moderateScale(12) },
})

export const shadowStyles = StyleSheet.create({
  /** The shadow of a card on a light ground. */
  default: { boxShadow: '0 2px 12px rgba(31, 34, 51, 0.08)' },
  /** That of a round control which floats over a list. */
  floating: { boxShadow: '0 2px 8px rgba(31, 34, 51, 0.16)' },
})

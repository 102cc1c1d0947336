/*
 * Holds the spacing, headings and dividers that several sections of the payment order share.
 * Colours and scaled sizes are worked out once, when the module loads, and stay fixed from then
 * on.
 */
import { StyleSheet } from 'react-native'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'

const { grey } = themeColors()

export const paymentOrderStyles = StyleSheet.create({
  /** Parts a section from the next one. */
  bottomBorder: { borderBottomWidth: 5, borderBottomColor: '#F3F7FB' },
  section: { paddingVertical: moderateScale(20), paddingHorizontal: moderateScale(16) },
  heading: { ...font.bold, fontSize: moderateScale(16), color: grey.black },
  rule: { height: 1, marginVertical: moderateScale(14), backgroundColor: grey.disabled },
  rows: { gap: moderateScale(12) },
})

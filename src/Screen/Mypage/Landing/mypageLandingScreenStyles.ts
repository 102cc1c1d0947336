/*
 * Builds the landing page's styles once at load; the row wraps, so buttons that don't fit in the
 * width go on to the next line.
 */
import { StyleSheet } from 'react-native'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'

export const mypageLandingScreenStyles = StyleSheet.create({
  /** Ends a group of entries. */
  boundary: {
    paddingBottom: moderateScale(12),
    borderBottomWidth: 6,
    borderBottomColor: themeColors().purple.mild,
  },
  caption: { ...font.medium, color: themeColors().grey.mild },
  row: { flexDirection: 'row', flexWrap: 'wrap' },
})

/*
 * Holds the text and box styles that the sections of the payment-success screen share.
 */
import { StyleSheet } from 'react-native'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'

/**
 * Read once, when the module loads.
 */
const { grey } = themeColors()

/**
 * The font is spread before size and colour, so these win if the font sets them too.
 */
export const succeedStyles = StyleSheet.create({
  box: {
    gap: moderateScale(14),
    padding: moderateScale(16),
    borderWidth: 1,
    borderColor: '#D7E3EF',
    borderRadius: 12,
  },
  rule: { height: 1, backgroundColor: grey.disabled },
  title: { flexShrink: 1, ...font.bold, fontSize: moderateScale(15), color: grey.black },
  label: { ...font.regular, fontSize: moderateScale(13), color: grey.mild },
  value: { flexShrink: 1, ...font.medium, fontSize: moderateScale(14), color: grey.deep },
})

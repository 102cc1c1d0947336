import { StyleSheet } from 'react-native'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'

export const fieldStyles = StyleSheet.create({
  /** Below its label. */
  field: { marginTop: moderateScale(10) },
  /** A short field on the right, with its unit. */
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: moderateScale(8),
    marginTop: moderateScale(10),
  },
  unit: { ...font.medium, fontSize: moderateScale(14), color: themeColors().grey.main },
  /** A hint on the right, below its field. */
  hint: { marginTop: moderateScale(6), textAlign: 'right' },
})

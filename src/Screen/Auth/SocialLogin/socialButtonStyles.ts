import { StyleSheet } from 'react-native'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'

/** A way into the app: an outside account's logo with its label beside it. */
export const socialButtonStyles = StyleSheet.create({
  button: { borderRadius: moderateScale(8) },
  label: {
    marginLeft: moderateScale(8),
    ...font.semibold,
    fontSize: moderateScale(15),
  },
})

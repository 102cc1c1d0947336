import { StyleSheet } from 'react-native'
import { moderateScale } from '@/Helper/scale'

/** A way into the app: an outside account's logo with its label beside it. */
export const socialButtonStyles = StyleSheet.create({
  button: { borderRadius: moderateScale(8) },
  label: {
    marginLeft: moderateScale(8),
    fontFamily: 'Pretendard-SemiBold',
    fontSize: moderateScale(15),
  },
})

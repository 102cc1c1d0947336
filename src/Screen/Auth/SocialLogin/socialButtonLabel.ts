import type { TextStyle } from 'react-native'
import { moderateScale } from '@/Helper/scale'

/** The label beside an outside account's logo. */
export const socialButtonLabel: TextStyle = {
  marginLeft: moderateScale(8),
  fontFamily: 'Pretendard-SemiBold',
  fontSize: moderateScale(15),
}

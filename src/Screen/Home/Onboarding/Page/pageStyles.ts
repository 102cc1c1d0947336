/*
 * Gives the onboarding pages a common look: a white page filling its parent, a large centred
 * title, purple for stressed words, and a padded foot for buttons.
 */
import { StyleSheet } from 'react-native'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'

export const pageStyles = StyleSheet.create({
  page: { flex: 1, backgroundColor: themeColors().grey.white },
  title: {
    ...font.bold,
    fontSize: moderateScale(28),
    lineHeight: moderateScale(40),
    textAlign: 'center',
    color: themeColors().grey.black,
  },
  purple: { color: themeColors().purple.main },
  bottom: { gap: 8, paddingHorizontal: 16, paddingBottom: 16 },
  button: { minHeight: 48 },
})

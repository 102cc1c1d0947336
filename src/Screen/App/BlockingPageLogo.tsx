/*
 * Shows the logo in white at 40% of the available width; the height follows from the logo's own
 * aspect ratio.
 */
import { StyleSheet } from 'react-native'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { Logo } from '@/Resource/Logo'

const { grey } = themeColors()

export const BlockingPageLogo = () => <Logo color={grey.white} style={styles.logo} />

const styles = StyleSheet.create({
  logo: { width: '40%', marginLeft: moderateScale(12), marginBottom: moderateScale(32) },
})

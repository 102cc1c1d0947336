import { StyleSheet } from 'react-native'
import { moderateScale } from '@/Helper/scale'
import { Logo } from '@/Resource/Logo'

export const BlockingPageLogo = () => <Logo color="#FFFFFF" style={styles.logo} />

const styles = StyleSheet.create({
  logo: { width: '40%', marginLeft: moderateScale(12), marginBottom: moderateScale(32) },
})

/*
 * Closes the login page with a pale logo, a thin bar and a link that opens the customer service
 * chat outside the app.
 */
import { StyleSheet, View } from 'react-native'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { AUTH_LOGS } from '@/Model/logs/auth'
import { openKakaoChatURL } from '@/Navigation/outsidePages'
import { Logo } from '@/Resource/Logo'
import { logAccountEvent } from '../../logAccountEvent'
import { TextLink } from '../../TextLink'

export const Footer = () => (
  <View style={styles.footer}>
    <Logo color={grey.unfocused} style={styles.logo} />
    <View style={styles.bar} />
    <TextLink
      text="고객센터"
      onPress={() => {
        logAccountEvent(AUTH_LOGS.login.goto_cs_channel)
        openKakaoChatURL()
      }}
    />
  </View>
)

/**
 * Declared below the component that uses it, which works because Footer reads it only when it
 * renders, after the module has loaded.
 */
const { grey } = themeColors()
/**
 * The automatic top margin takes up the free height of the section, so the footer sits at the
 * bottom of a tall screen and follows the content on a short one.
 */
const styles = StyleSheet.create({
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: moderateScale(12),
    marginTop: 'auto',
    paddingTop: moderateScale(16),
  },
  logo: { width: moderateScale(48) },
  bar: { width: 1, height: moderateScale(12), backgroundColor: '#D9DCE5' },
})

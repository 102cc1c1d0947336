/*
 * Shows the logo and a line of text with a spinner on a full blue page. An absent or empty
 * `message` falls back to the text saying that the payment page is about to open, so a caller
 * passes one just for another kind of wait.
 */
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'
import { Logo } from '@/Resource/Logo'

/** Covers the gateway's page while there is nothing on it for the member. */
export const IamportLoadingScreen = ({ message }: { message?: string }) => (
  <View style={styles.page}>
    <Logo color={grey.white} style={styles.logo} />
    <View role="status" style={styles.row}>
      <Text style={styles.text}>{message || '곧 결제 화면으로 연결됩니다'}</Text>
      <ActivityIndicator color={grey.white} />
    </View>
  </View>
)

/**
 * Read when the module loads, before the component above is first rendered.
 */
const { grey, blue } = themeColors()
const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: blue.main },
  logo: { width: '64%', marginBottom: moderateScale(24) },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(8),
    marginBottom: moderateScale(64),
  },
  text: { ...font.medium, fontSize: moderateScale(17), color: grey.white },
})

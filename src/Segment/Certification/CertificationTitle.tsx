/*
 * Draws a heading of two centred lines, the second a row of the credit symbol and its text, with
 * the heading role on the View around both.
 */
import { StyleSheet, View } from 'react-native'
import { CreditSymbol } from '@/Component/Symbol'
import { H1 } from '@/Component/Theme/StyledText'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'

/** What the first certification earns, as the title of a sheet. */
export const CertificationTitle = () => (
  <View role="heading" style={styles.title}>
    <H1 style={styles.text}>지금 본인인증하고</H1>
    <View style={styles.credit}>
      <CreditSymbol size={24} />
      <H1 style={styles.text}>300 받으세요</H1>
    </View>
  </View>
)

/**
 * The font is spread first, so the size and line height given here win over its own.
 */
const styles = StyleSheet.create({
  title: { alignItems: 'center', marginBottom: moderateScale(16) },
  text: {
    ...font.semibold,
    fontSize: moderateScale(22),
    lineHeight: moderateScale(28),
  },
  credit: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(2) },
})

/*
 * Draws a padded block with a thin line under it around a text from its caller, and on iOS breaks
 * lines between Korean words rather than within them.
 */
import { StyleSheet, Text, View } from 'react-native'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'

/** What a page of the wizard is about. */
export const Description = ({ text }: { text: string }) => (
  <View style={styles.block}>
    <Text lineBreakStrategyIOS="hangul-word" style={styles.text}>
      {text}
    </Text>
  </View>
)

/**
 * Padding and letters scale with the screen, while the line keeps its width of 1.
 */
const styles = StyleSheet.create({
  block: { padding: moderateScale(16), borderBottomWidth: 1, borderBottomColor: '#EDF5FD' },
  text: {
    ...font.regular,
    fontSize: moderateScale(13),
    lineHeight: moderateScale(20),
    color: themeColors().grey.main,
  },
})

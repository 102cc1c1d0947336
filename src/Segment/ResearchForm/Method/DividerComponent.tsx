/*
 * Draws a horizontal rule as the bottom border of an empty inner view; the caller's style comes
 * last on the container, so it can override the full width.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'

/** The thick line between the parts of a long form. */
export const DividerComponent = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.container, style]}>
    <View style={styles.line} />
  </View>
)

const styles = StyleSheet.create({
  container: { width: '100%' },
  line: { borderBottomWidth: moderateScale(4), borderBottomColor: themeColors().blue.mild },
})

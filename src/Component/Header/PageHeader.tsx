/*
 * Shows a heading on a tinted block, with a caller's style applied over the block's own.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'

/** The title block of a wizard's page. */
export const PageHeader = ({ text, style }: { text: string; style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.block, style]}>
    <Text role="heading" style={styles.text}>
      {text}
    </Text>
  </View>
)

/**
 * Has to stand before the styles, which read it while the module loads. The component above may
 * use both, because it runs only at render.
 */
const { blue } = themeColors()
const styles = StyleSheet.create({
  block: {
    paddingVertical: moderateScale(12),
    paddingHorizontal: moderateScale(16),
    backgroundColor: blue.mild,
  },
  text: { ...font.bold, fontSize: moderateScale(16), color: blue.main },
})

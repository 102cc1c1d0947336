import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'

const { red, blue, purple, grey } = themeColors()
const colors = { RED: red.warning, BLUE: blue.text, PURPLE: purple.text, GREY: grey.main }

interface Props {
  text?: string
  visible?: boolean
  color?: keyof typeof colors
  style?: StyleProp<TextStyle>
}

/** The hint or warning under a field. It keeps its room while it is hidden, so the form below doesn't move. */
export const TextInputSubText = ({ text = ' ', visible = false, color = 'RED', style }: Props) => (
  <Text
    aria-hidden={!visible}
    aria-live="polite"
    // Android doesn't know the other name on a text.
    accessibilityLiveRegion="polite"
    style={[styles.text, { color: colors[color], opacity: visible ? 1 : 0 }, style]}
  >
    {text}
  </Text>
)

const styles = StyleSheet.create({
  text: { marginTop: moderateScale(4), ...font.regular, fontSize: moderateScale(11) },
})

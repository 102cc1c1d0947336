import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { H2 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'

interface Props {
  text?: string
  /** The underlined words behind the text. */
  link?: string
  onPress: () => void
  style?: StyleProp<ViewStyle>
}

/** A line to press, as high as a finger. */
export const TextLink = ({ text, link, onPress, style }: Props) => (
  <Pressable role="link" onPress={onPress} style={[styles.area, style]}>
    <H2 style={styles.text}>
      {text}
      <H2 style={styles.link}>{link}</H2>
    </H2>
  </Pressable>
)

const { grey } = themeColors()
const styles = StyleSheet.create({
  area: { alignSelf: 'center', justifyContent: 'center', minHeight: moderateScale(44) },
  text: { color: grey.mild, textAlign: 'center' },
  link: { ...font.semibold, color: grey.deep, textDecorationLine: 'underline' },
})

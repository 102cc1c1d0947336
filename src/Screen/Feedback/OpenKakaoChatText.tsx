import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native'
import { themeColors } from '@/Component/Theme/theme'
import { openKakaoChatURL } from '@/Navigation/outsidePages'
import { font } from '@/Resource/font'

interface Props {
  text: string
  style?: StyleProp<TextStyle>
  /** Runs once the chat was opened. */
  additionalAction?: () => void
}

/** Words within a text that lead to the customer centre's chat. */
export const OpenKakaoChatText = ({ text, style, additionalAction }: Props) => (
  <Text
    role="link"
    onPress={() => {
      openKakaoChatURL()
      additionalAction?.()
    }}
    style={[styles.link, style]}
  >
    {text}
  </Text>
)

const styles = StyleSheet.create({
  link: { ...font.medium, color: themeColors().blue.text, textDecorationLine: 'underline' },
})

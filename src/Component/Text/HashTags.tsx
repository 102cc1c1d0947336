/*
 * Joins the tags into a single text, so that they wrap like words: 'a' and 'b' become '#a  #b'.
 * Tags come without their own '#', and an empty list gives an empty text.
 */
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native'
import { DetailText } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { font } from '@/Resource/font'

interface Props {
  tags: string[]
  style?: StyleProp<TextStyle>
}

export const HashTags = ({ tags, style }: Props) => (
  <DetailText style={[styles.tags, style]}>{tags.map(tag => `#${tag}`).join('  ')}</DetailText>
)

const styles = StyleSheet.create({
  tags: { color: themeColors().blue.main, ...font.bold },
})

/*
 * Draws a section's title as a heading in semibold purple. The caller's style stands last in the
 * array, so it wins over both.
 */
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native'
import { H2 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { font } from '@/Resource/font'

const { purple } = themeColors()

interface Props {
  title: string
  style?: StyleProp<TextStyle>
}

export const HomeLandingSectionHeader = ({ title, style }: Props) => (
  <H2 role="heading" style={[styles.title, style]}>
    {title}
  </H2>
)

const styles = StyleSheet.create({ title: { ...font.semibold, color: purple.main } })

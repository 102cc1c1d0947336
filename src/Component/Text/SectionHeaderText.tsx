/*
 * Shows a section's title as an `H1`, bold unless `bold` is false; the caller's style is applied
 * last.
 */
import type { StyleProp, TextStyle } from 'react-native'
import { H1 } from '@/Component/Theme/StyledText'
import { font } from '@/Resource/font'

interface Props {
  title: string
  bold?: boolean
  style?: StyleProp<TextStyle>
}

export const SectionHeaderText = ({ title, bold = true, style }: Props) => (
  <H1 style={[bold && { ...font.bold }, style]}>{title}</H1>
)

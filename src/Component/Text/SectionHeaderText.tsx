import type { StyleProp, TextStyle } from 'react-native'
import { H1 } from '@/Component/Theme/StyledText'

interface Props {
  title: string
  bold?: boolean
  style?: StyleProp<TextStyle>
}

export const SectionHeaderText = ({ title, bold = true, style }: Props) => (
  <H1 style={[bold && { fontFamily: 'Pretendard-Bold' }, style]}>{title}</H1>
)

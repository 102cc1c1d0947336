import { type StyleProp, StyleSheet, type TextStyle } from 'react-native'
import { H2 } from '@/Component/Theme/StyledText'
import { font } from '@/Resource/font'

interface Props {
  title: string
  style?: StyleProp<TextStyle>
}

export const HomeLandingSectionHeader = ({ title, style }: Props) => (
  <H2 role="heading" style={[styles.title, style]}>
    {title}
  </H2>
)

const styles = StyleSheet.create({ title: { ...font.semibold, color: '#654CF0' } })

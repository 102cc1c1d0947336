/*
 * Renders a bold text in deep purple, its size of 22 passed through `moderateScale`. The caller's
 * style comes last in the list and wins over these.
 */
import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'

interface Props {
  text: string
  style?: StyleProp<TextStyle>
}

/** The large page title of the account pages. */
export const MypageFunctionText = ({ text, style }: Props) => (
  <Text style={[styles.title, style]}>{text}</Text>
)

const styles = StyleSheet.create({
  title: { color: themeColors().purple.deep, ...font.bold, fontSize: moderateScale(22) },
})

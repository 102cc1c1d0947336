/*
 * Shows a short text on a rounded pill, in blue or grey. A look is split in two: its background
 * goes to the view and its colour to the text. The caller's style reaches the text alone and can
 * override the colour, but not the pill.
 */
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native'
import { DetailText } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'

const { blue, grey } = themeColors()
const looks = {
  BLUE: { backgroundColor: blue.pastel, color: blue.text },
  GREY: { backgroundColor: '#eeeeee', color: grey.mild },
}

interface Props {
  content: string
  type: keyof typeof looks
  style?: StyleProp<TextStyle>
}

export const Chip = ({ content, type, style }: Props) => {
  const { backgroundColor, color } = looks[type]
  return (
    <View style={[styles.pill, { backgroundColor }]}>
      <DetailText style={[{ color }, style]}>{content}</DetailText>
    </View>
  )
}

const styles = StyleSheet.create({
  pill: { borderRadius: 100, paddingVertical: moderateScale(3), paddingHorizontal: moderateScale(10) },
})

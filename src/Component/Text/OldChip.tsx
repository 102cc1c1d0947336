/*
 * Shows a text that is its own pill: padding, background and colour all sit on the text, without a
 * view around it. The caller's style comes last and can therefore change the whole chip, unlike in
 * `Chip`.
 */
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native'
import { DetailText } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'

const chip = (color: string, backgroundColor: string, vertical: number, horizontal: number) => ({
  color,
  backgroundColor,
  paddingVertical: moderateScale(vertical),
  paddingHorizontal: moderateScale(horizontal),
})

const { blue, grey } = themeColors()
const looks = StyleSheet.create({
  PARTNER_TYPE: chip(blue.text, blue.pastel, 3, 10),
  RESEARCH_TYPE: chip('white', '#444444', 10, 15),
  PARTNER_NEW_RESEARCH: chip(blue.text, blue.pastel, 8, 12),
  CREDIT_AVAILABLE: chip(blue.text, blue.pastel, 3, 10),
  CREDIT_UNAVAILABLE: chip(grey.mild, '#eeeeee', 3, 10),
})

interface Props {
  content: string
  type: keyof typeof looks
  style?: StyleProp<TextStyle>
}

/**
 * A `type` from outside the checked code may have no look; then nothing is drawn.
 */
export const OldChip = ({ content, type, style }: Props) =>
  looks[type] ? <DetailText style={[styles.pill, looks[type], style]}>{content}</DetailText> : null

/**
 * iOS clips a text's background to the round corners only with `overflow: 'hidden'`.
 */
const styles = StyleSheet.create({
  pill: { borderRadius: 100, ...font.bold, overflow: 'hidden' },
})

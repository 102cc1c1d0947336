/*
 * Lays out a title and its value on one line, with an optional picture between them. The amount
 * row builds on it: it formats a number with the won sign and shows an amount that is undefined as
 * 0.
 */
import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { toLocaleString } from '@/Helper/text'
import { font } from '@/Resource/font'

interface Looks {
  titleStyle?: StyleProp<TextStyle>
  valueStyle?: StyleProp<TextStyle>
}

interface Props extends Looks {
  title: string
  /**
   * Text ready for display; the row formats nothing.
   */
  value: string
  /** Stands in front of the value. */
  picture?: ReactNode
}

/**
 * The title takes the free width and so pushes the rest to the right edge. The caller's styles
 * come last and win over the defaults.
 */
export const InfoRow = ({ title, value, picture, titleStyle, valueStyle }: Props) => (
  <View style={styles.row}>
    <Text lineBreakStrategyIOS="hangul-word" style={[styles.title, titleStyle]}>
      {title}
    </Text>
    {picture}
    <Text style={[styles.value, valueStyle]}>{value}</Text>
  </View>
)

/** One line of a price, in won. */
export const AmountRow = ({ amount = 0, ...row }: Looks & { title: string; amount?: number }) => (
  <InfoRow value={`${toLocaleString(amount)} 원`} {...row} />
)

const { grey } = themeColors()
/**
 * Digits of equal width keep amounts in line from row to row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(8) },
  title: { flex: 1, ...font.regular, fontSize: moderateScale(13), color: grey.mild },
  value: {
    ...font.medium,
    fontSize: moderateScale(14),
    fontVariant: ['tabular-nums'],
    color: grey.deep,
  },
})

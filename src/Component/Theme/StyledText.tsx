// The texts of older screens and most of the kit.
import { StyleSheet, Text, type TextProps } from 'react-native'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'

/**
 * Called once per exported component at module load, so the scaled size and its stylesheet are
 * made a single time and shared by all renders.
 */
const textOf = (size: number, typeface = font.regular) => {
  const { base } = StyleSheet.create({
    base: { ...typeface, fontSize: moderateScale(size), color: '#000000' },
  })
  // The caller's `style` stands last and wins over the base; `props` can likewise replace the line
  // break strategy.
  return ({ style, ...props }: TextProps) => (
    <Text lineBreakStrategyIOS="hangul-word" {...props} style={[base, style]} />
  )
}

export const H1 = textOf(15)
export const H2 = textOf(14)
export const H3 = textOf(13)
export const H4 = textOf(12)
export const BodyText = textOf(11)
export const DetailText = textOf(10)
export const SmallText = textOf(9)
export const ScreenHeader__TitleText = textOf(15, font.bold)

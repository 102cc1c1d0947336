// The texts that newer screens use with style objects. `H1` and `H3` take further settings of the platform's text in `props`.
import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, Text, type TextProps, type TextStyle } from 'react-native'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'

interface PlainTextProps {
  children?: ReactNode
  style?: StyleProp<TextStyle>
}

interface AdjustableTextProps extends PlainTextProps {
  props?: TextProps
}

const textOf = (size: number) => {
  const { base } = StyleSheet.create({
    base: { ...font.medium, fontSize: moderateScale(size), color: '#000000' },
  })
  return ({ children, style, props }: AdjustableTextProps) => (
    <Text lineBreakStrategyIOS="hangul-word" style={[base, style]} {...props}>
      {children}
    </Text>
  )
}

const fixedTextOf = (size: number) => {
  const Member = textOf(size)
  return ({ children, style }: PlainTextProps) => <Member style={style}>{children}</Member>
}

export const H1 = textOf(15)
export const H2 = fixedTextOf(14)
export const H3 = textOf(13)
export const H4 = fixedTextOf(12)

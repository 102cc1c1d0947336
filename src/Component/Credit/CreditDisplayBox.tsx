/*
 * Shows an amount of credit as a rounded chip with a symbol, and makes a button of it only when
 * there is something to press. One of two looks gives the colours of symbol, text and ground.
 */
import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native'
import { CreditSymbol } from '@/Component/Symbol'
import { H2 } from '@/Component/Theme/PlainText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { toLocaleString } from '@/Helper/text'
import { font } from '@/Resource/font'

interface Props {
  credit: number
  noBackgroundColor?: boolean
  /** Grey in place of orange. */
  blackColor?: boolean
  /** Drawn behind the amount. */
  RightComponents?: ReactNode
  style?: StyleProp<ViewStyle>
  onPress?: () => void
}

/** The chip that stands wherever credit is offered. */
export const CreditDisplayBox = ({
  credit,
  noBackgroundColor = false,
  blackColor = false,
  RightComponents,
  style,
  onPress,
}: Props) => {
  const look = blackColor ? looks.grey : looks.orange
  // The caller's `style` is last, so it can replace the ground colour too.
  const box = [styles.box, !noBackgroundColor && { backgroundColor: look.ground }, style]
  const content = (
    <>
      <CreditSymbol size={20} color={look.symbol} />
      <H2 style={[styles.amount, { color: look.text }]}>{toLocaleString(credit)}</H2>
      {RightComponents}
    </>
  )
  // Without a handler it is a plain view, so a screen reader isn't told of a button that does
  // nothing.
  if (!onPress) return <View style={box}>{content}</View>
  // The handler is called without the press event, and an `activeOpacity` of 1 keeps the chip from
  // fading.
  return (
    <TouchableOpacity role="button" activeOpacity={1} onPress={() => onPress()} style={box}>
      {content}
    </TouchableOpacity>
  )
}

/**
 * Read only while drawing, so it may stand below the component.
 */
const looks = {
  orange: { symbol: '#ff8f1f', text: themeColors().orange.text, ground: '#fef5ed' },
  grey: { symbol: '#5D5F6D', text: '#5D5F6D', ground: '#F3F6FB' },
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(4),
    padding: moderateScale(8),
    borderRadius: 8,
  },
  amount: { ...font.semibold },
})

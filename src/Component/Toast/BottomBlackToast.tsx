/*
 * Draws a dark, nearly opaque bar with a bold, centred text and, before it, whatever element
 * `renderLeadingIcon` returns. It holds no state and leaves it to its caller when the bar comes
 * and goes.
 */
import type { ReactElement } from 'react'
import { StyleSheet, View } from 'react-native'
import { H4 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'

interface Props {
  text1?: string
  renderLeadingIcon?: () => ReactElement
}

/**
 * Without `renderLeadingIcon` not even a wrapper is drawn, so the text alone is centred.
 */
export const BottomBlackToast = ({ text1, renderLeadingIcon }: Props) => (
  <View style={styles.BlackToast__Container}>
    {renderLeadingIcon && <View>{renderLeadingIcon()}</View>}
    <H4 style={styles.BlackToast__Text}>{text1}</H4>
  </View>
)

const styles = StyleSheet.create({
  BlackToast__Container: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    width: '92%',
    padding: moderateScale(16),
    borderRadius: 12,
    backgroundColor: 'rgba(51, 51, 51, 0.95)',
  },
  BlackToast__Text: {
    flexShrink: 1,
    ...font.bold,
    color: themeColors().grey.white,
    textAlign: 'center',
  },
})

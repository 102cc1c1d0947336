import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { TapGuard } from './Overlay'
import { useHold } from './useHold'

const { grey } = themeColors()

interface Props {
  children?: ReactNode
  /** A yes that can't be taken back, such as one that costs credit, has no answer yet: nothing closes the card meanwhile. */
  sending?: boolean
  style?: StyleProp<ViewStyle>
}

/** The white card for a `BlackBackgroundModal`. */
export const ModalContentContainer = ({ children, sending = false, style }: Props) => {
  useHold(sending)
  // The card's own lower edge would win over it.
  const { paddingVertical } = StyleSheet.flatten(style) ?? {}
  const lowerEdge = paddingVertical !== undefined && { paddingBottom: paddingVertical }
  return <TapGuard style={[styles.card, lowerEdge, style]}>{children}</TapGuard>
}

const styles = StyleSheet.create({
  card: {
    width: '80%',
    padding: moderateScale(20),
    paddingBottom: moderateScale(10),
    borderRadius: 12,
    backgroundColor: grey.white,
  },
})

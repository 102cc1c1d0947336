import type { ReactNode } from 'react'
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'

interface Props {
  children?: ReactNode
  style?: StyleProp<ViewStyle>
}

/** The dim ground of a modal. A tap that nothing on it takes presses it. */
export const Overlay = ({ children, style, onPress }: Props & { onPress?: () => void }) => (
  <Pressable accessible={false} tabIndex={-1} onPress={() => onPress?.()} style={[styles.overlay, style]}>
    {children}
  </Pressable>
)

/** Keeps the taps on its content from the overlay. */
export const TapGuard = ({ children, style }: Props) => (
  <Pressable accessible={false} tabIndex={-1} style={[styles.guard, style]}>
    {children}
  </Pressable>
)

const styles = StyleSheet.create({
  overlay: {
    position: 'relative',
    flex: 1,
    outlineStyle: 'solid',
    outlineWidth: 0,
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
    cursor: 'auto',
  },
  guard: { outlineStyle: 'solid', outlineWidth: 0, cursor: 'auto' },
})

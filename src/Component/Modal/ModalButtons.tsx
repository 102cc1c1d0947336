/*
 * Stretches over the width of its parent and wraps each button in a view of its own, so that a
 * button's own style needn't know about the layout. Children.map gives the wrappers their keys.
 */
import { Children, type ReactElement } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

interface Props {
  Buttons: ReactElement[]
  /**
   * Left out, each wrapper has flex 1: two buttons get half each of what the gap of 10 leaves.
   */
  vertical?: boolean
  style?: StyleProp<ViewStyle>
}

/** Buttons side by side with equal shares, or below each other. */
export const ModalButtons = ({ Buttons, vertical = false, style }: Props) => (
  <View style={[styles.buttons, !vertical && styles.row, style]}>
    {Children.map(Buttons, button => (
      <View style={!vertical && styles.share}>{button}</View>
    ))}
  </View>
)

const styles = StyleSheet.create({
  buttons: { alignSelf: 'stretch', gap: 10 },
  row: { flexDirection: 'row' },
  share: { flex: 1 },
})

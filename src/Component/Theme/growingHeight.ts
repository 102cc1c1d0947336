import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'

/** The designed height of a box that grows with its text. A height of the caller's own `style` stands in its place. */
export const growingHeight = (height: number, style: StyleProp<ViewStyle>): ViewStyle | undefined =>
  StyleSheet.flatten(style)?.height === undefined ? { minHeight: height } : undefined

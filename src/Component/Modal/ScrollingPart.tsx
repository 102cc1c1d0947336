import type { ComponentPropsWithRef } from 'react'
import { ScrollView, StyleSheet } from 'react-native'

/** The part of a card that scrolls where a small phone has no room for all of it. The card has a `maxHeight`. */
export const ScrollingPart = ({ style, ...props }: ComponentPropsWithRef<typeof ScrollView>) => (
  <ScrollView alwaysBounceVertical={false} {...props} style={[styles.part, style]} />
)

const styles = StyleSheet.create({ part: { flexGrow: 0, flexShrink: 1 } })

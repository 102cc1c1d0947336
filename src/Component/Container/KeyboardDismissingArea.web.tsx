import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

/** Fills the free room. The browser itself takes the focus from a field when a tap goes beside it. */
export const KeyboardDismissingArea = ({ children }: { children: ReactNode }) => (
  <View style={styles.area}>{children}</View>
)

const styles = StyleSheet.create({ area: { flex: 1 } })

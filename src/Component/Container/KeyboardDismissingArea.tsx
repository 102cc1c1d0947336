import type { ReactNode } from 'react'
import { StyleSheet, TouchableWithoutFeedback, View } from 'react-native'
import { keyboard } from '@/Device/keyboard'

/** Fills the free room. A tap that nothing inside takes puts the keyboard away. */
export const KeyboardDismissingArea = ({ children }: { children: ReactNode }) => (
  <TouchableWithoutFeedback accessible={false} onPress={() => keyboard.dismiss()}>
    <View style={styles.area}>{children}</View>
  </TouchableWithoutFeedback>
)

const styles = StyleSheet.create({ area: { flex: 1 } })

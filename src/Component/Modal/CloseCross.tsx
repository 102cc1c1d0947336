/*
 * Hands a press on the cross to its owner and closes nothing itself; the label names the bare
 * symbol for screen readers.
 */
import { Pressable, StyleSheet } from 'react-native'
import { XSymbol } from '@/Component/Symbol'
import { touchArea } from '@/Component/Theme/touchArea'

export const CloseCross = ({ onPress }: { onPress: () => void }) => (
  <Pressable accessibilityRole="button" accessibilityLabel="닫기" onPress={onPress} style={styles.area}>
    <XSymbol size={16} color="#000000" />
  </Pressable>
)

const styles = StyleSheet.create({ area: touchArea(32) })

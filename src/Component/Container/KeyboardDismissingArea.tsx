import { Pressable, StyleSheet } from 'react-native'
import { keyboard } from '@/Device/keyboard'

/**
 * Lies behind its siblings, over the whole of their parent: a tap beside them puts the keyboard away. Around them it
 * would take the touches of whatever scrolls there.
 */
export const KeyboardDismissingArea = () => (
  <Pressable accessible={false} onPress={() => keyboard.dismiss()} style={StyleSheet.absoluteFill} />
)

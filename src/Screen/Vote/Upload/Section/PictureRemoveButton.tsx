/*
 * Draws a small cross that a picture tile lays over itself. The caller owns the removal and the
 * spoken label.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native'
import { XSymbol } from '@/Component/Symbol'

interface Props {
  label: string
  disabled: boolean
  onPress: () => void
}

/** Lies over a picture's upper right corner. */
export const PictureRemoveButton = ({ label, disabled, onPress }: Props) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={label}
    disabled={disabled}
    onPress={onPress}
    style={styles.area}
  >
    <View style={styles.disc}>
      <XSymbol size={8} />
    </View>
  </TouchableOpacity>
)

/**
 * The touch area is 40 wide for a finger, while the visible disc is 20 and sits 4 from the corner.
 * Its position counts from the parent tile.
 */
const styles = StyleSheet.create({
  area: { position: 'absolute', top: 0, right: 0, width: 40, height: 40, alignItems: 'flex-end', padding: 4 },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 20,
    height: 20,
    borderRadius: 10,
    backgroundColor: 'rgba(20, 22, 31, 0.72)',
  },
})

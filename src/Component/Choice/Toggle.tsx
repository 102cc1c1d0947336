/*
 * Draws a switch that keeps no state: a press hands the opposite of `value` to `onChange`, and the
 * thumb moves only once the caller passes the new value back.
 */
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { themeColors } from '@/Component/Theme/theme'

interface Props {
  /** What a screen reader calls it. */
  label: string
  value: boolean
  onChange: (value: boolean) => void
  disabled?: boolean
  style?: StyleProp<ViewStyle>
}

/** A switch, on or off. */
export const Toggle = ({ label, value, onChange, disabled = false, style }: Props) => (
  <Pressable
    role="switch"
    aria-label={label}
    aria-checked={value}
    disabled={disabled}
    onPress={() => onChange(!value)}
    style={[styles.area, style]}
  >
    <View style={[styles.track, value && styles.on, disabled && styles.disabled]}>
      <View style={styles.thumb} />
    </View>
  </Pressable>
)

const { grey, purple } = themeColors()
/**
 * The thumb moves by alignment alone: the track is 46 wide with 3 of padding on each side, which
 * leaves 40 for a thumb of 20. The area is larger than the track, so a press just beside it counts
 * too.
 */
const styles = StyleSheet.create({
  area: { alignItems: 'flex-end', justifyContent: 'center', minWidth: 48, height: 44 },
  track: {
    flexDirection: 'row',
    width: 46,
    height: 26,
    padding: 3,
    borderRadius: 13,
    backgroundColor: grey.unfocused,
  },
  on: { justifyContent: 'flex-end', backgroundColor: purple.main },
  disabled: { opacity: 0.5 },
  thumb: {
    width: 20,
    height: 20,
    borderRadius: 10,
    backgroundColor: grey.white,
    boxShadow: '0 1px 3px rgba(31, 34, 51, 0.3)',
  },
})

import { StyleSheet, TouchableOpacity, type TouchableOpacityProps } from 'react-native'

interface Props extends TouchableOpacityProps {
  /** A busy button neither fades nor passes presses on. */
  busy?: boolean
  loading?: boolean
}

/** What all rounded buttons stand on: a row with centred content that fades under a finger. */
export const ButtonArea = ({ onPress, busy = false, loading = false, style, ...props }: Props) => (
  <TouchableOpacity
    accessibilityRole="button"
    aria-disabled={busy}
    aria-busy={loading}
    activeOpacity={busy ? 1 : 0.8}
    onPress={busy ? undefined : onPress}
    style={[styles.row, style]}
    {...props}
  />
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
})

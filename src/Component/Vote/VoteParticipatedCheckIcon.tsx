/*
 * Draws a check mark in the middle of a thin circle. Colour and mark are the same in both states,
 * so the outline alone tells them apart.
 */
import { StyleSheet, View } from 'react-native'
import { CheckSymbolOld } from '@/Component/Symbol'
import { themeColors } from '@/Component/Theme/theme'

interface Props {
  /**
   * The circle's side; the mark takes five eighths of it, rounded down: 16 gives 10, 20 gives 12.
   */
  size?: number
  participated: boolean
}

/** Solid for a vote that the member took part in, dashed for any other. */
export const VoteParticipatedCheckIcon = ({ size = 16, participated }: Props) => (
  <View
    style={[
      styles.circle,
      { width: size, height: size, borderRadius: size, borderStyle: participated ? 'solid' : 'dashed' },
    ]}
  >
    <CheckSymbolOld size={Math.floor((size * 5) / 8)} color={themeColors().purple.deep} strokeWidth={1} />
  </View>
)

const styles = StyleSheet.create({
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.1,
    borderColor: themeColors().purple.deep,
  },
})

import { ScrollView, StyleSheet } from 'react-native'
import { useLater } from '../Later'
import { type DayStripProps, stripStyle } from './stripParts'

/**
 * Days in one row, which opens at its right end and leads into the past. What overflows to the left begins there by itself:
 * scrolling it there would lay out the whole page in the middle of the first drawing. The days out of sight come later.
 */
export const DayStrip = ({ days, dayWidth, width }: DayStripProps) => {
  const hasAll = useLater()
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.toTheLeft}
      contentContainerStyle={stripStyle}
    >
      {hasAll ? days : days.slice(-Math.ceil(width / dayWidth) - 1)}
    </ScrollView>
  )
}

const styles = StyleSheet.create({ toTheLeft: { flexDirection: 'row-reverse' } })

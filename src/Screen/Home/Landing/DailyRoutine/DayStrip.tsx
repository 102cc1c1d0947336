import { ScrollView } from 'react-native'
import { type DayStripProps, SIDE, stripStyle } from './stripParts'

/** Days in one row, which opens at its right end and leads into the past. */
export const DayStrip = ({ days, dayWidth, width }: DayStripProps) => (
  <ScrollView
    // Today would stay beyond the right end of a window that has become narrower.
    key={width}
    horizontal
    showsHorizontalScrollIndicator={false}
    contentOffset={{ x: days.length * dayWidth + 2 * SIDE - width, y: 0 }}
    contentContainerStyle={stripStyle}
  >
    {days}
  </ScrollView>
)

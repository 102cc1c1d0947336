import { ScrollView } from 'react-native'
import { deviceWidth } from '@/Helper/scale'
import { type DayStripProps, SIDE, stripStyle } from './stripParts'

/** Days in one row, which opens at its right end and leads into the past. */
export const DayStrip = ({ days, dayWidth }: DayStripProps) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    contentOffset={{ x: days.length * dayWidth + 2 * SIDE - deviceWidth, y: 0 }}
    contentContainerStyle={stripStyle}
  >
    {days}
  </ScrollView>
)

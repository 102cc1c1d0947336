/*
 * Shows a strip of days that ends shortly after today. The component takes the member's records
 * from the stores, lets getDailyRoutineCalendarDayInfos judge each date, and hands DayStrip one
 * labelled cell for each day.
 */
import { StyleSheet, View } from 'react-native'
import { H4 } from '@/Component/Theme/PlainText'
import { useWindowWidth } from '@/Device/windowSize'
import { getUnifiedDateString } from '@/Helper/serviceDay'
import { useDailyContentState } from '@/Store/dailyContentState'
import { useCreditHistoryStore } from '@/Store/Member/creditHistoryStore'
import { useOperationStore } from '@/Store/operationStore'
import { addDays, getWeekdayText } from './calendarDates'
import { DailyRoutineCalendarDay } from './DailyRoutineCalendarDay'
import { DayStrip } from './DayStrip'
import { getDailyRoutineCalendarDayInfos } from './routineDayInfos'

/**
 * Places 0 to 29 run from three days ahead back to 26 days ago.
 */
const DAYS = 30
const COMING_DAYS = 3

/** The days around today, and the way into the past. */
export const WeeklyCalendar = ({ dayLeftToNext7Day }: { dayLeftToNext7Day: number }) => {
  const creditHistories = useCreditHistoryStore(state => state.creditHistories)
  const dailyAccomplishments = useOperationStore(state => state.dailyAccomplishments)
  const { remainedContents } = useDailyContentState()
  const today = getUnifiedDateString()
  const width = useWindowWidth()
  // Seven days take 21 of 22 parts of the width: 390 gives days of 53, which fill 371 and leave
  // 19.
  const dayWidth = Math.floor((width / 22) * 3)
  // The dates go in newest first, so connectPrevDate speaks of the later day. DayStrip wants the
  // oldest first, hence the reversed copy below.
  const { dayInfos } = getDailyRoutineCalendarDayInfos({
    dateStrings: Array.from({ length: DAYS }, (_, place) => addDays(today, COMING_DAYS - place)),
    todayDateString: today,
    dayLeftToNext7Day,
    creditHistories,
    dailyAccomplishments,
  })
  return (
    <DayStrip
      dayWidth={dayWidth}
      width={width}
      days={dayInfos.toReversed().map(dayInfo => (
        <View key={dayInfo.dateString} style={[styles.item, { width: dayWidth }]}>
          <H4 style={styles.weekday}>{getWeekdayText(dayInfo.dateString)}</H4>
          <DailyRoutineCalendarDay dayInfo={dayInfo} remainedContents={remainedContents} inverted />
        </View>
      ))}
    />
  )
}

const styles = StyleSheet.create({
  item: { gap: 6 },
  weekday: { textAlign: 'center', color: '#727582' },
})

import { useState } from 'react'
import { View } from 'react-native'
import { useOperationStore } from '@/Store/operationStore'
import { BottomPart } from './BottomPart'
import { CalendarPart } from './CalendarPart'
import { HeaderPart } from './HeaderPart'
import { MonthlyCreditPart } from './MonthlyCreditPart'
import { RoutineSetupPart } from './RoutineSetupPart'

/** The daily routine: what it brought, day by day, and what is left of it today. */
export const HomeLandingDailyRoutineCalendarSection = () => {
  const [showWeekCalendar, setShowWeekCalendar] = useState(true)
  // A routine without any part is a choice, too.
  const needToSetting = useOperationStore(state => !state.dailyContentSetting?.contents)
  return (
    <View>
      <HeaderPart needToSetting={needToSetting} />
      <MonthlyCreditPart
        showWeekCalendar={showWeekCalendar}
        onToggleCalendar={needToSetting ? undefined : () => setShowWeekCalendar(!showWeekCalendar)}
      />
      {needToSetting ? (
        <RoutineSetupPart />
      ) : (
        <>
          <CalendarPart showWeekCalendar={showWeekCalendar} />
          <BottomPart />
        </>
      )}
    </View>
  )
}

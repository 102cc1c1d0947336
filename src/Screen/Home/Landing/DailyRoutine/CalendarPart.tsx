/*
 * Shows either the last days in a row or whole months, and fades between the two when
 * `showWeekCalendar` changes. Both layers report their height by `onLayout`; once both are known,
 * an effect runs the fades one after the other, and the frame's height is derived from the months'
 * value. The week stays in the normal flow, while the months lie over it absolutely, so only the
 * frame decides how much of them is seen.
 */
import { useEffect, useRef, useState } from 'react'
import { Animated, type LayoutChangeEvent, StyleSheet } from 'react-native'
import { useOperationStore } from '@/Store/operationStore'
import { getYesterday } from '../homeLandingToday'
import { MonthlyCalendar } from './MonthlyCalendar'
import { WeeklyCalendar } from './WeeklyCalendar'

/**
 * The native driver can't animate `height`, and the frame's height hangs on one of these values.
 */
const move = (value: Animated.Value, toValue: 0 | 1) =>
  Animated.timing(value, { toValue, duration: toValue ? 360 : 540, useNativeDriver: false })

const toHeight = (set: (height: number) => void) => (event: LayoutChangeEvent) =>
  set(event.nativeEvent.layout.height)

/** The row of days and the months take turns in a frame that grows and shrinks with them. */
export const CalendarPart = ({ showWeekCalendar }: { showWeekCalendar: boolean }) => {
  const streakOfYesterday = useOperationStore(
    state =>
      state.dailyAccomplishments.find(({ dateString }) => dateString === getYesterday())?.consecutiveDays ??
      0,
  )
  // Counts from today, which is 0: a streak of 0 gives 6, of 6 gives 0 (today is the seventh day),
  // and of 7 gives 6 again.
  const dayLeftToNext7Day = 6 - (streakOfYesterday % 7)

  // How much of each shows; the frame's height follows the months.
  const [week] = useState(() => new Animated.Value(1))
  const [months] = useState(() => new Animated.Value(0))
  const [weekHeight, setWeekHeight] = useState(0)
  const [monthsHeight, setMonthsHeight] = useState(0)
  const isReady = weekHeight > 0 && monthsHeight > 0

  // They are many days: drawn when they are first asked for, and kept from then on.
  const [hasMonths, setHasMonths] = useState(false)
  // Setting state while rendering makes React render again at once; `!hasMonths` ends that after
  // one round.
  if (!showWeekCalendar && !hasMonths) setHasMonths(true)

  const isWeekShown = useRef(true)
  useEffect(() => {
    // The first switch to the months arrives before they are measured. The ref still says week
    // then, so the change starts as soon as `isReady` turns true.
    if (!isReady || isWeekShown.current === showWeekCalendar) return
    isWeekShown.current = showWeekCalendar
    const change = Animated.sequence(
      showWeekCalendar ? [move(months, 0), move(week, 1)] : [move(week, 0), move(months, 1)],
    )
    change.start()
    return () => change.stop()
  }, [isReady, showWeekCalendar, week, months])

  // With heights of 60 and 300, a value of 0.5 gives 180.
  const height = months.interpolate({ inputRange: [0, 1], outputRange: [weekHeight, monthsHeight] })
  return (
    <Animated.View style={[styles.frame, isReady && { height }]}>
      <Animated.View
        aria-hidden={!showWeekCalendar}
        onLayout={toHeight(setWeekHeight)}
        style={{ opacity: week }}
      >
        <WeeklyCalendar dayLeftToNext7Day={dayLeftToNext7Day} />
      </Animated.View>
      {hasMonths && (
        <Animated.View
          aria-hidden={showWeekCalendar}
          onLayout={toHeight(setMonthsHeight)}
          style={[styles.months, { opacity: months, pointerEvents: showWeekCalendar ? 'none' : 'auto' }]}
        >
          <MonthlyCalendar hidden={showWeekCalendar} dayLeftToNext7Day={dayLeftToNext7Day} />
        </Animated.View>
      )}
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  months: { position: 'absolute', top: 0, left: 0, right: 0 },
})

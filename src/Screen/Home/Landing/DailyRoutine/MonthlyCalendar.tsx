/*
 * Lays the months side by side in a pager and tells each page whether it is on show, near or
 * hidden. Pages are numbered from the newest month, 0, backwards, but drawn reversed, so offsets
 * and page numbers run against each other. Scrolling sets `activePage`; the carets only scroll,
 * and the page number follows from that.
 */
import { useEffectEvent, useLayoutEffect, useRef, useState } from 'react'
import { ScrollView, View } from 'react-native'
import { deviceWidth } from '@/Helper/scale'
import { getUnifiedDateString } from '@/Helper/serviceDay'
import { useUserStore } from '@/Store/Member/userStore'
import { getMonthlyCalendarInfos, listRoutineMonths } from './calendarDates'
import { MonthlyCalendarPage } from './MonthlyCalendarPage'

interface Props {
  hidden: boolean
  dayLeftToNext7Day: number
}

/** A page for each month, the present one at the right end. */
export const MonthlyCalendar = ({ hidden, dayLeftToNext7Day }: Props) => {
  const signupAt = useUserStore(state => state.user.createdAt)
  const months = listRoutineMonths(getUnifiedDateString(), signupAt)
  const weeks = months.map(month => getMonthlyCalendarInfos({ ...month, startDay: 1 }).weeksNum)
  // The 0 keeps an empty list from giving `-Infinity`.
  const mostWeeks = Math.max(0, ...weeks)
  const [activePage, setActivePage] = useState(0)
  const [width, setWidth] = useState(deviceWidth)
  const pager = useRef<ScrollView>(null)

  // Page `p` lies at `(last - p) * width`: with 5 months and a width of 400, page 1 lies at 1200,
  // and an offset of 1210 rounds back to page 1.
  const last = months.length - 1

  // Reads the page of the moment without making it a dependency of the effect. Otherwise each
  // swipe would scroll again; now only a new width or number of months does.
  const keepPage = useEffectEvent((end: number) =>
    pager.current?.scrollTo({ x: end - activePage * width, animated: false }),
  )
  // Phones start there by `contentOffset`, which browsers don't know.
  useLayoutEffect(() => keepPage(last * width), [last, width])

  const setPage = (page: number) => pager.current?.scrollTo({ x: (last - page) * width })
  return (
    <ScrollView
      ref={pager}
      horizontal
      pagingEnabled
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={32}
      contentOffset={{ x: last * width, y: 0 }}
      onLayout={event => setWidth(event.nativeEvent.layout.width)}
      onScroll={event => setActivePage(last - Math.round(event.nativeEvent.contentOffset.x / width))}
    >
      {months
        .map((month, index) => (
          <View key={`${month.year}-${month.month}`} aria-hidden={index !== activePage} style={{ width }}>
            <MonthlyCalendarPage
              {...month}
              width={width}
              isCurrent={index === 0}
              isNear={Math.abs(index - activePage) <= 1}
              hidden={hidden || index !== activePage}
              mostWeeks={mostWeeks}
              dayLeftToNext7Day={dayLeftToNext7Day}
              onPressPrev={index < last ? () => setPage(index + 1) : undefined}
              onPressNext={index > 0 ? () => setPage(index - 1) : undefined}
            />
          </View>
        ))
        .reverse()}
    </ScrollView>
  )
}

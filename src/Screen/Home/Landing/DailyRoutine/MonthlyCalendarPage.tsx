/*
 * Draws one month as a grid of days under a title with two carets. The current month takes its
 * records from the stores, while an earlier one requests its own when it comes near and keeps them
 * in its state. Both hand them to `MonthGrid`, which works out the days and draws them, with or
 * without records. An earlier month without records gets a cover over its grid, with a spinner or
 * a button to try again.
 */
import { useEffect, useState } from 'react'
import { ActivityIndicator, StyleSheet, TouchableOpacity, View } from 'react-native'
import { axiosGetDailyRoutineCalendarData } from '@/Api/operation'
import { RadiusButtonV3 } from '@/Component/Button'
import { FilledCaret } from '@/Component/Symbol'
import { H1, H4 } from '@/Component/Theme/PlainText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { getUnifiedDateString } from '@/Helper/serviceDay'
import { useBusy } from '@/Helper/useBusy'
import type { DailyAccomplishment } from '@/Model/operation'
import type { CreditHistory } from '@/Model/user'
import { font } from '@/Resource/font'
import { useDailyContentState } from '@/Store/dailyContentState'
import { useCreditHistoryStore } from '@/Store/Member/creditHistoryStore'
import { useOperationStore } from '@/Store/operationStore'
import { getMonthlyCalendarInfos, type Month } from './calendarDates'
import { DailyRoutineCalendarDay } from './DailyRoutineCalendarDay'
import { getDailyRoutineCalendarDayInfos } from './routineDayInfos'

const { purple } = themeColors()

/**
 * Used for the gap between rows and for the grid's least height, which must agree.
 */
const ROW_GAP = 4

interface Props extends Month {
  width: number
  isCurrent: boolean
  /** At most one page away from the one on show: loads and draws. */
  isNear: boolean
  /**
   * True for a page that is not on show, and for all pages while the week is shown instead.
   */
  hidden: boolean
  /** All pages are as high as the longest month. */
  mostWeeks: number
  dayLeftToNext7Day: number
  /**
   * Missing at the oldest month, as `onPressNext` is at the newest; the caret is then disabled.
   */
  onPressPrev?: () => void
  onPressNext?: () => void
}

/**
 * Two components, so that each has its own hooks: the current month never sends the request, and
 * earlier ones don't follow the stores.
 */
export const MonthlyCalendarPage = ({ isCurrent, isNear, ...page }: Props) => {
  if (isCurrent) return <CurrentMonth {...page} />
  return <EarlierMonth isNear={isNear} {...page} />
}

type MonthProps = Omit<Props, 'isCurrent' | 'isNear'>

/** The stores know this one, and what changes in it. */
const CurrentMonth = (page: MonthProps) => {
  const creditHistories = useCreditHistoryStore(state => state.creditHistories)
  const dailyAccomplishments = useOperationStore(state => state.dailyAccomplishments)
  return <MonthGrid {...page} records={{ creditHistories, dailyAccomplishments }} />
}

/**
 * Spread into `getDailyRoutineCalendarDayInfos`, so the field names must match its parameters.
 */
interface Records {
  creditHistories: CreditHistory[]
  dailyAccomplishments: DailyAccomplishment[]
}

const EarlierMonth = ({ isNear, ...page }: MonthProps & { isNear: boolean }) => {
  const { year, month } = page
  // Undefined means not loaded or failed, which is what brings up the cover.
  const [records, setRecords] = useState<Records>()
  const [loading, run] = useBusy()

  const load = () =>
    run(async () => {
      // Asks for exactly the dates the grid draws, from the first to the last.
      const { dateStrings } = getMonthlyCalendarInfos({ year, month, startDay: 1 })
      const reply = await axiosGetDailyRoutineCalendarData({
        startDateString: dateStrings[0],
        endDateString: dateStrings[dateStrings.length - 1],
      })
      // Without a reply the records stay undefined, and the button to try again appears once
      // `loading` ends.
      if (reply) setRecords(reply)
    })

  // biome-ignore lint/correctness/useExhaustiveDependencies: a month that failed is asked for again when one comes back to it
  useEffect(() => {
    // Records that have arrived are not requested again, however often the page comes near.
    if (isNear && !records) load()
  }, [isNear])

  // Only the drawing is dropped. The component stays mounted, so its records are still there when
  // the page comes near again.
  if (!isNear) return null
  return (
    <MonthGrid {...page} records={records}>
      {!records && (
        <View style={styles.cover}>
          {loading ? (
            <ActivityIndicator size="large" color={purple.main} />
          ) : (
            <RadiusButtonV3 text="다시 시도" variant="HOLLOW" onPress={load} />
          )}
        </View>
      )}
    </MonthGrid>
  )
}

interface GridProps extends MonthProps {
  records?: Records
  /** Lies over the days. */
  children?: React.ReactNode
}

const MonthGrid = ({
  year,
  month,
  width,
  records,
  hidden,
  mostWeeks,
  dayLeftToNext7Day,
  onPressPrev,
  onPressNext,
  children,
}: GridProps) => {
  const { remainedContents } = useDailyContentState()
  // `startDay` must be the same here, in `load` and in `MonthlyCalendar`, or the requested dates
  // and the common height no longer fit the grid.
  const { dateStrings, dayTexts } = getMonthlyCalendarInfos({ year, month, startDay: 1 })
  // Spreading undefined records adds nothing, so the days can be laid out before the reply is
  // there.
  const { dayInfos } = getDailyRoutineCalendarDayInfos({
    dateStrings,
    todayDateString: getUnifiedDateString(),
    dayLeftToNext7Day,
    ...records,
  })
  // A width of 400 gives 381, and days about 54.4 wide. Rounding down keeps the grid within its
  // page.
  const gridWidth = Math.floor((width / 22) * 21)
  const dayWidth = gridWidth / 7
  return (
    <View style={[styles.page, { width: gridWidth }]}>
      <View style={styles.header}>
        <Caret direction="LEFT" label="이전 달" hidden={hidden} onPress={onPressPrev} />
        <H1 style={styles.title}>{`${year}년 ${month}월`}</H1>
        <Caret direction="RIGHT" label="다음 달" hidden={hidden} onPress={onPressNext} />
      </View>
      <View style={styles.weekdays}>
        {dayTexts.map(text => (
          <H4 key={text} style={styles.weekday}>
            {text}
          </H4>
        ))}
      </View>
      <View style={[styles.grid, { minHeight: mostWeeks * (dayWidth + ROW_GAP) }]}>
        {dayInfos.map(dayInfo => (
          <DailyRoutineCalendarDay
            key={dayInfo.dateString}
            dayInfo={dayInfo}
            remainedContents={remainedContents}
            inverted={false}
            style={{ width: dayWidth }}
          />
        ))}
        {children}
      </View>
    </View>
  )
}

interface CaretProps {
  direction: 'LEFT' | 'RIGHT'
  label: string
  hidden: boolean
  onPress?: () => void
}

/**
 * `hidden` only takes the caret out of the keyboard's order; whether it can be pressed depends on
 * `onPress`.
 */
const Caret = ({ direction, label, hidden, onPress }: CaretProps) => (
  <TouchableOpacity
    role="button"
    aria-label={label}
    aria-disabled={!onPress}
    disabled={!onPress}
    focusable={!hidden}
    onPress={onPress}
    style={styles.caret}
  >
    <FilledCaret direction={direction} size={12} color={onPress ? '#666666' : '#D2D6E1'} />
  </TouchableOpacity>
)

/**
 * `cover` is positioned absolutely, so it takes no place among the wrapping days.
 */
const styles = StyleSheet.create({
  page: { alignSelf: 'center' },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  title: { ...font.bold, fontSize: moderateScale(17), color: '#37373E' },
  caret: { alignItems: 'center', justifyContent: 'center', width: 44, height: 44 },
  weekdays: { flexDirection: 'row', marginBottom: 6 },
  weekday: { flex: 1, textAlign: 'center', color: '#727582' },
  grid: { flexDirection: 'row', flexWrap: 'wrap', alignContent: 'flex-start', rowGap: ROW_GAP },
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255, 255, 255, 0.7)',
  },
})

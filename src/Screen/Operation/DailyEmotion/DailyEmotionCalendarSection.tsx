/*
 * Draws one month of the emotion diary as six rows of seven days, with buttons to the neighbouring
 * months. The month shown and the focused day live in the screen's store and the records in the
 * operation store; the two are joined here by dateString. A month button calls moveMonth, which
 * changes the store and so redraws the grid, while a press on a day hands its date and record to
 * onPressCalendarCell. The buttons lead no further than the diary's first month and the month of
 * the service day.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native'
import { CaretSymbol, PlusSymbol } from '@/Component/Symbol'
import { H1, H3, H4 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { weekdays } from '@/Helper/serviceDay'
import { useServiceDay } from '@/Helper/useServiceDay'
import type { DailyEmotion } from '@/Model/operation'
import { font } from '@/Resource/font'
import { useDynamicOperationConstant } from '@/Store/Constants/dynamicOperationConstant'
import { useOperationStore } from '@/Store/operationStore'
import { DailyEmotionImage } from './DailyEmotionImage'
import { useDailyEmotionContext } from './DailyEmotionScreenProvider'
import { type DiaryDate, getCalendarCells, isAfterFirstMonth, isBeforeMonthOf } from './diaryDates'

/**
 * Six rows take up the 42 cells of getCalendarCells, so the number of rows stays the same whether
 * a month touches four weeks or six.
 */
const weeks = [0, 1, 2, 3, 4, 5]

export const DailyEmotionCalendarSection = () => {
  const year = useDailyEmotionContext(state => state.calendarYear)
  const month = useDailyEmotionContext(state => state.calendarMonth)
  const moveMonth = useDailyEmotionContext(state => state.moveMonth)
  const dailyEmotions = useOperationStore(state => state.dailyEmotions)
  const today = useServiceDay()
  // Number drops the leading zero, so '2026-03-07' gives 2026 and 3, the form in which the store
  // keeps its month.
  const [thisYear, thisMonth] = today.split('-').map(Number)
  // The cells begin on a Sunday and include days of the neighbouring months; row 2 takes indexes
  // 14 to 20.
  const cells = getCalendarCells(year, month)

  return (
    <View style={styles.section}>
      <View style={styles.header}>
        <MonthButton
          direction="LEFT"
          shown={isAfterFirstMonth({ year, month })}
          onPress={() => moveMonth('BACKWARD')}
        />
        <H1 role="heading" style={styles.month}>{`${month}월`}</H1>
        <MonthButton
          direction="RIGHT"
          shown={isBeforeMonthOf({ year: thisYear, month: thisMonth }, { year, month })}
          onPress={() => moveMonth('FOREWARD')}
        />
      </View>
      <View style={styles.week}>
        {weekdays.map(weekday => (
          <H4 key={weekday} style={styles.weekday}>
            {weekday}
          </H4>
        ))}
      </View>
      <View style={styles.rule} />
      {weeks.map(week => (
        <View key={week} style={[styles.week, styles.days]}>
          {cells.slice(week * 7, week * 7 + 7).map(cell => (
            <CalendarCell
              key={cell.dateString}
              cell={cell}
              emotion={dailyEmotions.find(({ dateString }) => dateString === cell.dateString)}
              isToday={cell.dateString === today}
            />
          ))}
        </View>
      ))}
    </View>
  )
}

interface MonthButtonProps {
  direction: 'LEFT' | 'RIGHT'
  /** At either end of the diary it keeps its place, out of sight. */
  shown: boolean
  onPress: () => void
}

/**
 * A button that isn't shown turns transparent but keeps its 44 by 44 place, which holds the month
 * in the middle. It is disabled as well, because opacity alone would leave it pressable.
 */
const MonthButton = ({ direction, shown, onPress }: MonthButtonProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={direction === 'LEFT' ? '이전 달' : '다음 달'}
    accessibilityElementsHidden={!shown}
    disabled={!shown}
    onPress={onPress}
    style={[styles.caret, !shown && styles.hidden]}
  >
    <CaretSymbol direction={direction} color={themeColors().grey.icon} />
  </TouchableOpacity>
)

interface CellProps {
  cell: DiaryDate
  emotion?: DailyEmotion
  isToday: boolean
}

const CalendarCell = ({ cell, emotion, isToday }: CellProps) => {
  // Comparing inside the selector yields a boolean, so a moved focus changes the result for two
  // cells at most instead of all 42.
  const isFocused = useDailyEmotionContext(state => state.focusedDate.dateString === cell.dateString)
  // The month number alone is enough: 42 days reach just the neighbouring months, never the same
  // month of another year.
  const isOutside = useDailyEmotionContext(state => state.calendarMonth !== cell.month)
  const press = useDailyEmotionContext(state => state.onPressCalendarCell)
  // Without a record no emotion matches, and the spoken label is the date alone.
  const name = useDynamicOperationConstant(
    state => state.EMOTIONS.find(({ value }) => value === emotion?.mainEmotion)?.name,
  )
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={`${cell.month}월 ${cell.date}일${name ? ` ${name}` : ''}`}
      activeOpacity={1}
      onPress={() => press({ date: cell, emotion })}
      style={[styles.cell, isFocused && styles.focused]}
    >
      <H3 style={[styles.date, isOutside && styles.outside, isToday && styles.today]}>{cell.date}</H3>
      {emotion?.mainEmotion ? (
        <DailyEmotionImage mainEmotion={emotion.mainEmotion} />
      ) : (
        <View style={[styles.disc, isToday && styles.open]}>
          {isToday && <PlusSymbol size={16} color={themeColors().grey.white} />}
        </View>
      )}
    </TouchableOpacity>
  )
}

const { grey, purple } = themeColors()
/**
 * Equal to the default size of DailyEmotionImage, 24 scaled, so a day's mark takes the same room
 * with a face or with the bare disc.
 */
const markSize = moderateScale(24)
/**
 * A cell has its border at all times, white until focused, so focusing changes a colour and moves
 * nothing. The month's minWidth likewise keeps the buttons steady between '9월' and '10월'.
 */
const styles = StyleSheet.create({
  section: { flex: 1, paddingHorizontal: moderateScale(12), paddingBottom: moderateScale(12) },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  caret: { alignItems: 'center', justifyContent: 'center', width: 44, height: 44 },
  hidden: { opacity: 0 },
  month: { ...font.bold, minWidth: moderateScale(56), fontSize: moderateScale(18), textAlign: 'center' },
  week: { flexDirection: 'row' },
  weekday: { flex: 1, paddingVertical: moderateScale(8), color: grey.mild, textAlign: 'center' },
  rule: { height: 1, marginBottom: moderateScale(4), backgroundColor: grey.disabled },
  days: { flex: 1 },
  cell: {
    flex: 1,
    alignItems: 'center',
    gap: moderateScale(6),
    paddingTop: moderateScale(8),
    borderWidth: 2,
    borderColor: grey.white,
    borderRadius: 10,
  },
  focused: { borderColor: '#DBD6FF' },
  date: { color: grey.deep },
  outside: { color: grey.mild },
  today: { ...font.bold, color: purple.text },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: markSize,
    height: markSize,
    borderRadius: markSize / 2,
    backgroundColor: '#EDEFF1',
  },
  open: { backgroundColor: '#6F72EC' },
})

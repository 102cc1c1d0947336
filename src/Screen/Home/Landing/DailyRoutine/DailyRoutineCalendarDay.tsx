/*
 * Turns a day's status into a disc, its content and a spoken label, and lays the disc on a band
 * that can run on into the neighbouring days. The component settles the band from the connections
 * and the credit in `dayInfo`, while `draw` alone decides what the status looks like. Nothing is
 * stored here: the same props give the same picture.
 */
import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native'
import { CheckSymbol, CrownSymbol } from '@/Component/Symbol'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import type { DailyContentType } from '@/Model/operation'
import { font } from '@/Resource/font'
import { ProgressRing } from '../Resource/ProgressRing'
import { getDayOfMonth } from './calendarDates'
import type { RoutineDayInfo } from './routineDayInfos'

const { grey, purple, red } = themeColors()

/** The ring of today knows thirds. */
const WHOLE_ROUTINE = 3

interface Props {
  /**
   * Carries the status that picks the drawing, the credit, and whether the band goes on to the day
   * before and the day after.
   */
  dayInfo: RoutineDayInfo
  /** What is still open of today's routine. */
  remainedContents: DailyContentType[]
  /** The days stand from right to left. */
  inverted: boolean
  style?: StyleProp<ViewStyle>
}

/** One day of the calendar. Days in a row that brought credit lie on one band. */
export const DailyRoutineCalendarDay = ({ dayInfo, remainedContents, inverted, style }: Props) => {
  const { connectPrevDate, connectNextDate, receivedCredit } = dayInfo
  // `dayInfo` speaks of earlier and later, the styles of left and right. In an inverted row the
  // later day stands on the left, so the two change places.
  const [left, right] = inverted ? [connectNextDate, connectPrevDate] : [connectPrevDate, connectNextDate]
  // Only the number of open contents matters, and only for a day with the status
  // `TODAY_NOT_ACCOMPLISHED`.
  const { Content, disc, label } = draw(dayInfo, remainedContents.length)
  return (
    <View role="img" aria-label={label} style={[styles.day, style]}>
      <View style={[styles.side, left && styles.band]} />
      <View
        style={[
          styles.centre,
          receivedCredit > 0 && styles.band,
          left && styles.openLeft,
          right && styles.openRight,
        ]}
      >
        <View style={[styles.disc, disc]}>{Content}</View>
      </View>
      <View style={[styles.side, right && styles.band]} />
    </View>
  )
}

/** The discs don't grow with the member's letters. */
const Words = ({ size = 14, style, children }: { size?: number; style: TextStyle; children: ReactNode }) => (
  <Text maxFontSizeMultiplier={1.2} style={[font.medium, { fontSize: moderateScale(size) }, style]}>
    {children}
  </Text>
)

interface Drawing {
  /**
   * Read out in place of the whole picture. Past days with credit show the amount and not the
   * date, so the label is where their date is told.
   */
  label: string
  disc?: ViewStyle
  Content: ReactNode
}

/**
 * There is no default: a new status needs its own case, or this returns undefined and the
 * destructuring in the component throws.
 */
const draw = ({ status, dateString, receivedCredit }: RoutineDayInfo, remaining: number): Drawing => {
  const day = getDayOfMonth(dateString)
  switch (status) {
    case 'PAST_NOT_ACCOMPLISHED':
      return { label: `${day}일`, disc: styles.pale, Content: <View style={styles.dot} /> }
    case 'PAST_ACCOMPLISHED':
      return {
        label: `${day}일, ${receivedCredit}크레딧`,
        Content: (
          <>
            <CheckSymbol size={8} color="#AAB2C1" />
            <Words style={styles.credit}>{receivedCredit}</Words>
          </>
        ),
      }
    case 'PAST_ACCOMPLISHED_7DAYS':
      return {
        label: `${day}일, 7일 연속, ${receivedCredit}크레딧`,
        Content: (
          <>
            <CrownSymbol size={14} />
            <Words size={13} style={styles.credit}>
              {receivedCredit}
            </Words>
          </>
        ),
      }
    case 'TODAY_NOT_ACCOMPLISHED': {
      // Nothing is done yet, so the date stands in the disc without a ring.
      if (remaining >= WHOLE_ROUTINE)
        return {
          label: `오늘 ${day}일`,
          disc: styles.today,
          Content: <Words style={styles.todayText}>{day}</Words>,
        }
      // With 2 contents open this reads 1/3, with 1 open 2/3. The ring below gets the same share
      // as a number.
      const part = `${WHOLE_ROUTINE - remaining}/${WHOLE_ROUTINE}`
      return {
        label: `오늘 ${day}일, ${part}`,
        Content: (
          <>
            <ProgressRing part={remaining === 2 ? 1 / 3 : 2 / 3} />
            <Words style={styles.part}>{part}</Words>
          </>
        ),
      }
    }
    // The 30 is written out in both label and disc, not read from `receivedCredit`, so the two
    // must be changed together.
    case 'TODAY_ACCOMPLISHED':
      return {
        label: `오늘 ${day}일, 30크레딧`,
        disc: styles.done,
        Content: (
          <>
            <CheckSymbol size={8} color={grey.white} />
            <Words style={styles.doneText}>30</Words>
          </>
        ),
      }
    case 'FUTURE':
      return { label: `${day}일`, Content: <Words style={styles.future}>{day}</Words> }
    // As with today's 30, the amount stands in the label and in the disc as fixed text.
    case 'FUTURE_7DAY':
      return {
        label: `${day}일, 최대 1000크레딧`,
        disc: styles.pale,
        Content: (
          <>
            <CrownSymbol size={14} color={purple.main} />
            <Words size={12} style={styles.gift}>
              1000
            </Words>
          </>
        ),
      }
  }
}

/**
 * The radius of 100 rounds the band off at both ends. `openLeft` and `openRight` square the
 * corners on a joined side, and the narrow `side` strip there takes the band's colour, so that the
 * band reaches the next day without a gap.
 */
const styles = StyleSheet.create({
  day: { flexDirection: 'row' },
  side: { width: 1.5 },
  centre: { flex: 1, aspectRatio: 1, borderRadius: 100 },
  band: { backgroundColor: '#F3F6FB' },
  openLeft: { borderTopLeftRadius: 0, borderBottomLeftRadius: 0 },
  openRight: { borderTopRightRadius: 0, borderBottomRightRadius: 0 },
  disc: { flex: 1, alignItems: 'center', justifyContent: 'center', borderRadius: 100 },
  pale: { backgroundColor: '#F3F6FB' },
  today: { borderWidth: 3, borderColor: '#4B37C9', backgroundColor: '#F5F4FF' },
  done: { backgroundColor: purple.main },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: '#D2D6E1' },
  credit: { ...font.semibold, color: grey.mild },
  todayText: { ...font.bold, color: '#4B37C9' },
  part: { ...font.semibold, color: red.warning },
  doneText: { ...font.semibold, color: grey.white },
  future: { color: grey.mild },
  gift: { ...font.bold, color: purple.main },
})

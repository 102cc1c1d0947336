/*
 * Turns a list of dates and a member's records into what the calendar draws for each day. Credits
 * are first summed by service day; each date is then judged on its own for credit and status, and
 * a second pass links credited neighbours into a band. If either list of records isn't loaded,
 * every date gets the same blank answer.
 */
import { getUnifiedDateString } from '@/Helper/serviceDay'
import { isGiftWaiting, isSeventhDay } from '@/Helper/seventhDay'
import type { DailyAccomplishment } from '@/Model/operation'
import type { CreditHistory } from '@/Model/user'
import { getDaysBetween } from './calendarDates'

type RoutineDayStatus =
  | 'PAST_NOT_ACCOMPLISHED'
  | 'PAST_ACCOMPLISHED'
  | 'PAST_ACCOMPLISHED_7DAYS'
  | 'TODAY_NOT_ACCOMPLISHED'
  | 'TODAY_ACCOMPLISHED'
  | 'FUTURE'
  /** The streak would reach a seventh day. */
  | 'FUTURE_7DAY'

/** One day of the routine's calendar. */
export interface RoutineDayInfo {
  dateString: string
  /**
   * 30 plus a collected gift for a whole routine, otherwise the sum of that day's routine credits.
   */
  receivedCredit: number
  status: RoutineDayStatus
  /** The band of credited days goes on at the day that the list has before or after this one. */
  connectPrevDate: boolean
  connectNextDate: boolean
}

interface Given {
  dateStrings: string[]
  todayDateString: string
  /** 0 to 6. */
  dayLeftToNext7Day: number
  /** A missing list means that it isn't loaded; an empty one that there is nothing. */
  creditHistories?: CreditHistory[]
  dailyAccomplishments?: DailyAccomplishment[]
}

/**
 * Stands in place of the day's summed credits, not on top of them, so nothing is counted twice.
 */
const CREDIT_OF_A_DONE_DAY = 30
const routineCreditTypes = [
  'PARTICIPATE_DAILY_CONTENT',
  'DAILY_VOTE_PARTICIPATION',
  'RECORD_DAILY_EMOTION',
  'RECORD_SLEEP_TIME',
]

/**
 * Keys are service days, written like the dates of the list, so `judge` can look them up directly.
 * A record without a scale adds 0.
 */
const sumByDay = (creditHistories: CreditHistory[]) => {
  const sums = new Map<string, number>()
  for (const { type, createdAt, scale = 0 } of creditHistories) {
    if (!routineCreditTypes.includes(type)) continue
    const day = getUnifiedDateString(createdAt)
    sums.set(day, (sums.get(day) ?? 0) + scale)
  }
  return sums
}

export const getDailyRoutineCalendarDayInfos = ({
  dateStrings,
  todayDateString,
  dayLeftToNext7Day,
  creditHistories,
  dailyAccomplishments,
}: Given): { dayInfos: RoutineDayInfo[] } => {
  // One list alone could show a day as missed that wasn't. Today and coming days get the PAST
  // status here too.
  if (!creditHistories || !dailyAccomplishments) {
    const unknown = { receivedCredit: 0, status: 'PAST_NOT_ACCOMPLISHED' } as const
    const dayInfos = dateStrings.map(dateString => ({
      dateString,
      ...unknown,
      connectPrevDate: false,
      connectNextDate: false,
    }))
    return { dayInfos }
  }

  const sums = sumByDay(creditHistories)
  const judge = (dateString: string) => {
    const accomplishment = dailyAccomplishments.find(each => each.dateString === dateString)
    const bringsGift = accomplishment !== undefined && isSeventhDay(accomplishment)
    // A gift that still waits isn't received yet: 500 on a fourteenth day shows 530 once collected
    // and 30 before.
    const gift = bringsGift && !isGiftWaiting(accomplishment) ? (accomplishment.credit ?? 0) : 0
    const receivedCredit = accomplishment ? CREDIT_OF_A_DONE_DAY + gift : (sums.get(dateString) ?? 0)

    const getStatus = (): RoutineDayStatus => {
      const daysAhead = getDaysBetween(todayDateString, dateString)
      // With 3 days left, days 3, 10 and 17 are crowned. Below 3 the remainder is negative, which
      // does no harm as only 0 matters.
      if (daysAhead > 0) return (daysAhead - dayLeftToNext7Day) % 7 === 0 ? 'FUTURE_7DAY' : 'FUTURE'
      // A part of today's routine leaves the status at not accomplished, yet its credit counts and
      // joins the band.
      if (daysAhead === 0) return accomplishment ? 'TODAY_ACCOMPLISHED' : 'TODAY_NOT_ACCOMPLISHED'
      if (bringsGift) return 'PAST_ACCOMPLISHED_7DAYS'
      return receivedCredit > 0 ? 'PAST_ACCOMPLISHED' : 'PAST_NOT_ACCOMPLISHED'
    }
    return { dateString, receivedCredit, status: getStatus() }
  }

  // The band needs the credit of both neighbours, so all days are judged before any is linked.
  const days = dateStrings.map(judge)
  /** A band that reaches an end of the list runs on past it. */
  const isCredited = (place: number) => !days[place] || days[place].receivedCredit > 0
  return {
    dayInfos: days.map((day, place) => ({
      ...day,
      connectPrevDate: day.receivedCredit > 0 && isCredited(place - 1),
      connectNextDate: day.receivedCredit > 0 && isCredited(place + 1),
    })),
  }
}

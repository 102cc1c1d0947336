import { weekdays } from '@/Helper/serviceDay'
import { digitStandizer } from '@/Helper/text'
import { DAY } from '@/Model/durations'

// Dates of the calendar, "YYYY-MM-DD", reckoned as days since 1970: no time zone can move them.

/** The weekday of the first of these days, a Thursday. */
const FIRST_WEEKDAY = 4

const toDay = (year: number, month: number, date: number) => Date.UTC(year, month - 1, date) / DAY
const weekdayOf = (day: number) => (day + FIRST_WEEKDAY) % 7

const toDateString = (day: number) => {
  const date = new Date(day * DAY)
  const numbers = [date.getUTCFullYear(), date.getUTCMonth() + 1, date.getUTCDate()]
  return numbers.map(digitStandizer).join('-')
}

const readDay = (dateString: string) => {
  const [year, month, date] = dateString.split('-').map(Number)
  return toDay(year, month, date)
}

export const getDaysBetween = (from: string, to: string) => readDay(to) - readDay(from)
export const addDays = (dateString: string, days: number) => toDateString(readDay(dateString) + days)
export const getWeekdayText = (dateString: string) => weekdays[weekdayOf(readDay(dateString))]
export const getDayOfMonth = (dateString: string) => Number(dateString.slice(-2))

interface MonthlyCalendar {
  year: number
  /** 1 to 12. */
  month: number
  /** The weekday on which weeks begin, 0 for Sunday. */
  startDay?: number
}

/** The month as whole weeks, with the days of its neighbours that fill the first and the last one. */
export const getMonthlyCalendarInfos = ({ year, month, startDay = 0 }: MonthlyCalendar) => {
  const first = toDay(year, month, 1)
  const last = toDay(year, month + 1, 0)
  const begin = first - ((weekdayOf(first) + 7 - startDay) % 7)
  const end = last + ((startDay + 6 - weekdayOf(last) + 7) % 7)
  const length = end - begin + 1
  return {
    dateStrings: Array.from({ length }, (_, place) => toDateString(begin + place)),
    weeksNum: length / 7,
    dayTexts: weekdays.map((_, place) => weekdays[(startDay + place) % 7]),
  }
}

export interface Month {
  year: number
  month: number
}

/** No routine is older than this. */
const FIRST_MONTH = '2024-11'

/** The months of which a member can have records, newest first. `signupAt` is empty for a visitor. */
export const listRoutineMonths = (today: string, signupAt = ''): Month[] => {
  const signupMonth = signupAt.slice(0, 'YYYY-MM'.length)
  const [firstYear, firstMonth] = (signupMonth > FIRST_MONTH ? signupMonth : FIRST_MONTH)
    .split('-')
    .map(Number)
  const [year, month] = today.split('-').map(Number)
  const length = Math.max(0, (year - firstYear) * 12 + month - firstMonth + 1)
  return Array.from({ length }, (_, ago) => {
    const months = year * 12 + month - 1 - ago
    return { year: Math.floor(months / 12), month: (months % 12) + 1 }
  })
}

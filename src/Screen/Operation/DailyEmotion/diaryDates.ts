import { getUnifiedDateString } from '@/Helper/serviceDay'
import { digitStandizer } from '@/Helper/text'

export interface DiaryDate {
  year: number
  /** 1 to 12. */
  month: number
  date: number
  /** YYYY-MM-DD, as the records carry it. */
  dateString: string
}

const CELLS = 42
/** The diary began then. */
const FIRST_MONTH = { year: 2024, month: 10 }

const toDiaryDate = (day: Date): DiaryDate => {
  const [year, month, date] = [day.getFullYear(), day.getMonth() + 1, day.getDate()]
  return { year, month, date, dateString: `${year}-${digitStandizer(month)}-${digitStandizer(date)}` }
}

/** Six weeks from the Sunday on or before the month's first day. */
export const getCalendarCells = (year: number, month: number) => {
  const lead = new Date(year, month - 1, 1).getDay()
  return Array.from({ length: CELLS }, (_, place) => toDiaryDate(new Date(year, month - 1, 1 - lead + place)))
}

export const getToday = (): DiaryDate => {
  const dateString = getUnifiedDateString()
  const [year, month, date] = dateString.split('-').map(Number)
  return { year, month, date, dateString }
}

interface Month {
  year: number
  month: number
}

const countMonths = ({ year, month }: Month) => year * 12 + month - 1

export const moveByMonths = (shown: Month, by: number): Month => {
  const months = countMonths(shown) + by
  return { year: Math.floor(months / 12), month: (months % 12) + 1 }
}

export const isAfterFirstMonth = (shown: Month) => countMonths(shown) > countMonths(FIRST_MONTH)
export const isBeforeMonthOf = (today: Month, shown: Month) => countMonths(shown) < countMonths(today)

/** The question of the moment: the first whose hour is still to come. */
export const getAskText = (texts: { hour: number; text: string }[], hour: number) =>
  (texts.find(each => each.hour > hour) ?? texts[0])?.text ?? ''

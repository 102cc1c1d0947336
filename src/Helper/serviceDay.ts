/** Days, deadlines and ages. A service day begins at 07:00: what happens before belongs to the day before. */
import { now } from '@/Helper/clock'
import { digitStandizer } from '@/Helper/text'
import { DAY } from '@/Model/durations'
import type { AgeGroup } from '@/Model/enumerations'

/** Records carry times as ISO texts. */
export type Time = Date | string | number

/** The hour at which a service day begins. */
export const DAY_STARTS_AT = 7

export const weekdays = ['일', '월', '화', '수', '목', '금', '토']

/** The time moved on the phone's own clock and calendar. */
const move = (time: Time, { hour = 0, minute = 0 }) => {
  const moved = new Date(time)
  moved.setHours(moved.getHours() + hour, moved.getMinutes() + minute)
  return moved
}

const toDateString = (date: Date) =>
  [date.getFullYear(), digitStandizer(date.getMonth() + 1), digitStandizer(date.getDate())].join('-')

/** The service day of a time, as "YYYY-MM-DD". */
export const getUnifiedDateString = (time: Time = now()) => toDateString(move(time, { hour: -DAY_STARTS_AT }))

/** The same in parts, `day` being the weekday's letter. */
export const getUnifiedDateNumber = (time: Time = now()) => {
  const date = move(time, { hour: -DAY_STARTS_AT })
  return {
    year: date.getFullYear(),
    month: date.getMonth() + 1,
    date: date.getDate(),
    day: weekdays[date.getDay()],
  }
}

/** Now, in minutes after midnight. */
export const getMinuteOfDay = () => now().getHours() * 60 + now().getMinutes()

/** Minutes after midnight in the order of a service day, in which 06:30 comes after 23:00. */
export const toServiceDayMinute = (minute: number) =>
  minute < DAY_STARTS_AT * 60 ? minute + 24 * 60 : minute

/** Whether it happened in the present service day, which nobody knows of what has no time. */
export const isOfToday = (time?: Time) =>
  time !== undefined && getUnifiedDateString(time) === getUnifiedDateString()

/** Whether the time lies in today's calendar day. `offset` moves both times first. */
export const isToday = (time: Time, offset: { hour?: number; minute?: number } = {}) =>
  toDateString(move(time, offset)) === toDateString(move(now(), offset))

/** 0 today, 1 from then until a whole day has passed, and so on. */
export const getPassedDays = (time: Time) =>
  isToday(time) ? 0 : Math.floor((now().getTime() - new Date(time).getTime()) / DAY) + 1

/** 0 today, at least 1 for a later day, negative for a past one. */
export const getRemainedDays = (time: Time) => {
  if (isToday(time)) return 0
  const days = Math.floor((new Date(time).getTime() - now().getTime()) / DAY)
  return days === 0 ? 1 : days
}

/** Whether the time lies before the reference. An absent or empty one doesn't. */
export const didDatePassed = (time?: Time, reference: Time = now()) =>
  time ? new Date(time) < new Date(reference) : false

/** Whether the deadline has come; `strict` asks whether it is over. Without a deadline the answer is `defaultValue`. */
export const didDatePassedDeadline = ({
  deadline,
  date = now(),
  strict = false,
  defaultValue = false,
}: {
  deadline?: Time
  date?: Time
  strict?: boolean
  defaultValue?: boolean
}) => {
  if (!deadline) return defaultValue
  return strict ? new Date(deadline) < new Date(date) : new Date(deadline) <= new Date(date)
}

/** Whether the date lies before the deadline, or before now when there is none. */
export const didDatePassedNew = ({ date, deadline }: { date?: Time; deadline?: Time }) =>
  didDatePassed(date, deadline || now())

/** Nobody calls it: `now().toISOString()` says the same. */
export const getCurrentISOTime = () => now().toISOString()

/** The time moved by calendar years, days, hours and minutes, in this order. */
export const getFutureISOTime = ({
  time = now(),
  year = 0,
  day = 0,
  hour = 0,
  minute = 0,
}: {
  time?: Time
  year?: number
  day?: number
  hour?: number
  minute?: number
}) => {
  const future = new Date(time)
  future.setFullYear(future.getFullYear() + year)
  future.setDate(future.getDate() + day)
  return move(future, { hour, minute }).toISOString()
}

/** The Korean age counts calendar years and begins with 1. */
export const getAge = (birthday: Time, useKoreanAge = false) => {
  const born = new Date(birthday)
  const today = now()
  const years = today.getFullYear() - born.getFullYear()
  if (useKoreanAge) return years + 1
  const months = today.getMonth() - born.getMonth()
  const hadBirthday = months > 0 || (months === 0 && today.getDate() >= born.getDate())
  return hadBirthday ? years : years - 1
}

const ageGroups: [below: number, AgeGroup][] = [
  [20, 'TEEN'],
  [30, 'TWENTY'],
  [40, 'THIRTY'],
  [50, 'FOURTY'],
  [60, 'FIFTY'],
  [70, 'SIXTY'],
]

export const getAgeGroup = (birthday: Time, useKoreanAge = false): AgeGroup => {
  const age = getAge(birthday, useKoreanAge)
  return ageGroups.find(([below]) => age < below)?.[1] ?? 'SEVENTY'
}

/** Midnight UTC of a typed day, or null when the calendar has no such day. Nobody calls it: no field asks for a day in parts. */
export const getDateFromInput = ({ year, month, day }: { year: number; month: number; day: number }) => {
  const text = `${year}-${digitStandizer(month)}-${digitStandizer(day)}`
  const date = new Date(text)
  const isOfCalendar = !Number.isNaN(date.getTime()) && date.toISOString().startsWith(text)
  return isOfCalendar ? date : null
}

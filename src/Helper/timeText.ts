/** How times are written, all in the phone's own time zone. */
import { now } from '@/Helper/clock'
import { getPassedDays, isToday, type Time, weekdays } from '@/Helper/serviceDay'
import { digitStandizer } from '@/Helper/text'

const MINUTE_MS = 60 * 1000
const HOUR_MS = 60 * MINUTE_MS
const DAY_MS = 24 * HOUR_MS

/** The parts of a time, two digits each, the year with four. */
const partsOf = (time: Time) => {
  const date = new Date(time)
  return {
    year: `${date.getFullYear()}`,
    month: digitStandizer(date.getMonth() + 1),
    day: digitStandizer(date.getDate()),
    hour: digitStandizer(date.getHours()),
    minute: digitStandizer(date.getMinutes()),
    second: digitStandizer(date.getSeconds()),
  }
}

const toMonthAndDay = (time: Time) => {
  const date = new Date(time)
  return `${date.getMonth() + 1}월 ${date.getDate()}일`
}

/** "14:07" */
export const convertTimeToHHMM = (time: Time) => {
  const { hour, minute } = partsOf(time)
  return `${hour}:${minute}`
}

/** "03.05" */
export const convertTimeToMMDD = (time: Time) => {
  const { month, day } = partsOf(time)
  return `${month}.${day}`
}

/** "03/05 14:07"; `mmdd` stands between month and day instead of the slash. */
export const convertTimeToMMDDHHMM = (time: Time, { mmdd }: { mmdd?: string } = {}) => {
  const { month, day } = partsOf(time)
  return `${month}${mmdd || '/'}${day} ${convertTimeToHHMM(time)}`
}

/** "3월 5일 (화)" */
export const convertTimeToMMDDDayPayment = (time: Time) =>
  `${toMonthAndDay(time)} (${weekdays[new Date(time).getDay()]})`

/** "24. 03. 05" */
export const convertTimeToYYMMDD = (time: Time, { splitter }: { splitter?: string } = {}) => {
  const { year, month, day } = partsOf(time)
  return [year.slice(-2), month, day].join(splitter || '. ')
}

/** "2024. 03. 05" */
export const convertTimeToYYYYMMDD = (time: Time, { splitter }: { splitter?: string } = {}) => {
  const { year, month, day } = partsOf(time)
  return [year, month, day].join(splitter || '. ')
}

/** "2024. 03. 05  |  14:07" */
export const convertTimeToYYYYMMDDHHMM = (time: Time) =>
  `${convertTimeToYYYYMMDD(time)}  |  ${convertTimeToHHMM(time)}`

/** "3분 전": minutes and hours of the last day, then the date. */
export const getRelativeTimePassed = (time: Time) => {
  const passed = now().getTime() - new Date(time).getTime()
  if (passed < MINUTE_MS) return '1분 이내'
  if (passed < HOUR_MS) return `${Math.floor(passed / MINUTE_MS)}분 전`
  if (passed < DAY_MS) return `${Math.floor(passed / HOUR_MS)}시간 전`
  return toMonthAndDay(time)
}

/** "2주 전": the time of day for today, then ever longer units. */
export const getRelativeDatePassed = (time: Time) => {
  if (isToday(time)) return convertTimeToHHMM(time)
  const days = getPassedDays(time)
  if (days < 10) return `${days}일 전`
  if (days < 70) return `${Math.ceil(days / 7)}주 전`
  const today = now()
  const date = new Date(time)
  const months = today.getMonth() - date.getMonth() + 12 * (today.getFullYear() - date.getFullYear())
  return months < 12 ? `${months}개월 전` : `${Math.floor(months / 12)}년 전`
}

/** "01:02:03" for a number of seconds. Nobody calls it: no screen shows a time to the second. */
export const convertTimeToHoursMinutesSeconds = ({ time }: { time: number }) =>
  [Math.floor(time / 3600), Math.floor(time / 60) % 60, time % 60].map(digitStandizer).join(':')

/** "2024-03-05T14:07:09". Nobody calls it: no log carries a time of its own. */
export const getLogTimestamp = () => {
  const { year, month, day, hour, minute, second } = partsOf(now())
  return `${year}-${month}-${day}T${hour}:${minute}:${second}`
}

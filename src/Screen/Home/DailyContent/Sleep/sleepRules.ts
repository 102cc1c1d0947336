import { DAY_STARTS_AT, toServiceDayMinute } from '@/Helper/serviceDay'

/** All times are minutes after midnight. */
const HOUR = 60
const DAY = 24 * HOUR
/** Who records within so many minutes of the target earns more. */
const RIGHT_TIME = 5

interface PickedTime {
  beforeNoon: boolean
  /** 1 to 12. */
  hour: number
  minute: number
}

export const toMinuteOfDay = ({ beforeNoon, hour, minute }: PickedTime) =>
  ((beforeNoon ? 0 : 12) + (hour % 12)) * HOUR + minute

/** From getting up forward to going to bed; the same time is a whole day. */
export const getGap = (wakeup: number, sleep: number) =>
  sleep > wakeup ? sleep - wakeup : DAY + sleep - wakeup

/** "오전 7:05" */
export const formatMinute = (minute: number) => {
  const ofDay = minute % DAY
  const hour = Math.floor(ofDay / HOUR)
  const shown = String(ofDay % HOUR).padStart(2, '0')
  return `${hour < 12 ? '오전' : '오후'} ${hour % 12 || 12}:${shown}`
}

interface RecordingDay {
  wakeupTime: number
  sleepTime: number
  /** Now. */
  minute: number
  participateTodayWakeup: boolean
  participateTodaySleep: boolean
  shortestTerm: number
}

/** Where the member stands between today's two targets, and the words for it. */
export const judgeRecording = (day: RecordingDay) => {
  const wakeup = toServiceDayMinute(day.wakeupTime)
  const sleep = toServiceDayMinute(day.sleepTime)
  const open = [
    ...(day.participateTodayWakeup ? [] : [wakeup]),
    ...(day.participateTodaySleep ? [] : [sleep]),
  ]
  const target = open.length > 0 ? Math.min(...open) : undefined
  const minute = toServiceDayMinute(day.minute)
  const left = target === undefined ? 0 : target - minute
  // Whoever gets up before the next service day begins is reminded, but this one has its record.
  const isUpTooEarly = day.participateTodayWakeup && minute >= day.wakeupTime + DAY - RIGHT_TIME
  return {
    isTooShort: Math.abs(sleep - wakeup) < day.shortestTerm,
    isRightTime: Math.abs(left) <= RIGHT_TIME,
    ...getWords({ isDone: open.length === 0, left, isForBed: target === sleep }),
    ...(isUpTooEarly && {
      subtitle:
        day.wakeupTime < DAY_STARTS_AT * HOUR
          ? '기상 시간은 내일 다시 기록할 수 있어요'
          : '기상 시간은 오전 7시부터 기록할 수 있어요',
    }),
  }
}

const getWords = ({ isDone, left, isForBed }: { isDone: boolean; left: number; isForBed: boolean }) => {
  if (isDone) return { title: '내일도 목표한 시간에 만나요', subtitle: '' }
  if (Math.abs(left) <= RIGHT_TIME) return { title: '시간을 선택하고 리듬을 기록하세요', subtitle: '' }
  if (left < 0) return { title: '시간을 선택하고 리듬을 기록하세요', subtitle: '조금 늦었지만, 괜찮아요!' }
  if (left < HOUR)
    return {
      title: '조금 일찍 오셨어요!',
      subtitle: `${left}분 뒤 설정한 시간에 기록 시 6크레딧을 받을 수 있어요`,
    }
  return {
    title: isForBed ? '설정한 취침 시간에 만나요' : '편안한 밤이 되길! 안녕히 주무세요',
    subtitle: '',
  }
}

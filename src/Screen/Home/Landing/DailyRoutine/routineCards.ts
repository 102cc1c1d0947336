import { type DailyContentType, dailyContentTypes } from '@/Model/operation'
import type { UserNotificationSetting } from '@/Model/user'

/** The alarms of the routine, which are switched on together. */
export const routineAlarms = {
  appPush: true,
  dailyFortuneRemind: true,
  voteRecommend: true,
  dailyEmotionRemind: true,
} satisfies Partial<UserNotificationSetting>

export const areRoutineAlarmsOn = (setting: UserNotificationSetting) =>
  Object.keys(routineAlarms).every(name => setting[name] === true)

interface RoutineCard {
  /** "ACCOMPLISHED" praises a day that is done, and offers the alarms. */
  type: 'ACCOMPLISHED' | DailyContentType
  participated: boolean
}

interface Today {
  contents: DailyContentType[]
  done: Record<DailyContentType, boolean>
  isAccomplished: boolean
  isAlarmOn: boolean
}

/** What is still to be done comes first. */
export const listRoutineCards = ({ contents, done, isAccomplished, isAlarmOn }: Today): RoutineCard[] => {
  const accomplished: RoutineCard[] = isAccomplished
    ? [{ type: 'ACCOMPLISHED', participated: isAlarmOn }]
    : []
  const cards = dailyContentTypes
    .filter(type => contents.includes(type))
    .map(type => ({ type, participated: done[type] }))
  return [...accomplished, ...cards].sort(
    (one, other) => Number(one.participated) - Number(other.participated),
  )
}

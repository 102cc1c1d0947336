/*
 * Decides whether a member has done the whole chosen routine on a service day, and records that
 * day with its number of days in a row. A day that is already recorded gives its existing record,
 * so it can be asked for repeatedly.
 */
import { randomInt } from 'node:crypto'
import type { DailyAccomplishment, DailyContentType } from '@/Model/operation'
import type { UserActivities } from '@/Model/user'
import type { Member, World } from '../world'
import { timesBefore } from './ago'
import { serviceDayOf } from './serviceDay'

/** What a seventh day in a row may bring. */
const gifts = [300, 300, 500, 500, 700, 1000]

const isDone = (activities: UserActivities, content: DailyContentType, day: string) => {
  const sleeps = activities.dailySleeps.filter(sleep => sleep.dateString === day)
  // Waking and falling asleep may stand in different records of the same day.
  return {
    SLEEP: sleeps.some(({ wakeupAt }) => wakeupAt) && sleeps.some(({ sleepAt }) => sleepAt),
    FORTUNE: activities.dailyContentParticipations.some(({ date }) => date === day),
    VOTE: activities.voteParticipations.some(({ createdAt }) => serviceDayOf(new Date(createdAt)) === day),
    EMOTION: activities.dailyEmotions.some(({ dateString }) => dateString === day),
  }[content]
}

/** The record of a day on which the whole routine was done: made with its last part, and found again afterwards. */
export const finishDay = (
  world: World,
  { activities }: Member,
  day = world.today(),
): DailyAccomplishment | undefined => {
  const { dailyAccomplishments, dailyContentSetting } = activities
  const find = (dateString: string) => dailyAccomplishments.find(each => each.dateString === dateString)
  const earlier = find(day)
  const contents = dailyContentSetting?.contents ?? []
  // `every` is true for an empty list, so without the length a member with no routine would finish
  // each day.
  const isFinished = contents.length > 0 && contents.every(content => isDone(activities, content, day))
  if (earlier || !isFinished) return earlier

  // Counts back from noon, which lies well inside a service day. Midnight wouldn't do: before
  // seven it is still the day before.
  const dayBefore = serviceDayOf(new Date(timesBefore(new Date(`${day}T12:00`))(1)))
  const consecutiveDays = (find(dayBefore)?.consecutiveDays ?? 0) + 1
  // Days 7, 14 and 21 bring a gift; after a missed day the count starts at 1 again. The gift is
  // only noted here, not yet added to the balance.
  const accomplishment: DailyAccomplishment = {
    _id: world.newId(),
    dateString: day,
    consecutiveDays,
    checked: false,
    ...(consecutiveDays % 7 === 0 && { credit: gifts[randomInt(gifts.length)] }),
  }
  dailyAccomplishments.unshift(accomplishment)
  return accomplishment
}

import { localNotifications } from '@/Device/localNotifications'
import { now } from '@/Helper/clock'
import { DAY_STARTS_AT } from '@/Helper/serviceDay'

/** Daily notifications that remind the member to record getting up and going to bed, a little ahead of the aim. */
const reminders = {
  WAKEUP: { channel: 'wakeup', id: 'wakeup-notification' },
  SLEEP: { channel: 'sleep', id: 'sleep-notification' },
}
/** Whoever records earlier than that gets less than the full credit. */
const minutesAhead = 5

/** Notifications don't show on a channel that is missing. */
export const createDailySleepChannels = async () => {
  const existing = await localNotifications.getChannelIds()
  for (const { channel } of Object.values(reminders)) {
    if (!existing.includes(channel)) {
      await localNotifications.createChannel({ id: channel, name: `${channel}-channel` })
    }
  }
}

/** Before the service day begins there would be nothing to record. */
const getReminderMinute = (time: number) => {
  const beginning = DAY_STARTS_AT * 60
  return time < beginning ? time - minutesAhead : Math.max(time - minutesAhead, beginning)
}

const nextReminderTime = (time: number) => {
  const next = now()
  next.setHours(0, getReminderMinute(time), 0, 0)
  while (next <= now()) next.setDate(next.getDate() + 1)
  return next
}

/** `time` is in minutes after midnight. A reminder that is there already stays, unless `forceUpdate` replaces it. */
export const createDailySleepNotification = async ({
  type,
  time,
  forceUpdate,
}: {
  type: 'WAKEUP' | 'SLEEP'
  time: number
  forceUpdate?: boolean
}) => {
  const { channel, id } = type === 'WAKEUP' ? reminders.WAKEUP : reminders.SLEEP
  if (!forceUpdate && (await localNotifications.getScheduledIds()).includes(id)) return
  await localNotifications.cancel(id)
  await localNotifications.schedule({
    id,
    channel,
    title: '⏰ 목표 기록 시간 알림',
    body: '지금이 바로 시간 기록할 타이밍! 확인 누르고 6크레딧 받아보세요',
    data: { inAppLink: 'SLEEP' },
    time: nextReminderTime(time),
    daily: true,
    exact: true,
    interruptionLevel: 'timeSensitive',
  })
}

export const cancelDailySleepNotifications = async () => {
  for (const { id } of Object.values(reminders)) await localNotifications.cancel(id)
}

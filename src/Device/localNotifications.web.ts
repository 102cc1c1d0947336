/*
 * Plays a phone's scheduled notifications with a list in `localStorage`, a single timer and
 * banners. `schedule` and `cancel` change the list and then call `goOn`, which takes out what is
 * due, saves the rest and sets the timer for the earliest one left. A press on a banner reaches
 * the foreground listeners; background presses and the one that opened the app come from outside.
 */
import { showBanner } from './banner'
import type { LocalNotification, LocalNotifications, Texts } from './contract'
import { answerFromOutside, onOutsideEvent, rememberForOutside } from './fromOutside'

/** Scheduled notifications outlive the page, as on a phone; what falls due while it is closed is not shown later. */
const KEY = 'device-local-notifications'
/** A browser's timer can't wait longer than 24 days: look again at least this often. */
const LONGEST_WAIT = 24 * 60 * 60 * 1000

/**
 * The shape in storage. JSON knows no dates, so `time` is a number of milliseconds.
 */
interface Kept {
  channels: string[]
  notifications: (Omit<LocalNotification, 'time'> & { time: number })[]
}

/** A browser may refuse its storage, and what lies there may be anything. */
const readKept = (): Kept => {
  try {
    const { channels, notifications }: Kept = JSON.parse(localStorage.getItem(KEY) ?? '{}')
    // Each half is judged by itself, so a broken one doesn't cost the other. An entry without a
    // positive time is dropped, as it could never be compared with the clock.
    return {
      channels: Array.isArray(channels) ? channels : [],
      notifications: Array.isArray(notifications) ? notifications.filter(each => each?.time > 0) : [],
    }
  } catch {
    return { channels: [], notifications: [] }
  }
}

const kept = readKept()
const save = () => {
  try {
    localStorage.setItem(KEY, JSON.stringify(kept))
  } catch (error) {
    console.log('Notifications last only as long as this page:', error)
  }
}

const pressListeners = new Set<(data: Texts) => void>()
let timer: ReturnType<typeof setTimeout> | undefined

const press = (data: Texts) => {
  for (const listener of [...pressListeners]) listener(data)
}

const show = ({ title, body, data }: Kept['notifications'][number]) => {
  rememberForOutside('shownNotifications', { title, body, data })
  showBanner(`${title}\n${body}`, () => press(data))
}

/**
 * Goes by the calendar and not by 24 hours, so that 22:55 stays 22:55 when the clocks change.
 */
const nextDay = (time: number) => {
  const next = new Date(time)
  next.setDate(next.getDate() + 1)
  return next.getTime()
}

/** Takes out what is due, moves daily ones on, and waits for the next. */
const goOn = (whenDue: (notification: Kept['notifications'][number]) => void) => {
  // One timer serves the whole list: the old one must go, or two would run side by side.
  clearTimeout(timer)
  // Picked before the list is rewritten, because afterwards the daily ones have their new times
  // and the single ones are gone.
  const due = kept.notifications.filter(({ time }) => time <= Date.now())
  kept.notifications = kept.notifications.flatMap(notification => {
    let { time } = notification
    // Steps over all missed days at once: from the 2nd at 22:55, looked at on the 5th at noon, it
    // comes to the 5th at 22:55. A single one isn't moved, and so falls out below.
    while (notification.daily && time <= Date.now()) time = nextDay(time)
    return time > Date.now() ? [{ ...notification, time }] : []
  })
  save()
  due.forEach(whenDue)
  if (!kept.notifications.length) return
  const next = Math.min(...kept.notifications.map(({ time }) => time))
  // A wait that was cut short finds nothing due and only sets the timer again: for something 60
  // hours away it wakes after 24, 48 and 60.
  timer = setTimeout(() => goOn(show), Math.min(next - Date.now(), LONGEST_WAIT))
}
// What fell due while the page was closed is moved on or dropped, without a banner.
if (kept.notifications.length) goOn(() => {})

onOutsideEvent('notificationPress', press)

const without = (id: string) => kept.notifications.filter(notification => notification.id !== id)

export const localNotifications: LocalNotifications = {
  getChannelIds: async () => kept.channels,
  createChannel: async ({ id }) => {
    kept.channels = [...kept.channels.filter(channel => channel !== id), id]
    save()
  },
  schedule: async notification => {
    // The same `id` replaces the earlier notification. One whose time has already come is shown at
    // once.
    kept.notifications = [...without(notification.id), { ...notification, time: notification.time.getTime() }]
    goOn(show)
  },
  getScheduledIds: async () => kept.notifications.map(({ id }) => id),
  cancel: async id => {
    kept.notifications = without(id)
    goOn(show)
  },
  onForegroundPress: listener => {
    pressListeners.add(listener)
    return () => pressListeners.delete(listener)
  },
  setBackgroundPressHandler: handler => {
    onOutsideEvent('backgroundNotificationPress', handler)
  },
  getInitialNotification: async () => answerFromOutside('initialNotification') ?? null,
  areExactAlarmsOn: async () => answerFromOutside('exactAlarms') ?? true,
  openExactAlarmSettings: async () => rememberForOutside('openedSettings', 'exactAlarms'),
}

import {
  axiosCheckNotification,
  axiosDeleteAllNotification,
  axiosDeleteNotification,
  axiosGetOlderNotifications,
  axiosGetRecentNotifications,
  axiosRefreshNotifications,
} from '@/Api/users'
import { now } from '@/Helper/clock'
import { isStillLast } from '@/Helper/contentList'
import { newestOnly } from '@/Helper/newestOnly'
import { findOlder } from '@/Helper/pages'
import type { Notification, NotificationCategory, NotificationsByCategory } from '@/Model/notification'
import { createGlobalStore, whenMemberLeaves } from '@/Store/globalStore'
import { useUserStore } from './userStore'

const REFRESH_INTERVAL = 600_000

interface NotificationPlace {
  category: NotificationCategory
  notificationId: string
}

interface NotificationStore {
  notifications: NotificationsByCategory
  gettingNewer: boolean
  /** The last refresh brought nothing. */
  failed: boolean
  gettingOlder: boolean
  noMoreNotifications: Record<NotificationCategory, boolean>
  /** When the last refresh began; the app's start counts as one. */
  notificationRefreshedAt: Date

  setNotifications: (notifications: NotificationsByCategory) => void
  /**
   * At most once in ten minutes, unless forced. Nobody hears of a failure; `reported` is for the screen that shows the
   * lists.
   */
  refreshNotifications: (options?: { force?: boolean; reported?: boolean }) => Promise<void>
  getOlderNotifications: (category: NotificationCategory) => Promise<void>
  /** Marks it as read, in whichever list it stands. A pressed message knows its id alone, if that. */
  checkNotification: (notification: Partial<NotificationPlace>) => Promise<void>
  /** Gone at once; the next refresh brings back what the server didn't delete. */
  deleteNotification: (place: NotificationPlace) => Promise<void>
  deleteAllNotification: () => Promise<void>
  clearNotificationStates: () => void
}

const byCategory = <Value>(get: (category: NotificationCategory) => Value) => ({
  RESEARCH: get('RESEARCH'),
  VOTE: get('VOTE'),
  ETC: get('ETC'),
})
const everyCategory = <Value>(value: Value) => byCategory(() => value)

/** A message that starts the app is read before its member is back. */
const untilLoggedIn = async () => {
  if (useUserStore.getState().isLoggedIn()) return
  await new Promise<void>(resolve => {
    const end = useUserStore.subscribe(({ isLoggedIn }) => {
      if (!isLoggedIn()) return
      end()
      resolve()
    })
  })
}

/** What was read or deleted since the answer was asked for stays so. */
const withPresses = (arrived: Notification[], before: Notification[], present: Notification[]) =>
  arrived.flatMap(notification => {
    const findIn = (list: Notification[]) => list.find(({ _id }) => _id === notification._id)
    const held = findIn(present)
    return held === findIn(before) ? notification : (held ?? [])
  })

/** Whoever replaces the lists doesn't want those that were asked for before: they may be another member's. */
const askForNotifications = newestOnly()

export const useNotificationStore = createGlobalStore<NotificationStore>((set, get) => ({
  notifications: everyCategory([]),
  gettingNewer: false,
  failed: false,
  gettingOlder: false,
  noMoreNotifications: everyCategory(false),
  notificationRefreshedAt: now(),

  setNotifications: notifications => {
    askForNotifications()
    set({ notifications, gettingNewer: false, failed: false })
  },

  refreshNotifications: async ({ force, reported } = {}) => {
    // A visitor has none.
    if (!useUserStore.getState().isLoggedIn()) return
    const startedAt = now()
    const isTooEarly = startedAt.getTime() - get().notificationRefreshedAt.getTime() < REFRESH_INTERVAL
    // An answer on its way may be older than what asks now.
    if (!force && (isTooEarly || get().gettingNewer)) return
    const isNewest = askForNotifications()
    const before = get().notifications
    set({ gettingNewer: true })
    const arrived = await (reported ? axiosGetRecentNotifications() : axiosRefreshNotifications())
    if (!isNewest()) return
    set({ gettingNewer: false, failed: !arrived, notificationRefreshedAt: startedAt })
    if (!arrived) return
    const { notifications: present, noMoreNotifications } = get()
    // Who reads further down keeps the place, unless they asked for the list themselves.
    const older = byCategory(category => (reported ? [] : findOlder(present[category], arrived[category])))
    set({
      notifications: byCategory(category => [
        ...withPresses(arrived[category], before[category], present[category]),
        ...older[category],
      ]),
      noMoreNotifications: byCategory(
        category => older[category].length > 0 && noMoreNotifications[category],
      ),
    })
  },

  getOlderNotifications: async category => {
    if (get().gettingOlder || get().noMoreNotifications[category]) return
    const endCategory = () => set({ noMoreNotifications: { ...get().noMoreNotifications, [category]: true } })
    const last = get().notifications[category].at(-1)
    if (!last) return endCategory()
    set({ gettingOlder: true })
    const dated = get().notifications[category].findLast(({ pulledupAt }) => pulledupAt)
    const page = await axiosGetOlderNotifications({ pulledupAt: dated?.pulledupAt, category })
    set({ gettingOlder: false })
    const { notifications } = get()
    if (!page || !isStillLast(last, notifications[category])) return
    const known = new Set(notifications[category].map(({ _id }) => _id))
    const added = page.notifications.filter(({ _id }) => !known.has(_id))
    if (added.length === 0) return endCategory()
    set({ notifications: { ...notifications, [category]: [...notifications[category], ...added] } })
  },

  checkNotification: async ({ notificationId }) => {
    if (!notificationId) return
    const reply = await axiosCheckNotification(notificationId)
    if (!reply) return
    await untilLoggedIn()
    const updatedNotification = { ...reply.updatedNotification, checked: true }
    const { _id } = useUserStore.getState().user
    const { userId = _id } = updatedNotification
    if (userId !== _id) return
    const mark = (list: Notification[]) =>
      list.map(notification => (notification._id === notificationId ? updatedNotification : notification))
    const { notifications } = get()
    set({ notifications: byCategory(category => mark(notifications[category])) })
  },

  deleteNotification: async ({ notificationId }) => {
    const { notifications } = get()
    const others = (list: Notification[]) => list.filter(({ _id }) => _id !== notificationId)
    set({ notifications: byCategory(category => others(notifications[category])) })
    await axiosDeleteNotification(notificationId)
  },

  deleteAllNotification: async () => {
    await axiosDeleteAllNotification()
  },

  clearNotificationStates: () => {
    askForNotifications()
    set({
      notifications: everyCategory([]),
      gettingNewer: false,
      failed: false,
      gettingOlder: false,
      noMoreNotifications: everyCategory(false),
    })
  },
}))

whenMemberLeaves(() => useNotificationStore.getState().clearNotificationStates())

import {
  axiosCheckNotification,
  axiosDeleteAllNotification,
  axiosDeleteNotification,
  axiosGetOlderNotifications,
  axiosGetRecentNotifications,
} from '@/Api/users'
import { now } from '@/Helper/clock'
import { isStillLast } from '@/Helper/contentList'
import { newestOnly } from '@/Helper/newestOnly'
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
  gettingOlder: boolean
  noMoreNotifications: Record<NotificationCategory, boolean>
  /** When the last refresh began; the app's start counts as one. */
  notificationRefreshedAt: Date

  setNotifications: (notifications: NotificationsByCategory) => void
  /** At most once in ten minutes, unless forced. */
  refreshNotifications: (options?: { force: boolean }) => Promise<void>
  getOlderNotifications: (category: NotificationCategory) => Promise<void>
  /** Marks it as read, in whichever list it stands. A pressed message knows its id alone, if that. */
  checkNotification: (notification: Partial<NotificationPlace>) => Promise<void>
  /** Gone at once; the next refresh brings back what the server didn't delete. */
  deleteNotification: (place: NotificationPlace) => Promise<void>
  deleteAllNotification: () => Promise<void>
  clearNotificationStates: () => void
}

const everyCategory = <Value>(value: Value) => ({ RESEARCH: value, VOTE: value, ETC: value })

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

/** Whoever replaces the lists doesn't want those that were asked for before: they may be another member's. */
const askForNotifications = newestOnly()

export const useNotificationStore = createGlobalStore<NotificationStore>((set, get) => ({
  notifications: everyCategory([]),
  gettingNewer: false,
  gettingOlder: false,
  noMoreNotifications: everyCategory(false),
  notificationRefreshedAt: now(),

  setNotifications: notifications => {
    askForNotifications()
    set({ notifications, gettingNewer: false })
  },

  refreshNotifications: async ({ force } = { force: false }) => {
    // A visitor has none.
    if (!useUserStore.getState().isLoggedIn()) return
    const startedAt = now()
    const isTooEarly = startedAt.getTime() - get().notificationRefreshedAt.getTime() < REFRESH_INTERVAL
    if ((!force && isTooEarly) || get().gettingNewer) return
    const isNewest = askForNotifications()
    set({ gettingNewer: true })
    const notifications = await axiosGetRecentNotifications()
    if (!isNewest()) return
    set({ gettingNewer: false, notificationRefreshedAt: startedAt })
    if (notifications) set({ notifications, noMoreNotifications: everyCategory(false) })
  },

  getOlderNotifications: async category => {
    if (get().gettingOlder || get().noMoreNotifications[category]) return
    const endCategory = () => set({ noMoreNotifications: { ...get().noMoreNotifications, [category]: true } })
    const last = get().notifications[category].at(-1)
    if (!last) return endCategory()
    set({ gettingOlder: true })
    const page = await axiosGetOlderNotifications({ pulledupAt: last.pulledupAt, category })
    set({ gettingOlder: false })
    const { notifications } = get()
    if (!page || !isStillLast(last, notifications[category])) return
    if (page.notifications.length === 0) return endCategory()
    set({
      notifications: { ...notifications, [category]: [...notifications[category], ...page.notifications] },
    })
  },

  checkNotification: async ({ notificationId }) => {
    if (!notificationId) return
    const reply = await axiosCheckNotification(notificationId)
    if (!reply) return
    await untilLoggedIn()
    const { updatedNotification } = reply
    const { _id } = useUserStore.getState().user
    const { userId = _id } = updatedNotification
    if (userId !== _id) return
    const mark = (list: Notification[]) =>
      list.map(notification => (notification._id === notificationId ? updatedNotification : notification))
    const { RESEARCH, VOTE, ETC } = get().notifications
    set({ notifications: { RESEARCH: mark(RESEARCH), VOTE: mark(VOTE), ETC: mark(ETC) } })
    useUserStore.getState().setUserNotificationSetting({ lastCheck: now().toISOString() })
  },

  deleteNotification: async ({ category, notificationId }) => {
    const { notifications } = get()
    const kept = notifications[category].filter(({ _id }) => _id !== notificationId)
    set({ notifications: { ...notifications, [category]: kept } })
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
      gettingOlder: false,
      noMoreNotifications: everyCategory(false),
    })
  },
}))

whenMemberLeaves(() => useNotificationStore.getState().clearNotificationStates())

import type { NotificationsByCategory } from '@/Model/notification'
import { isNews } from './hasNewNotification'

/** The notification list's tabs, in its order. */
const tabs = [
  { tab: 'MypageNotificationEtcScreen', category: 'ETC' },
  { tab: 'MypageNotificationVoteScreen', category: 'VOTE' },
  { tab: 'MypageNotificationResearchScreen', category: 'RESEARCH' },
] as const

export type NotificationTab = (typeof tabs)[number]['tab']

/** Where the newest of what lights the bell's dot stands. The tab that was asked for stays if it has news, too, or none has. */
export const findNewsTab = (
  notifications: NotificationsByCategory,
  lastCheck: string,
  asked?: NotificationTab,
) => {
  const news = tabs.flatMap(({ tab, category }) =>
    notifications[category]
      .filter(notification => isNews(notification, lastCheck))
      .map(({ pulledupAt }) => ({ tab, time: Date.parse(pulledupAt) })),
  )
  if (news.some(({ tab }) => tab === asked)) return asked
  const [newest] = news.sort((one, other) => other.time - one.time)
  return newest?.tab ?? asked
}

import { didDatePassedDeadline } from '@/Helper/serviceDay'
import type { Notification, NotificationsByCategory } from '@/Model/notification'

/** Whether it is unread and came at or after the member's last press on the bell; without either time it didn't. */
export const isNews = ({ checked, pulledupAt }: Notification, lastCheck?: string) =>
  !checked && Boolean(pulledupAt) && didDatePassedDeadline({ date: pulledupAt, deadline: lastCheck })

export const hasNewNotification = (notifications: NotificationsByCategory, lastCheck?: string) =>
  Object.values(notifications).some(list => list.some(notification => isNews(notification, lastCheck)))

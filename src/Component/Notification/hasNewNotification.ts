import { didDatePassedDeadline } from '@/Helper/serviceDay'
import type { Notification, NotificationsByCategory } from '@/Model/notification'

/** Whether it is unread and came at or after the member's last press on the bell; without any press it didn't. */
export const isNews = ({ checked, pulledupAt }: Notification, lastCheck?: string) =>
  !checked && didDatePassedDeadline({ date: pulledupAt, deadline: lastCheck })

export const hasNewNotification = (notifications: NotificationsByCategory, lastCheck?: string) =>
  Object.values(notifications).some(list => list.some(notification => isNews(notification, lastCheck)))

import { didDatePassedDeadline } from '@/Helper/serviceDay'
import type { NotificationsByCategory } from '@/Model/notification'

/** Whether an unread one came at or after the member's last press on the bell; without any press there is none. */
export const hasNewNotification = (notifications: NotificationsByCategory, lastCheck?: string) =>
  Object.values(notifications).some(list =>
    list.some(
      ({ checked, pulledupAt }) =>
        !checked && didDatePassedDeadline({ date: pulledupAt, deadline: lastCheck }),
    ),
  )

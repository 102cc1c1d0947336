import { didDatePassedDeadline } from '@/Helper/serviceDay'
import type { NotificationsByCategory } from '@/Model/notification'

/** Whether a notification came at or after the member's last look; there is none before the first look. */
export const hasNewNotification = (notifications: NotificationsByCategory, lastCheck?: string) =>
  Object.values(notifications).some(
    ([newest]) => newest && didDatePassedDeadline({ date: newest.pulledupAt, deadline: lastCheck }),
  )

/*
 * Completes the few fields that a caller gives to a whole, unread notification and files it under
 * its category. The id, owner, read state and times come after the spread, so `news` can't set
 * them.
 */
import type { Notification, NotificationCategory } from '@/Model/notification'
import type { Member, World } from '../world'

type News = Partial<Notification> & { category: NotificationCategory; title: string }

/** Puts a notification on top of the member's list. */
export const notify = (world: World, member: Member, news: News) => {
  const time = world.stamp()
  const notification: Notification = {
    type: '',
    content: '',
    ...news,
    _id: world.newId(),
    userId: member.user._id,
    checked: false,
    createdAt: time,
    pulledupAt: time,
  }
  member.activities.notifications[news.category].unshift(notification)
  return notification
}

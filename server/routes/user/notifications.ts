/*
 * Lists a member's notifications, marks them as read, deletes them and keeps the alarm settings.
 * Notifications are stored in one list per category, so work on all of them walks through
 * categories. The reaction alarms are not stored there: they are counted from the times of the
 * likes at each request.
 */
import { Hono } from 'hono'
import { userConstants } from '@/Model/constants/user'
import type { Notification, NotificationCategory } from '@/Model/notification'
import { memberAsking } from '../../http/asking'
import { flag, idText, isoTime, oneOf, optional, readBody, readQuery } from '../../http/input'
import { pageLength } from '../../http/listPages'
import { refuse } from '../../http/refuse'
import { firstNotificationsOf } from '../../rules/session'
import type { Member, World } from '../../world'

/**
 * The handlers below reach the lists through this one, so a category missing here would be neither
 * found, cleared nor accepted in a query.
 */
const categories: readonly NotificationCategory[] = ['RESEARCH', 'VOTE', 'ETC']

export const notificationRoutes = (world: World) => {
  const routes = new Hono()

  routes.get('/v1/users/notifications', context => {
    const { notifications } = memberAsking(world, context).activities
    const { pulledupAt, category } = readQuery(context, {
      pulledupAt: optional(isoTime),
      category: optional(oneOf(categories)),
    })
    // Without a category the answer is the first page of the lists together, and pulledupAt plays
    // no part.
    if (!category) return context.json(firstNotificationsOf(notifications))
    // Strictly older than the last one the client has, so that one isn't repeated. Without
    // pulledupAt the page starts at the front of the list.
    const older = notifications[category].filter(each => !pulledupAt || each.pulledupAt < pulledupAt)
    return context.json({ notifications: older.slice(0, pageLength) })
  })

  // The list that change returns takes the place of the old one, so change need not alter the list
  // it is given.
  const changeNotifications = (member: Member, change: (list: Notification[]) => Notification[]) => {
    for (const category of categories) {
      member.activities.notifications[category] = change(member.activities.notifications[category])
    }
  }

  routes.patch('/users/notifications/check', async context => {
    const { notifications } = memberAsking(world, context).activities
    const { notificationId } = await readBody(context, { notificationId: idText })
    const updatedNotification =
      categories
        .flatMap(category => notifications[category])
        .find(notification => notification._id === notificationId) ?? refuse('알림을 찾을 수 없어요', 404)
    // flatMap gathers the stored objects themselves and no copies, so this marks the notification
    // in the member's list.
    updatedNotification.checked = true
    return context.json({ updatedNotification })
  })

  routes.delete('/users/notifications', context => {
    changeNotifications(memberAsking(world, context), () => [])
    return context.json({})
  })

  routes.delete('/users/notifications/:notificationId', context => {
    const notificationId = context.req.param('notificationId')
    // The id may be in any category, so all lists are filtered. An id that isn't found removes
    // nothing and gets the same answer.
    changeNotifications(memberAsking(world, context), list =>
      list.filter(notification => notification._id !== notificationId),
    )
    return context.json({})
  })

  routes.patch('/users/notifications/setting', async context => {
    const member = memberAsking(world, context)
    // Alarms set in the world's constants go before those built into the app.
    const alarms = (world.constants.user?.CUSTOM_ALARMS ?? userConstants.CUSTOM_ALARMS).map(
      alarm => alarm.key,
    )
    // lastCheck holds a time and not a switch. Left in, it would override the isoTime rule below,
    // since the later key wins in the spread.
    const switches = [...Object.keys(member.notificationSetting), ...alarms].filter(
      key => key !== 'lastCheck',
    )
    const changes = await readBody(context, {
      lastCheck: optional(isoTime),
      ...Object.fromEntries(switches.map(key => [key, optional(flag)])),
    })
    Object.assign(member.notificationSetting, changes)
    return context.json({})
  })

  routes.get('/users/reaction-alarms', context => {
    const member = memberAsking(world, context)
    const { lastCheckedAt = '' } = readQuery(context, { lastCheckedAt: optional(isoTime) })
    // A like at exactly lastCheckedAt still counts as unchecked.
    const uncheckedLikeNum = member.likes.filter(likedAt => likedAt >= lastCheckedAt).length
    // Three such likes give one entry with the number 3; none gives an empty list, not an entry
    // with 0.
    return context.json({ notifications: uncheckedLikeNum ? [{ uncheckedLikeNum }] : [] })
  })

  return routes
}

/*
 * Checks how the lists hold up when presses, news and answers cross. The tests drive the store
 * against a test platform whose data they can change directly; two of them hold back an answer,
 * act in the meantime, then deliver it. Each logs in first, since a visitor's refresh returns
 * without asking.
 */
import { expect, test } from 'vitest'
import { startPlatform } from '@/Store/testPlatform'
import { useNotificationStore } from './notificationStore'

const platform = startPlatform()

const store = useNotificationStore.getState
const newsOfMember = () => platform.member('member').activities.notifications.ETC
const send = (title: string) => platform.operate('send-notification', { category: 'ETC', title })

test('what is deleted or read while the lists are on their way stays so', async () => {
  const [deleted, read, untouched] = newsOfMember()
  // All start unread, so `checked: true` at the end can only stem from the press.
  for (const news of [deleted, read, untouched]) news.checked = false
  await platform.logIn('member')
  const lists = platform.slowDown('GET v1/users/notifications')
  const refreshing = store().refreshNotifications({ force: true })
  await lists.asked
  await store().deleteNotification({ category: 'ETC', notificationId: deleted._id })
  await store().checkNotification({ notificationId: read._id })
  lists.deliver()
  await refreshing
  expect(store().notifications.ETC.slice(0, 2)).toMatchObject([
    { _id: read._id, checked: true },
    { _id: untouched._id, checked: false },
  ])
})

test('news that comes while the lists are on their way is asked for at once', async () => {
  await platform.logIn('member')
  const earlier = platform.slowDown('GET v1/users/notifications')
  const refreshing = store().refreshNotifications({ force: true })
  await earlier.asked
  send('방금 온 소식')
  // Without `force` it would return at once, as the first request is still pending. Being the
  // newest, it makes the late answer count for nothing.
  await store().refreshNotifications({ force: true })
  earlier.deliver()
  await refreshing
  expect(store().notifications.ETC[0].title).toBe('방금 온 소식')
})

test('news comes on top of the older pages that are being read', async () => {
  await platform.logIn('member')
  await store().getOlderNotifications('ETC')
  expect(store().notifications.ETC).toHaveLength(newsOfMember().length)
  send('방금 온 소식')
  await store().refreshNotifications({ force: true })
  expect(store().notifications.ETC.map(({ _id }) => _id)).toEqual(newsOfMember().map(({ _id }) => _id))
})

test('without times the list still has an end, and without a category its news can be deleted', async () => {
  for (const news of newsOfMember()) {
    // Without any `pulledupAt` the older page is asked for without a starting point; when that
    // adds no unknown id, the category has ended.
    Reflect.deleteProperty(news, 'pulledupAt')
    Reflect.deleteProperty(news, 'category')
  }
  await platform.logIn('member')
  const [deleted, ...others] = store().notifications.ETC
  await store().getOlderNotifications('ETC')
  expect(store().notifications.ETC).toEqual([deleted, ...others])
  expect(store().noMoreNotifications.ETC).toBe(true)
  // `category` is undefined here; the store goes by the id alone, through all lists.
  await store().deleteNotification({ category: deleted.category, notificationId: deleted._id })
  expect(store().notifications.ETC).toEqual(others)
})

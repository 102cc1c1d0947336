/*
 * Checks when the bell counts something as new: around the moment of the last look, without a time
 * on either side, with empty lists, and with read notifications in front of unread ones.
 */
import { expect, test } from 'vitest'
import { BlankNotification } from '@/Model/notification'
import { hasNewNotification } from './hasNewNotification'

const lists = (...newestVotes: string[]) => ({
  RESEARCH: [],
  VOTE: newestVotes.map(pulledupAt => ({ ...BlankNotification, pulledupAt })),
  ETC: [],
})
const lastCheck = '2026-03-02T09:00:00.000Z'

// 18:00 at +09:00 is 09:00 UTC, the very moment of `lastCheck`, so the times have to be compared
// as moments and not as strings.
test.each([
  ['came at the last look', lists('2026-03-02T09:00:00.000Z'), lastCheck, true],
  ['came at the same time, told in Korean time', lists('2026-03-02T18:00:00.000+09:00'), lastCheck, true],
  ['came a millisecond before it', lists('2026-03-02T08:59:59.999Z'), lastCheck, false],
  ['has no time', lists(undefined as never), lastCheck, false],
  ['is there before any look', lists('2026-03-02T09:00:00.000Z'), '', false],
  ['is there at all', lists(), lastCheck, false],
])('the bell knows whether a notification %s', (_, notifications, checkedAt, expected) => {
  expect(hasNewNotification(notifications, checkedAt)).toBe(expected)
})

test('a read notification needs no dot, and hides none that is unread behind it', () => {
  const notifications = lists('2026-03-02T11:00:00.000Z', '2026-03-02T10:00:00.000Z')
  const [newest, older] = notifications.VOTE
  // This reaches `notifications` too, as both hold the same object. The copy made in `lists` keeps
  // `BlankNotification` itself unchanged.
  newest.checked = true
  expect(hasNewNotification(notifications, lastCheck)).toBe(true)
  older.checked = true
  expect(hasNewNotification(notifications, lastCheck)).toBe(false)
})

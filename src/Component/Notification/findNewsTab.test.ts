/*
 * Checks which tab a press on the bell leads to, with the last look fixed at 09:00 and lists that
 * differ in their times alone.
 */
import { expect, test } from 'vitest'
import { BlankNotification } from '@/Model/notification'
import { findNewsTab, type NotificationTab } from './findNewsTab'

const lastCheck = '2026-03-02T09:00:00.000Z'
/**
 * '09:10' becomes 09:10 UTC on the day of `lastCheck`, ten minutes after the look and so news,
 * while '08:50' is old.
 */
const at = (...times: string[]) =>
  times.map(time => ({ ...BlankNotification, pulledupAt: `2026-03-02T${time}:00.000Z` }))

const etc = 'MypageNotificationEtcScreen'
const vote = 'MypageNotificationVoteScreen'
const research = 'MypageNotificationResearchScreen'

// For equal times the earlier tab wins, because sorting is stable and `tabs` begins with ETC.
test.each<[string, NotificationTab | undefined, object, NotificationTab]>([
  ['stands in the second tab alone', undefined, { VOTE: at('09:10') }, vote],
  ['is newest in the last tab', undefined, { ETC: at('09:10'), RESEARCH: at('09:20', '09:05') }, research],
  ['is equally new in two tabs', undefined, { ETC: at('09:10'), RESEARCH: at('09:10') }, etc],
  ['is newer elsewhere', vote, { VOTE: at('09:10'), RESEARCH: at('09:20') }, vote],
  ['stands elsewhere', vote, { VOTE: at('08:50'), RESEARCH: at('09:20') }, research],
  ['is all seen', vote, { ETC: at('08:50') }, vote],
])('when news %s, the bell that asks for %s opens its tab', (_, asked, lists, tab) => {
  // A row names the lists it needs; the rest must still be there as empty arrays, since
  // `findNewsTab` filters all three.
  const notifications = { RESEARCH: [], VOTE: [], ETC: [], ...lists }
  expect(findNewsTab(notifications, lastCheck, asked)).toBe(tab)
})

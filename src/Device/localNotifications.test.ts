/*
 * Takes one daily and one single reminder through a faked clock, with the page opened anew in
 * between. The module then starts afresh, while the browser's storage and the record in
 * `window.tolvane` stay.
 */
import { expect, test, vi } from 'vitest'

const day = 24 * 60 * 60 * 1000
const shown = () => (window.tolvane?.seen?.shownNotifications ?? []).length

/** A new page with timers of its own. */
const openPageAt = async (time: string) => {
  // Without the reset the import would give the same module again, its list and timer included.
  vi.resetModules()
  vi.useRealTimers()
  vi.useFakeTimers({ now: new Date(time) })
  return (await import('./localNotifications')).localNotifications
}

test('a daily reminder shows at its minute, outlives the page, skips what fell due meanwhile, and ends when cancelled', async () => {
  const first = await openPageAt('2026-03-02T22:00:00')
  const reminder = {
    title: '기록',
    body: '지금',
    data: { inAppLink: 'SLEEP' },
    channel: 'sleep',
    exact: true,
  }
  await first.schedule({ ...reminder, id: 'sleep', time: new Date('2026-03-02T22:55:00'), daily: true })
  await first.schedule({ ...reminder, id: 'once', time: new Date('2026-03-03T09:00:00'), daily: false })
  // It is now 22:54, one minute early.
  vi.advanceTimersByTime(54 * 60_000)
  expect(shown()).toBe(0)
  vi.advanceTimersByTime(60_000)
  expect(shown()).toBe(1)

  const later = await openPageAt('2026-03-05T12:00:00')
  expect(shown()).toBe(1)
  expect(await later.getScheduledIds()).toEqual(['sleep'])
  // This passes 22:55 on the 5th and on the 6th: two more make three.
  vi.advanceTimersByTime(2 * day)
  expect(shown()).toBe(3)

  await later.cancel('sleep')
  vi.advanceTimersByTime(2 * day)
  expect(shown()).toBe(3)
  vi.useRealTimers()
})

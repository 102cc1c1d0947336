/*
 * Checks which page follows when one daily content is finished. A test fixes the clock, fills the
 * store with the contents, the targets and the day's records, and asks findNextPage. The cases
 * turn on sleep, which can be recorded only around its targets: the way should lead there from an
 * hour before, and let other open contents go first when just going to bed is left.
 */
import { afterEach, beforeEach, expect, test } from 'vitest'
import { setClock } from '@/Helper/clock'
import type { DailyContentType } from '@/Model/operation'
import { getDailyContentState } from '@/Store/dailyContentState'
import { useOperationStore } from '@/Store/operationStore'
import { restartApp } from '@/Store/testPlatform'
import { findNextPage } from './nextPage'

// Store and clock outlive a test, so the one is started anew before and the other is set back
// after it.
beforeEach(restartApp)
afterEach(() => setClock())

/**
 * The records keep this date even in cases set on the 5th before 7:00, because those hours still
 * belong to the service day of the 4th.
 */
const dateString = '2030-03-04'
const gotUp = { dailySleeps: [{ dateString, wakeupAt: '2030-03-03T23:00:00.000Z' }] }
const wentToBed = { dailySleeps: [{ dateString, sleepAt: '2030-03-04T02:00:00.000Z' }] }
const read = { dailyContentParticipations: [{ date: dateString, birthYear: 1996 }] }
const felt = { dailyEmotions: [{ _id: '1', dateString, mainEmotion: 'JOY' }] }
/**
 * Going to bed is all that is left to record.
 */
const allButBed = { ...gotUp, ...read, ...felt }

/**
 * Bedtimes as minutes after midnight: 1380 is 23:00, and 30 is 00:30, which comes after 23:00 in
 * the same service day.
 */
const ELEVEN = 23 * 60
const HALF_PAST_MIDNIGHT = 30

/**
 * Stops the clock at a local time in March 2030 and returns its minute of the day: '04T21:59'
 * gives 1319, which is 61 before a bedtime of 1380.
 */
const standAt = (time: string) => {
  const date = new Date(`2030-03-${time}`)
  setClock(() => date.getTime())
  return date.getHours() * 60 + date.getMinutes()
}

// The last column is left out where no page should follow. At 23:29 a bedtime of 00:30 counts as
// 1470, 61 minutes after 1409, so the way isn't open yet; at 23:30 it is.
test.each<[string, string, number, object, DailyContentType, DailyContentType?]>([
  ['a fortune is open in the morning', '04T08:00', ELEVEN, gotUp, 'SLEEP', 'FORTUNE'],
  ['only bed is left in the morning', '04T08:00', ELEVEN, allButBed, 'SLEEP'],
  ['only bed is left, on its own page', '04T23:00', ELEVEN, allButBed, 'SLEEP'],
  ['bed is 61 minutes away', '04T21:59', ELEVEN, allButBed, 'FORTUNE'],
  ['bed is an hour away', '04T22:00', ELEVEN, allButBed, 'FORTUNE', 'SLEEP'],
  [
    'it is time for bed, but a feeling is open',
    '04T23:00',
    ELEVEN,
    { ...gotUp, ...read },
    'FORTUNE',
    'EMOTION',
  ],
  ['it is past midnight, and past the time', '05T00:10', ELEVEN, allButBed, 'FORTUNE', 'SLEEP'],
  ['a bed after midnight is 61 minutes away', '04T23:29', HALF_PAST_MIDNIGHT, allButBed, 'EMOTION'],
  ['a bed after midnight is an hour away', '04T23:30', HALF_PAST_MIDNIGHT, allButBed, 'EMOTION', 'SLEEP'],
  ['getting up isn’t recorded yet', '04T12:00', ELEVEN, { ...read, ...felt }, 'EMOTION', 'SLEEP'],
  ['only going to bed is recorded', '04T12:00', ELEVEN, { ...wentToBed, ...read }, 'FORTUNE', 'SLEEP'],
])('%s: the way leads to what can be recorded elsewhere', (_, time, sleepTime, records, page, next) => {
  const minute = standAt(time)
  const contents: DailyContentType[] = ['SLEEP', 'FORTUNE', 'EMOTION']
  useOperationStore.setState({ dailyContentSetting: { contents, wakeupTime: 480, sleepTime }, ...records })
  expect(findNextPage(page, minute)).toBe(next)
})

// The hour before counts for getting up as well: 390 is 06:30, so 05:29 is 61 minutes early and
// 05:30 is in time. Without targets sleep comes at once, whatever the hour.
test.each<[string, number | undefined, object, DailyContentType]>([
  ['04T07:10', 390, {}, 'EMOTION'],
  ['05T05:29', 390, wentToBed, 'EMOTION'],
  ['05T05:30', 390, wentToBed, 'SLEEP'],
  // Only going to bed can wait until the feeling is recorded.
  ['04T23:00', 390, {}, 'EMOTION'],
  ['04T07:59', 540, {}, 'EMOTION'],
  ['04T08:00', 540, {}, 'SLEEP'],
  ['04T07:10', undefined, {}, 'SLEEP'],
])(
  'at %s who gets up at minute %s of the day is led on to what can be recorded in time',
  (time, wakeupTime, records, next) => {
    const minute = standAt(time)
    const contents: DailyContentType[] = ['SLEEP', 'FORTUNE', 'EMOTION']
    // Either both targets are set or neither is.
    const sleepTime = wakeupTime && ELEVEN
    useOperationStore.setState({
      dailyContentSetting: { contents, wakeupTime, sleepTime },
      ...read,
      ...records,
    })
    expect(findNextPage('FORTUNE', minute)).toBe(next)
    // The state that the rest of the app reads must agree. It is given no minute and goes by the
    // clock that standAt has set.
    expect(getDailyContentState().nextContent).toBe(next)
  },
)

// No vote is put into any store here, and the feeling isn't recorded yet, so it is the next thing
// open after the vote.
test('the way leads past the vote when there is none to answer', () => {
  const minute = standAt('04T12:00')
  useOperationStore.setState({ dailyContentSetting: { contents: ['FORTUNE', 'VOTE', 'EMOTION'] }, ...read })
  expect(findNextPage('FORTUNE', minute)).toBe('EMOTION')
})

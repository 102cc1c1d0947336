/*
 * Checks the arithmetic behind the sleep page: wheel to minute, minute to text, the gap between
 * the targets, and the words for a given moment. The cases sit on the edges, such as five and six
 * minutes off the target, and on both sides of midnight and of 7:00, where the service day turns.
 */
import { expect, test } from 'vitest'
import { formatMinute, getGap, judgeRecording, toMinuteOfDay } from './sleepRules'

/**
 * Reads a 24-hour time as minutes after midnight: '07:05' gives 7 * 60 + 5 = 425.
 */
const at = (time: string) => {
  const [hour, minute] = time.split(':').map(Number)
  return hour * 60 + minute
}

test('the wheel tells the minute, and the minute reads as a time', () => {
  expect(toMinuteOfDay({ beforeNoon: true, hour: 12, minute: 0 })).toBe(0)
  expect(toMinuteOfDay({ beforeNoon: false, hour: 12, minute: 5 })).toBe(at('12:05'))
  expect(formatMinute(at('00:00'))).toBe('오전 12:00')
  expect(formatMinute(at('12:30'))).toBe('오후 12:30')
  // A minute past the end of the day wraps round: 425 + 1440 = 1865 reads like 425.
  expect(formatMinute(at('07:05') + 1440)).toBe('오전 7:05')
})

// A bedtime that isn't later on the clock belongs to the next day: from 22:00 to 01:00 it is 1440
// + 60 - 1320 = 180.
test.each([
  ['22:00', '01:00', 180],
  ['07:00', '00:00', 1020],
  ['07:00', '07:00', 1440],
])('from %s to %s lie %i minutes', (wakeup, sleep, gap) => {
  expect(getGap(at(wakeup), at(sleep))).toBe(gap)
})

// The earliest target still open decides. With 06:30 and 23:00 at 21:00 that is bed, because 06:30
// counts as 1830, after 1380. At 07:00 exactly 60 minutes are left until 08:00, which is no longer
// "a little early".
test.each([
  ['08:00', '23:00', '07:30', '', '조금 일찍 오셨어요!', false],
  ['08:00', '23:00', '07:55', '', '시간을 선택하고 리듬을 기록하세요', true],
  ['08:00', '23:00', '08:05', '', '시간을 선택하고 리듬을 기록하세요', true],
  ['08:00', '23:00', '08:06', '', '시간을 선택하고 리듬을 기록하세요', false],
  ['08:00', '23:00', '07:00', '', '편안한 밤이 되길! 안녕히 주무세요', false],
  ['08:00', '23:00', '20:00', 'WAKEUP', '설정한 취침 시간에 만나요', false],
  ['08:00', '23:00', '00:10', 'WAKEUP', '시간을 선택하고 리듬을 기록하세요', false],
  ['06:30', '23:00', '21:00', '', '설정한 취침 시간에 만나요', false],
  ['06:30', '23:00', '06:27', 'SLEEP', '시간을 선택하고 리듬을 기록하세요', true],
  ['08:00', '23:00', '23:30', 'WAKEUP SLEEP', '내일도 목표한 시간에 만나요', true],
])(
  'with targets %s and %s at %s, done: "%s", it says "%s"',
  (wakeup, sleep, time, done, title, isRightTime) => {
    const standing = judgeRecording({
      wakeupTime: at(wakeup),
      sleepTime: at(sleep),
      minute: at(time),
      participateTodayWakeup: done.includes('WAKEUP'),
      participateTodaySleep: done.includes('SLEEP'),
      shortestTerm: 240,
    })
    expect(standing).toMatchObject({ title, isRightTime, isTooShort: false })
  },
)

// By getGap, 05:00 to 03:00 is 22 hours. Within a service day they count as 1740 and 1620, just
// 120 minutes apart and below the 240 asked for.
test('targets that lie apart on the clock but not in a service day are too close', () => {
  const standing = judgeRecording({
    wakeupTime: at('05:00'),
    sleepTime: at('03:00'),
    minute: at('12:00'),
    participateTodayWakeup: false,
    participateTodaySleep: false,
    shortestTerm: 240,
  })
  expect(standing.isTooShort).toBe(true)
})

// The reminder starts five minutes before tomorrow's target: for 06:30 at 390 + 1440 - 5 = 1825,
// which is 06:25. For 08:00 that would be 1915, after the service day has ended at 07:00, so it
// doesn't show.
test.each([
  ['06:30', '06:24', 'WAKEUP SLEEP', undefined],
  ['06:30', '06:25', 'WAKEUP SLEEP', '내일 다시'],
  ['06:30', '06:59', 'WAKEUP', '내일 다시'],
  ['06:30', '07:00', 'WAKEUP SLEEP', undefined],
  // The running day still lacks its record.
  ['06:30', '06:25', 'SLEEP', undefined],
  ['00:02', '23:56', 'WAKEUP', undefined],
  ['00:02', '23:57', 'WAKEUP', '내일 다시'],
  ['06:59', '06:57', 'WAKEUP', '내일 다시'],
  ['07:00', '06:57', 'WAKEUP', '오전 7시부터'],
  ['08:00', '06:59', 'WAKEUP SLEEP', undefined],
])(
  'who aims at %s and comes at %s, done: "%s", is told when to record getting up: %s',
  (wakeup, time, done, when) => {
    const { subtitle } = judgeRecording({
      wakeupTime: at(wakeup),
      sleepTime: at('20:00'),
      minute: at(time),
      participateTodayWakeup: done.includes('WAKEUP'),
      participateTodaySleep: done.includes('SLEEP'),
      shortestTerm: 240,
    })
    // Takes out the part that tells when; any other subtitle doesn't match and gives undefined.
    expect(subtitle.match(/기상 시간은 (.+) 기록할 수 있어요/)?.[1]).toBe(when)
  },
)

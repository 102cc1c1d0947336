/*
 * Checks service days, day counts, deadlines and ages against a clock that `at` sets for each
 * case. Times without a zone are read as local, while some rows and results are in UTC, so the
 * expected values hold only when the tests run in Korean time.
 */
import { afterEach, expect, test } from 'vitest'
import { setClock } from '@/Helper/clock'
import {
  didDatePassed,
  didDatePassedDeadline,
  didDatePassedNew,
  getAge,
  getAgeGroup,
  getDateFromInput,
  getFutureISOTime,
  getPassedDays,
  getRemainedDays,
  getUnifiedDateNumber,
  getUnifiedDateString,
  isToday,
} from './serviceDay'

const at = (time: string) => setClock(() => new Date(time).getTime())
afterEach(() => setClock())

// Seven hours are taken off before the date is read: 06:59:59 on 1 March becomes 23:59:59 on 29
// February in a leap year.
test.each([
  ['2024-03-05T06:59:59', '2024-03-04'],
  ['2024-03-05T07:00:00', '2024-03-05'],
  ['2024-03-01T06:59:59', '2024-02-29'],
  ['2024-01-01T00:00:00', '2023-12-31'],
  // As the server sends it: 07:00 in Korea.
  ['2024-03-31T22:00:00.000Z', '2024-04-01'],
])('%s belongs to the service day %s', (time, day) => {
  at(time)
  expect(getUnifiedDateString()).toBe(day)
  expect(getUnifiedDateString(time)).toBe(day)
})

test('the parts of a service day name the weekday of that day, not of the calendar', () => {
  expect(getUnifiedDateNumber('2024-03-01T03:00:00')).toEqual({ year: 2024, month: 2, date: 29, day: '목' })
})

// The offset moves both times. 08:00 becomes 01:00 on the 5th and 06:30 becomes 23:30 on the 4th,
// so the first pair shares a calendar day but no service day.
test.each([
  ['2024-03-05T08:00:00', '2024-03-05T06:30:00', true, false],
  ['2024-03-05T06:45:00', '2024-03-05T06:30:00', true, true],
  ['2024-03-05T06:45:00', '2024-03-04T23:00:00', false, true],
])('at %s, %s is today: %s; in this service day: %s', (present, time, today, serviceDay) => {
  at(present)
  expect(isToday(time)).toBe(today)
  expect(isToday(time, { hour: -7 })).toBe(serviceDay)
})

// Both counts round down, so they aren't mirror images: exactly ten days ago gives 11 passed and
// -10 remaining. Tomorrow at 00:30 is only 12.5 hours away, yet 1 day remains, because 0 is kept
// for today.
test.each([
  ['2024-03-05T23:59:00', 0, 0],
  ['2024-03-06T00:30:00', 0, 1],
  ['2024-03-06T18:00:00', -1, 1],
  ['2024-03-07T14:00:00', -2, 2],
  ['2024-03-04T23:00:00', 1, -1],
  ['2024-02-24T12:00:00', 11, -10],
])('at noon of 5 March, %s was %i days ago and comes in %i days', (time, passed, remained) => {
  at('2024-03-05T12:00:00')
  expect(getPassedDays(time)).toBe(passed)
  expect(getRemainedDays(time)).toBe(remained)
})

test('a deadline counts from its very moment, unless strictly', () => {
  const [before, moment] = ['2024-03-05T02:59:59.999Z', '2024-03-05T03:00:00.000Z']
  at(moment)
  expect(didDatePassedDeadline({ deadline: moment })).toBe(true)
  expect(didDatePassedDeadline({ deadline: moment, strict: true })).toBe(false)
  expect(didDatePassedDeadline({ deadline: moment, date: before })).toBe(false)
  expect(didDatePassedDeadline({ deadline: '' })).toBe(false)
  expect(didDatePassedDeadline({ deadline: '', defaultValue: true })).toBe(true)

  // Unlike a deadline, a plain date has not passed at its own moment.
  expect([didDatePassed(before), didDatePassed(moment), didDatePassed('')]).toEqual([true, false, false])
  expect(didDatePassedNew({ date: before, deadline: '' })).toBe(true)
  expect(didDatePassedNew({ date: moment, deadline: before })).toBe(false)
  expect(didDatePassedNew({ deadline: moment })).toBe(false)
})

test('a future time follows the calendar, first years, then days', () => {
  const time = '2023-02-28T23:30:00'
  // The year goes first, to 28 February 2024, then the day, to the 29th; 45 minutes later it is
  // 00:15 on 1 March, or 15:15 UTC the day before. With the day first, the result would be a day
  // later.
  expect(getFutureISOTime({ time, year: 1, day: 1, minute: 45 })).toBe('2024-02-29T15:15:00.000Z')
  at(time)
  expect(getFutureISOTime({ hour: -7 })).toBe('2023-02-28T07:30:00.000Z')
})

// A birthday counts from the day itself: born on the 5th is 24, on the 6th still 23. The Korean
// count ignores the birthday, so 69 can stand beside 71, which lies past the last limit and falls
// to `SEVENTY`.
test.each([
  ['2000-03-06', 23, 25, 'TWENTY', 'TWENTY'],
  ['2000-03-05', 24, 25, 'TWENTY', 'TWENTY'],
  ['2004-12-31', 19, 21, 'TEEN', 'TWENTY'],
  ['1984-03-05', 40, 41, 'FOURTY', 'FOURTY'],
  ['1954-03-06', 69, 71, 'SIXTY', 'SEVENTY'],
])(
  'on 5 March 2024 somebody born on %s is %i, by the Korean count %i',
  (birthday, age, koreanAge, group, koreanGroup) => {
    at('2024-03-05T12:00:00')
    expect([getAge(birthday), getAge(birthday, true)]).toEqual([age, koreanAge])
    expect([getAgeGroup(birthday), getAgeGroup(birthday, true)]).toEqual([group, koreanGroup])
  },
)

// The date must give back the typed text, which catches a 29 February that rolls over into March.
test('a typed date is one only when the calendar has it', () => {
  expect(getDateFromInput({ year: 2024, month: 2, day: 29 })?.toISOString()).toBe('2024-02-29T00:00:00.000Z')
  expect(getDateFromInput({ year: 2023, month: 2, day: 29 })).toBeNull()
  expect(getDateFromInput({ year: 2024, month: 13, day: 1 })).toBeNull()
})

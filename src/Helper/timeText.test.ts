/*
 * Checks how times are written, with the clock set to a chosen moment through `at` and reset after
 * each test. Inputs ending in "Z" are UTC and depend on the zone of the machine; the others are
 * local times.
 */
import { afterEach, expect, test } from 'vitest'
import { setClock } from '@/Helper/clock'
import {
  convertTimeToHoursMinutesSeconds,
  convertTimeToMMDD,
  convertTimeToMMDDDayPayment,
  convertTimeToMMDDHHMM,
  convertTimeToYYMMDD,
  convertTimeToYYYYMMDD,
  convertTimeToYYYYMMDDHHMM,
  getLogTimestamp,
  getRelativeDatePassed,
  getRelativeTimePassed,
} from './timeText'

const at = (time: string) => setClock(() => new Date(time).getTime())
afterEach(() => setClock())

// 15:07 UTC is expected as 00:07 of the next day, which needs a local zone nine hours ahead. An
// empty splitter falls back to the usual one, and 360,069 seconds give 100 hours, not wrapped into
// days.
test('a time of the server is written in local time', () => {
  const time = '2024-03-04T15:07:09.000Z'
  at(time)
  expect([
    convertTimeToMMDD(time),
    convertTimeToMMDDHHMM(time),
    convertTimeToMMDDHHMM(time, { mmdd: '.' }),
    convertTimeToMMDDDayPayment(time),
    convertTimeToYYMMDD(time),
    convertTimeToYYMMDD(time, { splitter: '-' }),
    convertTimeToYYYYMMDD(time, { splitter: '' }),
    convertTimeToYYYYMMDDHHMM(time),
    convertTimeToHoursMinutesSeconds({ time: 360_069 }),
    getLogTimestamp(),
  ]).toEqual([
    '03.05',
    '03/05 00:07',
    '03.05 00:07',
    '3월 5일 (화)',
    '24. 03. 05',
    '24-03-05',
    '2024. 03. 05',
    '2024. 03. 05  |  00:07',
    '100:01:09',
    '2024-03-05T00:07:09',
  ])
})

// Rows sit on both sides of each limit: 59,999 ms is still under a minute, 60,000 ms is one. A
// time ahead of the clock also counts as under a minute.
test.each([
  ['2024-03-05T12:00:30.000', '1분 이내'],
  ['2024-03-05T11:59:00.001', '1분 이내'],
  ['2024-03-05T11:59:00.000', '1분 전'],
  ['2024-03-05T11:00:00.001', '59분 전'],
  ['2024-03-04T12:01:00.000', '23시간 전'],
  ['2024-03-04T12:00:00.000', '3월 4일'],
])('at noon of 5 March, %s reads "%s"', (time, text) => {
  at('2024-03-05T12:00:00')
  expect(getRelativeTimePassed(time)).toBe(text)
})

test.each([
  ['2024-03-05T00:05:00', '00:05'],
  ['2024-03-04T23:00:00', '1일 전'],
  ['2024-02-25T18:00:00', '9일 전'],
  ['2024-02-25T12:00:00', '2주 전'],
  ['2023-12-28T13:00:00', '10주 전'],
  ['2023-12-27T12:00:00', '3개월 전'],
  ['2023-04-05T12:00:00', '11개월 전'],
  ['2022-04-05T12:00:00', '1년 전'],
])('at noon of 5 March 2024, the day of %s reads "%s"', (time, text) => {
  at('2024-03-05T12:00:00')
  expect(getRelativeDatePassed(time)).toBe(text)
})

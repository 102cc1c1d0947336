/*
 * Checks the calendar's date arithmetic at its edges: the grid of whole weeks for a month, and the
 * list of months that a member can look back on.
 */
import { expect, test } from 'vitest'
import { getMonthlyCalendarInfos, listRoutineMonths } from './calendarDates'

// March 2026 begins on a Sunday, so weeks from Monday reach back six days and need a sixth row.
// `undefined` makes the default start, Sunday, apply.
test.each([
  ['a February of whole weeks', 2027, 2, 1, '2027-02-01', '2027-02-28', 4],
  ['a leap day', 2028, 2, 1, '2028-01-31', '2028-03-05', 5],
  ['a month that begins on a Sunday, in weeks from Monday', 2026, 3, 1, '2026-02-23', '2026-04-05', 6],
  ['the same month in weeks from Sunday', 2026, 3, undefined, '2026-03-01', '2026-04-04', 5],
  ['the turn of the year', 2026, 12, 1, '2026-11-30', '2027-01-03', 5],
  ['a December that ends on a Sunday', 2028, 12, 1, '2028-11-27', '2028-12-31', 5],
])('the grid holds %s', (_, year, month, startDay, first, last, weeksNum) => {
  const grid = getMonthlyCalendarInfos({ year, month, startDay })
  expect([grid.dateStrings[0], grid.dateStrings.at(-1), grid.weeksNum]).toEqual([first, last, weeksNum])
  // A day that came twice would make the set smaller than the grid.
  expect(new Set(grid.dateStrings).size).toBe(weeksNum * 7)
  expect(grid.dayTexts.join('')).toBe(startDay === 1 ? '월화수목금토일' : '일월화수목금토')
})

// The list stops at the sign-up month or at 2024-11, whichever is later. A clock set to 2020 would
// give a negative length, which is clamped to none.
test.each([
  ['of a visitor', '2025-02-10', '', '2025-2 2025-1 2024-12 2024-11'],
  [
    'of somebody who came before the routine did',
    '2024-12-31',
    '2023-05-01T00:00:00.000Z',
    '2024-12 2024-11',
  ],
  ['back to the sign-up', '2026-03-01', '2026-01-31T10:00:00.000Z', '2026-3 2026-2 2026-1'],
  ['of a newcomer', '2026-03-01', '2026-03-01T01:00:00.000Z', '2026-3'],
  ['none, on a device whose clock is wrong', '2020-01-01', '', ''],
])('the months %s', (_, today, signupAt, months) => {
  expect(
    listRoutineMonths(today, signupAt)
      .map(({ year, month }) => `${year}-${month}`)
      .join(' '),
  ).toBe(months)
})

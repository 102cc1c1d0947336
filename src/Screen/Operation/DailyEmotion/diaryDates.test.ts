/*
 * Checks the diary's date arithmetic and the choice of its question against fixed values.
 */
import { expect, test } from 'vitest'
import { operationConstants } from '@/Model/constants/operation'
import { getAskText, getCalendarCells, isAfterFirstMonth, isBeforeMonthOf, moveByMonths } from './diaryDates'

// February 2026 begins on a Sunday and has no leading days, March 2025 begins on a Saturday and
// has six, and February 2024 has a leap day.
test.each([
  [2026, 2, '2026-02-01', '2026-03-14'],
  [2025, 3, '2025-02-23', '2025-04-05'],
  [2024, 2, '2024-01-28', '2024-03-09'],
])('the grid of %i-%i runs from %s to %s', (year, month, first, last) => {
  const cells = getCalendarCells(year, month)
  expect(cells).toHaveLength(42)
  expect([cells[0].dateString, cells[41].dateString]).toEqual([first, last])
})

test('months go on over the year, from October 2024 to the present one', () => {
  expect(moveByMonths({ year: 2025, month: 1 }, -1)).toEqual({ year: 2024, month: 12 })
  expect(moveByMonths({ year: 2024, month: 12 }, 1)).toEqual({ year: 2025, month: 1 })
  // The first month doesn't count as after itself, which is what hides the calendar's back button
  // there.
  expect(isAfterFirstMonth({ year: 2024, month: 10 })).toBe(false)
  expect(isAfterFirstMonth({ year: 2025, month: 1 })).toBe(true)
  expect(isBeforeMonthOf({ year: 2025, month: 1 }, { year: 2025, month: 1 })).toBe(false)
  expect(isBeforeMonthOf({ year: 2025, month: 1 }, { year: 2024, month: 12 })).toBe(true)
})

// Hours 3 and 23 expect the same question, since the late evening's one goes on past midnight.
test.each([
  [3, '오늘은 어떤 하루였나요?'],
  [7, '하루를 시작하는 오늘의 기분은?'],
  [10, '어떤 하루를 보내고 있나요?'],
  [23, '오늘은 어떤 하루였나요?'],
])('at %i o’clock the diary asks "%s"', (hour, text) => {
  expect(getAskText(operationConstants.EMOTION_ASK_TEXTS, hour)).toBe(text)
})

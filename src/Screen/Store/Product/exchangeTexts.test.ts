/*
 * Checks the sending day and the phone number format, the former with a set clock. The times carry
 * the offset +09:00, so the expected days hold only if now() yields weekday and hour in that zone.
 */
import { afterEach, expect, test } from 'vitest'
import { setClock } from '@/Helper/clock'
import { formatPhoneNumber, getExchangeDay } from './exchangeTexts'

afterEach(() => setClock())

test.each([
  ['a Monday before the last hour', '2026-12-21T12:59', [5, 1, 3], '오늘'],
  ['a Monday after it', '2026-12-21T13:00', [5, 1, 3], '수요일'],
  ['a Friday after it', '2026-12-25T13:00', [5, 1, 3], '월요일'],
  ['a Saturday', '2026-12-26T09:00', [5, 1, 3], '월요일'],
  ['any day without a day of sending', '2026-12-26T09:00', [], ''],
])('on %s vouchers go out on the next day of sending', (_, time, days, day) => {
  setClock(() => Date.parse(`${time}:00+09:00`))
  expect(getExchangeDay(days)).toBe(day)
})

// The first group takes three digits where it can, so 0212345678 splits into 021, 234 and 5678. A
// leading plus prevents a match and leaves the number unchanged.
test.each([
  ['01012345678', '010-1234-5678'],
  ['0212345678', '021-234-5678'],
  ['+821012345678', '+821012345678'],
  ['', ''],
])('the phone number %j shows as %j', (phoneNumber, shown) => {
  expect(formatPhoneNumber(phoneNumber).replaceAll('\u2011', '-')).toBe(shown)
})

/*
 * Checks the grouping, the order of the groups and the fallback for a missing payment time, all
 * against a fixed clock.
 */
import { afterEach, expect, test } from 'vitest'
import { setClock } from '@/Helper/clock'
import { blankCommerceOrder } from '@/Model/commerce'
import { groupByPaymentDay } from './orderGroups'

afterEach(() => setClock())

test('orders stand under their day of payment, the newest day first, and unpaid ones under today', () => {
  // Order 'd' has no payment time, so its expected day comes from this clock.
  setClock(() => Date.parse('2026-12-23T10:00:00+09:00'))
  // 'a' and 'c' share a day but 'b' stands between them, so grouping only neighbours would fail.
  const orders = [
    ['a', '2026-12-05T09:00:00+09:00'],
    ['b', '2026-09-30T09:00:00+09:00'],
    ['c', '2026-12-05T20:00:00+09:00'],
    ['d', undefined],
  ].map(([orderNo, paidAt]) => ({ ...blankCommerceOrder, orderNo: orderNo ?? '', paidAt }))

  expect(
    groupByPaymentDay(orders).map(group => [group.day, ...group.orders.map(({ orderNo }) => orderNo)]),
  ).toEqual([
    ['12월 23일 (수)', 'd'],
    ['12월 5일 (토)', 'a', 'c'],
    ['9월 30일 (수)', 'b'],
  ])
})

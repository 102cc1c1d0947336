/*
 * Collects orders under their day text in one pass, then sorts the groups by their latest payment;
 * orders keep their incoming sequence within a group.
 */
import { now } from '@/Helper/clock'
import { convertTimeToMMDDDayPayment } from '@/Helper/timeText'
import type { CommerceOrder } from '@/Model/commerce'

/** The orders by the day on which they were paid, the newest day first. */
export const groupByPaymentDay = (orders: CommerceOrder[]) => {
  const groups = new Map<string, { day: string; orders: CommerceOrder[]; newest: number }>()
  for (const order of orders) {
    const paidAt = new Date(order.paidAt ?? now())
    const day = convertTimeToMMDDDayPayment(paidAt)
    const group = groups.get(day) ?? { day, orders: [], newest: 0 }
    group.orders.push(order)
    group.newest = Math.max(group.newest, paidAt.getTime())
    groups.set(day, group)
  }
  // Compares times because day texts sort wrongly: '12월 5일' comes before '9월 30일' as text.
  return [...groups.values()].sort((one, other) => other.newest - one.newest)
}

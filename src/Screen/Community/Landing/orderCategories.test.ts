/*
 * Checks the three sorting rules of orderCategories against each other, comparing the values as
 * one string.
 */
import { expect, test } from 'vitest'
import { orderCategories } from './orderCategories'

/**
 * The two categories of priority 5 keep their given order, which rests on the sort being stable.
 */
const categories = [
  { value: 'low', priority: 1 },
  { value: 'high', priority: 9 },
  { value: 'fixed', priority: 0, fixed: true },
  { value: 'middle', priority: 5 },
  { value: 'also-middle', priority: 5 },
].map(category => ({ ...category, label: '', topCategory: '' }))

// In the second case low has index 1, also-middle 0 and the others -1, hence that order.
test.each([
  ['by priority alone', undefined, 'fixed high middle also-middle low'],
  ['the latest choice first', ['also-middle', 'low'], 'fixed low also-middle high middle'],
  ['a choice never passes a fixed one', ['fixed', 'high'], 'fixed high middle also-middle low'],
])('chips stand %s', (_, preference, order) => {
  expect(
    orderCategories(categories, preference)
      .map(({ value }) => value)
      .join(' '),
  ).toBe(order)
})

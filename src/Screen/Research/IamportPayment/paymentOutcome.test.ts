/*
 * Checks how a payment's status and amount are judged against an order of 770 won.
 */
import { expect, test } from 'vitest'
import { judgePayment } from './paymentOutcome'

// One won short fails even a ready payment.
test.each([
  ['paid', 770, 'PAID'],
  ['paid', 769, 'FAILED'],
  ['ready', 770, 'OPEN'],
  ['ready', 769, 'FAILED'],
  ['failed', 770, 'FAILED'],
  ['cancelled', 770, 'FAILED'],
  ['a word of tomorrow', 770, 'PAID'],
])('"%s" with %i won for an order of 770 won: %s', (status, amount, outcome) =>
  expect(judgePayment({ status, amount }, 770)).toBe(outcome),
)

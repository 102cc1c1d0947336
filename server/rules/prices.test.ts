/*
 * Registers projects through the platform's own routes and compares the price told beforehand with
 * the one on the stored bill. Each run of register gets its own platform and plays a phone whose
 * clock is `ahead` milliseconds fast.
 */
import { expect, test } from 'vitest'
import { DAY, HOUR } from '@/Model/durations'
import { callPlatform } from '../http/caller'

/** What an author is told before a "PAYMENT_PUBLISH" project is registered, and what its bill then says. */
const register = async ({
  days,
  ahead,
  ...more
}: {
  days: number
  ahead: number
  goalParticipants: number
}) => {
  const { call, world } = callPlatform()
  const as = 'regular'
  const phoneTime = Date.now() + ahead
  const body = {
    title: '산책하기 좋은 시간은?',
    content: '하루 중 언제 걷는지 알려 주세요.',
    type: 'SURVEY',
    originalLink: 'https://form.example/walk',
    uploadMethod: 'PAYMENT_PUBLISH',
    estimatedTime: 3,
    deadline: new Date(phoneTime + days * DAY).toISOString(),
    ...more,
  }
  // Only the question carries a start, taken from the phone's clock; the registration sends the
  // deadline alone.
  const question = { ...body, prevDeadline: new Date(phoneTime).toISOString() }
  const told = (await call('POST /v1/researches/bill', { as, body: question })).reply.bill.finalPrice
  const { _id } = (await call('POST /v2/researches', { as, body })).reply.newResearch
  // A missing bill gives undefined here, which fails the comparison.
  return [told, world.bills.get(_id)?.[0].finalPrice]
}

/** Whoever is asked for: the price is fixed. */
const conditions = [
  {},
  { useGenderScreening: true, targetGenders: ['FEMALE'], useAgeScreening: true, useAdvancedTargeting: true },
]

// The prices are for 7, 8, 14 and 20 days, VAT included. For 110 participants and 20 days: two
// hundreds cost 30,000 and cover 14 days, six more days cost 6,000, and 10% VAT makes 39,600.
test.each([
  [0, [16_500, 17_600, 24_200, 30_800]],
  [100, [16_500, 17_600, 24_200, 30_800]],
  [110, [33_000, 33_000, 33_000, 39_600]],
  [250, [49_500, 49_500, 49_500, 49_500]],
  [990, [165_000, 165_000, 165_000, 165_000]],
])('%i participants without rewards are sold by the hundred, with a week for each', async (goal, prices) => {
  for (const asked of conditions) {
    for (const [index, days] of [7, 8, 14, 20].entries()) {
      // Many phones are some minutes ahead.
      const found = await register({ days, ahead: 120_000, goalParticipants: goal, ...asked })
      expect(found).toEqual([prices[index], prices[index]])
    }
  }
})

// An hour is more than the grace that the price allows for, so the test asks only that both prices
// agree, not for a fixed sum.
test('the price that is told is the price of the bill, however wrong the phone’s clock is', async () => {
  const [told, billed] = await register({ days: 7, ahead: HOUR, goalParticipants: 100 })
  expect(told).toBe(billed)
})

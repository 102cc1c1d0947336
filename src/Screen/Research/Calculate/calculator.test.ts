/*
 * Tests the calculator's store and its rules without rendering, against a simulated platform whose
 * replies can be held back or made to fail. The first two tests follow the price through
 * overlapping and failing requests; the tables check canGoOn and getShownMultiplier on states
 * built by createCalculator.
 */
import { beforeEach, expect, test } from 'vitest'
import { startPlatform } from '@/Store/testPlatform'
import { canGoOn, getShownMultiplier } from './calculatorRules'
import { createCalculator } from './ResearchCalculateProvider'

const platform = startPlatform()
const BILL = 'POST v1/researches/bill'

beforeEach(() => platform.logIn('author'))

test('twenty quick changes end on the price of the last one, and only then the author can go on', async () => {
  const calculator = createCalculator({ type: 'SURVEY' }).getState
  const first = platform.slowDown(BILL)
  calculator().setResearchCalculateInput({ uploadMethod: 'PAYMENT' })
  // Waits until the first request is under way, so that the changes below really overtake it.
  await first.asked
  // Goes from 10 to 200 in steps of 10, which makes twenty changes and twenty requests.
  for (let goal = 10; goal <= 200; goal += 10)
    calculator().setResearchCalculateInput({ goalParticipants: goal })
  // The first reply is still held back here, so inProgress must be true.
  expect(canGoOn(calculator(), 300)).toBe(false)
  first.deliver()
  await platform.calm()
  expect(calculator().bill).toMatchObject({ uploadMethod: 'PAYMENT', goalParticipants: 200 })
  expect(canGoOn(calculator(), 300)).toBe(true)
})

test('a price that fails leaves the one before it', async () => {
  const calculator = createCalculator({}).getState
  // Fetches a first price, so that there is one to compare with after the failure.
  await calculator().getResearchBill()
  const { bill } = calculator()
  platform.operate('fail-calls', { kind: 'ERROR', calls: 1, path: 'researches/bill' })
  calculator().setResearchCalculateInput({ goalParticipants: 50 })
  await platform.calm()
  expect(calculator()).toMatchObject({ bill, inProgress: false, input: { goalParticipants: 50 } })
})

// A prize draw needs the processor's contact, period, items and purpose; without a draw none of
// them is asked for.
test.each([
  [{}, true],
  [{ usePersonalInfoPurposeForPrizeDraw: true }, false],
  [
    {
      usePersonalInfoPurposeForPrizeDraw: true,
      personalInfoProcessorContact: '010',
      personalInfoProcessorUsagePeriod: '7일',
      personalInfoProcessorCollectItems: '이름',
      personalInfoProcessorCollectPurpose: '추첨',
    },
    true,
  ],
])('with %o the author can go on: %s', (part, can) =>
  expect(canGoOn(createCalculator({ type: 'SURVEY', ...part }).getState(), 300)).toBe(can),
)

// A missing upload method counts as PAYMENT, so the first row gives 4 like the second.
// PAYMENT_PUBLISH, or PAYMENT without advanced targeting, leaves the factor at 1.
test.each([
  [{ useAdvancedTargeting: true }, 4],
  [{ useAdvancedTargeting: true, uploadMethod: 'PAYMENT' as const }, 4],
  [{ useAdvancedTargeting: true, uploadMethod: 'PAYMENT_PUBLISH' as const }, 1],
  [{ uploadMethod: 'PAYMENT' as const }, 1],
])('an example of rare participants under %o multiplies the price by %i', (part, factor) => {
  const calculator = createCalculator(part)
  calculator.getState().setSampleMultiplier({ content: '드문 사람', multiplier: 4 })
  expect(getShownMultiplier(calculator.getState())).toBe(factor)
})

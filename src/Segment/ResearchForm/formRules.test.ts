/*
 * Pins down the rules behind the research form: prices, discounts, deadlines, goals, links, kinds
 * of project, the order of methods, ages and complete conditions. The functions are called
 * directly with plain values, and no component is rendered. Most cases are rows of a table whose
 * last entries are the expected results. The clock is fixed before each test and released after
 * it, so deadlines don't depend on when the tests run.
 */
import { afterEach, beforeEach, expect, test } from 'vitest'
import { setClock } from '@/Helper/clock'
import { researchConstants } from '@/Model/constants/research'
import { AgeGroup, type UploadMethod } from '@/Model/enumerations'
import { type CalculatorInput, getCalculatorDefaults } from '@/Store/Research/researchUploadInput'
import { getCostDetailTexts, getCostTexts, getShownDiscount } from './Cost/costTexts'
import { hasWholeConditions } from './conditionRules'
import { describeDeadline } from './Input/deadlineRules'
import { getGoalHints } from './Input/goalHints'
import { getLinkStatus } from './Input/linkStatus'
import { getOfferedTypes } from './Input/researchTypes'
import { getMethodOrder } from './Method/methodOrder'
import { getAgeChoices, toggleAgeGroup } from './Target/targetAges'

/**
 * Any fixed moment would do, as the deadlines below are counted from it.
 */
const NOW = Date.parse('2030-03-04T12:00:00Z')
// The clock is shared by the module that holds it, so it is set for each test anew.
beforeEach(() => setClock(() => NOW))
// Called without an argument to undo the fixed clock, so that it doesn't leak into later tests.
afterEach(() => setClock())

test.each([
  [{ initialPrice: 101, finalPriceWithoutVAT: 90, finalPrice: 99 }, 1, '₩ 99', '₩ 111', '99 원', '101원'],
  [{ initialPrice: 101, finalPriceWithoutVAT: 90, finalPrice: 99 }, 2, '₩ 198', '₩ 222', '99 원', '101원'],
  [
    { initialPrice: 9_000, finalPriceWithoutVAT: 9_000, finalPrice: 9_900 },
    1,
    '₩ 9,900',
    undefined,
    '9,900 원',
    undefined,
  ],
  [{ initialPrice: 0, finalPriceWithoutVAT: 0, finalPrice: 0 }, 4, '₩ 0', undefined, '0 원', undefined],
])('%o × %i costs %s instead of %s; the summary says %s instead of %s', (bill, factor, ...texts) => {
  // Only the row gets the factor; the detail stays at the price of one. In the first case the
  // struck '₩ 111' fits 101 × 99 / 90 = 111.1, the initial price with the same tax as the final
  // one, while the detail strikes the bare 101. Where initial and final price before tax are
  // equal, nothing is struck.
  const row = getCostTexts(bill, factor)
  const detail = getCostDetailTexts(bill)
  expect([row.price, row.struckPrice, detail.price, detail.struckPrice]).toEqual(texts)
})

test('of several discounts one is told of', () => {
  const of = (couponDiscount: number, partnerDiscount: number, studentDiscount: number) =>
    getShownDiscount({ couponDiscount, partnerDiscount, studentDiscount })
  // Coupon goes before partner and partner before student; with no discount the result is
  // undefined, not an empty text.
  expect([of(1, 1, 1), of(0, 1, 1), of(0, 0, 1), of(0, 0, 0)]).toEqual([
    'COUPON',
    'PARTNER',
    'STUDENT',
    undefined,
  ])
})

// The rows at 71 and 73 hours lie on both sides of the 72-hour limit. A deadline one hour ago
// keeps the hint for short deadlines and is told apart by `hasPassed` alone.
test.each<[hours: number, method: UploadMethod | undefined, hint: string, hasPassed: boolean]>([
  [71, 'PAYMENT_PUBLISH', '마감 기한이 72시간 이내', false],
  [-1, 'PAYMENT', '마감 기한이 72시간 이내', true],
  [73, 'PAYMENT_PUBLISH', '100건당 일주일까지', false],
  [73, undefined, '최대 30일까지', false],
])('a deadline in %i hours under %s: %s', (hours, method, hint, hasPassed) => {
  // Hours become milliseconds: 71 × 3,600,000 is 255,600,000 after `NOW`. The hint is matched by a
  // part of its text, so its other words may change freely.
  const described = describeDeadline(new Date(NOW + hours * 3_600_000), method)
  expect(described).toEqual({ hasPassed, hint: expect.stringContaining(hint) })
})

test.each<[goal: number, minimum: number, method: UploadMethod | undefined, hints: string[]]>([
  [95, 10, undefined, ['10건 단위']],
  [5, 10, 'PAYMENT', ['10건 단위', '최소 10건']],
  [0, 10, 'PAYMENT', ['최소 10건']],
  [0, 0, 'PAYMENT', []],
  [1_000, 10, 'PAYMENT_PUBLISH', ['보상 최소 설정', '1,000건 이상']],
  [100, 10, 'ZERO_REWARD', ['보상 미설정']],
])('a goal of %i with a minimum of %i under %s', (goal, minimum, method, hints) => {
  // Whole lists are compared, so an extra hint, a missing one or another order fails. A goal of 0
  // with a minimum of 0 must give an empty list.
  const texts = getGoalHints(goal, minimum, method).map(({ text }) => text)
  expect(texts).toEqual(hints.map(hint => expect.stringContaining(hint)))
})

// In the first row a check is still running, yet the unsupported link is reported: that status
// outranks '확인 중'.
test.each([
  [{ validLink: 'https://a.example', checking: true, isSupported: false }, '현재 지원되지 않는'],
  [{ validLink: 'https://a.example', checking: true, isSupported: true }, '확인 중'],
  [{ validLink: 'https://a.example', checking: false, isSupported: true }, '확인되었습니다'],
  [{ validLink: '', checking: false, isSupported: true }, '유효한 링크가 아닙니다'],
])('a link with %o: %s', (link, text) => expect(getLinkStatus(link).text).toContain(text))

test('methods that are paid by data offer fewer kinds of project', () => {
  const { PROJECT_TYPES, nonPayableResearchTypes: nonPayableTypes } = researchConstants
  // Without an upload method the full list is expected, the same ten as under ZERO_REWARD. The
  // numbers depend on `researchConstants`, so a new project type there changes them.
  const count = (uploadMethod?: UploadMethod) =>
    getOfferedTypes(PROJECT_TYPES, { uploadMethod, nonPayableTypes }).length
  expect([count('PAYMENT'), count('MANUAL_REWARD'), count('ZERO_REWARD'), count()]).toEqual([7, 7, 10, 10])
})

test('cards stand by importance, and free projects have none', () => {
  // The methods are given in another order than expected, which shows that the result doesn't
  // follow the input.
  expect(getMethodOrder(['PARTNER_EXCLUSIVE', 'ZERO_REWARD', 'PAYMENT_PUBLISH', 'PAYMENT'])).toEqual([
    'PAYMENT',
    'PAYMENT_PUBLISH',
    'PARTNER_EXCLUSIVE',
  ])
})

test('ages never cross, and all groups together are none', () => {
  // With both ends at 30 the lists meet in that one age: 14 to 30 for the lower end, 30 to 80 for
  // the upper.
  const { min, max } = getAgeChoices({ targetMinAge: 30, targetMaxAge: 30 })
  expect([min[0].value, min.at(-1)?.value, max[0].value, max.at(-1)?.value]).toEqual([14, 30, 30, 80])
  // One group short of all. Adding the seventh therefore empties the list, while tapping 'TEEN',
  // which is already chosen, just takes it off the front.
  const six = Object.values(AgeGroup).slice(0, 6)
  expect(toggleAgeGroup(six, 'SEVENTY')).toEqual([])
  expect(toggleAgeGroup(six, 'TEEN')).toEqual(six.slice(1))
})

/**
 * The limit of 300 is what the goal of 310 breaks below; as a multiple of ten above the minimum,
 * 310 passes the other goal rules.
 */
const coupon = {
  _id: 'coupon',
  name: '첫 프로젝트',
  advantageDescription: '',
  maxGoalParticipants: 300,
  priceDiscountRate: 10,
}

// Each row changes the defaults in as few fields as it can, so a failure points at one rule. That
// age screening alone is whole while an undefined way is not shows that the defaults already pick
// a range.
test.each<[part: Partial<CalculatorInput>, isWhole: boolean]>([
  [{}, true],
  [{ type: '' }, false],
  [{ goalParticipants: 95 }, false],
  [{ goalParticipants: 95, uploadMethod: 'PARTNER_EXCLUSIVE' }, true],
  [{ goalParticipants: 5, uploadMethod: 'PARTNER_EXCLUSIVE' }, false],
  [{ goalParticipants: 310 }, false],
  [{ credit: 290, uploadMethod: 'MANUAL_REWARD' }, false],
  [{ credit: 290, uploadMethod: 'PAYMENT' }, true],
  [{ useAdvancedTargeting: true }, false],
  [{ useAdvancedTargeting: true, advancedTarget: '학생' }, true],
  [{ useGenderScreening: true }, false],
  [{ useAgeScreening: true }, true],
  [{ useAgeScreening: true, manuallySelectAge: undefined }, false],
  [{ useAgeScreening: true, manuallySelectAge: false }, false],
  [{ useAgeScreening: true, manuallySelectAge: false, targetAgeGroups: ['TEEN'] }, true],
])('the conditions with %o are whole: %s', (part, isWhole) => {
  // `part` is spread last, so a row with an empty `type` beats the 'SURVEY' set here. All rows
  // share the coupon and a minimum credit of 300, which is why 290 fails under MANUAL_REWARD only.
  const input = { ...getCalculatorDefaults(), type: 'SURVEY', ...part }
  expect(hasWholeConditions(input, { coupon, minimumCredit: 300 })).toBe(isWhole)
})

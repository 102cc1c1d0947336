/*
 * Pins down the arithmetic and wording of the payment rules, mostly as tables of inputs and
 * expected results. The rules are pure functions, so no store or platform is needed. Bills start
 * from BlankResearchBill and set only the fields that a case depends on.
 */
import { expect, test } from 'vitest'
import { BlankResearchBill } from '@/Model/research'
import {
  getAllCredit,
  getCreditProblem,
  getGoalRows,
  getShare,
  readCredit,
  takeOffCredit,
} from './paymentRules'

// parseInt stops at the first non-digit, so "12a" gives 12. A negative number or NaN fails the
// check for 0 or more, and the present 300 stays.
test.each([
  ['', '0'],
  ['007', '7'],
  ['12a', '12'],
  ['-5', '300'],
  ['a', '300'],
])('typing "%s" over 300 credits leaves "%s"', (typed, kept) => expect(readCredit(typed, '300')).toBe(kept))

const overBalance = '보유 크레딧을 초과하였습니다'
const inHundreds = '프로젝트 등록 시 크레딧은 100ⓒ 단위로 사용할 수 있습니다.'
// 250 is no multiple of 100 but passes because it equals the limit. In the last row both bounds
// are exceeded, and the balance is reported first.
test.each([
  [0, 1_000, 250, undefined],
  [200, 1_000, 250, undefined],
  [250, 1_000, 250, undefined],
  [210, 1_000, 250, inHundreds],
  [300, 1_000, 250, '최대 250ⓒ까지 사용할 수 있습니다.'],
  [300, 250, 250, overBalance],
])('%i of %i credits on a bill that takes %i: %s', (credit, balance, limit, problem) =>
  expect(getCreditProblem({ credit, balance, limit })).toBe(problem),
)

// The balance is rounded down to hundreds, but the limit is not: 1,250 gives 1,200, while a limit
// of 1,250 is taken whole.
test.each([
  [1_250, 5_000, 1_200],
  [9_000, 1_250, 1_250],
])('"all" of %i credits on a bill that takes %i is %i', (balance, limit, all) =>
  expect(getAllCredit({ balance, limit })).toBe(all),
)

// Spending the full limit brings the extra discount: 900 - 300 - 100 = 500. With a limit of 0,
// spending nothing already counts as full. VAT is rounded down, 70.5 to 70, and a price of -50
// becomes 0.
test.each([
  [{ price: 900, limit: 300, extra: 100 }, 200, [700, 70, 770]],
  [{ price: 900, limit: 300, extra: 100 }, 300, [500, 50, 550]],
  [{ price: 705, limit: 300, extra: 100 }, 0, [705, 70, 775]],
  [{ price: 900, limit: 0, extra: 100 }, 0, [800, 80, 880]],
  [{ price: 900, limit: 850, extra: 100 }, 850, [0, 0, 0]],
  [{ price: 900, limit: 900, extra: undefined as never }, 900, [0, 0, 0]],
])('of %o, %i credits leave %o: price, VAT, total', ({ price, limit, extra }, credit, [left, VAT, total]) => {
  const bill = {
    ...BlankResearchBill,
    finalPriceWithoutVAT: price,
    creditPaymentAmount: limit,
    creditPaymentExtraDiscount: extra,
  }
  expect(takeOffCredit(bill, credit)).toMatchObject({
    finalPriceWithoutVAT: left,
    VAT,
    finalPrice: total,
    creditDiscount: credit,
  })
})

test('a discount on nothing is no percentage of it', () => {
  expect([getShare(1_999, 10_000), getShare(100, 0)]).toEqual([19, 0])
})

test.each([
  ['more time alone', 120, 0, 120, ['120명', '0명', '120명']],
  ['more time, its 0 left out', 120, undefined as never, 120, ['120명', '0명', '120명']],
  ['more participants', 120, 20, 140, ['120명', '20명', '140명']],
  ['more time without a goal', 57, 0, 0, ['57명', '무제한']],
])(
  'the order of %s tells the goal',
  (_, prevGoalParticipants, goalParticipants, accGoalParticipants, told) => {
    // "EXTEND" matters, since upload bills hide the previous and added rows. In the last case the
    // final count of 0 hides its row, leaving two values.
    const goals = { prevGoalParticipants, goalParticipants, accGoalParticipants }
    const rows = getGoalRows({ ...BlankResearchBill, type: 'EXTEND', uploadMethod: 'PAYMENT', ...goals })
    expect(rows.map(([, value]) => value)).toEqual(told)
  },
)

/*
 * Checks who gets the price of a first exchange and, separately, when commenting as other accounts
 * is available. Both tests work on the shared stores: they write member data or constants into
 * them and then call the function, which reads them back. Each case therefore sets the member
 * fields on which its result depends.
 */
import { expect, test } from 'vitest'
import {
  updateOperationConstants,
  useDynamicOperationConstant,
} from '@/Store/Constants/dynamicOperationConstant'
import { useUserStore } from '@/Store/Member/userStore'
import { getMotivationProductPrice } from './motivationProductPrice'

/**
 * The regular price comes first in the lists below, so the expected 450 shows that the entry is
 * found by discountType and not by position.
 */
const regular = { discountType: 'REGULAR', originalCredit: 900, discountCredit: 800, discountCreditRate: 11 }
const first = {
  discountType: 'FIRST_EXCHANGE',
  originalCredit: 900,
  discountCredit: 450,
  discountCreditRate: 50,
}
const product = { credit: 900, price: 1000, prices: [regular, first] }

// The first two cases lie one millisecond apart and show that the deadline itself no longer counts
// as early. They rely on the deadline that the constants store holds when the test runs.
test.each([
  ['an early member who never exchanged', '2025-02-13T14:59:59.999Z', false, [regular, first], true],
  ['one who signed up at the deadline', '2025-02-13T15:00:00.000Z', false, [regular, first], false],
  ['one who has exchanged', '2024-01-01T00:00:00.000Z', true, [regular, first], false],
  ['one of whom that is unknown', '2024-01-01T00:00:00.000Z', undefined, [regular, first], false],
  ['one for whom the product has no such price', '2024-01-01T00:00:00.000Z', false, undefined, false],
  ['a visitor', '', false, [regular, first], false],
])(
  'the price of a first exchange, for %s',
  (_, createdAt, hasAlreadyExchanged, prices, doesFirstExchange) => {
    // setState merges only the top level, so the other fields of userProperty have to be copied
    // over.
    const { userProperty } = useUserStore.getState()
    useUserStore.setState({ userProperty: { ...userProperty, createdAt, hasAlreadyExchanged } })
    // The discount figures are expected even where doesFirstExchange is false. Only a product
    // without prices leaves them undefined, which the && expresses.
    expect(getMotivationProductPrice({ ...product, prices })).toEqual({
      doesFirstExchange,
      credit: 900,
      price: 1000,
      originalCredit: prices && 900,
      discountCredit: prices && 450,
      discountCreditRate: prices && 50,
    })
  },
)

test('only operators of the table may comment as other accounts', () => {
  const { getMultiAccountAvailable } = useDynamicOperationConstant.getState()
  const { user } = useUserStore.getState()
  useUserStore.setState({ user: { ...user, email: 'operator@tolvane.example' } })
  // Shows that access is missing before the table is updated, so the later true comes from the new
  // entry.
  expect(getMultiAccountAvailable()).toBe(false)
  updateOperationConstants({ MULTI_ACCOUNT_TABLE: [{ email: 'operator@tolvane.example', accounts: [] }] })
  expect(getMultiAccountAvailable()).toBe(true)
})

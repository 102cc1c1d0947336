/*
 * Works out whether a member gets the first-exchange price of a product and returns the figures
 * for it. It reads both stores through getState without subscribing, so a component needs
 * something like useProductPrice to follow changes.
 */
import type { Product } from '@/Model/commerce'
import { useDynamicOperationConstant } from '@/Store/Constants/dynamicOperationConstant'
import { useUserStore } from '@/Store/Member/userStore'

/** What the product costs this member. An early member's first exchange is cheaper. */
export const getMotivationProductPrice = ({
  credit,
  price,
  prices,
}: Pick<Product, 'credit' | 'price' | 'prices'>) => {
  const { createdAt, hasAlreadyExchanged } = useUserStore.getState().userProperty
  const { STORE_DISCOUNT_SIGNUP_DEADLINE } = useDynamicOperationConstant.getState()
  // An empty createdAt gives an invalid date, and comparing that is false, so a visitor is not
  // early.
  const isEarly = new Date(createdAt) < new Date(STORE_DISCOUNT_SIGNUP_DEADLINE)
  // Its figures are returned to ineligible members too, so callers must check doesFirstExchange
  // before using them.
  const firstExchange = prices?.find(({ discountType }) => discountType === 'FIRST_EXCHANGE')
  return {
    doesFirstExchange: isEarly && hasAlreadyExchanged === false && firstExchange !== undefined,
    credit,
    price,
    originalCredit: firstExchange?.originalCredit,
    discountCredit: firstExchange?.discountCredit,
    discountCreditRate: firstExchange?.discountCreditRate,
  }
}

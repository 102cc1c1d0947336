import type { Product } from '@/Model/commerce'
import { useReading } from '@/Store/useReading'
import { getMotivationProductPrice } from './motivationProductPrice'

/** What a product costs the member now, and from how much that came down. */
export const useProductPrice = (product: Product) => {
  const price = useReading(() => getMotivationProductPrice(product))
  return price.doesFirstExchange
    ? {
        isFirstExchange: true,
        credit: price.discountCredit,
        before: price.originalCredit,
        rate: price.discountCreditRate ?? 0,
      }
    : {
        isFirstExchange: false,
        credit: product.credit,
        before: product.discountRate > 0 ? product.price : undefined,
        rate: product.discountRate,
      }
}

import { toLocaleString } from '@/Helper/text'
import type { ResearchBill } from '@/Model/research'

type Prices = Pick<ResearchBill, 'initialPrice' | 'finalPriceWithoutVAT' | 'finalPrice'>

const isReduced = ({ initialPrice, finalPriceWithoutVAT }: Prices) => initialPrice > finalPriceWithoutVAT

/** What a project costs, and what it would without discounts, both with VAT. The factor comes last, on whole won. */
export const getCostTexts = (bill: Prices, multiplier = 1) => ({
  price: `₩ ${toLocaleString(bill.finalPrice * multiplier)}`,
  struckPrice: isReduced(bill)
    ? `₩ ${toLocaleString(Math.floor((bill.initialPrice * 11) / 10) * multiplier)}`
    : undefined,
})

/** The same in the summary of a bill, which strikes the price as it is without VAT. */
export const getCostDetailTexts = (bill: Prices) => ({
  price: `${toLocaleString(bill.finalPrice)} 원`,
  struckPrice: isReduced(bill) ? `${toLocaleString(bill.initialPrice)}원` : undefined,
})

/** The one discount that is told of. */
export const getShownDiscount = ({
  couponDiscount,
  partnerDiscount,
  studentDiscount,
}: Pick<ResearchBill, 'couponDiscount' | 'partnerDiscount' | 'studentDiscount'>) => {
  if (couponDiscount > 0) return 'COUPON'
  if (partnerDiscount > 0) return 'PARTNER'
  return studentDiscount > 0 ? 'STUDENT' : undefined
}

import { axiosGetIamportPaymentInfo } from '@/Api/payments'
import { axiosFindPaidResearchBill } from '@/Api/researches'

/** "OPEN": the money may still come, or nobody can tell. */
type PaymentOutcome = 'PAID' | 'FAILED' | 'OPEN'

/** What the platform's record of a payment means for an order of that price. */
export const judgePayment = (
  { amount, status }: { amount: number; status: string },
  price: number,
): PaymentOutcome => {
  if (amount !== price || status === 'failed' || status === 'cancelled') return 'FAILED'
  return status === 'ready' ? 'OPEN' : 'PAID'
}

interface Order {
  orderId: string
  price: number
  researchId: string
}

/** Only the platform decides: first its record of the payment, and without one the bill, which knows who paid it. */
export const findPaymentOutcome = async (
  imp_uid: string,
  { orderId, price, researchId }: Order,
): Promise<PaymentOutcome> => {
  const record = await axiosGetIamportPaymentInfo(imp_uid)
  if (record) return judgePayment(record, price)
  const bill = await axiosFindPaidResearchBill(researchId)
  if (bill === 'NO_ANSWER') return 'OPEN'
  return bill?.orderId === orderId ? 'PAID' : 'FAILED'
}

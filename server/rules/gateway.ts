/** The payment service outside. Every payment is reported to the platform before the member's app hears of it. */
import { randomUUID } from 'node:crypto'
import type { GatewayPayment, World } from '../world'

export const findPayment = (world: World, orderId: string) =>
  [...world.outside.payments.values()].find(payment => payment.merchant_uid === orderId)

/** Takes an order once: whoever pays it again hears of the first payment. */
export const pay = (world: World, order: Omit<GatewayPayment, 'imp_uid'>) => {
  const earlier = findPayment(world, order.merchant_uid)
  if (earlier) return earlier
  const payment = { ...order, imp_uid: `imp_${randomUUID()}` }
  world.outside.payments.set(payment.imp_uid, payment)
  world.outside.onPayment(payment)
  return payment
}

/*
 * Maps the payment routes to lazily imported screens. Each one needs `research`, so a link that
 * carries no such parameter ends at the plain page rather than in a payment screen.
 */
import type { StackEntries } from '../screenEntry'

export const paymentRoutes = {
  IamportPaymentScreen: {
    load: async () =>
      (await import('@/Screen/Research/IamportPayment/IamportPaymentScreen')).IamportPaymentScreen,
    needs: ['research'],
  },
  PaymentOrderScreen: {
    load: async () => (await import('@/Screen/Research/PaymentOrder/PaymentOrderScreen')).PaymentOrderScreen,
    needs: ['research'],
  },
  PaymentSucceedScreen: {
    load: async () =>
      (await import('@/Screen/Research/PaymentSucceed/PaymentSucceedScreen')).PaymentSucceedScreen,
    needs: ['research'],
  },
} satisfies StackEntries

import type { ScreenEntries } from '../screenEntry'

export const paymentRoutes: ScreenEntries<
  'IamportPaymentScreen' | 'PaymentOrderScreen' | 'PaymentSucceedScreen'
> = {
  IamportPaymentScreen: { needs: ['research'] },
  PaymentOrderScreen: { needs: ['research'] },
  PaymentSucceedScreen: { needs: ['research'] },
}

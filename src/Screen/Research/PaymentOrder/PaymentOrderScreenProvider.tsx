/*
 * Gives each payment screen an order store of its own, made from the route's parameters, and hands
 * out the hooks through which the sections reach it.
 */
import type { ReactNode } from 'react'
import { createScreenStore } from '@/Helper/screenStore'
import { useAppNavigation } from '@/Navigation/navigation'
import type { ScreenProps } from '@/Navigation/routes'
import { useIsStillOnTop } from '@/Navigation/useIsOnTop'
import { createPaymentOrder } from './paymentOrder'

const [OrderProvider, usePaymentOrderContext, usePaymentOrderStore] = createScreenStore({
  create: createPaymentOrder,
  missing: '결제 주문 콘텍스트가 제공되지 않았습니다.',
})

export { usePaymentOrderContext, usePaymentOrderStore }

type Props = ScreenProps<'PaymentOrderScreen'> & { children: ReactNode }

export const PaymentOrderScreenProvider = ({ route: { params }, children }: Props) => {
  const navigation = useAppNavigation()
  const isStillOnTop = useIsStillOnTop()
  // The navigation and the on-top check come after the spread, so they win over route parameters
  // of the same name.
  return <OrderProvider opening={{ ...params, navigation, isStillOnTop }}>{children}</OrderProvider>
}

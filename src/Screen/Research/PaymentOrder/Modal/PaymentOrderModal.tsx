/*
 * Ties the order store's modal state to the cards it can show. The term sheet is the one entry,
 * laid against the bottom edge.
 */
import { type ScreenModalEntry, StoreModal } from '@/Component/Modal'
import { usePaymentOrderStore } from '../PaymentOrderScreenProvider'
import { PaymentOrderTermModal } from './PaymentOrderTermModal'

const modals: Record<'TERM', ScreenModalEntry> = {
  TERM: {
    name: '톨바네 프로젝트 서비스 사용에 대한 동의서',
    Card: PaymentOrderTermModal,
    ground: { style: { justifyContent: 'flex-end' } },
  },
}

export const PaymentOrderModal = () => <StoreModal modals={modals} store={usePaymentOrderStore()} />

/*
 * Offers the last step of the order, worded by what remains to be paid. The bill, the availability
 * and the progress all come from the order store, which also handles the press.
 */
import { BottomButton } from '@/Component/Button'
import { BottomButtonContainer } from '@/Component/Container'
import { SendingCover } from '@/Component/Modal'
import { usePaymentOrderContext } from './PaymentOrderScreenProvider'
import { getFinalBill, isAvailable } from './paymentOrder'

export const PaymentOrderBottomButton = () => {
  // Once credits cover the whole price nothing is left to charge, so the button speaks of
  // registering instead of paying.
  const isPaidByCredit = usePaymentOrderContext(state => getFinalBill(state).finalPrice <= 0)
  const available = usePaymentOrderContext(isAvailable)
  // Either false or the name of a running step: every step shows the button as loading, but only
  // 'PAY' raises the cover.
  const inProgress = usePaymentOrderContext(state => state.inProgress)
  const onPress = usePaymentOrderContext(state => state.onPressBottomButton)
  return (
    <BottomButtonContainer>
      <BottomButton
        text={isPaidByCredit ? '등록하기' : '결제하기'}
        loadingText="잠시만 기다려 주세요"
        loading={inProgress !== false}
        disabled={!available}
        onPress={onPress}
      />
      <SendingCover sending={inProgress === 'PAY'} />
    </BottomButtonContainer>
  )
}

/*
 * Shows the receipt after sending, with the amount from `creditInput`, which the store replaces by
 * the amount actually sent if that was an earlier one.
 */
import { SendReceipt } from '@/Segment/CreditSend/SendReceipt'
import { PartnerLogo } from '@/Segment/Partner/PartnerLogo'
import { useCreditSendScreenState } from '../creditSendScreenStore'

export const PartnerCreditSendSuccessPage = () => {
  const nickname = useCreditSendScreenState(state => state.targetAccount?.nickname || '회원')
  const creditInput = useCreditSendScreenState(state => state.creditInput)
  return (
    <SendReceipt
      Picture={<PartnerLogo size={100} />}
      name={nickname}
      amount={`${creditInput} ⓒ`}
      done=" 보내기 완료"
      receiver={`${nickname} 님`}
      movement={`- ${creditInput} C`}
    />
  )
}

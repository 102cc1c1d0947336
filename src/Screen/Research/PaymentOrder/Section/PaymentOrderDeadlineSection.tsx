/*
 * Shows when the project closes, in the phone's own locale and time zone. The earlier deadline is
 * added only if the bill has one and isn't an upload bill.
 */
import { usePaymentOrderContext } from '../PaymentOrderScreenProvider'
import { isUploadBill } from '../paymentRules'
import { BillSection } from './BillSection'
import { InfoRow } from './InfoRow'

/** As the phone writes times. */
const toLocalTime = (time: string) =>
  new Date(time).toLocaleString(undefined, { dateStyle: 'medium', timeStyle: 'short' })

export const PaymentOrderDeadlineSection = () => {
  const bill = usePaymentOrderContext(state => state.bill)
  const { deadline, prevDeadline } = bill
  // Without a deadline the title goes too, so no empty section is left.
  if (!deadline) return null
  return (
    <BillSection title="마감 기한">
      {prevDeadline && !isUploadBill(bill) && (
        <InfoRow title="(이전) 마감 기한" value={toLocalTime(prevDeadline)} />
      )}
      <InfoRow title="(최종) 마감 기한" value={toLocalTime(deadline)} />
    </BillSection>
  )
}

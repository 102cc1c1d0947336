/*
 * Lists the participant goals of the current bill. getGoalRows drops rows that don't apply, so the
 * titled section can stand without a single row.
 */
import { usePaymentOrderContext } from '../PaymentOrderScreenProvider'
import { getGoalRows } from '../paymentRules'
import { BillSection } from './BillSection'
import { InfoRow } from './InfoRow'

export const PaymentOrderGoalParticipatnsSection = () => {
  const bill = usePaymentOrderContext(state => state.bill)
  return (
    <BillSection title="목표 데이터 수">
      {getGoalRows(bill).map(([title, value]) => (
        <InfoRow key={title} title={title} value={value} />
      ))}
    </BillSection>
  )
}

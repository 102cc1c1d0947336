/*
 * Groups status, deadline and goal under one foldable heading. It passes no props down; the status
 * and goal parts read the order's store themselves.
 */
import { FoldingSection } from './FoldingSection'
import { PaymentOrderDeadlineSection } from './PaymentOrderDeadlineSection'
import { PaymentOrderGoalParticipatnsSection } from './PaymentOrderGoalParticipatnsSection'
import { PaymentOrderStatusSection } from './PaymentOrderStatusSection'

export const PaymentOrderInfoSection = () => (
  <FoldingSection title="프로젝트 정보">
    <PaymentOrderStatusSection />
    <PaymentOrderDeadlineSection />
    <PaymentOrderGoalParticipatnsSection />
  </FoldingSection>
)

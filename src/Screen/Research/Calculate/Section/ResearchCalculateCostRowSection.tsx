/*
 * Shows the current price, passing the bill unmultiplied next to the factor that
 * getShownMultiplier derives from targeting and upload method.
 */
import { ResearchCostRow } from '@/Segment/ResearchForm'
import { getShownMultiplier } from '../calculatorRules'
import { useCalculateContext } from '../ResearchCalculateProvider'

export const ResearchCalculateCostRowSection = () => {
  const bill = useCalculateContext(state => state.bill)
  const multiplier = useCalculateContext(getShownMultiplier)
  return <ResearchCostRow bill={bill} multiplier={multiplier} />
}

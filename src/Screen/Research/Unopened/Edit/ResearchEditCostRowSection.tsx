import { ResearchCostRow } from '@/Segment/ResearchForm'
import { useResearchEditScreenStore } from '@/Store/Research/researchEditScreenStore'
import { useIsFullEdit } from './editForm'

/** A change of the description alone costs nothing. */
export const ResearchEditCostRowSection = () => {
  const bill = useResearchEditScreenStore(state => state.bill)
  return useIsFullEdit() ? <ResearchCostRow bill={bill} /> : null
}

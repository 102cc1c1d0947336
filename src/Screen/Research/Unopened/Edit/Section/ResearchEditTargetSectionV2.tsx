/*
 * Shows the targeting block of the editing form and keeps, as local state, whether it is open.
 */
import { useState } from 'react'
import { SectionContainer } from '@/Component/Container'
import { ResearchTargetInputV2 } from '@/Segment/ResearchForm'
import { isTargeted } from '@/Segment/ResearchForm/Target/DerivedTarget'
import { useResearchEditScreenStore } from '@/Store/Research/researchEditScreenStore'

export const ResearchEditTargetSectionV2 = () => {
  const input = useResearchEditScreenStore(state => state.researchEditInput)
  const setInput = useResearchEditScreenStore(state => state.setResearchEditInput)
  // Worked out once, on mount: a project that is targeted already starts open.
  const [expand, setExpand] = useState(() => isTargeted(input))

  /** What was set stays, unused, for when the block opens again. */
  const toggle = () => {
    // Closing switches the three flags off in one patch; opening writes nothing to the form.
    if (expand) setInput({ useAdvancedTargeting: false, useAgeScreening: false, useGenderScreening: false })
    setExpand(!expand)
  }

  return (
    <SectionContainer>
      <ResearchTargetInputV2 input={input} setInput={setInput} expand={expand} onPress={toggle} />
    </SectionContainer>
  )
}

/*
 * Connects the targeting block to the calculator state and keeps whether it is open as local
 * state.
 */
import { useState } from 'react'
import { SectionContainer } from '@/Component/Container'
import { ResearchTargetInputV2 } from '@/Segment/ResearchForm'
import { isTargeted } from '@/Segment/ResearchForm/Target/DerivedTarget'
import { useCalculateContext } from '../ResearchCalculateProvider'

export const ResearchCalculateTargetSection = () => {
  const input = useCalculateContext(state => state.input)
  const setInput = useCalculateContext(state => state.setResearchCalculateInput)
  // Decided once, on the first render: conditions that already target somebody start with the
  // block open.
  const [expand, setExpand] = useState(() => isTargeted(input))

  /** What was set stays, unused, for when the block opens again. */
  const toggle = () => {
    // Closing switches the three kinds of targeting off and so asks for a new price; opening
    // switches none of them on.
    if (expand) setInput({ useAdvancedTargeting: false, useAgeScreening: false, useGenderScreening: false })
    setExpand(!expand)
  }

  return (
    <SectionContainer>
      <ResearchTargetInputV2 input={input} setInput={setInput} expand={expand} onPress={toggle} />
    </SectionContainer>
  )
}

/*
 * Connects the deadline input to the calculator state. A new deadline is merged into the
 * conditions and asks for a new price, and the upload method is passed along for the input to take
 * into account.
 */
import { SectionContainer } from '@/Component/Container'
import { ResearchDeadlineInput } from '@/Segment/ResearchForm'
import { useCalculateContext } from '../ResearchCalculateProvider'

export const ResearchCalculateDeadlineSection = () => {
  const deadline = useCalculateContext(state => state.input.deadline)
  const uploadMethod = useCalculateContext(state => state.input.uploadMethod)
  const setInput = useCalculateContext(state => state.setResearchCalculateInput)
  return (
    <SectionContainer>
      <ResearchDeadlineInput
        uploadMethod={uploadMethod}
        deadline={deadline}
        setDeadline={deadline => setInput({ deadline })}
      />
    </SectionContainer>
  )
}

/*
 * Connects the project type to the calculator state: a choice is merged into the conditions and
 * asks for a new price, while the upload method is only passed along.
 */
import { SectionContainer } from '@/Component/Container'
import { ResearchTypeInput } from '@/Segment/ResearchForm'
import { useCalculateContext } from '../ResearchCalculateProvider'

export const ResearchCalculateTypeSection = () => {
  const type = useCalculateContext(state => state.input.type)
  const uploadMethod = useCalculateContext(state => state.input.uploadMethod)
  const setInput = useCalculateContext(state => state.setResearchCalculateInput)
  return (
    <SectionContainer>
      <ResearchTypeInput type={type} setType={type => setInput({ type })} uploadMethod={uploadMethod} />
    </SectionContainer>
  )
}

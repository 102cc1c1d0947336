/*
 * Connects the reward credit to the calculator state and shows it under MANUAL_REWARD alone, where
 * the author sets the credit by hand.
 */
import { SectionContainer } from '@/Component/Container'
import { ResearchRewardCreditInput } from '@/Segment/ResearchForm'
import { useCalculateContext } from '../ResearchCalculateProvider'

export const ResearchCalculateRewardCreditSection = () => {
  const credit = useCalculateContext(state => state.input.credit)
  const estimatedTime = useCalculateContext(state => state.input.estimatedTime)
  const uploadMethod = useCalculateContext(state => state.input.uploadMethod)
  const setInput = useCalculateContext(state => state.setResearchCalculateInput)
  // Comes after the hooks so that their order holds when the method changes. Hiding the section
  // doesn't clear the credit.
  if (uploadMethod !== 'MANUAL_REWARD') return null
  return (
    <SectionContainer>
      <ResearchRewardCreditInput
        credit={credit}
        setCredit={credit => setInput({ credit })}
        estimatedTime={estimatedTime}
      />
    </SectionContainer>
  )
}

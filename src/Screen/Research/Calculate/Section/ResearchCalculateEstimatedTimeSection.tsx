/*
 * Connects the estimated time to the calculator state, and under MANUAL_REWARD lets the reward
 * credit follow it.
 */
import { SectionContainer } from '@/Component/Container'
import { ResearchEstimatedTimeInput } from '@/Segment/ResearchForm'
import { getManualRewardCreditByEstimatedTime } from '@/Store/Research/researchFacts'
import { useCalculateContext } from '../ResearchCalculateProvider'

export const ResearchCalculateEstimatedTimeSection = () => {
  const estimatedTime = useCalculateContext(state => state.input.estimatedTime)
  const uploadMethod = useCalculateContext(state => state.input.uploadMethod)
  const setInput = useCalculateContext(state => state.setResearchCalculateInput)

  // Under MANUAL_REWARD a new time overwrites a credit that was typed before. Both calls ask for a
  // price; the second request carries the time and the credit together and overtakes the first.
  const setEstimatedTime = (estimatedTime: number) => {
    setInput({ estimatedTime })
    if (uploadMethod === 'MANUAL_REWARD')
      setInput({ credit: getManualRewardCreditByEstimatedTime(estimatedTime) })
  }

  return (
    <SectionContainer>
      <ResearchEstimatedTimeInput estimatedTime={estimatedTime} setEstimatedTime={setEstimatedTime} />
    </SectionContainer>
  )
}

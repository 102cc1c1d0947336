/*
 * Connects the number of wanted participants to the calculator state, with the applied coupon's
 * maximum as its limit; without a coupon that limit is undefined.
 */
import { SectionContainer } from '@/Component/Container'
import { ResearchGoalParticipantsInput } from '@/Segment/ResearchForm'
import { useCalculateContext } from '../ResearchCalculateProvider'

export const ResearchCalculateGoalParticipantsSection = () => {
  const goalParticipants = useCalculateContext(state => state.input.goalParticipants)
  const uploadMethod = useCalculateContext(state => state.input.uploadMethod)
  const maxGoalParticipants = useCalculateContext(state => state.appliedCoupon?.maxGoalParticipants)
  const setInput = useCalculateContext(state => state.setResearchCalculateInput)
  // Stands below the hooks, which React needs to run in the same order on each render. The number
  // stays in the input while the section is hidden.
  if (uploadMethod === 'PARTNER_EXCLUSIVE') return null
  return (
    <SectionContainer>
      <ResearchGoalParticipantsInput
        goalParticipants={goalParticipants}
        setGoalParticipants={goalParticipants => setInput({ goalParticipants })}
        uploadMethod={uploadMethod}
        maxGoalParticipants={maxGoalParticipants}
      />
    </SectionContainer>
  )
}

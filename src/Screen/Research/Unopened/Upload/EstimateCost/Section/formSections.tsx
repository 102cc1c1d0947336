// The fields of the project form, each bound to the registration's own store.
import { SectionContainer } from '@/Component/Container'
import {
  ResearchDeadlineInput,
  ResearchEstimatedTimeInput,
  ResearchGoalParticipantsInput,
  ResearchRewardCreditInput,
  ResearchTypeInput,
} from '@/Segment/ResearchForm'
import { getManualRewardCreditByEstimatedTime } from '@/Store/Research/researchFacts'
import type { ResearchUploadInput } from '@/Store/Research/researchUploadInput'
import { useResearchUploadScreenStore } from '@/Store/Research/researchUploadScreenStore'

/**
 * Reads the store at the moment of the call and isn't a hook, so handlers and plain functions may
 * use it. It doesn't make a component redraw; for that the sections below use selectors.
 */
const getStore = () => useResearchUploadScreenStore.getState()
/**
 * Takes just the fields that change, so each section can write its own without knowing the others.
 */
const setInput = (part: Partial<ResearchUploadInput>) => getStore().setResearchUploadInput(part)

export const ResearchUploadGoalParticipantsSection = () => {
  const goalParticipants = useResearchUploadScreenStore(state => state.researchUploadInput.goalParticipants)
  const uploadMethod = useResearchUploadScreenStore(state => state.researchUploadInput.uploadMethod)
  // Undefined while no coupon is applied; the input then gets no limit from a coupon.
  const maxGoalParticipants = useResearchUploadScreenStore(state => state.appliedCoupon?.maxGoalParticipants)
  // This return must stay below the selectors: hooks have to run in the same order at each
  // drawing, also when the method changes to or from this one.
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

export const ResearchUploadTypeSection = () => {
  const type = useResearchUploadScreenStore(state => state.researchUploadInput.type)
  const uploadMethod = useResearchUploadScreenStore(state => state.researchUploadInput.uploadMethod)
  // The parameter of the setter hides the outer constant of the same name: what is stored is the
  // newly picked type, not the drawn one.
  return (
    <SectionContainer>
      <ResearchTypeInput type={type} setType={type => setInput({ type })} uploadMethod={uploadMethod} />
    </SectionContainer>
  )
}

export const ResearchUploadDeadlineSection = () => {
  const deadline = useResearchUploadScreenStore(state => state.researchUploadInput.deadline)
  // The method is passed along with the deadline, so the input is drawn anew when either of them
  // changes.
  const uploadMethod = useResearchUploadScreenStore(state => state.researchUploadInput.uploadMethod)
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

/**
 * Stores the time and, for one upload method, the reward that follows from it. Being outside the
 * component, it stays the same function across drawings.
 */
const setEstimatedTime = (estimatedTime: number) => {
  setInput({ estimatedTime })
  // The method is read now and not at drawing time, so the current one counts. For MANUAL_REWARD
  // the credit is worked out from the new time and replaces the one stored before; for other
  // methods the credit stays as it is.
  if (getStore().researchUploadInput.uploadMethod === 'MANUAL_REWARD')
    setInput({ credit: getManualRewardCreditByEstimatedTime(estimatedTime) })
}

export const ResearchUploadEstimatedTimeSection = () => {
  const estimatedTime = useResearchUploadScreenStore(state => state.researchUploadInput.estimatedTime)
  return (
    <SectionContainer>
      <ResearchEstimatedTimeInput estimatedTime={estimatedTime} setEstimatedTime={setEstimatedTime} />
    </SectionContainer>
  )
}

/**
 * A credit set here leaves the time alone. The other way round it isn't so: with MANUAL_REWARD, a
 * later change of the time overwrites this credit.
 */
export const ResearchUploadRewardCreditSection = () => {
  const credit = useResearchUploadScreenStore(state => state.researchUploadInput.credit)
  const estimatedTime = useResearchUploadScreenStore(state => state.researchUploadInput.estimatedTime)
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

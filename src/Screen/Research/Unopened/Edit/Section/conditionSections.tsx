// What a project's price depends on, each field bound to the editing form.
import { SectionContainer } from '@/Component/Container'
import {
  ResearchDeadlineInput,
  ResearchEstimatedTimeInput,
  ResearchGoalParticipantsInput,
  ResearchRewardCreditInput,
  ResearchTypeInput,
} from '@/Segment/ResearchForm'
import { useResearchEditScreenStore } from '@/Store/Research/researchEditScreenStore'
import { getManualRewardCreditByEstimatedTime } from '@/Store/Research/researchFacts'
import { useEditField, useIsFullEdit } from '../editForm'

/**
 * A PARTNER_EXCLUSIVE project shows no goal. The early return comes after the hooks, since React
 * needs them to run in the same order on every render.
 */
export const ResearchEditGoalParticipantsSection = () => {
  const [uploadMethod] = useEditField('uploadMethod')
  const [goalParticipants, setGoalParticipants] = useEditField('goalParticipants')
  // Without a coupon the maximum is passed as undefined.
  const coupon = useResearchEditScreenStore(state => state.editingResearch.appliedCoupon)
  if (uploadMethod === 'PARTNER_EXCLUSIVE') return null
  return (
    <SectionContainer>
      <ResearchGoalParticipantsInput
        goalParticipants={goalParticipants}
        setGoalParticipants={setGoalParticipants}
        uploadMethod={uploadMethod}
        maxGoalParticipants={coupon?.maxGoalParticipants}
      />
    </SectionContainer>
  )
}

/**
 * Unlike type and estimated time, the deadline gets no editable flag from the edit scope.
 */
export const ResearchEditDeadlineSection = () => {
  const [uploadMethod] = useEditField('uploadMethod')
  const [deadline, setDeadline] = useEditField('deadline')
  return (
    <SectionContainer>
      <ResearchDeadlineInput uploadMethod={uploadMethod} deadline={deadline} setDeadline={setDeadline} />
    </SectionContainer>
  )
}

export const ResearchEditTypeSection = () => {
  const [uploadMethod] = useEditField('uploadMethod')
  // The type also governs the estimated time section, which shows for SURVEY only.
  const [type, setType] = useEditField('type')
  return (
    <SectionContainer>
      <ResearchTypeInput
        type={type}
        setType={setType}
        uploadMethod={uploadMethod}
        editable={useIsFullEdit()}
      />
    </SectionContainer>
  )
}

/**
 * Returns nothing unless the type is SURVEY, but leaves the stored time in the form, so it is
 * there again if the type changes back.
 */
export const ResearchEditEstimatedTimeSection = () => {
  const [type] = useEditField('type')
  const [uploadMethod] = useEditField('uploadMethod')
  const [estimatedTime, setEstimatedTime] = useEditField('estimatedTime')
  const [, setCredit] = useEditField('credit')
  const editable = useIsFullEdit()
  if (type !== 'SURVEY') return null

  // With MANUAL_REWARD, a new time also resets the credit to the amount derived from those
  // minutes, replacing what the author had entered. With other methods the credit isn't touched.
  // Both writes go to the form one after the other.
  const choose = (minutes: number) => {
    setEstimatedTime(minutes)
    if (uploadMethod === 'MANUAL_REWARD') setCredit(getManualRewardCreditByEstimatedTime(minutes))
  }
  return (
    <SectionContainer>
      <ResearchEstimatedTimeInput
        estimatedTime={estimatedTime}
        setEstimatedTime={choose}
        editable={editable}
      />
    </SectionContainer>
  )
}

/**
 * Doesn't check the upload method itself; the page shows it for MANUAL_REWARD alone. A credit set
 * here lasts until another estimated time is chosen.
 */
export const ResearchEditRewardCreditSection = () => {
  const [estimatedTime] = useEditField('estimatedTime')
  const [credit, setCredit] = useEditField('credit')
  return (
    <SectionContainer>
      <ResearchRewardCreditInput credit={credit} setCredit={setCredit} estimatedTime={estimatedTime} />
    </SectionContainer>
  )
}

/*
 * Lets the author set how many participants to add, until when, and in some cases the reward. Each
 * section reads its value from the wizard's store and writes it back through
 * setResearchUploadInput, which also asks for a new price, so no section keeps a draft of its own.
 * The limits come from the project that is being extended.
 */
import { StyleSheet, View } from 'react-native'
import { SectionContainer } from '@/Component/Container'
import { PageHeader } from '@/Component/Header'
import { moderateScale } from '@/Helper/scale'
import {
  ResearchDeadlineInput,
  ResearchGoalParticipantsInput,
  ResearchRewardCreditInput,
} from '@/Segment/ResearchForm'
import { Description } from './Description'
import { asksForCredit } from './extensionRules'
import { getEarliestDeadline, useResearchExtendScreenStore } from './researchExtendScreenStore'

export const ResearchExtendExtendInfoPage = () => (
  <>
    <PageHeader text="프로젝트 세부 정보" />
    <Description text="추가 수집하고자 하는 데이터 수 및 특정 조건에 따라 재등록 비용이 산출됩니다." />
    <View style={styles.sections}>
      <ResearchExtendAdditionalGoalParticipantsSection />
      <ResearchExtendDeadlineSection />
      <ResearchExtendRewardCreditSection />
    </View>
  </>
)

const ResearchExtendAdditionalGoalParticipantsSection = () => {
  const { uploadMethod, additionalGoalParticipants } = useResearchExtendScreenStore(
    state => state.researchExtendInput,
  )
  // Decides the minimum below. With the project's own method 0 is allowed, since more time alone
  // can make an extension; with another one the input starts at 10, the least that
  // isWholeExtension accepts when an inspection is needed.
  const projectMethod = useResearchExtendScreenStore(state => state.extendingResearch.uploadMethod)
  const setInput = useResearchExtendScreenStore(state => state.setResearchUploadInput)
  return (
    <SectionContainer>
      <ResearchGoalParticipantsInput
        goalParticipants={additionalGoalParticipants}
        setGoalParticipants={goal => setInput({ additionalGoalParticipants: goal })}
        uploadMethod={uploadMethod}
        minGoalParticipants={projectMethod === uploadMethod ? 0 : 10}
      />
    </SectionContainer>
  )
}

const ResearchExtendDeadlineSection = () => {
  const { uploadMethod, deadline } = useResearchExtendScreenStore(state => state.researchExtendInput)
  // Passed on whole, because the earliest end depends on more than the deadline: a closed or free
  // project can end from now on, others not before the end that they already have.
  const research = useResearchExtendScreenStore(state => state.extendingResearch)
  const setInput = useResearchExtendScreenStore(state => state.setResearchUploadInput)
  return (
    <SectionContainer>
      <ResearchDeadlineInput
        uploadMethod={uploadMethod}
        deadline={deadline}
        setDeadline={chosen => setInput({ deadline: chosen })}
        minDate={getEarliestDeadline(research)}
      />
    </SectionContainer>
  )
}

const ResearchExtendRewardCreditSection = () => {
  const isAsked = useResearchExtendScreenStore(asksForCredit)
  const credit = useResearchExtendScreenStore(state => state.researchExtendInput.credit)
  const minutes = useResearchExtendScreenStore(state => state.extendingResearch.confirmedEstimatedTime)
  const setInput = useResearchExtendScreenStore(state => state.setResearchUploadInput)
  // Stands after the hooks, whose order must stay the same in every render. A hidden reward keeps
  // its value in the store and is still sent with the price request.
  if (!isAsked) return null
  return (
    <SectionContainer>
      <ResearchRewardCreditInput
        credit={credit}
        setCredit={reward => setInput({ credit: reward })}
        estimatedTime={minutes}
      />
    </SectionContainer>
  )
}

const styles = StyleSheet.create({
  sections: { gap: moderateScale(40), paddingTop: moderateScale(24) },
})

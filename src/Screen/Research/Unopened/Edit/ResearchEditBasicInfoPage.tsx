/*
 * Stacks the sections for a project's conditions: goal, deadline, type, time, reward and target.
 * Each section reads and writes the editing form in the store itself, so the page passes no props.
 */
import { StyleSheet, View } from 'react-native'
import { PageHeader } from '@/Component/Header'
import { moderateScale } from '@/Helper/scale'
import { useEditField } from './editForm'
import {
  ResearchEditDeadlineSection,
  ResearchEditEstimatedTimeSection,
  ResearchEditGoalParticipantsSection,
  ResearchEditRewardCreditSection,
  ResearchEditTypeSection,
} from './Section/conditionSections'
import { ResearchEditTargetSectionV2 } from './Section/ResearchEditTargetSectionV2'

export const ResearchEditBasicInfoPage = () => {
  // Read here only to decide on the reward section, which exists for MANUAL_REWARD alone; other
  // methods leave it out.
  const [uploadMethod] = useEditField('uploadMethod')
  return (
    <View style={styles.page}>
      <PageHeader text="기본 정보 입력" />
      <ResearchEditGoalParticipantsSection />
      <ResearchEditDeadlineSection />
      <ResearchEditTypeSection />
      <ResearchEditEstimatedTimeSection />
      {uploadMethod === 'MANUAL_REWARD' && <ResearchEditRewardCreditSection />}
      <ResearchEditTargetSectionV2 />
    </View>
  )
}

const styles = StyleSheet.create({ page: { gap: moderateScale(32) } })

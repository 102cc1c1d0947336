/*
 * Lays out the calculator's sections in one column, from the upload method down to the closing
 * notes. No props are passed: each input section reads its part of the calculator state and writes
 * it back by itself, so the order here is purely visual. The sections for participants and reward
 * credit render nothing under some upload methods, and the column then closes up without a double
 * gap.
 */
import { StyleSheet, Text, View } from 'react-native'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'
import { DividerComponent } from '@/Segment/ResearchForm'
import { ResearchCalculateDeadlineSection } from './Section/ResearchCalculateDeadlineSection'
import { ResearchCalculateEstimatedTimeSection } from './Section/ResearchCalculateEstimatedTimeSection'
import { ResearchCalculateGoalParticipantsSection } from './Section/ResearchCalculateGoalParticipantsSection'
import { ResearchCalculatePersonalInfoProcessorSection } from './Section/ResearchCalculatePersonalInfoProcessorSection'
import { ResearchCalculateRewardCreditSection } from './Section/ResearchCalculateRewardCreditSection'
import { ResearchCalculateSelectUploadMethodSection } from './Section/ResearchCalculateSelectUploadMethodSection'
import { ResearchCalculateTargetSection } from './Section/ResearchCalculateTargetSection'
import { ResearchCalculateTypeSection } from './Section/ResearchCalculateTypeSection'
import { ResearchCalculatorIntroductionSection } from './Section/ResearchCalculatorIntroductionSection'

export const ResearchCalculateSections = () => (
  <View style={styles.sections}>
    <Text role="heading" style={styles.heading}>
      등록 예상 비용을 알려드려요
    </Text>
    <DividerComponent />
    <ResearchCalculateSelectUploadMethodSection />
    <ResearchCalculateTypeSection />
    <ResearchCalculateGoalParticipantsSection />
    <ResearchCalculateEstimatedTimeSection />
    <ResearchCalculateRewardCreditSection />
    <ResearchCalculateDeadlineSection />
    <ResearchCalculateTargetSection />
    <ResearchCalculatePersonalInfoProcessorSection />
    <DividerComponent />
    <ResearchCalculatorIntroductionSection />
  </View>
)

/**
 * The heading's negative margin eats into the column's gap: 32 less 8 leaves 24, before scaling,
 * between the heading and the first divider, while the other neighbours stay 32 apart.
 */
const styles = StyleSheet.create({
  sections: { gap: moderateScale(32), paddingTop: moderateScale(16) },
  heading: {
    marginBottom: -moderateScale(8),
    paddingHorizontal: 16,
    ...font.bold,
    fontSize: moderateScale(20),
    color: themeColors().grey.black,
  },
})

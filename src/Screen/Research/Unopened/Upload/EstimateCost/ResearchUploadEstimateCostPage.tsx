/*
 * Lays out the cost calculator as one column: what the price depends on, a banner, the sample
 * multiplier, the coupon, and then the estimated cost. The page holds no state and passes no
 * values down; its sections look after their own data. Some may render nothing, as the coupon
 * section does unless the method is PAYMENT. The button at the end moves the upload store to its
 * next step, where writing the project begins.
 */
import { StyleSheet, View } from 'react-native'
import { PageHeader } from '@/Component/Header'
import { moderateScale } from '@/Helper/scale'
import { EstimateCostStepButton } from '../Button/ResearchUploadBottomButton'
import {
  ResearchUploadDeadlineSection,
  ResearchUploadEstimatedTimeSection,
  ResearchUploadGoalParticipantsSection,
  ResearchUploadRewardCreditSection,
  ResearchUploadTypeSection,
} from './Section/formSections'
import { ResearchUploadBannerSection } from './Section/ResearchUploadBannerSection'
import { ResearchUploadCouponSection } from './Section/ResearchUploadCouponSection'
import { ResearchUploadEstimatedCostDescriptionSection } from './Section/ResearchUploadEstimatedCostDescriptionSection'
import { ResearchUploadEstimatedCostSection } from './Section/ResearchUploadEstimatedCostSection'
import { ResearchUploadSampleMultiplierSection } from './Section/ResearchUploadSampleMultiplierSection'
import { ResearchUploadTargetSection } from './Section/ResearchUploadTargetSection'

/** What a new project would cost, before it is written. Whoever shows it brings the screen around it. */
export const ResearchUploadEstimateCostPage = () => (
  <View style={styles.page}>
    <PageHeader text="프로젝트 등록 비용 계산기" />
    <ResearchUploadEstimatedCostDescriptionSection />
    <ResearchUploadGoalParticipantsSection />
    <ResearchUploadTypeSection />
    <ResearchUploadDeadlineSection />
    <ResearchUploadEstimatedTimeSection />
    <ResearchUploadRewardCreditSection />
    <ResearchUploadTargetSection />
    <ResearchUploadBannerSection />
    <ResearchUploadSampleMultiplierSection />
    <ResearchUploadCouponSection />
    <ResearchUploadEstimatedCostSection />
    <EstimateCostStepButton />
  </View>
)

/**
 * The gap falls only between sections that render something, so a hidden one leaves no double
 * space.
 */
const styles = StyleSheet.create({ page: { gap: moderateScale(32) } })

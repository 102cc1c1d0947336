/*
 * Checks a form's input without changing it: whether its price conditions are complete and
 * allowed, and whether the details on personal data are filled in.
 */
import type { ResearchCoupon } from '@/Model/research'
import type { CalculatorInput } from '@/Store/Research/researchUploadInput'

/**
 * A target that is switched off can't fail, whatever its fields still hold. For ages, true in
 * `manuallySelectAge` is enough, false needs at least one group, and undefined fails because no
 * way was picked.
 */
const isWholeTarget = (input: CalculatorInput) => {
  const { useAdvancedTargeting, advancedTarget, useGenderScreening, targetGenders } = input
  const { useAgeScreening, manuallySelectAge, targetAgeGroups } = input
  const hasAges = manuallySelectAge || (manuallySelectAge === false && targetAgeGroups.length > 0)
  return (
    (!useAdvancedTargeting || advancedTarget !== '') &&
    (!useGenderScreening || targetGenders.length > 0) &&
    (!useAgeScreening || hasAges)
  )
}

/** Whether the conditions that set a project's price are all there, and can be had. */
export const hasWholeConditions = (
  input: CalculatorInput,
  { coupon, minimumCredit }: { coupon?: Pick<ResearchCoupon, 'maxGoalParticipants'>; minimumCredit: number },
) => {
  // A goal of 95 fails for not being a multiple of ten, except under PARTNER_EXCLUSIVE, where the
  // minimum of 10 still holds. A coupon's limit is inclusive, and `credit` counts only under
  // MANUAL_REWARD.
  const { type, goalParticipants, uploadMethod, credit } = input
  return (
    type !== '' &&
    goalParticipants >= 10 &&
    (uploadMethod === 'PARTNER_EXCLUSIVE' || goalParticipants % 10 === 0) &&
    !(coupon && goalParticipants > coupon.maxGoalParticipants) &&
    (uploadMethod !== 'MANUAL_REWARD' || credit >= minimumCredit) &&
    isWholeTarget(input)
  )
}

/** Whether participants would know what happens to their personal data. */
export const namesDataProcessor = (input: CalculatorInput) =>
  input.personalInfoProcessorContact !== '' &&
  input.personalInfoProcessorUsagePeriod !== '' &&
  input.personalInfoProcessorCollectItems !== '' &&
  input.personalInfoProcessorCollectPurpose !== ''

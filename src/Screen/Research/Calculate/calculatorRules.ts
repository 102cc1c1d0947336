import type { UploadMethod } from '@/Model/enumerations'
import type { ResearchCoupon } from '@/Model/research'
import { hasWholeConditions, namesDataProcessor } from '@/Segment/ResearchForm/conditionRules'
import type { CalculatorState } from './calculatorReducer'

const usualMethods: UploadMethod[] = ['PAYMENT', 'MANUAL_REWARD', 'PAYMENT_PUBLISH', 'ZERO_REWARD']

export const getAllowedMethods = (coupon?: ResearchCoupon) => coupon?.allowingUploadMethods ?? usualMethods

/** Whether the author can go on to registering with these conditions. */
export const canGoOn = (
  { input, inProgress, appliedCoupon }: Pick<CalculatorState, 'input' | 'inProgress' | 'appliedCoupon'>,
  minimumCredit: number,
) => {
  const collectsData = input.usePersonalInfoPurposeForPrizeDraw || input.usePersonalInfoPurposeForElsePurpose
  return (
    !inProgress &&
    hasWholeConditions(input, { coupon: appliedCoupon, minimumCredit }) &&
    (!collectsData || namesDataProcessor(input))
  )
}

/** The factor on the shown price: an example of how rare the participants are only counts where they are paid for. */
export const getShownMultiplier = ({
  input: { useAdvancedTargeting, uploadMethod = 'PAYMENT' },
  sampleMultiplier,
}: Pick<CalculatorState, 'input' | 'sampleMultiplier'>) =>
  useAdvancedTargeting && uploadMethod === 'PAYMENT' ? sampleMultiplier.multiplier : 1

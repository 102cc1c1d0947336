/*
 * Gives each step of the registration its bottom button, from choosing a method to opening the
 * finished project. The buttons take everything from the upload store: whether the step is filled
 * in, whether work is in progress, and the action to run. The cost estimate's button is exported
 * on its own and brings its own container, while the others are picked from a table and share one.
 */
import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { BottomButton } from '@/Component/Button'
import { BottomButtonContainer } from '@/Component/Container'
import { StepButtons } from '@/Component/Motion/StepButtons'
import { useAppNavigation } from '@/Navigation/navigation'
import { hasWholeConditions } from '@/Segment/ResearchForm/conditionRules'
import { useDynamicResearchConstant } from '@/Store/Constants/dynamicResearchConstant'
import {
  type ResearchUploadStep,
  useResearchUploadScreenStore,
} from '@/Store/Research/researchUploadScreenStore'
import { hasWholeDescription } from './hasWholeDescription'

/** Leads from the cost estimate to writing the project. */
export const EstimateCostStepButton = () => {
  const goNextStep = useResearchUploadScreenStore(state => state.goNextStep)
  return (
    <BottomButtonContainer>
      <BottomButton text="바로 작성하기" onPress={goNextStep} />
    </BottomButtonContainer>
  )
}

const SelectUploadMethodStepButton = () => {
  const hasMethod = useResearchUploadScreenStore(state => Boolean(state.researchUploadInput.uploadMethod))
  const goNextStep = useResearchUploadScreenStore(state => state.goNextStep)
  return <BottomButton text="다음 단계로 이동" disabled={!hasMethod} onPress={goNextStep} />
}

const BasicInfoStepButton = () => {
  const minimumCredit = useDynamicResearchConstant(state => state.MINIMUM_MANUAL_CREDIT)
  // Work in progress counts as not ready, so the button is disabled meanwhile instead of showing a
  // spinner.
  const isReady = useResearchUploadScreenStore(
    ({ researchUploadInput: input, appliedCoupon: coupon, inProgress }) =>
      !inProgress && hasWholeConditions(input, { coupon, minimumCredit }),
  )
  const goNextStep = useResearchUploadScreenStore(state => state.goNextStep)
  return <BottomButton text="다음 단계로 이동" disabled={!isReady} onPress={goNextStep} />
}

/**
 * The last step of writing: registers the project rather than just moving on.
 */
const DetailInfoStepButton = () => {
  const isReady = useResearchUploadScreenStore(state => hasWholeDescription(state.researchUploadInput))
  const inProgress = useResearchUploadScreenStore(state => state.inProgress)
  const upload = () => {
    // Read at the press, not at render, so the upload method is the one set at that moment.
    const { uploadResearch, researchUploadInput } = useResearchUploadScreenStore.getState()
    // A free project costs credits at once, so it is asked about first.
    uploadResearch({ showConfirmModal: researchUploadInput.uploadMethod === 'ZERO_REWARD' })
  }
  return <BottomButton text="등록하기" disabled={!isReady} loading={inProgress} onPress={upload} />
}

const CompleteStepButton = () => {
  const navigation = useAppNavigation()
  const openProject = () => {
    // The project is taken out of the store before clearStates runs, so the next screen still gets
    // it.
    const { uploadedResearch, clearStates } = useResearchUploadScreenStore.getState()
    // Replaces the current screen, so going back from the project doesn't lead to the finished
    // form.
    navigation.replace('ResearchDetailScreen', { research: uploadedResearch })
    clearStates()
  }
  return <BottomButton text="게시글 확인하기" onPress={openProject} />
}

/**
 * Partial, because not every step has a button here; a step with no entry renders nothing.
 */
const buttons: Partial<Record<ResearchUploadStep, () => ReactNode>> = {
  PAYMENT_METHOD: SelectUploadMethodStepButton,
  BASIC_INFO: BasicInfoStepButton,
  DETAIL_INFO: DetailInfoStepButton,
  COMPLETE: CompleteStepButton,
}

/** The one button of each step of the registration. */
export const ResearchUploadBottomButton = () => {
  const step = useResearchUploadScreenStore(state => state.researchUploadStep)
  // Steps without an entry end at the null below. The others use the step as key, so that
  // StepButtons mounts anew with each step.
  const StepButton = buttons[step]
  if (!StepButton) return null
  return (
    <BottomButtonContainer>
      <StepButtons key={step} style={styles.buttons}>
        <StepButton />
      </StepButtons>
    </BottomButtonContainer>
  )
}

const styles = StyleSheet.create({ buttons: { flex: 1, flexDirection: 'row' } })

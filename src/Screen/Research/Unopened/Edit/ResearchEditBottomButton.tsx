/*
 * Picks the bottom button for the current editing step from a table. Each button checks in the
 * store whether its step is filled in, then either moves to the next step or saves and leaves the
 * screen.
 */
import { StyleSheet } from 'react-native'
import { BottomButton } from '@/Component/Button'
import { BottomButtonContainer } from '@/Component/Container'
import { StepButtons } from '@/Component/Motion/StepButtons'
import { useAppNavigation } from '@/Navigation/navigation'
import { hasWholeConditions } from '@/Segment/ResearchForm/conditionRules'
import { useDynamicResearchConstant } from '@/Store/Constants/dynamicResearchConstant'
import { useResearchEditScreenStore } from '@/Store/Research/researchEditScreenStore'
import { hasWholeDescription } from '../Upload/Button/hasWholeDescription'
import { useIsFullEdit } from './editForm'

/** The one button of each step. */
export const ResearchEditBottomButton = () => {
  const step = useResearchEditScreenStore(state => state.researchEditStep)
  // There is no fallback, so every step needs an entry in the table. The step also serves as key:
  // a new step mounts StepButtons afresh.
  const StepButton = buttons[step]
  return (
    <BottomButtonContainer>
      <StepButtons key={step} style={styles.buttons}>
        <StepButton />
      </StepButtons>
    </BottomButtonContainer>
  )
}

/**
 * Saves the edit and leaves the screen only if editResearch resolves to something truthy;
 * otherwise the author stays with the form as it is.
 */
const useSave = () => {
  const navigation = useAppNavigation()
  return async () => {
    if (await useResearchEditScreenStore.getState().editResearch()) navigation.goBack()
  }
}

const SelectUploadMethodStepButton = () => {
  const hasMethod = useResearchEditScreenStore(state => Boolean(state.researchEditInput.uploadMethod))
  const inProgress = useResearchEditScreenStore(state => state.inProgress)
  const goNextStep = useResearchEditScreenStore(state => state.goNextStep)
  return (
    <BottomButton text="세부 정보 설정하기" disabled={!hasMethod} loading={inProgress} onPress={goNextStep} />
  )
}

const BasicInfoStepButton = () => {
  const minimumCredit = useDynamicResearchConstant(state => state.MINIMUM_MANUAL_CREDIT)
  // The credit floor comes from the constants store and the coupon from the project being edited,
  // as both bear on which conditions count as whole.
  const isReady = useResearchEditScreenStore(({ researchEditInput, editingResearch }) =>
    hasWholeConditions(researchEditInput, { coupon: editingResearch.appliedCoupon, minimumCredit }),
  )
  const goNextStep = useResearchEditScreenStore(state => state.goNextStep)
  const save = useSave()
  // Only a full edit goes on to another step from here; a narrower one is saved at once. Nothing
  // returns before this hook, so it runs on every render.
  if (useIsFullEdit())
    return <BottomButton text="다음 단계로 이동" disabled={!isReady} onPress={goNextStep} />
  return <BottomButton text="수정하기" disabled={!isReady} onPress={save} />
}

const DetailInfoStepButton = () => {
  const isReady = useResearchEditScreenStore(state => hasWholeDescription(state.researchEditInput))
  return <BottomButton text="수정하기" disabled={!isReady} onPress={useSave()} />
}

/**
 * Defined below its user, which is fine because it is read only while rendering.
 */
const buttons = {
  UPLOAD_METHOD: SelectUploadMethodStepButton,
  BASIC_INFO: BasicInfoStepButton,
  DETAIL_INFO: DetailInfoStepButton,
}

const styles = StyleSheet.create({ buttons: { flex: 1, flexDirection: 'row' } })

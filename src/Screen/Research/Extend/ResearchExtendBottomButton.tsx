/*
 * Shows the button of the wizard's current step and runs what a press starts. The wizard's store
 * holds the step, the input and the progress flag, and the buttons call its actions. The path
 * forks at the details: an extension that needs inspection is requested there and then, any other
 * goes on to confirmation and payment.
 */
import { StyleSheet } from 'react-native'
import { BottomButton } from '@/Component/Button'
import { BottomButtonContainer } from '@/Component/Container'
import { StepButtons } from '@/Component/Motion/StepButtons'
import { useAppNavigation } from '@/Navigation/navigation'
import { useIsStillOnTop } from '@/Navigation/useIsOnTop'
import { isWholeExtension, needsInspection } from './extensionRules'
import { useResearchExtendScreenStore } from './researchExtendScreenStore'

/**
 * Reads the store without subscribing. Values that must redraw a button go through the hook
 * instead.
 */
const getWizard = useResearchExtendScreenStore.getState

/** The one button of each step. */
export const ResearchExtendBottomButton = () => {
  const step = useResearchExtendScreenStore(state => state.researchExtendStep)
  // The variable needs its capital letter for JSX to take it as a component. The step is also the
  // key below, so each step mounts its buttons anew.
  const StepButton = buttons[step]
  return (
    <BottomButtonContainer>
      <StepButtons key={step} style={styles.buttons}>
        <StepButton />
      </StepButtons>
    </BottomButtonContainer>
  )
}

const SelectUploadMethodStepButton = () => {
  const hasMethod = useResearchExtendScreenStore(state => Boolean(state.researchExtendInput.uploadMethod))
  const inProgress = useResearchExtendScreenStore(state => state.inProgress)
  return (
    <BottomButton
      text="세부 정보 설정하기"
      disabled={!hasMethod}
      loading={inProgress}
      onPress={getWizard().goNextStep}
    />
  )
}

const ExtendInfoStepButton = () => {
  const navigation = useAppNavigation()
  const isWhole = useResearchExtendScreenStore(isWholeExtension)
  const isInspected = useResearchExtendScreenStore(needsInspection)
  const inProgress = useResearchExtendScreenStore(state => state.inProgress)
  // Leaves only when the request succeeded; otherwise the screen stays open for another try.
  const requestInspection = async () => {
    if (await getWizard().extendWithOtherMethod()) navigation.goBack()
  }
  // Stands below all hooks, because the answer can change between renders and React needs the same
  // hooks in each.
  if (!isInspected)
    return <BottomButton text="다음 단계로 이동" disabled={!isWhole} onPress={getWizard().goNextStep} />
  return (
    <BottomButton
      text="재등록 요청하기"
      disabled={!isWhole}
      loading={inProgress}
      onPress={requestInspection}
    />
  )
}

const ConfirmStepButton = () => {
  const navigation = useAppNavigation()
  const isStillOnTop = useIsStillOnTop()
  const inProgress = useResearchExtendScreenStore(state => state.inProgress)
  const pay = async () => {
    // Project and follow-up are taken before the wait, so the order opened afterwards is for the
    // project that was on screen at the press.
    const { issueResearchBill, extendingResearch, onSucceedPaymentProps } = getWizard()
    const issued = await issueResearchBill()
    // 'PAID' leaves nothing to pay, so the payment screen is skipped.
    if (issued === 'PAID') return navigation.goBack()
    // Without a bill there is nothing to order. The second check keeps the payment screen from
    // opening over another one that was entered while the bill was being issued.
    if (!issued || !isStillOnTop()) return
    navigation.navigate('PaymentOrderScreen', {
      research: extendingResearch,
      actionAfterPaymentSucceed: onSucceedPaymentProps,
    })
  }
  return <BottomButton text="결제하기" loading={inProgress} onPress={pay} />
}

/**
 * Needs an entry for every step of the store, since a step without one would give React undefined
 * to render. It can stand below its user because it is read only at render, after the module has
 * run.
 */
const buttons = {
  UPLOAD_METHOD: SelectUploadMethodStepButton,
  EXTEND_INFO: ExtendInfoStepButton,
  CONFIRM: ConfirmStepButton,
}

const styles = StyleSheet.create({ buttons: { flex: 1, flexDirection: 'row' } })

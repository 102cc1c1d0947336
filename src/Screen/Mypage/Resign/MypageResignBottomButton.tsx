/*
 * Shows the buttons that belong to the current step: one to go on from the agreement, two to leave
 * or to delete from the reasons. The step also serves as key, so a change of step mounts the
 * button group anew. Any step but AGREEMENT gets the second set, which works because the screen
 * drops this component once the account is deleted.
 */
import { StyleSheet } from 'react-native'
import { BottomButton } from '@/Component/Button'
import { BottomButtonContainer } from '@/Component/Container'
import { StepButtons } from '@/Component/Motion/StepButtons'
import { useAppNavigation } from '@/Navigation/navigation'
import { useMypageResignState, useMypageResignStore } from './mypageResignStore'

export const MypageResignBottomButton = () => {
  const step = useMypageResignState(state => state.resignStep)
  return (
    <BottomButtonContainer>
      <StepButtons key={step} style={styles.buttons}>
        {step === 'AGREEMENT' ? <AgreementBottomButton /> : <ReasonBottomButton />}
      </StepButtons>
    </BottomButtonContainer>
  )
}

/**
 * The way on stays shut until the notices are agreed to; unticking the box shuts it again.
 */
const AgreementBottomButton = () => {
  const agreeTerms = useMypageResignState(state => state.agreeTerms)
  const { setResignStep } = useMypageResignStore().getState()
  return (
    <BottomButton color="RED" text="다음" disabled={!agreeTerms} onPress={() => setResignStep('REASON')} />
  )
}

const ReasonBottomButton = () => {
  const { goBack } = useAppNavigation()
  // Needs a chosen reason and no running request. The password isn't looked at here;
  // authorizeBeforeResign has it checked.
  const isAvailable = useMypageResignState(state => !state.inProgress && state.resignReason !== null)
  const { authorizeBeforeResign } = useMypageResignStore().getState()
  return (
    <>
      <BottomButton color="RED" priority="SECONDARY" text="돌아가기" onPress={goBack} />
      <BottomButton color="RED" text="탈퇴하기" disabled={!isAvailable} onPress={authorizeBeforeResign} />
    </>
  )
}

const styles = StyleSheet.create({ buttons: { flex: 1, flexDirection: 'row' } })

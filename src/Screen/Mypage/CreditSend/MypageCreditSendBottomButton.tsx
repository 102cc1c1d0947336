/*
 * Shows the bottom button for the current step of giving credit. The step in the store picks the
 * component, and each button has its own condition: a found receiver, an amount other than zero,
 * or none at the end.
 */
import { StyleSheet } from 'react-native'
import { BottomButton } from '@/Component/Button'
import { BottomButtonContainer } from '@/Component/Container'
import { StepButtons } from '@/Component/Motion/StepButtons'
import { useAppNavigation } from '@/Navigation/navigation'
import { useMypageCreditSendState, useMypageCreditSendStore } from './mypageCreditSendStore'

export const MypageCreditSendBottomButton = () => {
  const step = useMypageCreditSendState(state => state.creditSendStep)
  const Button = buttons[step]
  // The step as key makes React mount StepButtons afresh at each change of step instead of
  // updating the old one.
  return (
    <BottomButtonContainer>
      <StepButtons key={step} style={styles.buttons}>
        <Button />
      </StepButtons>
    </BottomButtonContainer>
  )
}

const EmailStepButton = () => {
  // Needs both a typed email and a receiver with an id, so clearing the field blocks the way on.
  const isFound = useMypageCreditSendState(({ input, receiver }) => Boolean(input.email && receiver._id))
  return (
    <BottomButton
      color="PURPLE"
      text="다음"
      disabled={!isFound}
      onPress={useMypageCreditSendStore().getState().goNextStep}
    />
  )
}

/**
 * Sends nothing itself; it opens the modal, where the sending is confirmed. An empty amount
 * becomes 0 as a number and disables the button just as '0' does.
 */
const CreditAmountStepButton = () => {
  const amount = useMypageCreditSendState(({ input }) => Number(input.creditAmount))
  const { setMypageCreditSendModalVisible } = useMypageCreditSendStore().getState()
  return (
    <BottomButton
      color="PURPLE"
      text="크레딧 선물하기"
      disabled={amount === 0}
      onPress={() => setMypageCreditSendModalVisible(true)}
    />
  )
}

const CompleteStepButton = () => {
  const { goBack } = useAppNavigation()
  return <BottomButton color="PURPLE" text="확인했어요" onPress={goBack} />
}

const buttons = {
  EMAIL: EmailStepButton,
  CREDIT_AMOUNT: CreditAmountStepButton,
  COMPLETE: CompleteStepButton,
}

const styles = StyleSheet.create({ buttons: { flex: 1, flexDirection: 'row' } })

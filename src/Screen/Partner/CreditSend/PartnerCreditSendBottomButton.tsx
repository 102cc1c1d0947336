/*
 * Shows the button that belongs to the current step of sending credit. The step picks a component
 * from `buttons`: the first moves on once an account is chosen, the second sends, and the last
 * leaves the screen. Moving on after sending is left to the store, which does it when a reply has
 * come.
 */
import { StyleSheet } from 'react-native'
import { BottomButton } from '@/Component/Button'
import { BottomButtonContainer } from '@/Component/Container'
import { StepButtons } from '@/Component/Motion/StepButtons'
import { useAppNavigation } from '@/Navigation/navigation'
import { useUserStore } from '@/Store/Member/userStore'
import { useCreditSendScreenState, useCreditSendScreenStore } from './creditSendScreenStore'

export const PartnerCreditSendBottomButton = () => {
  const step = useCreditSendScreenState(state => state.creditSendStep)
  // The step is also the `key` of `StepButtons`, so a change of step mounts it anew instead of
  // updating it.
  const Button = buttons[step]
  return (
    <BottomButtonContainer>
      <StepButtons key={step} style={styles.buttons}>
        <Button />
      </StepButtons>
    </BottomButtonContainer>
  )
}

const FindStepButton = () => {
  const isChosen = useCreditSendScreenState(state => state.targetAccount !== null)
  const { goNextStep } = useCreditSendScreenStore().getState()
  return <BottomButton color="PURPLE" text="다음" disabled={!isChosen} onPress={goNextStep} />
}

/**
 * The amount may use up the whole credit but not exceed it: with 500 credits, '500' can be sent
 * and '501' disables the button, as does an empty input.
 */
const SendStepButton = () => {
  const creditInput = useCreditSendScreenState(state => state.creditInput)
  const loading = useCreditSendScreenState(state => state.loading)
  const credit = useUserStore(state => state.user.credit)
  const { sendCredit } = useCreditSendScreenStore().getState()
  return (
    <BottomButton
      color="PURPLE"
      text="크레딧 보내기"
      loadingText="잠시만 기다려 주세요"
      loading={loading}
      disabled={creditInput === '' || Number(creditInput) > credit}
      onPress={sendCredit}
    />
  )
}

const SuccessStepButton = () => {
  const { goBack } = useAppNavigation()
  return <BottomButton color="PURPLE" text="확인했어요" onPress={goBack} />
}

const buttons = { FIND: FindStepButton, CREDIT: SendStepButton, SUCCESS: SuccessStepButton }

const styles = StyleSheet.create({ buttons: { flex: 1, flexDirection: 'row' } })

import { BottomButton } from '@/Component/Button'
import { BottomButtonContainer } from '@/Component/Container'
import { useAppNavigation } from '@/Navigation/navigation'
import { useMypageCreditSendState, useMypageCreditSendStore } from './mypageCreditSendStore'

export const MypageCreditSendBottomButton = () => {
  const Button = buttons[useMypageCreditSendState(state => state.creditSendStep)]
  return (
    <BottomButtonContainer>
      <Button />
    </BottomButtonContainer>
  )
}

const EmailStepButton = () => {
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

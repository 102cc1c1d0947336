/*
 * Sends off the chosen account for merging and returns to the previous screen once that succeeds.
 */
import { BottomButton } from '@/Component/Button'
import { BottomButtonContainer } from '@/Component/Container'
import { useAppNavigation } from '@/Navigation/navigation'
import { useMultiAccountScreenStore } from './multiAccountScreenStore'

export const MultiAccountBottomButton = () => {
  const navigation = useAppNavigation()
  const loading = useMultiAccountScreenStore(state => state.loading)
  // An empty id stands for no choice, which keeps the button disabled.
  const isChosen = useMultiAccountScreenStore(state => state.selectedAccountId !== '')

  const merge = async () => {
    // After a refusal the screen stays and the store keeps the choice, so the member can press
    // again.
    if (await useMultiAccountScreenStore.getState().chooseAccount()) navigation.goBack()
  }

  return (
    <BottomButtonContainer>
      <BottomButton
        color="PURPLE"
        text="통합 요청하기"
        loadingText="잠시만 기다려주세요.."
        loading={loading}
        disabled={!isChosen}
        onPress={merge}
      />
    </BottomButtonContainer>
  )
}

/*
 * Saves the edit and then leads back to the vote with its new texts. The store does the checking
 * and sending; this button decides when it is right to navigate.
 */
import { BottomButton } from '@/Component/Button'
import { BottomButtonContainer } from '@/Component/Container'
import { useIsShown } from '@/Helper/useIsShown'
import { appNavigation, useAppNavigation } from '@/Navigation/navigation'
import { useIsStillOnTop } from '@/Navigation/useIsOnTop'
import { useVoteEditContext } from '../VoteEditProvider'

export const VoteEditBottomButton = () => {
  const { goBack, onFocus } = useAppNavigation()
  const isShown = useIsShown()
  const isStillOnTop = useIsStillOnTop()
  const editing = useVoteEditContext(state => state.editing)
  const editVote = useVoteEditContext(state => state.editVote)

  const save = async () => {
    const answer = await editVote()
    // The answer is null when the input is invalid or a save is already running. Then the author
    // stays here with the texts as typed.
    if (!answer || !isShown()) return
    // The order counts: goBack takes the edit screen away first, so that replace meets the vote's
    // screen and not this one.
    const showVote = () => {
      goBack()
      // The vote's own screen lies beneath, with the old texts.
      appNavigation.replace('VoteDetailScreen', { vote: answer.updatedVote })
    }
    // Another screen may have opened above: it stays until the member comes back.
    if (isStillOnTop()) showVote()
    else onFocus(showVote)
  }

  return (
    <BottomButtonContainer>
      <BottomButton
        color="PURPLE"
        text="수정 완료!"
        loading={editing}
        loadingText="수정하는 중"
        onPress={save}
      />
    </BottomButtonContainer>
  )
}

import { BottomButton } from '@/Component/Button'
import { BottomButtonContainer } from '@/Component/Container'
import { useIsShown } from '@/Helper/useIsShown'
import { appNavigation, useAppNavigation } from '@/Navigation/navigation'
import { useVoteEditContext } from '../VoteEditProvider'

export const VoteEditBottomButton = () => {
  const { goBack } = useAppNavigation()
  const isShown = useIsShown()
  const editing = useVoteEditContext(state => state.editing)
  const editVote = useVoteEditContext(state => state.editVote)

  const save = async () => {
    const answer = await editVote()
    if (!answer || !isShown()) return
    goBack()
    // The vote's own screen lies beneath, with the old texts.
    appNavigation.replace('VoteDetailScreen', { vote: answer.updatedVote })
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

import { RadiusButton } from '@/Component/Button'
import { useVoteDetailAuthorContext } from '../VoteDetailAuthorProvider'
import { useVoteDetailStore } from '../VoteDetailProvider'

interface Action {
  text: string
  busyText: string
  onPress: () => Promise<void>
}

/** The buttons under a question to the vote's author. While it is being done, one busy button stands for both. */
export const useAuthorButtons = ({ text, busyText, onPress }: Action) => {
  const inProgress = useVoteDetailAuthorContext(state => state.inProgress)
  const { setModalVisible } = useVoteDetailStore().getState()
  if (inProgress) {
    return { LeftButton: <RadiusButton type="PURPLE_CONFIRM" styleType="NARROW" text={busyText} loading /> }
  }
  return {
    LeftButton: (
      <RadiusButton
        type="PURPLE_CANCEL"
        styleType="NARROW"
        text="취소"
        onPress={() => setModalVisible(false)}
      />
    ),
    RightButton: <RadiusButton type="PURPLE_CONFIRM" styleType="NARROW" text={text} onPress={onPress} />,
  }
}

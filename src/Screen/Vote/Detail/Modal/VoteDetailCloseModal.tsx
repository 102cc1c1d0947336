/*
 * Asks before the vote is ended. closeVote from the author store goes to useAuthorButtons, whose
 * result is spread into the modal as its buttons.
 */
import { TitleContentModal } from '@/Component/Modal'
import { useVoteDetailAuthorStore } from '../VoteDetailAuthorProvider'
import { useAuthorButtons } from './useAuthorButtons'

export const VoteDetailCloseModal = () => {
  const { closeVote } = useVoteDetailAuthorStore().getState()
  const buttons = useAuthorButtons({ text: '마감하기', busyText: '마감하는 중', onPress: closeVote })
  return (
    <TitleContentModal
      headHeight={16}
      title="마감하시겠습니까?"
      content={'마감하면 투표가 종료됩니다.\n최종 결과를 공유할 수 있습니다.'}
      buttonSymmetric={false}
      {...buttons}
    />
  )
}

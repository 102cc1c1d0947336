/*
 * Asks before the vote is deleted; the deletion itself belongs to the author store and runs from
 * the buttons that useAuthorButtons makes.
 */
import { TitleModal } from '@/Component/Modal'
import { useAppNavigation } from '@/Navigation/navigation'
import { useVoteDetailAuthorStore } from '../VoteDetailAuthorProvider'
import { useAuthorButtons } from './useAuthorButtons'

export const VoteDetailDeleteModal = () => {
  const { deleteVote } = useVoteDetailAuthorStore().getState()
  const { goBack } = useAppNavigation()
  const buttons = useAuthorButtons({
    text: '삭제하기',
    busyText: '삭제하는 중',
    onPress: async () => {
      // Leaves the screen only if deleteVote reports success; otherwise the member stays with the
      // vote.
      if (await deleteVote()) goBack()
    },
  })
  return <TitleModal title={'이 투표를\n삭제하시겠습니까?'} buttonSymmetric={false} {...buttons} />
}

import { StyleSheet } from 'react-native'
import { axiosClaimCreditForWinChallengeVote } from '@/Api/users'
import { axiosCheckChallengeVoteResult } from '@/Api/votes'
import { RadiusButtonNew } from '@/Component/Button'
import { ModalContentContainer } from '@/Component/Modal'
import { moderateScale } from '@/Helper/scale'
import { useBusy } from '@/Helper/useBusy'
import { ChallengeResultPicture } from '@/Resource/ChallengeResultPicture'
import { rememberMember } from '@/Store/rememberMember'
import { useUserStore } from '@/Store/userStore'
import { calm } from '../buttonLooks'
import { useVoteDetailContext } from '../VoteDetailProvider'

const VOTERS_TO_WIN = 50

/** How a challenge ended; whoever won it gets the credit with the press. */
export const VoteDetailChallengeResultModal = () => {
  const { voteDetail, setModalVisible } = useVoteDetailContext()
  const [claiming, run] = useBusy()
  const { _id: voteId, title: voteTitle, participantsNum, nonMemberParticipantsNum } = voteDetail
  const won = participantsNum + nonMemberParticipantsNum >= VOTERS_TO_WIN

  const confirm = async () => {
    const isSameMember = rememberMember()
    const claim = won ? await axiosClaimCreditForWinChallengeVote({ voteId, voteTitle }) : undefined
    if (claim && isSameMember()) useUserStore.getState().setCreditBalance(claim.balance)
    // A reward that hasn't come keeps its result unseen.
    if (claim || !won) axiosCheckChallengeVoteResult(voteId)
    setModalVisible(false)
  }

  return (
    <ModalContentContainer style={styles.card}>
      <ChallengeResultPicture won={won} />
      <RadiusButtonNew
        color="PURPLE"
        priority="SECONDARY"
        text="확인"
        loading={claiming}
        onPress={() => run(confirm)}
        {...calm}
        style={styles.button}
      />
    </ModalContentContainer>
  )
}

const styles = StyleSheet.create({
  button: { backgroundColor: '#FFFFFF' },
  card: {
    alignItems: 'center',
    gap: moderateScale(16),
    paddingBottom: moderateScale(20),
    backgroundColor: '#F1EFFF',
  },
})

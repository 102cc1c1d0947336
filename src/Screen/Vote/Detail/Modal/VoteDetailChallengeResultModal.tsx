/*
 * Shows whether a challenge was won, judged by the number of voters, and hands that verdict to the
 * author store with the press. The card has no closing call of its own: what follows is up to
 * confirmChallengeResult, and inProgress from the same store turns the button to loading.
 */
import { StyleSheet } from 'react-native'
import { RadiusButtonNew } from '@/Component/Button'
import { ModalContentContainer } from '@/Component/Modal'
import { themeColors } from '@/Component/Theme/theme'
import { countVoters } from '@/Component/Vote/voteResult'
import { moderateScale } from '@/Helper/scale'
import { ChallengeResultPicture } from '@/Resource/ChallengeResultPicture'
import { useVoteDetailAuthorContext, useVoteDetailAuthorStore } from '../VoteDetailAuthorProvider'
import { useVoteDetailContext } from '../VoteDetailProvider'

const { grey } = themeColors()

/**
 * The bound itself wins: 50 voters are enough, 49 are not.
 */
const VOTERS_TO_WIN = 50

/** How a challenge ended; whoever won it gets the credit with the press. */
export const VoteDetailChallengeResultModal = () => {
  // The selector returns the count and not the vote, so other changes to the vote don't render the
  // card anew.
  const voters = useVoteDetailContext(state => countVoters(state.voteDetail))
  const inProgress = useVoteDetailAuthorContext(state => state.inProgress)
  const { confirmChallengeResult } = useVoteDetailAuthorStore().getState()
  // Picture and confirmation share this value, so what is confirmed is what was shown.
  const won = voters >= VOTERS_TO_WIN

  return (
    <ModalContentContainer style={styles.card}>
      <ChallengeResultPicture won={won} />
      <RadiusButtonNew
        color="PURPLE"
        priority="SECONDARY"
        text="확인"
        loading={inProgress}
        onPress={() => confirmChallengeResult({ won })}
        style={styles.button}
      />
    </ModalContentContainer>
  )
}

const styles = StyleSheet.create({
  button: { backgroundColor: grey.white },
  card: {
    alignItems: 'center',
    gap: moderateScale(16),
    paddingBottom: moderateScale(20),
    backgroundColor: '#F1EFFF',
  },
})

/*
 * Offers links to the votes just before and after the current one in the stored list. The section
 * drops votes by blocked authors, finds the current vote in what is left and draws a row for each
 * neighbour it has. A press on a row logs the direction and swaps the screen for that vote.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native'
import { SectionContainer } from '@/Component/Container'
import { DownCaretSymbol, UpCaretSymbol } from '@/Component/Symbol'
import { themeColors } from '@/Component/Theme/theme'
import { VoteParticipatedCheckIcon } from '@/Component/Vote'
import { countVoters } from '@/Component/Vote/voteResult'
import { moderateScale } from '@/Helper/scale'
import { VOTE_LOGS } from '@/Model/logs/vote'
import type { Vote } from '@/Model/vote'
import { useAppNavigation } from '@/Navigation/navigation'
import { font } from '@/Resource/font'
import { makeFirebaseLogEvent } from '@/Store/eventLogging'
import { useUserStore } from '@/Store/Member/userStore'
import { useVoteStore } from '@/Store/Vote/voteStore'
import { useVoteDetailStore } from '../VoteDetailProvider'

/** The ways to the neighbours in the community's list, for votes that stand in it. */
export const VoteDetailAdjacentVotesSection = () => {
  const { voteId } = useVoteDetailStore().getState()
  const blockedUserIds = useUserStore(state => state.userRelation.blockedUserIds)
  // The current vote is kept even if its author is blocked; otherwise it couldn't be found below
  // and the links would vanish. With A, B, C in the list, C on screen and B's author blocked, A
  // becomes the previous vote. The filter stands outside the selector, which therefore returns the
  // stored array and not a new one each time.
  const votes = useVoteStore(state => state.votes).filter(
    ({ _id, authorId }) => _id === voteId || !blockedUserIds.includes(authorId),
  )
  const index = votes.findIndex(({ _id }) => _id === voteId)
  if (index < 0) return null
  // At either end of the list one index falls outside the array, which gives undefined, and that
  // row is left out.
  const [previous, next] = [votes[index - 1], votes[index + 1]]
  return (
    <SectionContainer style={styles.section}>
      <View style={styles.box}>
        {previous && <VoteRow prev vote={previous} />}
        {previous && next && <View style={styles.rule} />}
        {next && <VoteRow vote={next} />}
      </View>
    </SectionContainer>
  )
}

const VoteRow = ({ prev = false, vote }: { prev?: boolean; vote: Vote }) => {
  const { replace } = useAppNavigation()
  const participated = useVoteStore(state =>
    state.voteParticipations.some(({ voteId }) => voteId === vote._id),
  )
  const Caret = prev ? UpCaretSymbol : DownCaretSymbol

  // `replace` puts the neighbour in this screen's place, so stepping through many votes doesn't
  // pile up screens to go back through.
  const onPress = () => {
    makeFirebaseLogEvent(prev ? VOTE_LOGS.detail.goto_prev_vote : VOTE_LOGS.detail.goto_next_vote)
    replace('VoteDetailScreen', { vote })
  }

  return (
    <Pressable role="link" onPress={onPress} style={styles.row}>
      <Caret size={24} color="#333333" />
      <Text numberOfLines={1} style={styles.title}>
        {vote.displayingTitle || vote.title}
      </Text>
      <VoteParticipatedCheckIcon participated={participated} />
      <Text style={styles.voters}>{countVoters(vote)}</Text>
    </Pressable>
  )
}

const { grey, purple } = themeColors()
const styles = StyleSheet.create({
  section: { marginBottom: moderateScale(20) },
  box: { borderWidth: 1, borderColor: '#DDDDDD', borderRadius: 12 },
  rule: { height: 1, marginHorizontal: moderateScale(12), backgroundColor: '#EEEEEE' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(6),
    paddingVertical: moderateScale(12),
    paddingHorizontal: moderateScale(12),
  },
  title: { flex: 1, ...font.medium, fontSize: moderateScale(13), color: grey.deep },
  voters: {
    ...font.semibold,
    fontSize: moderateScale(12),
    fontVariant: ['tabular-nums'],
    color: purple.deep,
  },
})

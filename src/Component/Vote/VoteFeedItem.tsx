/*
 * Draws an ordinary vote in a feed, from its category down to the footer, and lets the member vote
 * without leaving the list. VoteFeedItem arranges the card and handles the ways to the vote's
 * screen. VotingBlock joins the options, the button and the statistics through one ballot, so that
 * what is chosen in the options is what the button works with. A vote with more than four options
 * gets no such block.
 */
import { memo } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { FastImageContainer } from '@/Component/Container'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { didDatePassed } from '@/Helper/serviceDay'
import { RESOURCE_ENDPOINT_PREFIX } from '@/Model/settings'
import { font } from '@/Resource/font'
import { HotVotePicture } from '@/Resource/HotVotePicture'
import { makeFirebaseLogEvent } from '@/Store/eventLogging'
import { useBallot } from './useBallot'
import { VoteCardBody } from './VoteCardBody'
import { VoteCardCategory } from './VoteCardCategory'
import { VoteCardFooter } from './VoteCardFooter'
import { VoteCardVideo } from './VoteCardVideo'
import { VoteOptionsBox } from './VoteOptionsBox'
import { VoteStatisticsRow } from './VoteStatisticsRow'
import { VoteStatusButton } from './VoteStatusButton'
import { isSameCard, type VoteCardProps } from './voteCard'

/** More options are left to the vote's own screen. */
const MOST_OPTIONS = 4

/** A vote in a list: read it, vote, see the result. */
export const VoteFeedItem = memo((props: VoteCardProps) => {
  // The card renders again only if isSameCard finds a difference, so a field of the vote that it
  // doesn't compare can't change what is shown.
  const { navigation, vote, hideCategory = false, showFeedType = false, style } = props

  // Must be called without arguments for a plain visit. That is why the body gets an arrow
  // function: passed directly, this would take the press event for its options. The footer's call
  // asks the screen to scroll to the comments.
  const openDetail = (options?: { scrollToComment: boolean }) => {
    navigation.navigate('VoteDetailScreen', options ? { vote, options } : { vote })
    makeFirebaseLogEvent(props.firebaseLogNameOnGotoVoteDetail)
  }

  // The badge needs a challenge that is still running: neither closed nor past its deadline. A
  // missing option list counts as 0, so the voting block is drawn for it; four options still fit,
  // five don't.
  return (
    <View style={[styles.card, style]}>
      <View style={styles.header}>
        <VoteCardCategory category={vote.category} hideCategory={hideCategory} showFeedType={showFeedType} />
        {vote.challenge && !vote.closed && !didDatePassed(vote.deadline) && <ChallengeBadge />}
      </View>
      <VoteCardBody vote={vote} onPress={() => openDetail()} />
      <VoteCardVideo vote={vote} firebaseLogNameOnVideoPlay={props.firebaseLogNameOnVideoPlay} />
      {(vote.options?.length ?? 0) <= MOST_OPTIONS && <VotingBlock {...props} />}
      <VoteCardFooter
        vote={vote}
        ParticipantsSymbol={vote.beenHot ? <HotVotePicture /> : undefined}
        firebaseLogNameOnShare={props.firebaseLogNameOnShare}
        onPressComments={() => openDetail({ scrollToComment: true })}
      />
    </View>
  )
}, isSameCard)

/**
 * A component of its own, so that useBallot runs only for cards that offer voting here; a hook
 * can't stand behind a condition. The rest object holds the other props as well, such as style, so
 * the log names are handed on one by one.
 */
const VotingBlock = ({ navigation, vote, ...logNames }: VoteCardProps) => {
  // One ballot serves both parts: the options box reads and sets the selection, and the button
  // receives the whole ballot. The button's named props follow the spread and win over fields of
  // the same name.
  const ballot = useBallot(vote._id)
  return (
    <>
      <VoteOptionsBox
        vote={vote}
        showRatio
        selectedOptionIndexes={ballot.selectedOptionIndexes}
        setSelectedOptionIndexes={ballot.setSelectedOptionIndexes}
        style={styles.options}
      />
      <VoteStatusButton
        {...ballot}
        navigation={navigation}
        vote={vote}
        firebaseLogNameOnParticiapte={logNames.firebaseLogNameOnParticiapte}
        firebaseLogNameOnShowResult={logNames.firebaseLogNameOnShowResult}
        firebaseLogNameOnGotoStatistic={logNames.firebaseLogNameOnGotoStatistic}
        firebaseLogNameOnShare={logNames.firebaseLogNameOnShare}
        style={styles.button}
      />
      <VoteStatisticsRow
        navigation={navigation}
        vote={vote}
        firebaseLogNameOnShare={logNames.firebaseLogNameOnShare}
        firebaseLogNameOnGotoStatistics={logNames.firebaseLogNameOnGotoStatistic}
        style={styles.statistics}
      />
    </>
  )
}

/**
 * Reads no vote: whether a challenge is on is decided by the card.
 */
const ChallengeBadge = () => (
  <View style={styles.challenge}>
    <FastImageContainer
      source={{ uri: `${RESOURCE_ENDPOINT_PREFIX}/votes/event/SYMBOL.png` }}
      style={styles.challengeSymbol}
    />
    <Text style={styles.challengeText}>챌린지 도전 중!</Text>
  </View>
)

/**
 * The button's height is fixed and its vertical padding 0, so the padding can't squeeze the label.
 */
const styles = StyleSheet.create({
  // Without a ground of its own: that would cover the rule above it when a list places it half a pixel too high.
  card: {
    minHeight: moderateScale(160),
    paddingTop: moderateScale(16),
    paddingBottom: moderateScale(12),
    paddingHorizontal: moderateScale(24),
  },
  header: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    marginBottom: moderateScale(6),
  },
  challenge: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(4) },
  challengeSymbol: { width: moderateScale(20), height: moderateScale(20) },
  challengeText: {
    ...font.semibold,
    fontSize: moderateScale(12),
    color: themeColors().purple.text,
  },
  options: { marginBottom: moderateScale(8) },
  button: { height: moderateScale(40), paddingVertical: 0 },
  statistics: { marginTop: moderateScale(16) },
})

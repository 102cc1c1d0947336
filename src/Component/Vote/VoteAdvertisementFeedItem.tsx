/*
 * Draws the feed card of an advertisement vote: category and reward on top, then the body, a video
 * if there is one, the button to the advertisement and the footer. A press on the body opens the
 * vote's own screen, while the button leads to the advertisement's page. The card itself holds
 * only the participating flag, which it shares with the button.
 */
import { memo, useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { CreditSymbol } from '@/Component/Symbol'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'
import { makeFirebaseLogEvent } from '@/Store/eventLogging'
import { VoteAdvertisementButton } from './VoteAdvertisementButton'
import { VoteCardBody } from './VoteCardBody'
import { headerColor, VoteCardCategory } from './VoteCardCategory'
import { VoteCardFooter } from './VoteCardFooter'
import { VoteCardVideo } from './VoteCardVideo'
import { isSameCard, type VoteCardProps } from './voteCard'

/**
 * This card has neither a result nor statistics to open, so it asks for no log names for them.
 */
interface Props
  extends Omit<VoteCardProps, 'firebaseLogNameOnShowResult' | 'firebaseLogNameOnGotoStatistic'> {
  /** Not called while there are no comments. */
  onPressComments?: () => void
}

/** A vote that pays for a look at a page. */
export const VoteAdvertisementFeedItem = memo((props: Props) => {
  // isSameCard takes the place of memo's own comparison of props. While it returns true, the card
  // keeps its last rendering, together with the handlers made in it.
  const { navigation, vote, hideCategory = false, showFeedType = false, style, onPressComments } = props
  // Lives in the card and reaches the button through props, as the button keeps no such state of
  // its own.
  const [participating, setParticipating] = useState(false)

  // Handed to the body alone; comments go through onPressComments instead.
  const openDetail = () => {
    navigation.navigate('VoteDetailScreen', { vote })
    makeFirebaseLogEvent(props.firebaseLogNameOnGotoVoteDetail)
  }

  // A goal that is missing or 0 shows no limit, while a missing credit is shown as 0. The credit
  // takes its colour from headerColor, like the category opposite. A comment count of 0 or
  // undefined stops the press before onPressComments.
  return (
    <View style={[styles.card, style]}>
      <View style={styles.header}>
        <VoteCardCategory
          prefix="#광고 # "
          category={vote.category}
          hideCategory={hideCategory}
          showFeedType={showFeedType}
        />
        <View style={styles.reward}>
          {vote.goalParticipants ? (
            <Text style={styles.goal}>{`${vote.goalParticipants} 명까지`}</Text>
          ) : null}
          <CreditSymbol size={18} />
          <Text style={[styles.credit, { color: headerColor(showFeedType) }]}>{vote.credit ?? 0}</Text>
        </View>
      </View>
      <VoteCardBody vote={vote} onPress={openDetail} />
      <VoteCardVideo vote={vote} firebaseLogNameOnVideoPlay={props.firebaseLogNameOnVideoPlay} />
      <VoteAdvertisementButton
        navigation={navigation}
        vote={vote}
        participating={participating}
        setParticipating={setParticipating}
        firebaseLogNameOnParticiapte={props.firebaseLogNameOnParticiapte}
        style={styles.button}
      />
      <VoteCardFooter
        vote={vote}
        firebaseLogNameOnShare={props.firebaseLogNameOnShare}
        onPressComments={() => vote.commentsNum && onPressComments?.()}
      />
    </View>
  )
}, isSameCard)

const styles = StyleSheet.create({
  card: {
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
  reward: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(4) },
  goal: { ...font.regular, fontSize: moderateScale(12), color: themeColors().grey.mild },
  credit: { ...font.bold, fontSize: moderateScale(14) },
  button: { height: moderateScale(40), paddingVertical: 0 },
})

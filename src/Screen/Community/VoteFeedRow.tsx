/*
 * Chooses the card for one vote by its isAdvertisement flag and hands both kinds the same log
 * names. Only the advertisement gets its own handler for the comments.
 */
import { VoteAdvertisementFeedItem, type VoteCardLogNames, VoteFeedItem } from '@/Component/Vote'
import type { Vote } from '@/Model/vote'
import type { AppNavigation } from '@/Navigation/navigation'
import { makeFirebaseLogEvent } from '@/Store/eventLogging'

interface Props {
  vote: Vote
  navigation: AppNavigation
  logNames: VoteCardLogNames
}

/** A vote or an advertisement, as every list of the community draws them. */
export const VoteFeedRow = ({ vote, navigation, logNames }: Props) => {
  if (!vote.isAdvertisement) return <VoteFeedItem vote={vote} navigation={navigation} {...logNames} />

  // Opens the vote scrolled to its comments, and logs under the same name that the card receives
  // for going to the detail.
  const openComments = () => {
    navigation.navigate('VoteDetailScreen', { vote, options: { scrollToComment: true } })
    makeFirebaseLogEvent(logNames.firebaseLogNameOnGotoVoteDetail)
  }
  return (
    <VoteAdvertisementFeedItem
      vote={vote}
      navigation={navigation}
      {...logNames}
      onPressComments={openComments}
    />
  )
}

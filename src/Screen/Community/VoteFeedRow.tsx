import { VoteAdvertisementFeedItem, type VoteCardLogNames, VoteFeedItem } from '@/Component/Vote'
import type { Vote } from '@/Model/vote'
import type { AppNavigation } from '@/Navigation/navigation'

interface Props {
  vote: Vote
  navigation: AppNavigation
  logNames: VoteCardLogNames
}

/** A vote or an advertisement, as every list of the community draws them. */
export const VoteFeedRow = ({ vote, navigation, logNames }: Props) => {
  const Card = vote.isAdvertisement ? VoteAdvertisementFeedItem : VoteFeedItem
  return <Card vote={vote} navigation={navigation} {...logNames} />
}

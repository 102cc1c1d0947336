import type { StyleProp, ViewStyle } from 'react-native'
import type { Vote } from '@/Model/vote'
import type { AppNavigation } from '@/Navigation/navigation'

/** What a card logs: each list has its own names. */
export interface VoteCardLogNames {
  firebaseLogNameOnVideoPlay: string
  firebaseLogNameOnGotoVoteDetail: string
  firebaseLogNameOnParticiapte: string
  firebaseLogNameOnShowResult: string
  firebaseLogNameOnGotoStatistic: string
  firebaseLogNameOnShare: string
}

export interface VoteCardProps extends VoteCardLogNames {
  navigation: AppNavigation
  vote: Vote
  hideCategory?: boolean
  /** Names the community above the category. */
  showFeedType?: boolean
  style?: StyleProp<ViewStyle>
}

const drawnFields = [
  '_id',
  'title',
  'displayingTitle',
  'result',
  'participantsNum',
  'nonMemberParticipantsNum',
  'commentsNum',
] as const

/** A card is drawn again only for another vote, or for one of these changes in its vote. */
export const isSameCard = (old: { vote: Vote }, next: { vote: Vote }) =>
  drawnFields.every(field => old.vote[field] === next.vote[field])

export const VoteFeedItemKeyExtractor = (vote: Vote) => vote._id
/** Nobody calls it: advertisements stand among the other votes. */
export const VoteAdvertisementFeedItemKeyExtractor = VoteFeedItemKeyExtractor

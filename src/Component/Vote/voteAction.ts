import type { Vote } from '@/Model/vote'
import type { VoteStanding } from './voteStanding'

/** What the one button under a vote's options does. */
type VoteAction = 'PAY_FOR_RESULT' | 'STATISTICS' | 'PARTICIPATE' | 'FOLLOW_LINK'

export const getVoteAction = (
  { CTAButtonAfterParticipation }: Pick<Vote, 'CTAButtonAfterParticipation'>,
  { author, participation, ticket, meetsConditions, categoryOpen, closed }: VoteStanding,
): VoteAction => {
  if (author || participation) return CTAButtonAfterParticipation ? 'FOLLOW_LINK' : 'STATISTICS'
  // Whoever has bought the statistics isn't asked to pay for the result as well.
  if (!meetsConditions || !categoryOpen) return ticket ? 'STATISTICS' : 'PAY_FOR_RESULT'
  return closed ? 'STATISTICS' : 'PARTICIPATE'
}

/** What the button under an advertisement says; a press leads to the same page either way. */
export const getAdvertisementText = (
  {
    credit = 0,
    goalParticipants,
    participantsNum,
  }: Pick<Vote, 'credit' | 'goalParticipants' | 'participantsNum'>,
  { author, participation, closed }: Pick<VoteStanding, 'author' | 'participation' | 'closed'>,
) => {
  if (author || participation) return '광고 다시 보기'
  // Only members count towards the goal.
  if (closed || (goalParticipants && participantsNum >= goalParticipants)) return '광고 둘러보기'
  return `${credit} 크레딧 받기`
}

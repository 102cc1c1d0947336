import { isAuthor } from '@/Helper/isAuthor'
import { didDatePassedDeadline } from '@/Helper/serviceDay'
import type { Vote, VoteParticipation } from '@/Model/vote'
import { doesUserMetBasicConditions } from '@/Store/Member/participationConditions'
import { useUserStore } from '@/Store/Member/userStore'
import { useReading } from '@/Store/useReading'
import { getParticipatableVoteCategories } from '@/Store/Vote/voteEligibility'
import { useVoteStore } from '@/Store/Vote/voteStore'

/** What the present member or visitor is to a vote: every decision about its card starts from here. */
export interface VoteStanding {
  author: boolean
  /** A paid look at the result is one too. */
  participation?: VoteParticipation
  /** The choice that is being cast. */
  ballot?: number[]
  /** Has bought the statistics. */
  ticket: boolean
  meetsConditions: boolean
  /** The vote's category is open to them. */
  categoryOpen: boolean
  closed: boolean
}

export const getVoteStanding = (vote: Vote): VoteStanding => {
  const { voteParticipations, voteStatTickets, ballotsUnderWay } = useVoteStore.getState()
  const isThisVote = ({ voteId }: { voteId: string }) => voteId === vote._id
  return {
    author: isAuthor(useUserStore.getState().user._id, vote.authorId),
    participation: voteParticipations.find(isThisVote),
    ballot: ballotsUnderWay[vote._id],
    ticket: voteStatTickets.some(isThisVote),
    meetsConditions: doesUserMetBasicConditions(vote.conditions),
    categoryOpen: getParticipatableVoteCategories().participatableVoteCategoryValues.includes(vote.category),
    closed: vote.closed || didDatePassedDeadline({ deadline: vote.deadline }),
  }
}

export const useVoteStanding = (vote: Vote) => useReading(() => getVoteStanding(vote))

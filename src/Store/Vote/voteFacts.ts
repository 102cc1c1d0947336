import type { Vote, VoteParticipation, VoteStatTicket } from '@/Model/vote'
import { useDynamicVoteConstant } from '@/Store/Constants/dynamicVoteConstant'
import { doesUserMetBasicConditions } from '@/Store/Member/participationConditions'
import { useUserStore } from '@/Store/Member/userStore'

/**
 * What the present member may do with a vote, and see of it. The author counts as a participant. Nobody calls it:
 * `voteStanding` in `Component/Vote` does its work.
 */
export const getUserVoteStatus = ({
  vote,
  voteParticipations,
  voteStatTickets,
}: {
  vote: Vote
  voteParticipations: VoteParticipation[]
  voteStatTickets: VoteStatTicket[]
}) => {
  const isThisVote = ({ voteId }: { voteId: string }) => voteId === vote._id
  // A visitor thereby counts as the author of the blank vote.
  const isAuthor = useUserStore.getState().user._id === vote.authorId
  if (isAuthor || voteParticipations.some(isThisVote)) {
    return { status: 'PARTICIPATED', participatable: false, showResult: true, showStatistics: true }
  }
  if (!doesUserMetBasicConditions(vote.conditions)) {
    return { status: 'PARTICIPATED', participatable: false, showResult: false, showStatistics: false }
  }
  if (voteStatTickets.some(isThisVote)) {
    return { status: 'SHOW_STATISTICS', participatable: false, showResult: false, showStatistics: true }
  }
  return { status: 'PARTICIPATABLE', participatable: true, showResult: false, showStatistics: false }
}

/** The vote's first picture: one of its own, or else an option's. */
export const getVoteFirstImage = ({ imageUrls, options = [] }: Vote) =>
  imageUrls?.[0] || options.find(option => option.imageUrl)?.imageUrl

export const getVoteShareImage = (vote: Vote) => {
  const { challengeVoteImageUrl, defaultShareImageUrl } = useDynamicVoteConstant.getState()
  const ownImage = vote.shareImageUrl || getVoteFirstImage(vote)
  return ownImage || (vote.challenge ? challengeVoteImageUrl : defaultShareImageUrl)
}

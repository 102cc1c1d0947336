import { axiosEditVoteQuietly, axiosGetVotes } from '@/Api/votes'
import { useUserStore } from '@/Store/Member/userStore'
import { refreshVote } from '@/Store/Vote/findVoteChange'
import { useVoteStore } from '@/Store/Vote/voteStore'
import { hasTexts, isSentVote, type VoteDraft, type VoteTexts } from './voteDraft'

/** The member's own new vote as it was sent; nothing when it isn't up, null when nobody answers. */
export const findSentVote = async (sent: VoteDraft) => {
  const newest = await axiosGetVotes({ category: sent.voteUploadInput.category.value })
  if (!newest) return null
  const { _id: memberId } = useUserStore.getState().user
  const known = new Set(useVoteStore.getState().uploadedVotes.map(({ _id }) => _id))
  return newest.find(vote => vote.authorId === memberId && !known.has(vote._id) && isSentVote(vote, sent))
}

/** The vote once it has these texts; null when it doesn't get them. */
export const editTexts = async (voteId: string, texts: VoteTexts) => {
  const reply = await axiosEditVoteQuietly({ voteId, ...texts })
  if (reply) return reply.updatedVote
  const vote = await refreshVote(voteId)
  return vote && vote !== 'DELETED' && hasTexts(vote, texts) ? vote : null
}

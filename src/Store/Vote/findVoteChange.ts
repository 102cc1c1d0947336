import { axiosFindVote } from '@/Api/votes'
import type { Vote } from '@/Model/vote'
import { refreshCredit } from '@/Store/Member/creditHistoryStore'
import { rememberVotes } from './rememberVotes'
import { useVoteStore } from './voteStore'

/** After a call that failed: brings the vote and the credit up to date. Null: nobody answers. */
export const refreshVote = async (voteId: string): Promise<Vote | 'DELETED' | null> => {
  refreshCredit()
  const { takeIn } = rememberVotes()
  const vote = await axiosFindVote(voteId)
  if (!vote) return null
  if (vote === 'DELETED' || vote.deleted || vote.blocked) return 'DELETED'
  return takeIn(vote, newest => {
    useVoteStore.getState().spreadUpdatedVote(newest)
    return newest
  })
}

/** For `unlessFound`: finds the vote changed when what failed has been done all the same. */
export const findVoteChange =
  (voteId: string, isDone: (vote: Vote, wasRefused: boolean) => boolean | undefined) =>
  async (wasRefused: boolean) => {
    const vote = await refreshVote(voteId)
    if (!vote) return 'NOBODY_KNOWS'
    return vote !== 'DELETED' && isDone(vote, wasRefused) ? { updatedVote: vote } : null
  }

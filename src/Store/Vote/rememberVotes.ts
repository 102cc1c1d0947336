import type { Vote } from '@/Model/vote'
import { useVoteStore } from './voteStore'

/**
 * A copy of a vote that was asked for before the vote changed here would undo the change:
 * `const newest = rememberVotes()`, wait, `votes.map(newest)`.
 */
export const rememberVotes = (): ((vote: Vote) => Vote) => {
  const before = useVoteStore.getState().changedVotes
  return (vote: Vote) => {
    const changed = useVoteStore.getState().changedVotes[vote._id]
    return changed && changed !== before[vote._id] ? changed : vote
  }
}

/** The same for a list: `await withChanges(axiosGetVotes({}))`. */
export const withChanges = async (asked: Promise<Vote[] | null>): Promise<Vote[] | null> => {
  const newest = rememberVotes()
  return (await asked)?.map(newest) ?? null
}

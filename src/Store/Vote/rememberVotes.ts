import { createRecordMemory, keepingNewest, type RememberRecords } from '@/Helper/memory'
import type { Vote } from '@/Model/vote'
import { useVoteStore } from './voteStore'

/**
 * A copy of a vote that was asked for before the vote changed here would undo the change:
 * `const { newest } = rememberVotes()`, wait, `votes.map(newest)`.
 */
export const rememberVotes: RememberRecords<Vote> = createRecordMemory(
  () => useVoteStore,
  state => state.changedVotes,
)

export const withChanges = keepingNewest(rememberVotes)

/*
 * Builds a store for one kind of activity, with paged reading of its projects and its votes. The
 * records live in the global research and vote stores; this one keeps the flags for loading and
 * failure and the vote filter. Two page readers do the work: each takes ids from its source, loads
 * a page, appends it to the global store under the target and reports its state here.
 */
import { axiosGetMypageResearches } from '@/Api/researches'
import { axiosGetMypageVotes } from '@/Api/votes'
import type { Research } from '@/Model/research'
import type { Vote } from '@/Model/vote'
import { createGlobalStore, whenMemberLeaves } from '@/Store/globalStore'
import { withChangedResearches } from '@/Store/Research/rememberResearches'
import { useResearchStore } from '@/Store/Research/researchStore'
import { withChanges } from '@/Store/Vote/rememberVotes'
import { useVoteStore } from '@/Store/Vote/voteStore'
import { createPageReader } from './createPageReader'

export type VoteFilter = 'ALL' | 'OPENED' | 'CLOSED'

interface ActivityStore {
  /** Which of the loaded votes are drawn. Kept for the next visit. */
  voteFilter: VoteFilter
  setVoteFilter: (filter: VoteFilter) => void
  researchLoading: boolean
  researchFailed: boolean
  voteLoading: boolean
  voteFailed: boolean
  /** Each asks for the records after the last one on show. */
  getMoreResearches: () => Promise<void>
  getMoreVotes: () => Promise<void>
  /**
   * Worked out from the source at each call and not kept as state here, so a change in the answer
   * doesn't notify those who listen to this store.
   */
  hasAllResearches: () => boolean
  hasAllVotes: () => boolean
}

/** Where the global stores keep a kind of activity: the ids of all, and the records that have been shown. */
interface Source {
  target: 'PARTICIPATE' | 'SCRAP'
  /**
   * A function, not a value, so that the reader sees the lists as they are at each request.
   */
  researches: () => { ids: string[]; shown: Research[] }
  votes: () => { ids: string[]; shown: Vote[] }
}

export const createActivityStore = ({ target, researches, votes }: Source) => {
  const researchReader = createPageReader({
    source: researches,
    load: ids => withChangedResearches(axiosGetMypageResearches(ids)),
    append: page => useResearchStore.getState().appendMypageResearches({ target, researches: page }),
    // Names a store that is declared further down. That works because the reader calls tell only
    // from getMore and giveUp, never while it is being made.
    tell: ({ loading, failed }) =>
      useActivityStore.setState({ researchLoading: loading, researchFailed: failed }),
  })
  const voteReader = createPageReader({
    source: votes,
    load: ids => withChanges(axiosGetMypageVotes(ids)),
    append: page => useVoteStore.getState().appendMyPageVotes({ target, votes: page }),
    tell: ({ loading, failed }) => useActivityStore.setState({ voteLoading: loading, voteFailed: failed }),
  })

  const useActivityStore = createGlobalStore<ActivityStore>(set => ({
    voteFilter: 'ALL',
    researchLoading: false,
    researchFailed: false,
    voteLoading: false,
    voteFailed: false,
    setVoteFilter: voteFilter => set({ voteFilter }),
    getMoreResearches: researchReader.getMore,
    getMoreVotes: voteReader.getMore,
    hasAllResearches: researchReader.hasAll,
    hasAllVotes: voteReader.hasAll,
  }))

  // Giving up drops a page still on its way, so that it can't land in the next member's list, and
  // sets the flags for loading and failure back to false. The filter is the one value left to
  // reset by hand.
  whenMemberLeaves(() => {
    researchReader.giveUp()
    voteReader.giveUp()
    useActivityStore.setState({ voteFilter: 'ALL' })
  })
  return useActivityStore
}

import { axiosGetMypageResearches } from '@/Api/researches'
import { axiosGetMypageVotes } from '@/Api/votes'
import { newestOnly } from '@/Helper/newestOnly'
import type { Research } from '@/Model/research'
import type { Vote } from '@/Model/vote'
import { createGlobalStore, whenMemberLeaves } from '@/Store/globalStore'
import { useResearchStore } from '@/Store/Research/researchStore'
import { useVoteStore } from '@/Store/Vote/voteStore'
import { getNextIds } from './getNextIds'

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
}

/** Where the global stores keep a kind of activity: the ids of all, and the records that have been shown. */
interface Source {
  target: 'PARTICIPATE' | 'SCRAP'
  researches: () => { ids: string[]; shown: Research[] }
  votes: () => { ids: string[]; shown: Vote[] }
}

const untouched = {
  voteFilter: 'ALL',
  researchLoading: false,
  researchFailed: false,
  voteLoading: false,
  voteFailed: false,
} as const

export const createActivityStore = ({ target, researches, votes }: Source) => {
  const askForResearches = newestOnly()
  const askForVotes = newestOnly()

  const useActivityStore = createGlobalStore<ActivityStore>((set, get) => ({
    ...untouched,
    setVoteFilter: voteFilter => set({ voteFilter }),

    getMoreResearches: async () => {
      const { ids, shown } = researches()
      const researchIds = getNextIds(ids, shown)
      if (get().researchLoading || researchIds.length === 0) return
      const isNewest = askForResearches()
      set({ researchLoading: true, researchFailed: false })
      const page = await axiosGetMypageResearches(researchIds)
      if (!isNewest()) return
      set({ researchLoading: false, researchFailed: !page })
      if (page) useResearchStore.getState().appendMypageResearches({ target, researches: page })
    },

    getMoreVotes: async () => {
      const { ids, shown } = votes()
      const voteIds = getNextIds(ids, shown)
      if (get().voteLoading || voteIds.length === 0) return
      const isNewest = askForVotes()
      set({ voteLoading: true, voteFailed: false })
      const page = await axiosGetMypageVotes(voteIds)
      if (!isNewest()) return
      set({ voteLoading: false, voteFailed: !page })
      if (page) useVoteStore.getState().appendMyPageVotes({ target, votes: page })
    },
  }))

  whenMemberLeaves(() => {
    askForResearches()
    askForVotes()
    useActivityStore.setState(untouched)
  })
  return useActivityStore
}

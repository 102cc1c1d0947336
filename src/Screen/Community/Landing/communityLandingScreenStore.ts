import { create } from 'zustand'
import type { CommunityTabRoutes } from '@/Navigation/routes'
import { createTopView, type ScrollableList } from '@/Navigation/topView'
import { useVoteStore } from '@/Store/voteStore'

interface CommunityLandingScreenStore {
  /** The feed on show. */
  tab: keyof CommunityTabRoutes
  setTab: (tab: keyof CommunityTabRoutes) => void
  recentVoteListRef: ReturnType<typeof createTopView<ScrollableList>>
  hotVoteListRef: ReturnType<typeof createTopView<ScrollableList>>

  // Both feeds go through these: one refresh and one older page at a time.
  refreshing: boolean
  gettingOlder: boolean
  refreshVotes: () => Promise<void>
  getOlderVotes: () => Promise<void>
  getOlderHotVotes: () => Promise<void>

  voteSortStandard: string
  setVoteSortStandard: (standard: string) => void
  loading: boolean
  setLoading: (loading: boolean) => void
  clearStates: () => void
}

/** Lives as long as the app: whoever comes back finds the feed that they left. */
export const useCommunityLandingScreenStore = create<CommunityLandingScreenStore>()((set, get) => {
  const oneAtATime = async (flag: 'refreshing' | 'gettingOlder', load: () => Promise<void>) => {
    if (get()[flag]) return
    set({ [flag]: true })
    try {
      await load()
    } finally {
      set({ [flag]: false })
    }
  }

  return {
    tab: 'RECENT',
    setTab: tab => set({ tab }),
    recentVoteListRef: createTopView<ScrollableList>(),
    hotVoteListRef: createTopView<ScrollableList>(),

    refreshing: false,
    gettingOlder: false,
    refreshVotes: () => oneAtATime('refreshing', () => useVoteStore.getState().refreshVotes()),
    getOlderVotes: () => oneAtATime('gettingOlder', () => useVoteStore.getState().getOlderVotes({})),
    getOlderHotVotes: () => oneAtATime('gettingOlder', () => useVoteStore.getState().getOlderHotVotes()),

    voteSortStandard: 'RECENT',
    setVoteSortStandard: voteSortStandard => set({ voteSortStandard }),
    loading: false,
    setLoading: loading => set({ loading }),
    clearStates: () =>
      set({ voteSortStandard: 'RECENT', loading: false, refreshing: false, gettingOlder: false }),
  }
})

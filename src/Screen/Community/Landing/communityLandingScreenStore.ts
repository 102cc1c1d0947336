import { createListMotion, type ListMotion } from '@/Component/List/listMotion'
import type { CommunityTabRoutes } from '@/Navigation/routes'
import { createTopView, type ScrollableList } from '@/Navigation/topView'
import { createGlobalStore } from '@/Store/globalStore'

interface CommunityLandingScreenStore {
  /** The feed on show. */
  tab: keyof CommunityTabRoutes
  setTab: (tab: keyof CommunityTabRoutes) => void
  recentVoteListRef: ReturnType<typeof createTopView<ScrollableList>>
  hotVoteListRef: ReturnType<typeof createTopView<ScrollableList>>
  recentVoteListMotion: ListMotion
  hotVoteListMotion: ListMotion

  /** Nobody reads or calls it: each feed has one order, and its own store loads it. The same holds for what follows. */
  voteSortStandard: string
  setVoteSortStandard: (standard: string) => void
  loading: boolean
  setLoading: (loading: boolean) => void
  clearStates: () => void
}

/** Lives as long as the app: whoever comes back finds the feed that they left. */
export const useCommunityLandingScreenStore = createGlobalStore<CommunityLandingScreenStore>(set => ({
  tab: 'RECENT',
  setTab: tab => set({ tab }),
  recentVoteListRef: createTopView<ScrollableList>(),
  hotVoteListRef: createTopView<ScrollableList>(),
  recentVoteListMotion: createListMotion(),
  hotVoteListMotion: createListMotion(),

  voteSortStandard: 'RECENT',
  setVoteSortStandard: voteSortStandard => set({ voteSortStandard }),
  loading: false,
  setLoading: loading => set({ loading }),
  clearStates: () => set({ voteSortStandard: 'RECENT', loading: false }),
}))

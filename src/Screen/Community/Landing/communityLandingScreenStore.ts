import { create } from 'zustand'
import { createTopView, type ScrollableList } from '@/Navigation/topView'

export const useCommunityLandingScreenStore = create(() => ({
  recentVoteListRef: createTopView<ScrollableList>(),
}))

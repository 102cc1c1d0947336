import { create } from 'zustand'
import { createTopView, type ScrollableList } from '@/Navigation/topView'

export const useResearchLandingScreenStore = create(() => ({
  researchListRef: createTopView<ScrollableList>(),
}))

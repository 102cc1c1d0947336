/*
 * Keeps the list's ref and motion in one module-wide store, shared by the landing store, the list
 * and the floating buttons.
 */
import { create } from 'zustand'
import { createListMotion } from '@/Component/List/listMotion'
import { createTopView, type ScrollableList } from '@/Navigation/topView'

export const useResearchLandingScreenStore = create(() => ({
  researchListRef: createTopView<ScrollableList>(),
  researchListMotion: createListMotion(),
}))

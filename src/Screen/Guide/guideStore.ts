/*
 * Keeps the tour's current step and moves it along a fixed list, whose order is the order of the
 * pages and the basis of the progress bar.
 */
import { createStore } from 'zustand'
import { createScreenStore } from '@/Helper/screenStore'

export const allGuideSteps = [
  'FIRST',
  'RESEARCH_PARTICIPATE',
  'RESEARCH_UPLOAD',
  'RESEARCH_PAYMENT',
  'COMMUNITY_LANDING',
  'COMMUNITY_VOTE',
  'COMMUNITY_COMMENT',
  'MYPAGE',
  'STORE',
  'PARTNER',
  'LAST',
] as const

export type GuideStep = (typeof allGuideSteps)[number]

interface GuideStore {
  step: GuideStep
  goNext: () => void
  goPrev: () => void
  /** One step back; false on the first, where the key leaves the guide. */
  handleBackButton: () => boolean
}

export const [GuideProvider, useGuideState, useGuideStore] = createScreenStore({
  create: () =>
    createStore<GuideStore>((set, get) => {
      const go = (steps: number) => {
        // Past either end the lookup gives `undefined`, as with index -1 before `FIRST`, and the
        // step stays as it is.
        const step = allGuideSteps[allGuideSteps.indexOf(get().step) + steps]
        if (step) set({ step })
      }
      return {
        step: 'FIRST',
        goNext: () => go(1),
        goPrev: () => go(-1),
        handleBackButton: () => {
          // Read before `goPrev`, or a move from the second step to `FIRST` would also report
          // false.
          const isFirst = get().step === 'FIRST'
          get().goPrev()
          return !isFirst
        },
      }
    }),
})

/*
 * Maps the research routes to lazily imported screens, with the parameters they can't do without
 * and, for some, navigator options. `toComponent` checks `needs` before it draws a screen, while
 * `stackScreens` hands `options` to the navigator untouched.
 */
import type { StackEntries } from '../screenEntry'

export const researchRoutes = {
  ResearchCalculateScreen: {
    load: async () =>
      (await import('@/Screen/Research/Calculate/ResearchCalculateScreen')).ResearchCalculateScreen,
  },
  ResearchCompleteWelcomeProjectScreen: {
    load: async () =>
      (await import('@/Screen/Research/CompleteWelcome/ResearchCompleteWelcomeProjectScreen'))
        .ResearchCompleteWelcomeProjectScreen,
  },
  ResearchDetailScreen: {
    // One of the two is enough: a route with only `researchId` opens, and one with neither shows
    // the plain page.
    load: async () => (await import('@/Screen/Research/Detail/ResearchDetailScreen')).ResearchDetailScreen,
    needs: ['research', 'researchId'],
  },
  ResearchEstimationInquireScreen: {
    load: async () =>
      (await import('@/Screen/Research/EstimationInquire/ResearchEstimationInquireScreen'))
        .ResearchEstimationInquireScreen,
  },
  ResearchGiftScreen: {
    load: async () => (await import('@/Screen/Research/Gift/ResearchGiftScreen')).ResearchGiftScreen,
    needs: ['research'],
  },
  ResearchEditScreen: {
    // `gestureEnabled: false` stops the swipe back only; Android's back button isn't affected by
    // it.
    load: async () => (await import('@/Screen/Research/Edit/ResearchEditScreen')).ResearchEditScreen,
    needs: ['research'],
    options: { gestureEnabled: false },
  },
  ResearchExtendScreen: {
    load: async () => (await import('@/Screen/Research/Extend/ResearchExtendScreen')).ResearchExtendScreen,
    needs: ['research'],
  },
  ResearchParticipateScreen: {
    // Here too either name satisfies the check, so the screen can't count on `researchDetail`
    // being there.
    load: async () =>
      (await import('@/Screen/Research/Participate/ResearchParticipateScreen')).ResearchParticipateScreen,
    needs: ['researchDetail', 'researchId'],
    // A swipe would leave without asking.
    options: { gestureEnabled: false },
  },
  ResearchUploadScreen: {
    load: async () => (await import('@/Screen/Research/Upload/ResearchUploadScreen')).ResearchUploadScreen,
    options: { gestureEnabled: false },
  },
} satisfies StackEntries

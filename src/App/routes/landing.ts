/*
 * Gives each tab a function that imports its landing screen on demand, so listing the tabs loads
 * none of them.
 */
import type { TabRoute } from '@/Navigation/routes'
import type { ScreenEntries } from '../screenEntry'

/** The five tabs. */
export const landingRoutes: ScreenEntries<TabRoute> = {
  HomeLandingScreen: {
    // The browser's tabs draw a screen only once it is visited, so a tab nobody opens needn't have
    // its code fetched for drawing.
    load: async () => (await import('@/Screen/Home/Landing/HomeLandingScreen')).HomeLandingScreen,
  },
  ResearchLandingScreen: {
    load: async () => (await import('@/Screen/Research/Landing/ResearchLandingScreen')).ResearchLandingScreen,
  },
  CommunityLandingScreen: {
    load: async () =>
      (await import('@/Screen/Community/Landing/CommunityLandingScreen')).CommunityLandingScreen,
  },
  StoreLandingScreen: {
    load: async () => (await import('@/Screen/Store/Landing/StoreLandingScreen')).StoreLandingScreen,
  },
  MypageLandingScreen: {
    load: async () => (await import('@/Screen/Mypage/Landing/MypageLandingScreen')).MypageLandingScreen,
  },
}

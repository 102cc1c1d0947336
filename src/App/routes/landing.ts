import type { TabRoute } from '@/Navigation/routes'
import type { ScreenEntries } from '../screenEntry'

/** The five tabs. */
export const landingRoutes: ScreenEntries<TabRoute> = {
  HomeLandingScreen: {},
  ResearchLandingScreen: {},
  CommunityLandingScreen: {
    load: async () =>
      (await import('@/Screen/Community/Landing/CommunityLandingScreen')).CommunityLandingScreen,
  },
  StoreLandingScreen: {},
  MypageLandingScreen: {},
}

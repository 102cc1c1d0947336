import type { TabRoute } from '@/Navigation/routes'
import type { ScreenEntries } from '../screenEntry'

/** The five tabs. */
export const landingRoutes: ScreenEntries<TabRoute> = {
  HomeLandingScreen: {},
  ResearchLandingScreen: {},
  CommunityLandingScreen: {},
  StoreLandingScreen: {},
  MypageLandingScreen: {},
}

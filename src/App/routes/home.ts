/*
 * Home's further screens, each imported on demand; the tab's own landing screen is listed in
 * `landingRoutes`.
 */
import type { StackEntries } from '../screenEntry'

export const homeRoutes = {
  HomeOnboardingScreen: {
    load: async () => (await import('@/Screen/Home/Onboarding/HomeOnboardingScreen')).HomeOnboardingScreen,
  },
  HomeDailyContentScreen: {
    load: async () =>
      (await import('@/Screen/Home/DailyContent/HomeDailyContentScreen')).HomeDailyContentScreen,
    needs: ['page'],
  },
} satisfies StackEntries

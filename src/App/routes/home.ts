import type { ScreenEntries } from '../screenEntry'

export const homeRoutes: ScreenEntries<'HomeOnboardingScreen' | 'HomeDailyContentScreen'> = {
  HomeOnboardingScreen: {
    load: async () => (await import('@/Screen/Home/Onboarding/HomeOnboardingScreen')).HomeOnboardingScreen,
  },
  HomeDailyContentScreen: {
    load: async () =>
      (await import('@/Screen/Home/DailyContent/HomeDailyContentScreen')).HomeDailyContentScreen,
    needs: ['page'],
  },
}

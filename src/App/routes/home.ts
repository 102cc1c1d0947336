import type { ScreenEntries } from '../screenEntry'

export const homeRoutes: ScreenEntries<'HomeOnboardingScreen' | 'HomeDailyContentScreen'> = {
  HomeOnboardingScreen: {},
  HomeDailyContentScreen: { needs: ['page'] },
}

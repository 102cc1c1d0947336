import type { ScreenEntries } from '../screenEntry'

export const tabsRoute: ScreenEntries<'LandingBottomTabNavigator'> = {
  LandingBottomTabNavigator: {
    load: async () => (await import('../tabs/LandingBottomTabNavigator')).LandingBottomTabNavigator,
    options: { animation: 'none' },
  },
}

import type { ScreenEntries } from '../screenEntry'
import { LandingBottomTabNavigator } from '../tabs/LandingBottomTabNavigator'

export const tabsRoute: ScreenEntries<'LandingBottomTabNavigator'> = {
  LandingBottomTabNavigator: {
    load: async () => LandingBottomTabNavigator,
    options: { animation: 'none' },
  },
}

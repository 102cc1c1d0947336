import type { ScreenEntries } from '../screenEntry'
import { LandingBottomTabNavigator } from '../tabs/LandingBottomTabNavigator'

export const tabsRoute: ScreenEntries<'LandingBottomTabNavigator'> = {
  LandingBottomTabNavigator: {
    get: () => LandingBottomTabNavigator,
    options: { animation: 'none' },
  },
}

/*
 * Puts the whole tab navigator into the stack as one statically imported, unanimated screen.
 */
import type { StackEntries } from '../screenEntry'
import { LandingBottomTabNavigator } from '../tabs/LandingBottomTabNavigator'

export const tabsRoute = {
  LandingBottomTabNavigator: {
    get: () => LandingBottomTabNavigator,
    options: { animation: 'none' },
  },
} satisfies StackEntries

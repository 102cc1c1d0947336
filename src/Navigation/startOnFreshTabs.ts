import { CommonActions } from '@react-navigation/native'
import { navigationRef } from './navigation'
import type { StackRoute } from './routes'

/** Whoever is on the way in goes on there. */
const entrances: StackRoute[] = [
  'TossOnboardingScreen',
  'HolmarOnboardingScreen',
  'AuthLandingScreen',
  'LoginScreen',
  'SignupScreen',
]

/** Takes away all that somebody has opened, with whatever they typed there. */
export const startOnFreshTabs = () => {
  const stack = navigationRef.isReady() && navigationRef.getRootState()
  if (!stack) return
  const ways = stack.routes.filter(({ name }) => entrances.some(entrance => entrance === name))
  const places: { name: string; params?: object }[] = [
    { name: 'LandingBottomTabNavigator', params: {} },
    ...ways,
  ]
  navigationRef.dispatch({
    ...CommonActions.reset({ index: ways.length, routes: places }),
    target: stack.key,
  })
}

import { useAppNavigation } from '@/Navigation/navigation'
import type { InitialSignupState } from '@/Navigation/routes'
import { useIsStillOnTop } from '@/Navigation/useIsOnTop'
import type { WaysOn } from './waysOn'

interface SignupWay {
  serviceValue?: InitialSignupState['serviceValue']
  popWhenSucceed: number
}

/** Where an account leads. An outside service's answer can come late: who has gone elsewhere by then stays there. */
export const useWaysOn = ({ serviceValue, popWhenSucceed }: SignupWay): WaysOn => {
  const navigation = useAppNavigation()
  const isStillOnTop = useIsStillOnTop()
  return {
    onLoginSucceed: () => {
      if (isStillOnTop()) navigation.replace('LandingBottomTabNavigator', {})
      else navigation.pop()
    },
    onSignupRequired: account => {
      if (isStillOnTop())
        navigation.navigate('SignupScreen', {
          initialSignupState: { serviceValue, ...account },
          popWhenSucceed,
        })
    },
  }
}

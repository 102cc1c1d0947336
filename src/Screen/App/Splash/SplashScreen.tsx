import { useStandsAlone } from '../useStandsAlone'
import { SplashScreenContainer } from './SplashScreenContainer'
import { SplashScreenProvider } from './SplashScreenProvider'

/** What shows while the app starts. */
export const SplashScreen = () =>
  useStandsAlone() && (
    <SplashScreenProvider>
      <SplashScreenContainer />
    </SplashScreenProvider>
  )

import { SplashScreenContainer } from './SplashScreenContainer'
import { SplashScreenProvider } from './SplashScreenProvider'

/** What shows while the app starts. */
export const SplashScreen = () => (
  <SplashScreenProvider>
    <SplashScreenContainer />
  </SplashScreenProvider>
)

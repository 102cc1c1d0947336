/*
 * Hands the app's navigation to HomeLandingScreenProvider and renders the page inside it, so that
 * the sections below can use the screen's store.
 */
import { useAppNavigation } from '@/Navigation/navigation'
import { HomeLandingScreenContainer } from './HomeLandingScreenContainer'
import { HomeLandingScreenProvider } from './HomeLandingScreenProvider'

/** The first tab: today at a glance. */
export const HomeLandingScreen = () => {
  const navigation = useAppNavigation()
  return (
    <HomeLandingScreenProvider opening={{ navigation }}>
      <HomeLandingScreenContainer />
    </HomeLandingScreenProvider>
  )
}

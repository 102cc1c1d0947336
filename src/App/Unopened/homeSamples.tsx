/*
 * Puts two home components under the screen providers that they are drawn in, so that each can be
 * shown alone. Both providers open with the app's navigation and no params. The entries are
 * functions, so a provider is mounted only when its sample is drawn.
 */
import { appNavigation } from '@/Navigation/navigation'
import { HomeLandingScreenProvider } from '@/Screen/Home/Landing/HomeLandingScreenProvider'
import { HomeLandingOnboardingModal } from '@/Screen/Home/Landing/Modal/HomeLandingOnboardingModal'
import { HomeOnboardingScreenProvider } from '@/Screen/Home/Onboarding/HomeOnboardingScreenProvider'
import { OnboardingWelcomePage } from '@/Screen/Home/Onboarding/Page/OnboardingWelcomePage'
import type { Samples } from './samples'

const opening = { navigation: appNavigation }

export const homeSamples: Samples = {
  HomeLandingOnboardingModal: () => (
    <HomeLandingScreenProvider opening={opening}>
      <HomeLandingOnboardingModal />
    </HomeLandingScreenProvider>
  ),
  OnboardingWelcomePage: () => (
    <HomeOnboardingScreenProvider opening={opening}>
      <OnboardingWelcomePage />
    </HomeOnboardingScreenProvider>
  ),
}

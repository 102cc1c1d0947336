/*
 * Shows the onboarding one page at a time. The provider holds the current step, CurrentPage looks
 * up the page for it, and the pages move the step on through the same store.
 */
import { useEffect } from 'react'
import { setStorage } from '@/Helper/storage'
import { HOME_LANDING_LOGS } from '@/Model/logs/home'
import { useAppNavigation } from '@/Navigation/navigation'
import { saveActionLog } from '@/Store/eventLogging'
import {
  HomeOnboardingScreenProvider,
  type OnboardingStep,
  useHomeOnboardingContext,
} from './HomeOnboardingScreenProvider'
import { OnboardingActionPage } from './Page/OnboardingActionPage'
import { OnboardingCreditPage } from './Page/OnboardingCreditPage'
import { OnboardingWelcomePage } from './Page/OnboardingWelcomePage'

/**
 * The Record type demands a page for each step, so a new step fails to compile until it has one.
 */
const pages: Record<OnboardingStep, () => React.ReactNode> = {
  WELCOME: OnboardingWelcomePage,
  ACTION: OnboardingActionPage,
  CREDIT: OnboardingCreditPage,
}

const CurrentPage = () => {
  const Page = pages[useHomeOnboardingContext(state => state.step)]
  return <Page />
}

/** Lets a visitor record a first emotion, and leads from there to the sign-up. */
export const HomeOnboardingScreen = () => {
  const navigation = useAppNavigation()
  // Runs once per mount. The visit is stored on opening, so leaving halfway counts as seen, too.
  useEffect(() => {
    saveActionLog(HOME_LANDING_LOGS.modal.onboarding.goto_onboarding)
    setStorage('SAW_ONBOARDING', 'true')
  }, [])
  return (
    <HomeOnboardingScreenProvider opening={{ navigation }}>
      <CurrentPage />
    </HomeOnboardingScreenProvider>
  )
}

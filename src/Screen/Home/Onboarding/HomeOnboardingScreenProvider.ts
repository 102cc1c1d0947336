/*
 * Keeps the step of the onboarding and the actions that its pages call. The navigation is handed
 * in when the store is created, which lets the actions leave the screen themselves.
 */
import { createStore } from 'zustand'
import { createScreenStore } from '@/Helper/screenStore'
import { HOME_LANDING_LOGS, HOME_ONBOARDING_LOGS } from '@/Model/logs/home'
import type { AppNavigation } from '@/Navigation/navigation'
import { useAppStore } from '@/Store/appStore'
import { saveActionLog } from '@/Store/eventLogging'

export type OnboardingStep = 'WELCOME' | 'ACTION' | 'CREDIT'

interface HomeOnboarding {
  step: OnboardingStep
  gotoNextStep: () => void
  /** Keeps the emotion until a sign-up takes it. */
  submitAnswer: (emotion: string) => void
  gotoSignup: () => void
  gotoLogin: () => void
}

export const [HomeOnboardingScreenProvider, useHomeOnboardingContext] = createScreenStore({
  create: ({ navigation }: { navigation: AppNavigation }) =>
    createStore<HomeOnboarding>()((set, get) => ({
      step: 'ACTION',
      // WELCOME leads to ACTION and anything else to CREDIT, so a further call on CREDIT changes
      // nothing.
      gotoNextStep: () => set({ step: get().step === 'WELCOME' ? 'ACTION' : 'CREDIT' }),
      submitAnswer: emotion => {
        saveActionLog(HOME_ONBOARDING_LOGS.submit_answer)
        useAppStore.getState().setOnboardingEmotion(emotion)
      },
      gotoSignup: () => {
        saveActionLog(HOME_ONBOARDING_LOGS.goto_signup)
        // Replacing takes the onboarding off the stack, so going back doesn't return to it. The
        // parameter marks this way in; the login goes without it.
        navigation.replace('AuthLandingScreen', { comeFromOnboarding: true })
      },
      gotoLogin: () => {
        saveActionLog(HOME_LANDING_LOGS.modal.onboarding.goto_login)
        navigation.replace('AuthLandingScreen')
      },
    })),
  missing: 'HomeOnboarding 콘텍스트가 제공되지 않았습니다.',
})

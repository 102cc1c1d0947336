/*
 * Maps account and sign-in screens to functions that fetch their code on demand. Nothing is
 * imported until a `load` is called, and a failed import rejects its promise.
 */
import type { StackEntries } from '../screenEntry'

export const accountRoutes = {
  IamportCertificateScreen: {
    // Five entries here take their screen from this one module, so the first of them to load
    // brings the code of all five.
    load: async () => (await import('@/Screen/Auth')).IamportCertificateScreen,
  },
  HolmarOnboardingScreen: {
    load: async () =>
      (await import('@/Screen/Auth/PartnerOnboarding/HolmarOnboardingScreen')).HolmarOnboardingScreen,
  },
  TossOnboardingScreen: {
    load: async () =>
      (await import('@/Screen/Auth/PartnerOnboarding/TossOnboardingScreen')).TossOnboardingScreen,
  },
  GuideScreen: { load: async () => (await import('@/Screen/Guide/GuideScreen')).GuideScreen },
  AuthLandingScreen: { load: async () => (await import('@/Screen/Auth')).AuthLandingScreen },
  LoginScreen: { load: async () => (await import('@/Screen/Auth')).LoginScreen },
  SignupScreen: { load: async () => (await import('@/Screen/Auth')).SignupScreen },
  AuthPasswordResetScreen: { load: async () => (await import('@/Screen/Auth')).AuthPasswordResetScreen },
} satisfies StackEntries

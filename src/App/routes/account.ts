import type { ScreenEntries } from '../screenEntry'

export const accountRoutes: ScreenEntries<
  | 'IamportCertificateScreen'
  | 'HolmarOnboardingScreen'
  | 'TossOnboardingScreen'
  | 'GuideScreen'
  | 'AuthLandingScreen'
  | 'LoginScreen'
  | 'SignupScreen'
  | 'AuthPasswordResetScreen'
> = {
  IamportCertificateScreen: {},
  HolmarOnboardingScreen: {},
  TossOnboardingScreen: {},
  GuideScreen: {},
  AuthLandingScreen: {},
  LoginScreen: {},
  SignupScreen: {},
  AuthPasswordResetScreen: {},
}

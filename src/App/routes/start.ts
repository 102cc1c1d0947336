import type { ScreenEntries } from '../screenEntry'

export const startRoutes: ScreenEntries<
  | 'SplashScreen'
  | 'ForceUpdateScreen'
  | 'ServiceStatusScreen'
  | 'MultiAccountScreen'
  | 'WelcomeScreen'
  | 'KakaoLinkScreen'
> = {
  SplashScreen: { options: { animation: 'none' } },
  ForceUpdateScreen: { options: { gestureEnabled: false } },
  ServiceStatusScreen: { options: { gestureEnabled: false } },
  MultiAccountScreen: { needs: ['jwt'] },
  WelcomeScreen: {},
  KakaoLinkScreen: {},
}

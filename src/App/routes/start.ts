/*
 * Lists the screens around the app's start. The splash is imported statically and handed over
 * through `get`, so it can draw at once, while the others are fetched through `load`.
 */
import { SplashScreen } from '@/Screen/App/Splash/SplashScreen'
import type { StackEntries } from '../screenEntry'

/**
 * `stackRoutes` spreads this object first and `Object.entries` keeps that order, so the splash
 * heads the navigator's list. Keep it on top.
 */
export const startRoutes = {
  SplashScreen: { get: () => SplashScreen, options: { animation: 'none' } },
  ForceUpdateScreen: {
    load: async () => (await import('@/Screen/App/ForceUpdate/ForceUpdateScreen')).ForceUpdateScreen,
    options: { gestureEnabled: false },
  },
  ServiceStatusScreen: {
    load: async () => (await import('@/Screen/App/ServiceStatus/ServiceStatusScreen')).ServiceStatusScreen,
    options: { gestureEnabled: false },
  },
  MultiAccountScreen: {
    load: async () => (await import('@/Screen/App/MultiAccount/MultiAccountScreen')).MultiAccountScreen,
    needs: ['jwt'],
  },
  WelcomeScreen: {
    load: async () => (await import('@/Screen/App/Welcome/WelcomeScreen')).WelcomeScreen,
  },
  KakaoLinkScreen: {
    load: async () => (await import('@/Screen/App/KakaoLink/KakaoLinkScreen')).KakaoLinkScreen,
  },
} satisfies StackEntries

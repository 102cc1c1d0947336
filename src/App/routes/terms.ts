import type { ScreenEntries } from '../screenEntry'

export const termsRoutes: ScreenEntries<'PrivacyTermsScreen' | 'ServiceTermsScreen'> = {
  PrivacyTermsScreen: {
    load: async () => (await import('@/Screen/Terms/TermsScreen')).PrivacyTermsScreen,
  },
  ServiceTermsScreen: {
    load: async () => (await import('@/Screen/Terms/TermsScreen')).ServiceTermsScreen,
  },
}

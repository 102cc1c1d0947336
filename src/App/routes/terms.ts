import type { ScreenEntries } from '../screenEntry'

export const termsRoutes: ScreenEntries<'PrivacyTermsScreen' | 'ServiceTermsScreen'> = {
  PrivacyTermsScreen: {},
  ServiceTermsScreen: {},
}

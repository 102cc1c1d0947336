/*
 * Maps two routes to one module: both loaders import the same file and differ only in the export
 * they pick.
 */
import type { StackEntries } from '../screenEntry'

export const termsRoutes = {
  PrivacyTermsScreen: {
    load: async () => (await import('@/Screen/Terms/TermsScreen')).PrivacyTermsScreen,
  },
  ServiceTermsScreen: {
    load: async () => (await import('@/Screen/Terms/TermsScreen')).ServiceTermsScreen,
  },
} satisfies StackEntries

/*
 * Maps the partner routes to loaders that pick a named export from a dynamically imported module.
 * No entry sets `needs`, so these screens open without any check of their parameters.
 */
import type { StackEntries } from '../screenEntry'

export const partnerRoutes = {
  PartnerLandingScreen: {
    load: async () => (await import('@/Screen/Partner/Landing/PartnerLandingScreen')).PartnerLandingScreen,
  },
  PartnerCreditSendScreen: {
    load: async () =>
      (await import('@/Screen/Partner/CreditSend/PartnerCreditSendScreen')).PartnerCreditSendScreen,
  },
  PartnerRegistrationScreen: {
    load: async () =>
      (await import('@/Screen/Partner/Registration/PartnerRegistrationScreen')).PartnerRegistrationScreen,
  },
} satisfies StackEntries

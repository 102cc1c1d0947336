import type { ScreenEntries } from '../screenEntry'

export const partnerRoutes: ScreenEntries<
  'PartnerLandingScreen' | 'PartnerCreditSendScreen' | 'PartnerRegistrationScreen'
> = {
  PartnerLandingScreen: {},
  PartnerCreditSendScreen: {},
  PartnerRegistrationScreen: {},
}

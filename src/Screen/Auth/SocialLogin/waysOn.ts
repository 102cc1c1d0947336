import type { InitialSignupState } from '@/Navigation/routes'

/** Where an account of an outside service leads. */
export interface WaysOn {
  onLoginSucceed: () => void
  onSignupRequired: (account: InitialSignupState) => void
}

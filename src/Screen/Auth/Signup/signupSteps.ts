import type { AccountType } from '@/Model/user'

export const signupStepOrder = [
  'EMAIL',
  'AUTH_CODE',
  'EMAIL_VERIFY_COMPLETE',
  'PASSWORD',
  'NICKNAME',
  'COMPLETE',
] as const
export type SignupStep = (typeof signupStepOrder)[number]

export const getNextStep = (step: SignupStep): SignupStep =>
  signupStepOrder[signupStepOrder.indexOf(step) + 1] ?? step

/** Where the phone's back key leads: the same step when it does nothing, none when the screen closes. */
export const getPreviousStep = (step: SignupStep, accountType: AccountType): SignupStep | undefined => {
  if (step === 'AUTH_CODE') return 'EMAIL'
  if (step === 'EMAIL_VERIFY_COMPLETE' || step === 'PASSWORD') return step
  if (step === 'NICKNAME' && accountType === 'EMAIL') return 'PASSWORD'
}

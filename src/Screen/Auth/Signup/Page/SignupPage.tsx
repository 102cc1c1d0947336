/*
 * Renders the input page for the current sign-up step, which it looks up in a table. The step
 * lives in the shared store, so changing it there swaps the page.
 */
import type { ReactNode } from 'react'
import { useSignupContext } from '../SignupScreenProvider'
import type { SignupStep } from '../signupSteps'
import { SignupAuthCodeInputPage } from './SignupAuthCodeInputPage'
import { SignupEmailInputPage } from './SignupEmailInputPage'
import { SignupNicknameInputPage } from './SignupNicknameInputPage'
import { SignupPasswordInputPage } from './SignupPasswordInputPage'
import { SignupVerifyEmailCompletePage } from './SignupVerifyEmailCompletePage'

/**
 * Partial because COMPLETE has no page: the lookup then gives undefined and nothing is rendered.
 */
const pages: Partial<Record<SignupStep, () => ReactNode>> = {
  EMAIL: SignupEmailInputPage,
  AUTH_CODE: SignupAuthCodeInputPage,
  EMAIL_VERIFY_COMPLETE: SignupVerifyEmailCompletePage,
  PASSWORD: SignupPasswordInputPage,
  NICKNAME: SignupNicknameInputPage,
}

export const SignupPage = () => {
  const Page = pages[useSignupContext().step]
  return Page ? <Page /> : null
}

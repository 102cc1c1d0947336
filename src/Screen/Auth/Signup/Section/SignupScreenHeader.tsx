import { ScreenHeader } from '@/Component/Header'
import { useSignupContext } from '../SignupScreenProvider'

/** Its button leaves the sign-up, whatever the step. */
export const SignupScreenHeader = () => {
  const { step } = useSignupContext()
  return <ScreenHeader LeftComponents={step !== 'EMAIL_VERIFY_COMPLETE' && 'BACK_BUTTON'} />
}

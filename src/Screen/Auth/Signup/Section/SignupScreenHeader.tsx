import { ScreenHeader } from '@/Component/Header'
import { StepButtons } from '@/Component/Motion/StepButtons'
import { useAppNavigation } from '@/Navigation/navigation'
import { useSignupContext } from '../SignupScreenProvider'

/** Its button goes a step back where the phone's back key does, and leaves the sign-up everywhere else. */
export const SignupScreenHeader = () => {
  const { step, handleBackbutton } = useSignupContext()
  const { goBack } = useAppNavigation()

  const goBackOrLeave = () => {
    if (step === 'PASSWORD' || !handleBackbutton()) goBack()
  }
  return (
    <StepButtons key={step}>
      <ScreenHeader
        LeftComponents={step !== 'EMAIL_VERIFY_COMPLETE' && 'BACK_BUTTON'}
        onPressLeftComponent={goBackOrLeave}
      />
    </StepButtons>
  )
}

/*
 * Picks the sign-up modal that the context asks for, or none.
 */
import { useSignupContext } from '../SignupScreenProvider'
import { SignupAgreementModal } from './SignupAgreementModal'
import { SignupInduceCertificationModal } from './SignupInduceCertificationModal'

export const SignupModal = () => {
  const { modalVisible, modalType } = useSignupContext()
  // Returning null unmounts the modal, so its local state, such as the two agreements, starts
  // afresh the next time.
  if (!modalVisible) return null
  if (modalType === 'AGREEMENTS') return <SignupAgreementModal />
  if (modalType === 'INDUCE_CERTIFICATION') return <SignupInduceCertificationModal />
  return null
}

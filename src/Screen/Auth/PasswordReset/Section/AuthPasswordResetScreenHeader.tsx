/*
 * Gives the password reset a back arrow that replaces the screen with the login, so the reset does
 * not stay on the stack.
 */
import { BackButtonScreenHeader } from '@/Component/Header'
import { useAppNavigation } from '@/Navigation/navigation'

export const AuthPasswordResetScreenHeader = () => {
  const navigation = useAppNavigation()
  return <BackButtonScreenHeader onPressBackIcon={() => navigation.replace('LoginScreen', {})} />
}

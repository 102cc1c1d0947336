/*
 * Wraps the sign-up container in its provider, so everything inside shares one store built from
 * the route's params.
 */
import type { ScreenProps } from '@/Navigation/routes'
import { SignupScreenContainer } from './SignupScreenContainer'
import { SignupScreenProvider } from './SignupScreenProvider'

export const SignupScreen = ({ route: { params } }: ScreenProps<'SignupScreen'>) => (
  <SignupScreenProvider params={params}>
    <SignupScreenContainer />
  </SignupScreenProvider>
)

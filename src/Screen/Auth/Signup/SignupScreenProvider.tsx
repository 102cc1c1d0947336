/*
 * Creates the sign-up store for one screen and hands it down through a context, together with a
 * ref to the email field. Components read both through one hook, which adds validity flags to the
 * raw state. Those flags are computed on each render and never stored, so they can't lag behind
 * the text.
 */
import { createContext, type ReactNode, type RefObject, useContext, useRef, useState } from 'react'
import type { TextInput } from 'react-native'
import { useStore } from 'zustand'
import { isValidEmail, isValidNickname } from '@/Helper/validate'
import { useAppNavigation } from '@/Navigation/navigation'
import type { StackRoutes } from '@/Navigation/routes'
import { createSignupScreenStore, isValidPassword } from './signupScreenStore'

interface SignupContext {
  store: ReturnType<typeof createSignupScreenStore>
  /** The agreement sheet puts the cursor there. */
  emailInputRef: RefObject<TextInput | null>
}

const SignupContext = createContext<SignupContext | null>(null)

interface Props {
  params: StackRoutes['SignupScreen']
  children: ReactNode
}

export const SignupScreenProvider = ({ params, children }: Props) => {
  const navigation = useAppNavigation()
  // The initializer runs for the first render only, so params that change later don't reach the
  // store.
  const [store] = useState(() => createSignupScreenStore({ navigation, params }))
  const emailInputRef = useRef<TextInput>(null)
  return <SignupContext value={{ store, emailInputRef }}>{children}</SignupContext>
}

export const useSignupContext = () => {
  const context = useContext(SignupContext)
  if (!context) throw new Error('회원가입 콘텍스트가 제공되지 않았습니다.')
  // Without a selector, any change in the store re-renders every component that uses this hook.
  const state = useStore(context.store)
  return {
    ...state,
    emailValid: isValidEmail(state.email),
    passwordValid: isValidPassword(state.password),
    nicknameValid: isValidNickname(state.nickname),
    emailInputRef: context.emailInputRef,
  }
}

import { create } from 'zustand'
import {
  axiosResetPassword,
  axiosSendPasswordResetAuthCode,
  axiosVerifyPasswordResetAuthCode,
} from '@/Api/auth'
import { showBlackToast } from '@/Helper/toast'

const emptyStates = {
  emailInput: '',
  authCodeTransmitting: false,
  /** Since the first code the address stays as it is. */
  authCodeTransmitted: false,
  authCodeInput: '',
  authCodeVerifing: false,
  authCodeVerifyTried: false,
  authCodeVerified: false,
  passwordInput: '',
  passwordConfirmInput: '',
  passwordResetting: false,
  /** What was sent with the code that got no answer: the server may have done it. */
  unansweredPassword: undefined as string | undefined,
}

type PasswordResetScreenStore = typeof emptyStates & {
  setEmailInput: (emailInput: string) => void
  setAuthCodeInput: (authCodeInput: string) => void
  setPasswordInput: (passwordInput: string) => void
  setPasswordConfirmInput: (passwordConfirmInput: string) => void
  /** A new code ends the old one, so neither is it sent while a code is being checked, nor the other way round. */
  transmitAuthCode: () => Promise<void>
  verifyAuthCode: () => Promise<void>
  /** Whether the member goes on to the login: not after leaving meanwhile. */
  resetPassword: () => Promise<boolean>
  clearStates: () => void
}

export const usePasswordResetScreenStore = create<PasswordResetScreenStore>()((set, get) => ({
  ...emptyStates,

  setEmailInput: emailInput => set({ emailInput }),
  setAuthCodeInput: authCodeInput => set({ authCodeInput }),
  setPasswordInput: passwordInput => set({ passwordInput }),
  setPasswordConfirmInput: passwordConfirmInput => set({ passwordConfirmInput }),

  transmitAuthCode: async () => {
    const { authCodeTransmitting, authCodeVerifing, emailInput } = get()
    if (authCodeTransmitting || authCodeVerifing) return
    set({ authCodeTransmitting: true, authCodeInput: '' })
    const sent = await axiosSendPasswordResetAuthCode({ email: emailInput })
    // Whoever has left meanwhile begins anew the next time.
    if (get().emailInput !== emailInput) return
    set({ authCodeTransmitting: false })
    if (!sent) return
    set({ authCodeTransmitted: true })
    showBlackToast({ text1: '인증번호가 전송되었습니다.' })
  },

  verifyAuthCode: async () => {
    const { authCodeTransmitting, authCodeVerifing, emailInput, authCodeInput } = get()
    if (authCodeTransmitting || authCodeVerifing) return
    set({ authCodeVerifing: true, authCodeVerifyTried: true })
    const verified = await axiosVerifyPasswordResetAuthCode({ email: emailInput, code: authCodeInput })
    if (get().emailInput !== emailInput) return
    set({ authCodeVerifing: false })
    if (!verified) return
    set({ authCodeVerified: true })
    showBlackToast({
      text1: '이메일 인증이 완료되었습니다\n비밀번호를 재설정 해주세요',
      visibilityTime: 3_000,
    })
  },

  resetPassword: async () => {
    const { passwordResetting, emailInput, authCodeInput, passwordInput } = get()
    if (passwordResetting) return false
    set({ passwordResetting: true })
    const reset = await axiosResetPassword(
      { email: emailInput, code: authCodeInput, newPassword: passwordInput },
      async wasRefused => {
        // The code is good for one time: it was used for this very password.
        if (wasRefused) return get().unansweredPassword === passwordInput || null
        if (get().authCodeInput === authCodeInput) set({ unansweredPassword: passwordInput })
        return null
      },
    )
    set({ passwordResetting: false })
    if (reset) showBlackToast({ text1: '비밀번호 재설정이 완료되었습니다.' })
    return reset && get().emailInput === emailInput
  },

  clearStates: () => set(emptyStates),
}))

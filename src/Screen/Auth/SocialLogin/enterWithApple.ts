/*
 * Turns an Apple sign-in into a login or the beginning of a sign-up. Apple supplies the account
 * and its tokens, the server says which way is open, and the callbacks lead there. After each
 * longer wait isWanted is asked again, so an attempt that is no longer wanted ends without a toast
 * or a change of screen.
 */
import { axiosGetAppleAccountStatus } from '@/Api/users'
import { appleSignIn } from '@/Device/appleSignIn'
import { showBlackToast } from '@/Helper/toast'
import { beginEntry } from '@/Store/Member/entries'
import { useUserStore } from '@/Store/Member/userStore'
import type { WaysOn } from './waysOn'

const enter = async ({ onLoginSucceed, onSignupRequired }: WaysOn, isWanted: () => boolean) => {
  const { userId, email, identityToken, authorizationCode } = await appleSignIn.signIn()
  if (!isWanted()) return
  const proof = { appleIdentityToken: identityToken, appleAuthCode: authorizationCode }
  if (!userId) return showBlackToast({ text1: '애플 계정 정보를 가져오지 못했습니다.' })

  const credential = await appleSignIn.credentialState(userId)
  // A revoked credential goes on, since the tokens come from the sign-in just made. Any other
  // state but AUTHORIZED ends the attempt without a message.
  if (credential === 'REVOKED') console.log('Apple ID 인증이 취소되었습니다. 새로운 인증을 진행합니다.')
  else if (credential !== 'AUTHORIZED') return

  // An empty address is left out of the request, and the account is looked up by its Apple id.
  const status = await axiosGetAppleAccountStatus({ email: email || undefined, appleUserId: userId })
  if (!isWanted()) return
  if (!status || status.action === 'UNAVAILABLE')
    return showBlackToast({ text1: status?.errorMessage || '애플 계정 조회에 실패했습니다.' })

  if (status.action === 'LOGIN') {
    const account = { appleUserId: userId, ...proof }
    // isWanted goes along, so the user store can check it during its own waits.
    const { success } = await useUserStore.getState().appleLogin(account, isWanted)
    if (success) {
      showBlackToast({ text1: '애플 간편 로그인 되었습니다.' })
      onLoginSucceed()
    } else if (isWanted()) showBlackToast({ text1: '애플 로그인 정보를 가져오지 못했습니다.' })
  }
  if (status.action === 'SIGNUP') {
    // Apple tells the address only once: who signs in again types it.
    const step = email ? 'NICKNAME' : 'EMAIL'
    // With an address the sign-up opens at NICKNAME, without one at EMAIL. The id and tokens
    // travel along because the sign-up store sends them as its proof.
    onSignupRequired({ step, accountType: 'APPLE', email: email ?? '', appleUserId: userId, ...proof })
  }
}

/** From Apple's own sign-in to a login, to the sign-up, or to the reason why neither is possible. */
export const enterWithApple = async (ways: WaysOn) => {
  const isWanted = beginEntry()
  try {
    await enter(ways, isWanted)
  } catch {
    // Errors from any step in enter end up here, including whatever appleSignIn.signIn throws.
    if (isWanted()) showBlackToast({ text1: '애플 로그인에 실패했습니다.' })
  }
}

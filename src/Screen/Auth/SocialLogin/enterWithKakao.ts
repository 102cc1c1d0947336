/*
 * Turns a Kakao sign-in into a login or the beginning of a sign-up. Kakao supplies a token and an
 * address, the server says which way is open, and the callbacks lead there. An attempt that is no
 * longer wanted after a wait ends silently.
 */
import type { KakaoCredentials } from '@/Api/auth'
import { axiosGetKakaoAccountStatus } from '@/Api/users'
import { kakao } from '@/Device/kakao'
import { showBlackToast } from '@/Helper/toast'
import { beginEntry } from '@/Store/Member/entries'
import { useUserStore } from '@/Store/Member/userStore'
import type { WaysOn } from './waysOn'

/**
 * Login comes before the profile. A failure in either gives null, so the caller has one case to
 * handle instead of two.
 */
const askKakao = async (): Promise<KakaoCredentials | null> => {
  try {
    const { accessToken } = await kakao.login()
    const { email } = await kakao.getProfile()
    return { email, kakaoAccessToken: accessToken }
  } catch {
    return null
  }
}

/** From Kakao's own sign-in to a login, to the sign-up, or to the reason why neither is possible. */
export const enterWithKakao = async ({ onLoginSucceed, onSignupRequired }: WaysOn) => {
  const isWanted = beginEntry()
  const account = await askKakao()
  // Stands before the failure toast, so an abandoned attempt doesn't report its error either.
  if (!isWanted()) return
  if (!account) {
    return showBlackToast({
      text1:
        '카카오톡 계정 연결에 실패했습니다. 잠시 후 다시 시도해 주세요.\n문제가 지속되는 경우, 고객센터로 문의해 주세요.',
    })
  }

  const status = await axiosGetKakaoAccountStatus({ email: account.email || undefined })
  if (!isWanted()) return
  if (!status || status.action === 'UNAVAILABLE')
    return showBlackToast({ text1: status?.errorMessage || '카카오톡 계정 조회에 실패했습니다.' })

  if (status.action === 'LOGIN') {
    // The account holds just the address and the token, the same pair that a sign-up would start
    // with.
    const { success } = await useUserStore.getState().kakaoLogin(account, isWanted)
    if (success) {
      showBlackToast({ text1: '카카오 간편 로그인 되었습니다.' })
      onLoginSucceed()
    } else if (isWanted()) showBlackToast({ text1: '카카오톡 로그인 정보를 가져오지 못했습니다.' })
  }
  // Unlike with Apple, the sign-up opens at NICKNAME even when Kakao gave no address.
  if (status.action === 'SIGNUP') onSignupRequired({ step: 'NICKNAME', accountType: 'KAKAO', ...account })
}

import { getPhoneOS } from '@/Device/phoneOS'
import { getPushToken } from '@/Helper/pushToken'
import { showBlackToast } from '@/Helper/toast'
import { APP_VERSION } from '@/Model/settings'
import {
  BlankUserActivities,
  BlankUserNotice,
  BlankUserNotificationSetting,
  BlankUserProperty,
  BlankUserRelation,
  type CreditHistory,
  type LoginResult,
  type User,
  type UserProperty,
} from '@/Model/user'
import {
  accepted,
  errorMessageOf,
  type Find,
  filled,
  forMember,
  having,
  judged,
  quiet,
  reported,
  reportedCommand,
  unlessFound,
  whileWanted,
} from './answer'
import { bearer, client, type RequestSettings } from './client'
import { withHeadStart } from './headStart'

export interface EmailCredentials {
  email: string
  password: string
}

/** The server asks Kakao whether the token belongs to the e-mail. */
export interface KakaoCredentials {
  email: string
  kakaoAccessToken: string
}

/** The server asks Apple whether code and token belong to the user. */
export interface AppleCredentials {
  appleUserId: string
  appleAuthCode: string
  appleIdentityToken: string
}

/** What a login may leave out, since the member has none of it. */
const nothingElse = ({ userInfo: { user } }: LoginResult): Partial<LoginResult> => ({
  userInfo: {
    user,
    userNotice: BlankUserNotice,
    userNotificationSetting: BlankUserNotificationSetting,
    // Without the id the member would count as a visitor.
    userProperty: { ...BlankUserProperty, _id: user._id },
    userRelation: BlankUserRelation,
  },
  userActivities: BlankUserActivities,
  belongedPartnerInfos: [],
})

/** Every login names the device that it comes from. */
const login = async (address: string, credentials: object, config?: RequestSettings) => {
  const device = { OS: getPhoneOS(), version: APP_VERSION, fcmToken: await getPushToken() }
  const call = client.post<LoginResult>(address, { ...credentials, ...device }, config)
  return filled(having(call, 'jwt', 'userInfo.user'), nothingElse)
}

/** One that was given up brings nobody in, and its failure isn't told. */
const loginByPress =
  <Credentials extends object>(address: string) =>
  (credentials: Credentials, isWanted = () => true) =>
    reported(whileWanted(login(address, credentials), isWanted), '로그인에 실패하였습니다')

export const axiosLoginWithEmailPassword = loginByPress<EmailCredentials>('v1/auth/login')
export const axiosKakaoLogin = loginByPress<KakaoCredentials>('auth/kakao-login')
export const axiosAppleLogin = loginByPress<AppleCredentials>('auth/apple-login')

export const axiosLoginWithJWT = withHeadStart((token: string) =>
  reported(
    login('v1/auth/login/jwt', {}, bearer(token)),
    '자동 로그인에 실패하였습니다\n다시 로그인 해 주세요',
  ),
)

/** The code is right only when `result` says so: a wrong one is a success of the call. */
export const axiosVerifyEmailAuthCode = async (proof: { email: string; authCode: string }) => {
  const reply = await reported(
    having(client.post<{ result: boolean; errorMessage?: string }>('v1/auth/verify', proof), 'result'),
    '이메일 인증에 실패했습니다',
  )
  const text1 = errorMessageOf(reply)
  if (text1) showBlackToast({ text1 })
  return reply
}

interface Certified {
  updatedUser: User
  updatedUserProperty: UserProperty
  /** Present when the certification earned credit. */
  newCreditHistory?: CreditHistory
}

/** `imp_uid` is the payment gateway's id of the finished certification. */
export const axiosDanalCertificate = (certification: { imp_uid: string }, find: Find<User>) =>
  reported(
    unlessFound(
      forMember(
        having(
          client.post<Certified>('v1/auth/certificate/danal', certification),
          'updatedUser',
          'updatedUserProperty',
        ),
      ),
      find,
    ),
    '본인인증 정보 업데이트에 실패했습니다',
  )

const authorize = (password: string) => accepted(client.post('auth/authorize', { password }))

/** After a failure the new password may hold all the same: only the answer was lost, perhaps that of an earlier try. */
export const axiosChangePassword = async (passwords: { password: string; newPassword: string }) => {
  const change = forMember(accepted(client.post('auth/password/change', passwords)))
  const reply = await reported(
    unlessFound(change, () => quiet(authorize(passwords.newPassword))),
    '비밀번호 변경에 실패했습니다',
  )
  return reply !== null
}

/** False when it isn't the member's password, null when nobody knows; both after a toast. */
export const axiosAuthorize = ({ password }: { password: string }) =>
  judged(forMember(authorize(password)), '비밀번호 검증에 실패했습니다.')

export const axiosSendPasswordResetAuthCode = (account: { email: string }) =>
  reportedCommand(
    client.post('auth/password/code', account),
    '인증번호 전송에 실패했습니다\n잠시 후 다시 시도해주세요',
  )

export const axiosVerifyPasswordResetAuthCode = (proof: { email: string; code: string }) =>
  reportedCommand(client.post('auth/password/code/verify', proof), '인증번호 검증에 실패했습니다')

/** Uses up the code. */
export const axiosResetPassword = async (
  reset: { email: string; code: string; newPassword: string },
  find: Find<true>,
) =>
  (await reported(
    unlessFound(accepted(client.post('auth/password/reset', reset)), find),
    '비밀번호 재설정에 실패했습니다\n잠시 후 다시 시도해주세요',
  )) ?? false

export const axiosLogout = () => quiet(accepted(client.post('auth/logout')))

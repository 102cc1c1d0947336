import { getJsonStorage, getStorage } from '@/Helper/storage'
import { showBlackToast } from '@/Helper/toast'
import type { AdvancedProperty } from '@/Model/conditions'
import type { Notification, NotificationCategory, NotificationsByCategory } from '@/Model/notification'
import type { DailyContentSetting, DailyEmotion } from '@/Model/operation'
import type { Association, Partner } from '@/Model/partner'
import type { ResearchParticipation } from '@/Model/research'
import {
  type Benefit,
  BlankUserNotificationSetting,
  BlankUserProperty,
  type CreditHistory,
  type User,
  type UserNotificationSetting,
  type UserProperty,
} from '@/Model/user'
import {
  accepted,
  errorMessageOf,
  type Find,
  filled,
  forMember,
  having,
  havingAny,
  judged,
  listed,
  nobodyKnows,
  quiet,
  quietCommand,
  reported,
  reportedCommand,
  unlessFound,
  whileWanted,
  wording,
  yesOrNo,
} from './answer'
import { bearer, client, getUrlQueryString, path, Refusal, type RequestSettings } from './client'

// The member's own records

interface SelfInfo {
  user: User
  userProperty?: UserProperty
  belongedPartnerInfos: Partner[]
  benefits: Benefit[]
}

export const axiosGetSelfInfo = () => {
  const answer = filled(having(client.get<SelfInfo>('users'), 'user'), () => ({
    belongedPartnerInfos: [],
    benefits: [],
  }))
  return quiet(forMember(answer))
}

export const axiosGetAdvancedProperties = () =>
  quiet(
    forMember(
      having(
        client.get<{ advancedProperties: AdvancedProperty[] }>('users/advanced-properties'),
        'advancedProperties[]',
      ),
    ),
  )

export const axiosGetPhoneNumber = () =>
  quiet(forMember(having(client.get<{ phoneNumber: string }>('users/product-user-property'), 'phoneNumber')))

const getCreditHistories = (query?: { createdAt: string }, settings?: RequestSettings) =>
  forMember(
    having(
      client.get<{ creditHistories: CreditHistory[] }>(
        `users/credit-histories${getUrlQueryString(query)}`,
        settings,
      ),
      'creditHistories[]',
    ),
  )

/** Quiet, since something else went well when the balance is refreshed after it. */
export const axiosRefreshCreditHistories = (settings?: RequestSettings) =>
  quiet(getCreditHistories(undefined, settings))

/** Before credit is sent, which fails with it. */
export const axiosGetCreditHistoriesFirst = () => reported(getCreditHistories())

/** Newest first; with the `createdAt` of the oldest entry held, those before it. */
export const axiosGetCreditHistories = (query?: { createdAt: string }) =>
  reported(getCreditHistories(query), '크레딧 변동내역을 받아오지 못했습니다')

// Sign-up

/** Answers null as well as false when the nickname isn't known to be free. */
export const axiosCheckNicknameAvailable = (nickname: string) =>
  reported(
    yesOrNo(client.get<boolean>(`users/available${getUrlQueryString({ nickname })}`)),
    '닉네임 중복 체크에 실패했습니다',
  )

/** Nobody calls it: `axiosSendEmailAuthCode` refuses an address that is taken. */
export const axiosCheckEmailAvailable = async (email: string) => {
  const reply = await quiet(
    having(
      client.get<{ result: boolean; errorMessage?: string }>(
        `v1/users/available${getUrlQueryString({ email })}`,
      ),
      'result',
    ),
  )
  const text1 = errorMessageOf(reply)
  if (text1) showBlackToast({ text1 })
  return reply?.result ?? null
}

export const axiosGetRandomNickname = () => quiet(wording(client.get<string>('users/nickname/random')))

/** Whether an outside account leads to a login or to a sign-up; `errorMessage` says why it may not be used. */
interface AccountStatus {
  action: 'LOGIN' | 'SIGNUP' | 'UNAVAILABLE'
  errorMessage?: string
}

export const axiosGetKakaoAccountStatus = (account: { email?: string }) =>
  quiet(having(client.get<AccountStatus>(`users/kakao${getUrlQueryString(account)}`), 'action'))

export const axiosGetAppleAccountStatus = (account: { email?: string; appleUserId: string }) =>
  quiet(having(client.get<AccountStatus>(`users/apple${getUrlQueryString(account)}`), 'action'))

/** Mails a six-digit code to the address. */
export const axiosSendEmailAuthCode = (account: { email: string }) =>
  reported(accepted(client.post('users/unauthorized', account)), '이메일 인증 코드 전송에 실패했습니다')

/** What the member entered, and the proof that the address or the outside account is theirs. */
export interface SignupInput {
  accountType: 'EMAIL' | 'KAKAO' | 'APPLE'
  email: string
  nickname: string
  nicknameChangable: boolean
  /** "EMAIL": `authCode` is the code that was mailed. */
  password?: string
  authCode?: string
  /** "KAKAO" */
  kakaoAccessToken?: string
  /** "APPLE" */
  appleUserId?: string
  appleAuthCode?: string
  appleIdentityToken?: string
}

interface SignupRequest extends SignupInput {
  fcmToken: string
  splashType?: string
  emotion?: string
  /** The votes cast on this device become the member's. */
  voteNonMemberParticipationIds: string[]
}

interface SignupReply {
  jwt: string
  newUserInfo: {
    newUser: User
    newUserProperty: UserProperty
    newUserNotificationSetting: UserNotificationSetting
  }
  advancedProperties?: AdvancedProperty[]
  researchParticipations?: ResearchParticipation[]
  newDailyEmotion?: DailyEmotion
  newDailyContentSetting?: DailyContentSetting
}

/** One that was given up brings nobody in, and its failure isn't told. */
export const axiosSignup = async (request: SignupRequest, isWanted = () => true) => {
  const origin = {
    funnel: 'APP',
    installInfo: (await getJsonStorage<object>('INSTALL_INFO')) ?? undefined,
    completeOnboarding: (await getStorage('COMPLETE_ONBOARDING')) === 'true',
  }
  const call = client.post<SignupReply>('v1/users', { ...origin, ...request })
  const answer = filled(having(call, 'jwt', 'newUserInfo.newUser'), ({ newUserInfo: { newUser } }) => ({
    newUserInfo: {
      newUser,
      newUserProperty: { ...BlankUserProperty, _id: newUser._id },
      newUserNotificationSetting: BlankUserNotificationSetting,
    },
  }))
  return reported(whileWanted(answer, isWanted), '회원가입에 실패했습니다')
}

// The account

/** `appleAuthCode` comes from an Apple sign-in made just before, for Apple accounts only. */
export const axiosDeleteUser = async (
  resignation: { resignReason: string; appleAuthCode?: string },
  find: Find<true>,
) =>
  (await reported(
    unlessFound(forMember(accepted(client.delete('users', resignation))), find),
    '회원 탈퇴에 실패했습니다',
  )) ?? false

/** Whether the server no longer knows the session that has this token. */
export const axiosCheckSessionEnded = async (token: string) => {
  try {
    await accepted(client.get('users', bearer(token)))
    return false
  } catch (error) {
    return error instanceof Refusal && error.status === 401
  }
}

/** The accounts tied to the login that brought `token`. */
export const axiosGetMuliAccountInfo = (token: string) =>
  quiet(listed(client.get<User[]>('users/multi-accounts', bearer(token))))

export const axiosChooseMultiAccount = (accountId: string) =>
  reportedCommand(client.patch(path`users/choose-account/${accountId}`))

export const axiosChangeNickname = (nickname: string, find: Find<User>) =>
  reported(
    unlessFound(
      forMember(having(client.patch<{ updatedUser: User }>('users/nickname', { nickname }), 'updatedUser')),
      find,
    ),
  )

export const axiosSetMotivationProduct = (product: { productId: string }, find: Find<User>) =>
  reported(
    unlessFound(
      forMember(
        having(client.patch<{ updatedUser: User }>('users/motivation-product', product), 'updatedUser'),
      ),
      find,
    ),
  )

interface UpdatedProperty {
  updatedUserProperty: UserProperty
}

export const axiosUpdateVoteCategoryPreference = (preference: { category: string }) =>
  quiet(
    forMember(
      having(
        client.patch<UpdatedProperty>('users/vote-category-preference', preference),
        'updatedUserProperty',
      ),
    ),
  )

/** `voteDeprioritizedCategory` is "<category>:<voteId>". A failure reaches the caller, unshown. */
export const axiosUpdateUserDeprioritizedCategories = async (change: { voteDeprioritizedCategory: string }) =>
  (
    await forMember(
      having(
        client.patch<UpdatedProperty>('users/vote-deprioritized-category', change),
        'updatedUserProperty',
      ),
    )
  ).data

/** The answers to screening questions, given at a project. */
export interface NewAdvancedProperties {
  researchId: string
  properties: { key: string; values: string[] }[]
}

export const axiosCreateAdvancedProperties = (answers: NewAdvancedProperties) =>
  reported(
    forMember(
      having(
        client.post<{ newAdvancedProperties: AdvancedProperty[] }>('users/advanced-properties', answers),
        'newAdvancedProperties[]',
      ),
    ),
    '정보 반영에 실패했습니다. 잠시 후 다시 시도해 주세요.',
  )

export const axiosAddInitialActionLog = (log: string) =>
  accepted(client.patch('users/initial-action-log', { log }))

/** Nobody calls it: no screen reports it. */
export const axiosReportReturnApp = () => accepted(client.patch('users/return-app'))

// Memberships

export const axiosTryStudentRegister = (find: Find<User>) =>
  reported(unlessFound(forMember(accepted(client.patch('users/student'))), find))

export const axiosRegistrateAsAssociationUser = (code: string) =>
  reported(
    forMember(
      having(
        client.patch<{ association: Association; updatedUser: User }>('users/association', { code }),
        'association',
        'updatedUser',
      ),
    ),
  )

/** Brings a new session token. */
export const axiosRegistrateAsPartner = (registration: { code: string; roll: string }, find: Find<User>) =>
  reported(
    unlessFound(
      forMember(
        having(
          client.patch<{ jwt: string; updatedUser: User }>('users/partner', registration),
          'jwt',
          'updatedUser',
        ),
      ),
      find,
    ),
  )

// Notifications

const getRecentNotifications = () =>
  forMember(
    filled(
      havingAny(
        client.get<NotificationsByCategory>('v1/users/notifications'),
        'RESEARCH[]',
        'VOTE[]',
        'ETC[]',
      ),
      () => ({ RESEARCH: [], VOTE: [], ETC: [] }),
    ),
  )

/** Quiet, since the bell asks by itself. */
export const axiosRefreshNotifications = () => quiet(getRecentNotifications())

export const axiosGetRecentNotifications = () =>
  reported(getRecentNotifications(), '알림을 받아오지 못했습니다')

/** Those of one category before the `pulledupAt` of the oldest one held. */
export const axiosGetOlderNotifications = (query: { pulledupAt?: string; category: NotificationCategory }) =>
  reported(
    forMember(
      having(
        client.get<{ notifications: Notification[] }>(`v1/users/notifications${getUrlQueryString(query)}`),
        'notifications[]',
      ),
    ),
    '알림을 받아오지 못했습니다',
  )

export const axiosGetUncheckedReactionAlarms = (query: { lastCheckedAt?: string }) =>
  quiet(
    forMember(
      having(
        client.get<{ notifications: { uncheckedLikeNum?: number }[] }>(
          `users/reaction-alarms${getUrlQueryString(query)}`,
        ),
        'notifications[]',
      ),
    ),
  )

/** A message may start the app before the member is logged in again: the device knows the session by then. */
export const axiosCheckNotification = async (notificationId: string) => {
  if (!notificationId) return null
  const token = await getStorage('JWT')
  return quiet(
    having(
      client.patch<{ updatedNotification: Notification }>(
        'users/notifications/check',
        { notificationId },
        token ? bearer(token) : undefined,
      ),
      'updatedNotification',
    ),
  )
}

export const axiosDeleteNotification = (notificationId: string) =>
  quietCommand(client.delete(path`users/notifications/${notificationId}`))

export const axiosDeleteAllNotification = () => quietCommand(client.delete('users/notifications'))

export const axiosUpdateUserNotificationSetting = (changes: Partial<UserNotificationSetting>) =>
  quiet(accepted(client.patch('users/notifications/setting', changes)))

// Other members

export const axiosGetAuthorInfo = (authorId: string) =>
  quiet(
    having(client.get<{ nickname: string }>(`users/author${getUrlQueryString({ authorId })}`), 'nickname'),
  )

export const axiosBlockUser = (block: { blockedUserId: string }) =>
  reported(
    accepted(client.patch('users/block', block)),
    '유저 차단 정보가 서버에 반영되지 못했습니다.\n여전히 차단은 유지됩니다.',
  )

interface UserReport {
  targetUserId: string
  reason: string
  /** At most one of these names what is reported. */
  voteCommentId?: string
  researchCommentId?: string
  voteId?: string
  researchId?: string
}

export const axiosReportUser = (report: UserReport) =>
  reported(forMember(accepted(client.post('users/report', report))), '신고에 실패했습니다')

// Credits

/** False when the account may not receive any, null when nobody knows; both after a toast. */
export const axiosGetCreditReceiverNameByEmail = (email: string) =>
  judged(
    forMember(
      having(
        client.get<{ receiverId: string; name: string }>(
          `users/credit-receiver${getUrlQueryString({ email })}`,
        ),
        'receiverId',
        'name',
      ),
    ),
  )

/** Looks for the movement in the member's credit. */
export type FindMovement = Find<CreditHistory>

export const axiosSendCreditToUnivStudent = (
  gift: { amount: number; receiverId: string },
  find: FindMovement,
) =>
  reported(
    unlessFound(forMember(accepted(client.post('users/send-credit-univ', gift))), find),
    '크레딧 선물하기에 실패했습니다',
  )

/** The members of the same partner whose nickname matches. */
export const axiosGetPartnerCompanion = (nickname: string) =>
  reported(
    forMember(
      listed(client.get<Pick<User, '_id' | 'nickname'>[]>(`users/partner${getUrlQueryString({ nickname })}`)),
    ),
  )

/** The server spells `recieverId` so. */
export const axiosSendCreditToPartnerCompanion = (
  gift: { amount: number; recieverId: string },
  find: FindMovement,
) =>
  reported(
    unlessFound(forMember(accepted(client.post('users/send-credit', gift))), find),
    '크레딧 보내기에 실패했습니다',
  )

/** A coupon is taken once: another try does no harm. */
export const axiosRegisterCoupon = (couponCode: string) =>
  reported(
    unlessFound(
      forMember(
        having(
          client.post<{ newCreditHistory: CreditHistory }>('users/coupon', { couponCode }),
          'newCreditHistory',
        ),
      ),
      nobodyKnows,
    ),
    '쿠폰 등록에 실패했습니다',
  )

/** `balance` is the member's credit after the claim. */
export const axiosClaimCreditForWinChallengeVote = (vote: { voteId: string; voteTitle: string }) =>
  quiet(forMember(having(client.post<{ balance: number }>('users/claim-credit/challenge', vote), 'balance')))

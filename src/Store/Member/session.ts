import {
  type AppleCredentials,
  axiosAppleLogin,
  axiosKakaoLogin,
  axiosLoginWithEmailPassword,
  axiosLogout,
  type EmailCredentials,
  type KakaoCredentials,
} from '@/Api/auth'
import { axiosSignup, type SignupInput } from '@/Api/users'
import { getPushToken } from '@/Helper/pushToken'
import {
  getStorage,
  getStoredList,
  removeStringKeyStorage,
  setJsonStorage,
  setStorage,
} from '@/Helper/storage'
import type { LoginResult, User } from '@/Model/user'
import { useAppStore } from '@/Store/appStore'
import { giveUpMember, welcomeAnotherMember } from '@/Store/globalStore'
import { useOperationStore } from '@/Store/operationStore'
import { useResearchStore } from '@/Store/Research/researchStore'
import { useVoteStore } from '@/Store/Vote/voteStore'
import { useAdvancedPropertyStore } from './advancedPropertyStore'
import { refreshCredit } from './creditHistoryStore'
import { beginEntry, endEntries } from './entries'
import { useExchangeStore } from './exchangeStore'
import { subscribeAllFirebaseTopics } from './pushTopics'
import { rememberMember } from './rememberMember'
import { nobody, type UserStore } from './userStore'

/** `isWanted` is that of `beginEntry`, where the press asked for something else before. */
type LogIn<Credentials> = (
  credentials: Credentials,
  isWanted?: () => boolean,
) => Promise<{ success: boolean }>

export interface SessionActions {
  /** Nobody calls it: the login screen's own store logs in by e-mail. */
  emailLogin: LogIn<EmailCredentials>
  kakaoLogin: LogIn<KakaoCredentials>
  appleLogin: LogIn<AppleCredentials>
  /** Hands a login's payload to every store that keeps a part of it. */
  setLoggedInUserInfo: (result: LoginResult) => Promise<void>
  signup: (input: SignupInput, isWanted?: () => boolean) => Promise<boolean>
  logout: () => Promise<void>
  /** After the server has deleted the account, or moved the member to another one. */
  resign: () => Promise<void>
}

/** These sign in with their e-mail address, which the login screen offers the next time. */
const accountTypesWithEmailLogin = ['EMAIL', 'DANAL', 'KGINICIS']

/** The user store's own part on login, sign-up and logout, in a file of its own. */
export function makeSession(set: (part: Partial<UserStore>) => void, get: () => UserStore): SessionActions {
  const enterWith = async (result: LoginResult | null) => {
    if (!result) return { success: false }
    await get().setLoggedInUserInfo(result)
    return { success: true }
  }

  const leave = async () => {
    endEntries()
    set(nobody)
    await giveUpMember()
  }

  /** Whether another member was there, of whom nothing is left now. The same one who logs in again keeps all. */
  const takePlaceOfAnother = async (member: User) => {
    if (!get().isLoggedIn() || get().user._id === member._id) return false
    await leave()
    return true
  }

  return {
    emailLogin: async (credentials, isWanted = beginEntry()) =>
      enterWith(await axiosLoginWithEmailPassword(credentials, isWanted)),
    kakaoLogin: async (credentials, isWanted = beginEntry()) =>
      enterWith(await axiosKakaoLogin(credentials, isWanted)),
    appleLogin: async (credentials, isWanted = beginEntry()) =>
      enterWith(await axiosAppleLogin(credentials, isWanted)),

    setLoggedInUserInfo: async ({ jwt, userInfo, userActivities, belongedPartnerInfos }) => {
      endEntries()
      const { accountType, email } = userInfo.user
      if (email && accountTypesWithEmailLogin.includes(accountType)) await setStorage('EMAIL', email)
      await setStorage('JWT', jwt)
      const { user, userNotice, userNotificationSetting, userProperty, userRelation } = userInfo
      const isAnother = await takePlaceOfAnother(user)
      set({
        jwt,
        belongedPartnerInfos,
        user,
        userNotice,
        userNotificationSetting,
        userProperty,
        userRelation,
      })
      get().setUserActivities(userActivities)
      get().setFirebaseTopicSubscription(userNotificationSetting)
      // What a visitor picked is for an account that they make.
      useAppStore.getState().setOnboardingEmotion(undefined)
      if (isAnother) welcomeAnotherMember()
    },

    signup: async (input, isWanted = beginEntry()) => {
      // The device knows a visitor's votes. Those in the store may be a member's, or not have been read back.
      const voteParticipations = await getStoredList('VOTE_PARTICIPATIONS')
      const request = {
        ...input,
        fcmToken: await getPushToken(),
        splashType: (await getStorage('SPLASH_TYPE')) ?? undefined,
        emotion: useAppStore.getState().onboardingEmotion,
        voteNonMemberParticipationIds: voteParticipations.map(({ _id }) => _id).filter(Boolean),
      }
      const reply = await axiosSignup(request, isWanted)
      if (!reply) return false

      endEntries()
      const { newUser, newUserProperty, newUserNotificationSetting } = reply.newUserInfo
      await removeStringKeyStorage('RESIDENCE')
      if (newUser.email && input.accountType === 'EMAIL') await setStorage('EMAIL', newUser.email)
      await setStorage('JWT', reply.jwt)
      const isAnother = await takePlaceOfAnother(newUser)
      set({
        jwt: reply.jwt,
        user: newUser,
        userProperty: newUserProperty,
        userNotificationSetting: newUserNotificationSetting,
      })
      useAdvancedPropertyStore.getState().setAdvancedProperties(reply.advancedProperties ?? [])
      useResearchStore.getState().setResearchParticipations(reply.researchParticipations ?? [])
      useOperationStore.getState().setSignupOperationData(reply)
      // The next account on this device has an emotion of its own.
      useAppStore.getState().setOnboardingEmotion(undefined)
      // What the visitor had opened on my page isn't the new member's list.
      useResearchStore.setState({
        participatedResearches: [],
        scrappedResearches: [],
        researchViews: [],
        researchDraft: undefined,
      })
      useVoteStore.setState({ voteParticipations, participatedVotes: [], scrappedVotes: [], voteViews: [] })
      useExchangeStore.getState().clearStates()
      await setJsonStorage('RESEARCH_PARTICIPATIONS', [])
      await setJsonStorage('VOTE_PARTICIPATIONS', [])
      // What they did as a visitor has brought the first credit.
      if (newUser.credit > 0) refreshCredit()
      if (isAnother) {
        get().setFirebaseTopicSubscription(newUserNotificationSetting)
        welcomeAnotherMember()
      }
      return true
    },

    logout: async () => {
      const isSameMember = rememberMember()
      await axiosLogout()
      if (!isSameMember()) return
      await Promise.all([setStorage('JWT', ''), leave()])
      subscribeAllFirebaseTopics()
    },

    resign: async () => {
      await setStorage('JWT', '')
      await setStorage('EMAIL', '')
      await get().logout()
    },
  }
}

/*
 * Holds the member of the running app in one global store, from the session token to the
 * notification switches and blocked members, and sends the member's changes to the server. An
 * action that waits for a reply usually takes a memory first, such as `rememberUser` or
 * `rememberMember`, then asks, and checks or merges the outcome through it. Activities such as
 * votes, exchanges and benefits live in stores of their own, which this one fills. On loading, the
 * module also hands the API layer two functions that read the token and the member's id.
 */
import { askForMember } from '@/Api/answer'
import { axiosDanalCertificate } from '@/Api/auth'
import { askForToken } from '@/Api/client'
import {
  axiosBlockUser,
  axiosGetAdvancedProperties,
  axiosGetPhoneNumber,
  axiosGetSelfInfo,
  axiosRegistrateAsPartner,
  axiosReportUser,
  axiosUpdateUserNotificationSetting,
  axiosUpdateVoteCategoryPreference,
} from '@/Api/users'
import { isAuthor } from '@/Helper/isAuthor'
import { getStoredList } from '@/Helper/storage'
import { showBlackToast } from '@/Helper/toast'
import type { AdvancedCondition, AdvancedProperty, BasicConditions } from '@/Model/conditions'
import { AUTH_LOGS } from '@/Model/logs/auth'
import type { Partner } from '@/Model/partner'
import {
  BlankUser,
  BlankUserNotice,
  BlankUserNotificationSetting,
  BlankUserPrivacy,
  BlankUserProperty,
  BlankUserRelation,
  type User,
  type UserActivities,
  type UserNotice,
  type UserNotificationSetting,
  type UserPrivacy,
  type UserProperty,
  type UserRelation,
} from '@/Model/user'
import { useAppStore } from '@/Store/appStore'
import { makeFirebaseLogEvent } from '@/Store/eventLogging'
import { createGlobalStore } from '@/Store/globalStore'
import { useOperationStore } from '@/Store/operationStore'
import { useResearchStore } from '@/Store/Research/researchStore'
import { useVoteStore } from '@/Store/Vote/voteStore'
import { useAdvancedPropertyStore } from './advancedPropertyStore'
import { useBenefitStore } from './benefitStore'
import { refreshCredit, useCreditHistoryStore } from './creditHistoryStore'
import { useExchangeStore } from './exchangeStore'
import { findChange } from './findChange'
import { useNotificationStore } from './notificationStore'
import { doesUserMetBasicConditions } from './participationConditions'
import {
  type PushTopic,
  pushTopics,
  subscribeAllFirebaseTopics,
  subscribeFirebaseTopics,
  topicSwitches,
  unsubscribeAllFirebaseTopics,
  unsubscribeFirebaseTopics,
} from './pushTopics'
import { rememberMember } from './rememberMember'
import {
  rememberAdvancedProperties,
  rememberPartners,
  rememberUser,
  rememberUserProperty,
} from './rememberUserInfo'
import { makeSession, type SessionActions } from './session'

/**
 * Each data field here has its blank value in `nobody`, which the store spreads as its first
 * state; a new field needs one there too.
 */
export interface UserStore extends SessionActions {
  /** The session token, empty for a visitor. The device keeps it under "JWT". */
  jwt: string
  /** An empty `_id` means that nobody is logged in. */
  user: User
  userNotice: UserNotice
  userNotificationSetting: UserNotificationSetting
  userPrivacy: UserPrivacy
  userProperty: UserProperty
  userRelation: UserRelation
  belongedPartnerInfos: Partner[]

  isLoggedIn: () => boolean
  isCertified: () => boolean
  isPartnerUser: () => boolean
  /** Also while the verification is under review. */
  isStudentUser: (options?: { strict: boolean }) => boolean
  isStudentVerificationOnProgress: () => boolean
  /** Whether a screened project shows its title and target to the viewer. */
  doesUserCanSeeScreeningContents: (target: {
    authorId?: string
    basicConditions: BasicConditions
    advancedConditions?: AdvancedCondition[]
    advancedProperties?: AdvancedProperty[]
  }) => boolean

  setUser: (user: User) => void
  setUserProperty: (userProperty: UserProperty) => void
  setCreditBalance: (credit: number) => void
  setHasAlreadyExchanged: (hasAlreadyExchanged: boolean) => void

  getPhoneNumeber: () => Promise<string>
  registerAsPartnerUser: (request: { code: string; roll: string }) => Promise<boolean>
  setFirebaseTopicSubscription: (setting: UserNotificationSetting) => void
  /** Changes the switches at once, and back when the server didn't take them. */
  setUserNotificationSetting: (setting: Partial<UserNotificationSetting>) => Promise<boolean>
  reportUser: (targetUserId: string) => Promise<void>
  /** Hides everything of that member here, also when the server refuses. */
  blockUser: (targetUserId: string) => Promise<void>
  updateVoteCategoryPreference: (category: string) => Promise<void>

  refreshUserInfo: () => Promise<void>
  refreshAdvancedProperties: () => Promise<void>
  setUserActivities: (activities: UserActivities) => void
  /** Restores what a visitor did on this device. */
  setNonMemberUserInfo: () => Promise<void>
  certificate: (certification: { imp_uid: string }) => Promise<boolean>
}

/** The user store without a member. */
export const nobody = {
  jwt: '',
  user: BlankUser,
  userNotice: BlankUserNotice,
  userNotificationSetting: BlankUserNotificationSetting,
  userPrivacy: BlankUserPrivacy,
  userProperty: BlankUserProperty,
  userRelation: BlankUserRelation,
  belongedPartnerInfos: [],
}

/**
 * Brings the subscriptions for the given topics in line with their switches. A switch must be
 * exactly true to count, so a missing one unsubscribes. Of two topics with one switched on, that
 * one is subscribed and the other unsubscribed.
 */
const followSwitches = (topics: PushTopic[], setting: UserNotificationSetting) => {
  const wanted = topics.filter(topic => setting[topicSwitches[topic]] === true)
  subscribeFirebaseTopics(wanted)
  unsubscribeFirebaseTopics(topics.filter(topic => !wanted.includes(topic)))
}

/**
 * Without an argument a verification under review counts as well as a finished one; with `true`
 * only a benefit whose `onProgress` is exactly true does.
 */
const hasStudentBenefit = (onProgress?: true) =>
  useBenefitStore
    .getState()
    .benefits.some(
      benefit =>
        benefit.type === 'STUDENT-VERIFICATION' && (!onProgress || benefit.onProgress === onProgress),
    )

export const useUserStore = createGlobalStore<UserStore>((set, get) => ({
  ...nobody,
  ...makeSession(set, get),

  isLoggedIn: () => get().user._id !== '',
  isCertified: () => Boolean(get().user.unique_key),
  isPartnerUser: () => get().belongedPartnerInfos.length > 0,
  isStudentUser: () => hasStudentBenefit(),
  isStudentVerificationOnProgress: () => hasStudentBenefit(true),

  doesUserCanSeeScreeningContents: ({
    authorId,
    basicConditions,
    advancedConditions,
    advancedProperties,
  }) => {
    if (isAuthor(get().user._id, authorId)) return true
    // For a visitor only the presence of advanced conditions counts: none or an empty list shows
    // the contents, a single one hides them.
    if (!get().isLoggedIn()) return !advancedConditions?.length
    const { doesUserHaveToAnswerAdvancedPropertyQuestions } = useAdvancedPropertyStore.getState()
    // For a member the contents are hidden in one case: the basic conditions are met and questions
    // are still to be answered. Whoever fails the basic conditions sees them, and the questions
    // aren't looked at.
    return (
      !doesUserMetBasicConditions(basicConditions) ||
      !doesUserHaveToAnswerAdvancedPropertyQuestions({
        conditions: advancedConditions,
        properties: advancedProperties,
      })
    )
  },

  setUser: user => set({ user }),
  setUserProperty: userProperty => set({ userProperty }),
  setCreditBalance: credit => set({ user: { ...get().user, credit } }),
  setHasAlreadyExchanged: hasAlreadyExchanged =>
    set({ userProperty: { ...get().userProperty, hasAlreadyExchanged } }),

  getPhoneNumeber: async () => (await axiosGetPhoneNumber())?.phoneNumber ?? '',

  registerAsPartnerUser: async ({ code, roll }) => {
    // Counted before the request: if it was 1 and is 2 when the callback below looks, the
    // registration is taken as done.
    const partners = get().belongedPartnerInfos.length
    const { newest } = rememberUser()
    const reply = await axiosRegistrateAsPartner(
      { code: code.slice(-6), roll },
      findChange(() => get().belongedPartnerInfos.length > partners),
    )
    if (!reply) return false
    // A reply without a token stores nothing here, and the call still succeeds. Token and user go
    // in with one `set`, so nobody reads the new token beside the old user.
    if ('jwt' in reply) set({ jwt: reply.jwt, user: newest(reply.updatedUser) })
    return true
  },

  setFirebaseTopicSubscription: setting => {
    // `appPush` is the master switch: while it is off, the single switches don't matter and the
    // topics are dropped together.
    if (setting.appPush) followSwitches(pushTopics, setting)
    else unsubscribeAllFirebaseTopics()
  },

  setUserNotificationSetting: async setting => {
    const earlier = get().userNotificationSetting
    set({ userNotificationSetting: { ...earlier, ...setting } })
    const isSameMember = rememberMember()
    // A visitor's switches are this device's alone.
    const taken = !get().isLoggedIn() || Boolean(await axiosUpdateUserNotificationSetting(setting))
    // With another member in the store, the switches there are no longer those of this call, so
    // neither they nor the topics may be touched.
    if (!isSameMember()) return taken
    // A look at the bell is no switch.
    if (!taken && setting.lastCheck === undefined) {
      const present = get().userNotificationSetting
      // If this call turned a switch on and a later one turned it off, the present false differs
      // from the true sent here, and the later press stands. One differing value is enough to
      // leave the whole setting alone.
      const isUntouched = Object.entries(setting).every(([name, value]) => present[name] === value)
      if (isUntouched) {
        // Only the names in this call get their earlier values; other switches changed during the
        // wait stay through `present`.
        const back = Object.fromEntries(Object.keys(setting).map(name => [name, earlier[name]]))
        set({ userNotificationSetting: { ...present, ...back } })
      }
      showBlackToast({ text1: '알림 설정에 실패했습니다' })
    }
    // A later press may have been answered sooner, so topics follow the switches as they stand by now.
    const present = get().userNotificationSetting
    const switched = pushTopics.filter(topic => topicSwitches[topic] in setting)
    // `appPush` may change while a topic switch waits for its answer. Following that topic's
    // switch alone could then subscribe it although push is off by now, so the whole subscription
    // is worked out again.
    const isMasterSwitched =
      'appPush' in setting || (switched.length > 0 && present.appPush !== earlier.appPush)
    if (isMasterSwitched) get().setFirebaseTopicSubscription(present)
    else followSwitches(switched, present)
    return taken
  },

  reportUser: async targetUserId => {
    const reply = await axiosReportUser({ targetUserId, reason: '' })
    if (reply) showBlackToast({ text1: '사용자 신고가 완료되었습니다' })
  },

  blockUser: async targetUserId => {
    if (!targetUserId) return showBlackToast({ text1: '작성자를 알 수 없어 차단할 수 없습니다' })
    const isSameMember = rememberMember()
    const reply = await axiosBlockUser({ blockedUserId: targetUserId })
    // The blocked id belongs to the member who asked and must not land in the list of whoever came
    // after.
    if (!isSameMember()) return
    // Read after the wait, so that a block made in the meantime isn't lost.
    const { blockedUserIds } = get().userRelation
    // Runs with or without a reply. `useIsBlocked` reads this list, so its components follow from
    // here.
    set({ userRelation: { ...get().userRelation, blockedUserIds: [targetUserId, ...blockedUserIds] } })
    if (reply) showBlackToast({ text1: '사용자 차단이 완료되었습니다' })
  },

  updateVoteCategoryPreference: async category => {
    if (!get().isLoggedIn()) return
    const { newest } = rememberUserProperty()
    const reply = await axiosUpdateVoteCategoryPreference({ category })
    if (reply) set({ userProperty: newest(reply.updatedUserProperty) })
  },

  refreshUserInfo: async () => {
    // All three are taken before the request; taken after it, they would know nothing of what
    // changed during the wait.
    const [users, properties, partners] = [rememberUser(), rememberUserProperty(), rememberPartners()]
    const reply = await axiosGetSelfInfo()
    if (!reply) return
    const { user, userProperty, belongedPartnerInfos, benefits } = reply
    users.takeIn(user, newest => set({ user: newest }))
    if (userProperty) properties.takeIn(userProperty, newest => set({ userProperty: newest }))
    partners.takeIn({ belongedPartnerInfos }, set)
    useBenefitStore.getState().setBenefits(benefits)
  },

  refreshAdvancedProperties: async () => {
    const { takeIn } = rememberAdvancedProperties()
    const reply = await axiosGetAdvancedProperties()
    if (reply) takeIn(reply, useAdvancedPropertyStore.setState)
  },

  setUserActivities: activities => {
    useAdvancedPropertyStore.getState().setAdvancedProperties(activities.advancedProperties)
    useBenefitStore.getState().setBenefits(activities.benefits)
    useCreditHistoryStore.getState().setCreditHistories(activities.creditHistories)
    useExchangeStore.getState().setExchanges(activities.exchanges)
    useOperationStore.getState().setOperationActivities(activities)
    useNotificationStore.getState().setNotifications(activities.notifications)
    useResearchStore.getState().setResearchActivities(activities)
    useVoteStore.getState().setVoteActivities(activities)
  },

  setNonMemberUserInfo: async () => {
    subscribeAllFirebaseTopics()
    const researches = await getStoredList('RESEARCH_PARTICIPATIONS')
    // An empty list from the device leaves the store as it is instead of clearing it.
    if (researches.length > 0) useResearchStore.getState().setResearchParticipations(researches)
    const votes = await getStoredList('VOTE_PARTICIPATIONS')
    if (votes.length > 0) useVoteStore.getState().setVoteParticipations(votes)
  },

  certificate: async certification => {
    // Must be read before the request: once the new user is stored, `isCertified` answers true,
    // and a first certification would look like a repeated one.
    const isFirstTime = !get().isCertified()
    const { credit } = get().user
    const [users, properties] = [rememberUser(), rememberUserProperty()]
    // The callback lets a `unique_key` prove success on a first certification only; someone
    // certified before has a key anyway, so it would prove nothing.
    const reply = await axiosDanalCertificate(
      certification,
      findChange(({ unique_key }) => isFirstTime && Boolean(unique_key)),
    )
    if (!reply) return false
    // A reply with `updatedUser` names the new credit entry; the other shape shows it only by a
    // higher balance. With 0 before and 500 in the reply, credit was received; with equal balances
    // it wasn't.
    const creditReceived = 'updatedUser' in reply ? Boolean(reply.newCreditHistory) : reply.credit > credit
    makeFirebaseLogEvent(AUTH_LOGS.complete_certificate)

    const { showAppModal, setAppModalProps } = useAppStore.getState()
    const { projectInfo, participated } = useResearchStore.getState().getTodayWelcomeProjectState()
    if (projectInfo && !participated) showAppModal('TODAY_WELCOME_PROJECT')
    else {
      showAppModal('COMPLETE_CERTIFICATE')
      setAppModalProps({ completeCertification: { creditReceived } })
    }

    if ('updatedUser' in reply)
      set({
        user: users.newest(reply.updatedUser),
        userProperty: properties.newest(reply.updatedUserProperty),
      })
    if (isFirstTime) refreshCredit()
    return true
  },
}))

// Functions instead of values, because a value would be fixed when the module loads and miss each
// later login.
askForToken(() => useUserStore.getState().jwt)
askForMember(() => useUserStore.getState().user._id)

/*
 * Holds the state that the whole app shares: how far the start-up has come, where a link wants to
 * lead, the push token, the built-in or updated constants' loading, and the single modal. Opening
 * a modal means writing its type, its visibility and usually its props in one `set`, so that a
 * reader doesn't see a new type with the old visibility. The check methods read the user store and
 * either let the caller go on or open the modal that stands in the way. The two loaders fetch from
 * the server and hand the parts of the reply to the other stores, keeping nothing here. On import,
 * the module also hooks into a member's leaving and starts waiting for the push token.
 */
import { axiosGetAppConstants, axiosLoadInitialData } from '@/Api/bootstrap'
import type { InstallData } from '@/Device/contract'
import { getPushToken } from '@/Helper/pushToken'
import type { Destination } from '@/Model/destination'
import { APP_LOGS } from '@/Model/logs/app'
import { BlankModal, type NotificationModalContent } from '@/Model/notification'
import type { Research } from '@/Model/research'
import type { Vote } from '@/Model/vote'
import { updateCompanyConstants } from '@/Store/Constants/dynamicCompanyConstant'
import { updateOperationConstants } from '@/Store/Constants/dynamicOperationConstant'
import { updateResearchConstants } from '@/Store/Constants/dynamicResearchConstant'
import { updateServiceConstants } from '@/Store/Constants/dynamicServiceConstant'
import { updateUserConstants } from '@/Store/Constants/dynamicUserConstant'
import { updateVoteConstants } from '@/Store/Constants/dynamicVoteConstant'
import { rememberMember } from '@/Store/Member/rememberMember'
import { useUserStore } from '@/Store/Member/userStore'
import { rememberResearches } from '@/Store/Research/rememberResearches'
import { useResearchStore } from '@/Store/Research/researchStore'
import { rememberVotes } from '@/Store/Vote/rememberVotes'
import { useVoteStore } from '@/Store/Vote/voteStore'
import { makeFirebaseLogEvent } from './eventLogging'
import { createGlobalStore, whenMemberLeaves } from './globalStore'
import { useOperationStore } from './operationStore'

/** The one modal for the whole app can be one of these. */
export type AppModalType =
  | 'COMPLETE_CERTIFICATE'
  | 'CHECK_SEVEN_DAY_ACCOMPLISHMENT_CREDIT'
  | 'DAILY_CONTENT_SETTING'
  | 'INDUCE_DAILY_CONTENT'
  | 'INDUCE_DAILY_FORTUNE_AFTER_SIGNUP'
  | 'INDUCE_VOTE_UPLOAD'
  | 'PERSONAL_ALARM_SETTING'
  | 'REMIND_PERMISSION'
  | 'REQUIRE_LOGIN'
  | 'REQUIRE_CERTIFICATE'
  | 'REQUIRE_SLEEP_TIME'
  | 'TODAY_WELCOME_PROJECT'
  | 'EVENT'
  | 'CAUTION'
  | 'NOTIFICATION'
  | 'INDUCE_UPDATE'
  | 'SHARE'
  | 'USER_REPORT'
  | 'INDUCE_LOGIN_BY_VOTE_CREDIT'
  | 'INDUCE_LOGIN_BY_DAILY_EMOTION'
  | 'INSUFFICIENT_PARTICIPANTS'
  | 'CONFIRM_PAY_CREDIT_FOR_VOTE_RESULT'
  | 'PAY_CREDIT_FOR_VOTE_STATISTICS'
  | 'REQUIRE_STUDENT_CERTIFICATE'

type LoginRequiringAction =
  | 'RESEARCH_PARTICIPATE'
  | 'RESEARCH_SCRAP'
  | 'RESEARCH_REPORT'
  | 'RESEARCH_COMMENT'
  | 'RESEARCH_UPLOAD'
  | 'VOTE_PARTICIPATE'
  | 'VOTE_SCRAP'
  | 'VOTE_STAT'
  | 'VOTE_UPLOAD'
  | 'VOTE_COMMENT'
  | 'VOTE_COMMENT_REACTION'
  | 'VOTE_REPORT'
  | 'NOTIFICATION'
  | 'PARTNER_REGISTRATION'
  | 'MYPAGE'
  | 'COUPON'
  | 'DAILY_CONTENT'

type CertificateRequiringAction = 'RESEARCH_PARTICIPATE' | 'VOTE_PARTICIPATE' | 'DAILY_FORTUNE'

/**
 * Only the user is required. The optional ids tell where the user was met, and the type doesn't
 * force exactly one of them to be set.
 */
interface UserToReport {
  targetUserId: string
  researchId?: string
  voteId?: string
  researchCommentId?: string
  voteCommentId?: string
}

/** Each key belongs to one type of the modal. */
export interface AppModalProps {
  requireLogin?: { type: LoginRequiringAction }
  requireCertificate?: { type: CertificateRequiringAction }
  reportUser?: UserToReport
  share?: { item: Vote | Research; firebaseLogNameOnShare?: string }
  insufficientParticipants?: { vote: Vote; firebaseLogNameOnShare?: string }
  payCreditForVoteResult?: { vote: Vote }
  payCreditForVoteStat?: { vote: Vote }
  completeCertification?: { creditReceived: boolean }
}

interface AppStore {
  /** The start-up has loaded the initial data. */
  bootstrapped: boolean
  bootstrapResult?: 'MULTI_ACCOUNT_USER'
  /** Undefined while the start-up waits for it; null when there is none. */
  installConversionData?: InstallData | null
  /** Where a link or message wants to lead once the app has started. */
  initialDestination?: Destination
  appModalVisible: boolean
  appModalType?: AppModalType
  /**
   * Replaced whole and not merged, so opening a modal with new props drops those of the one
   * before. A modal opened without props leaves the old ones in place.
   */
  appModalProps: AppModalProps
  /** What the modal of type "NOTIFICATION" shows. */
  appModal: NotificationModalContent
  /** The emotion that a visitor picked before signing up. */
  onboardingEmotion?: string
  bottomTabVisible: boolean
  requireCertificateModalType: CertificateRequiringAction
  fcmToken: string

  setBootStrapped: (bootstrapped: boolean) => void
  setBootstrapResult: (bootstrapResult: AppStore['bootstrapResult']) => void
  setInstallConversionData: (data: InstallData | null) => void
  setInitialDestination: (destination?: Destination) => void
  setAppModalVisible: (visible: boolean) => void
  /**
   * Works together with `showAppModal` called without props: that call leaves `appModalProps`
   * alone, so what is set here before its timer fires is what the modal gets.
   */
  setAppModalProps: (props: AppModalProps) => void
  setAppModal: (content: NotificationModalContent) => void
  setOnboardingEmotion: (emotion?: string) => void
  setFcmToken: (token: string) => void

  /** Opens the modal on a later turn, so that the caller may still set its props, and only if it `isWanted` then. */
  showAppModal: (
    type: AppModalType,
    props?: AppModalProps,
    options?: { delay?: number; isWanted?: () => boolean },
  ) => void
  openUserReportModal: (reportUser: UserToReport) => void
  /** Whether the member may go on; if not, the modal that says why is open. */
  checkLoginAndShowModal: (type: LoginRequiringAction) => boolean
  /** Doesn't look at the login: callers do that first. */
  checkCertificateAndShowModal: (type: CertificateRequiringAction) => boolean
  checkStudentCertificateAndShowModal: (type: string) => boolean

  /** False when the constants didn't come: the built-in ones stay. */
  getDynamicConstants: () => Promise<boolean>
  loadInitialData: () => Promise<boolean>
}

export const useAppStore = createGlobalStore<AppStore>(set => ({
  bootstrapped: false,
  appModalVisible: false,
  appModalProps: {},
  appModal: BlankModal,
  bottomTabVisible: true,
  requireCertificateModalType: 'RESEARCH_PARTICIPATE',
  fcmToken: '',

  setBootStrapped: bootstrapped => set({ bootstrapped }),
  setBootstrapResult: bootstrapResult => set({ bootstrapResult }),
  setInstallConversionData: installConversionData => set({ installConversionData }),
  setInitialDestination: initialDestination => set({ initialDestination }),
  setAppModalVisible: appModalVisible => set({ appModalVisible }),
  setAppModalProps: appModalProps => set({ appModalProps }),
  setAppModal: appModal => set({ appModal }),
  setOnboardingEmotion: onboardingEmotion => set({ onboardingEmotion }),
  setFcmToken: fcmToken => set({ fcmToken }),

  // Who is asking is noted now, and whether to open is decided when the timer fires. `isWanted` is
  // therefore judged on the state of that later moment; `inviteToDailyContent`, for instance, uses
  // it to give way to a modal that has opened in the meantime.
  showAppModal: (type, props, { delay = 0, isWanted = () => true } = {}) => {
    const isVisitor = !useUserStore.getState().isLoggedIn()
    const isSameMember = rememberMember()
    // Even a delay of 0 runs after the current synchronous code has ended. There is no handle to
    // cancel the timer, so `isWanted` is the way to call the modal off.
    setTimeout(() => {
      // A modal meant for one member must not open for the next. With a delay of 500, a member who
      // leaves after 200 gets nothing at 500, whereas somebody who was a visitor at the call still
      // gets it after logging in, because the member check is skipped for visitors.
      if ((!isVisitor && !isSameMember()) || !isWanted()) return
      // Spreading an undefined `props` adds no key, which keeps the props already in the store
      // instead of overwriting them with undefined.
      set({ appModalType: type, appModalVisible: true, ...(props && { appModalProps: props }) })
    }, delay)
  },

  // Opens at once, without the timer and the member check of `showAppModal`, since the props are
  // complete in the same `set`.
  openUserReportModal: reportUser =>
    set({ appModalType: 'USER_REPORT', appModalVisible: true, appModalProps: { reportUser } }),

  // Callers must stop when this gives false. A visitor who tries to scrap a vote passes
  // 'VOTE_SCRAP', and the props become `{ requireLogin: { type: 'VOTE_SCRAP' } }`, so the modal
  // can tell which action was held up.
  checkLoginAndShowModal: type => {
    if (useUserStore.getState().isLoggedIn()) return true
    set({ appModalType: 'REQUIRE_LOGIN', appModalVisible: true, appModalProps: { requireLogin: { type } } })
    return false
  },

  // For a visitor, the missing certificate would be reported instead of the missing login, which
  // is why `checkLoginAndShowModal` has to come first.
  checkCertificateAndShowModal: type => {
    if (useUserStore.getState().isCertified()) return true
    const appModalProps = { requireCertificate: { type } }
    set({ appModalType: 'REQUIRE_CERTIFICATE', appModalVisible: true, appModalProps })
    // Not awaited: the log call catches its own failures, so it can neither delay the answer nor
    // reject unnoticed.
    makeFirebaseLogEvent(APP_LOGS.try_action_without_cert(type))
    return false
  },

  // `type` only goes into the log event. `AppModalProps` has no key for this modal, so the props
  // in the store stay as they are.
  checkStudentCertificateAndShowModal: type => {
    if (useUserStore.getState().isStudentUser()) return true
    set({ appModalType: 'REQUIRE_STUDENT_CERTIFICATE', appModalVisible: true })
    makeFirebaseLogEvent(APP_LOGS.try_action_without_stud_cert(type))
    return false
  },

  getDynamicConstants: async () => {
    const constants = await axiosGetAppConstants()
    // Leaves before the first update, so a failed request changes none of the six groups.
    if (!constants) return false
    updateOperationConstants(constants.operation)
    updateServiceConstants(constants.service)
    updateResearchConstants(constants.research)
    updateUserConstants(constants.user)
    updateVoteConstants(constants.vote)
    updateCompanyConstants(constants.company)
    return true
  },

  // Gives false, with nothing written to the three stores, when no data came. True comes only
  // after the operation store has finished with its share.
  loadInitialData: async () => {
    // Both must be taken before the request goes out: their `newest` is handed over with the
    // reply, and taken afterwards they could not tell of anything that happened during the wait.
    const votes = rememberVotes()
    const researches = rememberResearches()
    const data = await axiosLoadInitialData()
    if (!data) return false
    useResearchStore.getState().setInitialResearches(data, researches.newest)
    useVoteStore.getState().setInitialVotes(data, votes.newest)
    // The only one of the three steps that is awaited, so a caller that waits for this method also
    // waits for it.
    await useOperationStore.getState().setInitialOperationData(data)
    return true
  },
}))

// The type and the notification content stay, but with the modal hidden and the props emptied,
// nothing handed over for the former member is left in `appModalProps`.
whenMemberLeaves(() => useAppStore.setState({ appModalVisible: false, appModalProps: {} }))

// Runs once, when the module is first imported. Until the promise resolves, `fcmToken` is the
// empty string, so readers must be ready for that.
getPushToken().then(token => useAppStore.getState().setFcmToken(token))

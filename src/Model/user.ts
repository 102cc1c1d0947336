import type { Exchange, PriceVariant } from '@/Model/commerce'
import type { AdvancedProperty } from '@/Model/conditions'
import type { Gender, UserType } from '@/Model/enumerations'
import type { NotificationsByCategory } from '@/Model/notification'
import type {
  DailyAccomplishment,
  DailyContentParticipation,
  DailyContentSetting,
  DailyEmotion,
  DailySleep,
} from '@/Model/operation'
import type { Partner } from '@/Model/partner'
import type {
  Research,
  ResearchDraft,
  ResearchParticipation,
  ResearchScrap,
  ResearchView,
  ResearchWaiting,
} from '@/Model/research'
import type { Vote, VoteParticipation, VoteScrap, VoteStatTicket, VoteView } from '@/Model/vote'

/** How an account signs in. */
export type AccountType = 'EMAIL' | 'KAKAO' | 'APPLE' | 'DANAL' | 'KGINICIS'

/** The store product that the member saves toward. */
export interface MotivationProduct {
  productId: string
  name: string
  displayName: string
  credit: number
  imageUrls: string[]
  iconImageUrl: string
  prices: PriceVariant[]
  price: number
}

/** An account. An empty `_id` means that nobody is logged in. */
export interface User {
  _id: string
  accountType: AccountType
  userType: UserType
  email: string
  nickname: string
  /** The nickname was drawn at random and may be changed once. */
  nicknameChangable?: boolean
  grade: number
  credit: number
  createdAt: string
  motivationProduct?: MotivationProduct
  /** Not empty once the person is certified. */
  unique_key?: string
  /** All accounts of the same person. */
  multiAccountIds?: string[]
  partnerId?: string
  partnerName?: string
}

export const BlankUser: User = {
  _id: '',
  accountType: 'EMAIL',
  userType: 'USER',
  email: '',
  nickname: '',
  grade: 1,
  credit: 0,
  createdAt: '',
  motivationProduct: {
    productId: '',
    name: '',
    displayName: '',
    credit: 0,
    imageUrls: [],
    iconImageUrl: '',
    prices: [],
    price: 0,
  },
}

export interface UserNotice {
  lastCheck: string
  checkedNoticeIds: string[]
}

export const BlankUserNotice: UserNotice = { lastCheck: '', checkedNoticeIds: [] }

/** The member's alarms. The server may add alarms of its own; one that was never set may be missing. */
export interface UserNotificationSetting {
  /** When the bell was last pressed. */
  lastCheck: string
  appPush: boolean
  researchRecommend?: boolean
  voteRecommend?: boolean
  event: boolean
  notice: boolean
  /** Messages outside the app: the master switch of the three below. */
  externalChannel: boolean
  kakaoTalk: boolean
  sms: boolean
  email: boolean
  dailyFortuneRemind?: boolean
  dailyEmotionRemind?: boolean
  [alarm: string]: boolean | string | undefined
}

export const BlankUserNotificationSetting: UserNotificationSetting = {
  lastCheck: '',
  appPush: true,
  researchRecommend: true,
  voteRecommend: true,
  event: true,
  notice: true,
  externalChannel: true,
  kakaoTalk: true,
  sms: true,
  email: true,
  dailyFortuneRemind: true,
  dailyEmotionRemind: true,
}

/** Nothing fills it yet. */
export type UserPrivacy = Record<string, never>

export const BlankUserPrivacy: UserPrivacy = {}

/** Facts about the person, for screening and statistics. An empty `_id` marks a visitor. */
export interface UserProperty {
  _id: string
  createdAt: string
  lastLoggedInAt: string
  gender?: Gender
  /** The certified date of birth. */
  birthday?: string
  foreigner?: boolean
  /** Further keys that conditions ask for; the server spells them so. */
  addtionalProperties?: string[]
  /** Send every logged event also to the server's action log. */
  saveActionLogs?: boolean
  /** False allows the price of the first exchange. */
  hasAlreadyExchanged?: boolean
  /** Vote categories, the preferred ones last. */
  voteCategoryPreference?: string[]
  /** "<category>:<voteId>": pushed down in the feeds. */
  voteDeprioritizedCategories?: string[]
}

export const BlankUserProperty: UserProperty = { _id: '', createdAt: '', lastLoggedInAt: '' }

export interface UserRelation {
  blockedUserIds: string[]
}

export const BlankUserRelation: UserRelation = { blockedUserIds: [] }

/** A privilege of the member. The server may add fields; some are asked for by name. */
export interface Benefit {
  /** "STUDENT-VERIFICATION" marks a verified student. */
  type: string
  /** The verification is still under review. */
  onProgress?: boolean
  /** Absent or empty: from always, and for ever. */
  validAt?: string
  expiredAt?: string
  paymentResearchDiscountRate?: number
  discountPaymentPublishResearch?: boolean
  useCreditForResearchPayment?: boolean
  [field: string]: unknown
}

/** One movement of the member's credit. */
export interface CreditHistory {
  _id: string
  type: string
  reason: string
  subReason?: string
  /** The amount moved; some platforms give a spending a minus. */
  scale: number
  isIncome: boolean
  /** The credit after this movement. */
  balance: number
  createdAt: string
}

/** The member's own lists, each kept by its own store. */
export interface UserActivities {
  advancedProperties: AdvancedProperty[]
  benefits: Benefit[]
  /** Newest first. */
  creditHistories: CreditHistory[]
  exchanges: Exchange[]
  notifications: NotificationsByCategory

  dailyAccomplishments: DailyAccomplishment[]
  dailyContentParticipations: DailyContentParticipation[]
  dailyEmotions: DailyEmotion[]
  dailyContentSetting?: DailyContentSetting
  dailySleeps: DailySleep[]

  researchViews: ResearchView[]
  researchScraps: ResearchScrap[]
  researchWaitings: ResearchWaiting[]
  researchParticipations: ResearchParticipation[]
  researchDraft?: ResearchDraft
  uploadedResearches: Research[]

  voteViews: VoteView[]
  voteScraps: VoteScrap[]
  voteStatTickets: VoteStatTicket[]
  voteParticipations: VoteParticipation[]
  uploadedVotes: Vote[]
}

/** Of somebody who hasn't done anything yet. */
export const BlankUserActivities: UserActivities = {
  advancedProperties: [],
  benefits: [],
  creditHistories: [],
  exchanges: [],
  notifications: { RESEARCH: [], VOTE: [], ETC: [] },

  dailyAccomplishments: [],
  dailyContentParticipations: [],
  dailyEmotions: [],
  dailySleeps: [],

  researchViews: [],
  researchScraps: [],
  researchWaitings: [],
  researchParticipations: [],
  uploadedResearches: [],

  voteViews: [],
  voteScraps: [],
  voteStatTickets: [],
  voteParticipations: [],
  uploadedVotes: [],
}

/** What every login brings. */
export interface LoginResult {
  /** The new session token. */
  jwt: string
  userInfo: {
    user: User
    userNotice: UserNotice
    userNotificationSetting: UserNotificationSetting
    userProperty: UserProperty
    userRelation: UserRelation
  }
  userActivities: UserActivities
  belongedPartnerInfos: Partner[]
}

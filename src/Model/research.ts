import type { AdvancedCondition, BasicConditions } from '@/Model/conditions'
import type { CTAButton } from '@/Model/destination'
import {
  type AgeGroup,
  enumeration,
  type Gender,
  type UploadMethod,
  type UserType,
} from '@/Model/enumerations'
import type { Banner } from '@/Model/operation'

/**
 * A project that members take part in for credits. Times are ISO texts, and a record with an empty `_id` is a
 * default. The project's own screening fields make it its own `BasicConditions`.
 */
export interface Research extends BasicConditions {
  _id: string
  __v: number
  authorId: string
  author?: { nickname?: string }
  title: string
  /** Shown instead of `title` when not empty. */
  displayingTitle?: string
  /** The address that the participation screen opens. */
  link: string
  /** The form's address as the author entered it, by which the form service is known. */
  originalLink: string
  fallbackUrl?: string
  content: string
  /** A value of the constant `researchPurposes`. */
  purpose: string
  /** A value of the constant `PROJECT_TYPES`. */
  type: string
  category: string
  /** "DATA_SURVEY" marks a data survey. */
  dataCollectionType?: string
  organization: string
  /** The author's contact for payments. */
  subEmail?: string

  usePersonalInfoPurpose: boolean
  usePersonalInfoPurposeForPrizeDraw: boolean
  usePersonalInfoPurposeForElsePurpose: boolean
  personalInfoProcessorContact: string
  personalInfoProcessorUsagePeriod: string
  personalInfoProcessorCollectItems: string
  personalInfoProcessorCollectPurpose: string
  personalInfoProcessorEmail?: string
  personalInfoProcessorPhoneNumber?: string

  /** The wanted participants in the author's words. */
  target: string
  useAdvancedTargeting: boolean
  advancedTarget?: string
  useGenderScreening: boolean
  targetGenders?: Gender[]
  useAgeScreening: boolean
  manuallySelectAge: boolean
  targetAgeGroups?: AgeGroup[]
  useKoreanAge: boolean
  targetMinAge: number
  targetMaxAge: number
  advancedConditions?: AdvancedCondition[]

  /** Minutes, as the author entered them and as the operator confirmed them. */
  estimatedTime: number
  confirmedEstimatedTime: number
  costPerParticipant: number
  amount: number
  totalAmount: number
  creditAmount: number
  /** What a participant receives. */
  credit: number
  extraCredit: number
  extraCreditReceiverNum: number
  rewardsNum?: number
  rewardsForAll?: boolean
  /** What taking part costs; 0 or absent for nothing. */
  fatiguePoint?: number

  /** Absent or empty: the project never ends by itself. */
  deadline?: string
  /** The paging cursor of the project lists. */
  pulledupAt: string
  createdAt: string
  startAt?: string
  lastParticipatedAt?: string

  viewsNum: number
  scrapsNum: number
  commentsNum: number
  /** Absent: no goal. What a goal of 0 means differs from rule to rule. */
  goalParticipants?: number
  participantsNum: number
  nonMemberParticipantsNum?: number
  adminParticipantsNum: number

  /** Milliseconds without activity after which a participant is asked whether to go on. */
  maxLeaveTime: number
  /** Milliseconds; a quicker participation is recorded, but reported as too short. */
  minConsumedTime?: number

  closed: boolean
  onInspection?: boolean
  inspectionRequestable?: boolean
  confirmed: boolean
  paymentIds: string[]
  paid: boolean
  appliedCoupon?: Omit<ResearchCoupon, 'advantageDescription'>
  /** Absent counts as "PAYMENT_PUBLISH". */
  uploadMethod?: UploadMethod
  hidden: boolean
  deleted: boolean
  blocked: boolean
  /** False closes participation whatever else holds; absent counts as true. */
  available?: boolean
  unavailableReason?: string
  /** False blocks editing; absent counts as true. */
  editable?: boolean
  uneditableReason?: string

  imageUrls?: string[]
  imageCarouselHeight?: number
  arrangeImagesInVertical?: boolean
  shareImageUrl?: string
  banner?: Banner
  /** Offered to a member who may not take part; "SHARE" shares the project instead of leading somewhere. */
  CTAButton?: CTAButton & { action?: string }
  CTAButtonAfterParticipation?: CTAButton

  /** What a participant must accept first; "REQUIRE_AUDIO" asks for the microphone. */
  cautions?: string[]
  participateOptions?: ParticipateOptions
  /** Runs in the participation page instead of the form service's script. */
  customInjectedJS?: string
}

interface ParticipateOptions {
  /** Offer to go on with an earlier attempt. */
  showContinueParticipate?: boolean
  supportWebViewGoBack?: boolean
  /** The texts of the question asked before a participant leaves. */
  blockExitPopup?: { title?: string; content?: string; continueButtonText?: string; stopButtonText?: string }
  /** Shown after a submission; times in milliseconds. */
  completeToast?: { text: string; duration: number; autoExitTimeout?: number }
}

export const BlankResearch: Research = {
  _id: '',
  __v: 0,
  authorId: '',
  title: '',
  link: '',
  originalLink: '',
  content: '',
  purpose: '',
  type: '',
  category: '',
  organization: '',
  usePersonalInfoPurpose: false,
  usePersonalInfoPurposeForPrizeDraw: false,
  usePersonalInfoPurposeForElsePurpose: false,
  personalInfoProcessorContact: '',
  personalInfoProcessorUsagePeriod: '',
  personalInfoProcessorCollectItems: '',
  personalInfoProcessorCollectPurpose: '',
  target: '',
  useAdvancedTargeting: false,
  useGenderScreening: false,
  targetGenders: [],
  useAgeScreening: false,
  manuallySelectAge: true,
  targetAgeGroups: [],
  useKoreanAge: false,
  targetMinAge: 25,
  targetMaxAge: 50,
  estimatedTime: 0,
  confirmedEstimatedTime: 0,
  costPerParticipant: 0,
  amount: 0,
  totalAmount: 0,
  creditAmount: 0,
  credit: 0,
  extraCredit: 0,
  extraCreditReceiverNum: 0,
  deadline: '',
  pulledupAt: '',
  createdAt: '',
  startAt: '',
  lastParticipatedAt: '',
  viewsNum: 0,
  scrapsNum: 0,
  goalParticipants: 0,
  participantsNum: 0,
  nonMemberParticipantsNum: 0,
  adminParticipantsNum: 0,
  commentsNum: 0,
  maxLeaveTime: 90000,
  closed: false,
  onInspection: false,
  confirmed: false,
  paymentIds: [],
  paid: false,
  uploadMethod: 'PAYMENT',
  hidden: false,
  deleted: false,
  blocked: false,
}

/** The server's price for registering or extending a project: money in won, credits in credits. */
export interface ResearchBill {
  _id: string
  researchId: string
  /** "UPLOAD" or "EXTEND". */
  type: string
  uploadMethod: UploadMethod
  prevGoalParticipants: number
  goalParticipants: number
  accGoalParticipants: number
  prevDeadline?: string
  deadline: string
  estimatedTime: number
  userReceivingCredit: number

  basicPrice: number
  rewardPrice: number
  advancedScreeningPrice: number
  genderScreeningPrice: number
  ageScreeningPrice: number
  extraDeadlinePrice: number
  initialPrice: number
  etcPrice: number
  duplicationPreventionPrice: number
  partnerDiscount: number
  studentDiscount: number
  couponCode: string
  couponDiscountRate: number
  couponDiscountPrice: number
  couponDiscount: number
  /** The credits that pay the whole bill, and the discount for paying at least that much. */
  creditPaymentAmount: number
  creditPaymentExtraDiscount: number
  finalPriceWithoutVAT: number
  VAT: number
  finalPrice: number

  paid: boolean
  allowCreditDiscount: boolean
  createdAt: string
  memo: string
  /** The payment's title. */
  reason: string
  amount: number
  creditAmount: number
  creditDiscount: number
  orderId: string
  paymentId: string
  paidAt: string
  confirmed: boolean
  confirmedAt: string
  personalInfoPurposeForElsePurposePrice: number
}

export const BlankResearchBill: ResearchBill = {
  _id: '',
  researchId: '',
  type: '',
  uploadMethod: 'PAYMENT',
  prevGoalParticipants: 0,
  goalParticipants: 0,
  accGoalParticipants: 0,
  // Taken once a run, when this file loads: a store that wants the present time sets its own.
  deadline: new Date().toISOString(),
  estimatedTime: 0,
  userReceivingCredit: 0,
  basicPrice: 0,
  rewardPrice: 0,
  advancedScreeningPrice: 0,
  genderScreeningPrice: 0,
  ageScreeningPrice: 0,
  extraDeadlinePrice: 0,
  initialPrice: 0,
  etcPrice: 0,
  duplicationPreventionPrice: 0,
  partnerDiscount: 0,
  studentDiscount: 0,
  couponCode: '',
  couponDiscountRate: 0,
  couponDiscountPrice: 0,
  couponDiscount: 0,
  creditPaymentAmount: 0,
  creditPaymentExtraDiscount: 0,
  finalPriceWithoutVAT: 0,
  VAT: 0,
  finalPrice: 0,
  paid: false,
  allowCreditDiscount: false,
  createdAt: '',
  memo: '',
  reason: '',
  amount: 0,
  creditAmount: 0,
  creditDiscount: 0,
  orderId: '',
  paymentId: '',
  paidAt: '',
  confirmed: false,
  confirmedAt: '',
  personalInfoPurposeForElsePurposePrice: 0,
}

/** What happens once a bill was paid at the gateway. */
export interface AfterPaymentAction {
  /** How many screens leave before the success screen opens, the gateway's own included. */
  pop: number
  navigateAction: 'GO_BACK' | 'GO_TO_RESEARCH'
}

export interface ResearchCoupon {
  _id: string
  name: string
  advantageDescription: string
  /** Absent: every method. */
  allowingUploadMethods?: UploadMethod[]
  maxGoalParticipants: number
  priceDiscountRate: number
}

/** Percent off the price of a project that carries a coupon. An edit may have led beyond what the coupon is for. */
export const getCouponRate = (
  coupon: Research['appliedCoupon'],
  project: { uploadMethod?: UploadMethod; goalParticipants: number },
) => {
  if (!coupon || project.goalParticipants > coupon.maxGoalParticipants) return undefined
  const methods = coupon.allowingUploadMethods
  return !methods || methods.some(method => method === project.uploadMethod)
    ? coupon.priceDiscountRate
    : undefined
}

/** The member's unfinished registration. Only its presence counts; the web client edits its content. */
export interface ResearchDraft {
  title?: string
}

export interface ResearchView {
  researchId: string
}
export interface ResearchScrap {
  researchId: string
}
/** The member waits for the project to recruit again. */
export interface ResearchWaiting {
  researchId: string
}

/** `_id` and `userId` are empty for a visitor's participation that the server didn't confirm. */
export interface ResearchParticipation {
  _id: string
  researchId: string
  userId: string
  /** The push token, on a visitor's record. */
  fcmToken?: string
  /** Milliseconds spent in the form. */
  consumedTime: number
  createdAt: string
  fatiguePoint?: number
  invalid?: boolean
  invalidInfo?: { modalTitle: string; modalContent: string; noticeId?: string; buttonText?: string }
  /** The project may be taken again despite this participation. */
  duplicatable?: boolean
}

/** A participation that didn't reach the server, kept on the device to be sent again. */
export interface ErroredParticipation {
  userId: string
  researchId: string
  title: string
  credit: number
  consumedTime: number
  createdAt: string
}

export const ResearchParticipationResult = enumeration(
  'SUCCESS',
  'UNFULLFILL_MIN_TIME',
  'NONMEMBER_SUCCESS',
  'USER_ERROR',
  'SERVER_ERROR',
  'RESEARCH_DELETED',
)
export type ResearchParticipationResult = keyof typeof ResearchParticipationResult

interface ResearchCommentContent {
  _id: string
  researchId: string
  authorId: string
  author?: { nickname?: string; userType?: UserType }
  content: string
  createdAt: string
  deleted: boolean
  blocked: boolean
}

export interface ResearchCommentEntry extends ResearchCommentContent {
  replies: ResearchReplyEntry[]
}

/** `commentId` names the comment it stands under, also when it answers another reply. */
export interface ResearchReplyEntry extends ResearchCommentContent {
  commentId: string
}

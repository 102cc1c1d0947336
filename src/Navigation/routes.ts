/*
 * Ties the names of screens to the parameters they take, so that the compiler can refuse a wrong
 * pair. The stack and the tabs have a map each; `Routes` joins them, and `ScreenProps` looks up
 * there by name what a screen is given. Where `undefined` is part of an entry, the parameters may
 * be missing and the screen has to cope with that. Types are gone at run time: the list of tabs at
 * the end is the one value here, and nothing checks parameters that come from outside the code.
 */
import type { CommerceOrder } from '@/Model/commerce'
import type { Notification } from '@/Model/notification'
import type { DailyContentType, Notice, PincruxAdvertisement } from '@/Model/operation'
import type { Partner } from '@/Model/partner'
import type { AfterPaymentAction, Research } from '@/Model/research'
import type { Vote, VoteCategory, VoteOptionEntry } from '@/Model/vote'
import type { ResearchUploadInput } from '@/Store/Research/researchUploadInput'

/**
 * Lets a screen open with `{}` or with no parameters at all, while `{ id: 'a' }` fails to compile,
 * because no value fits `never`.
 */
type Nothing = Record<string, never> | undefined

/** The whole record, or only the id of what the screen loads by itself. */
type ByRecordOrId<Key extends string, Record, Id extends string> =
  ({ [K in Key]: Record } & { [I in Id]?: undefined }) | ({ [K in Key]?: undefined } & { [I in Id]: string })

/**
 * The payment screen and the one shown after success take this same shape, so what the first was
 * given can go on to the second unchanged. Nothing in it is optional: a caller without a known way
 * of paying has to pass the empty text.
 */
export interface PaymentRouteParams {
  /** Empty when the payment was found made, and nobody here knows how. */
  pay_method: 'card' | 'trans' | 'credit' | ''
  reason: string
  orderId: string
  price: number
  buyer_email: string
  research: Research
  /**
   * Required here, though `PaymentOrderScreen` takes the same type as an optional
   * `actionAfterPaymentSucceed`: whoever goes from there to the payment needs a value for the case
   * where none came.
   */
  onSucceedPaymentProps: AfterPaymentAction
}

/** Where the sign-up begins when the visitor has come some of the way already. */
export interface InitialSignupState {
  /**
   * The fields don't depend on each other for the compiler: `accountType: 'KAKAO'` passes without
   * a `kakaoAccessToken`, so a reader has to check for the one it needs.
   */
  serviceValue?: ServiceValue
  step?: 'EMAIL' | 'NICKNAME'
  accountType?: 'EMAIL' | 'KAKAO' | 'APPLE'
  email?: string
  appleUserId?: string
  /** What Kakao or Apple gave as proof; the server asks them. */
  kakaoAccessToken?: string
  appleIdentityToken?: string
  appleAuthCode?: string
}

/**
 * Shared by the landing screen of the sign-up and its initial state, so a choice made on the one
 * fits the other as it is.
 */
export type ServiceValue = 'REWARD' | 'DATA' | 'COMMUNITY'

type TabRoutes = {
  HomeLandingScreen: Nothing
  ResearchLandingScreen: Nothing
  CommunityLandingScreen: { initialTab?: keyof CommunityTabRoutes } | undefined
  StoreLandingScreen: { urlParameter?: Record<string, string> } | undefined
  MypageLandingScreen: Nothing
}

/**
 * The keys are also the values that `initialTab` of `CommunityLandingScreen` accepts: a tab
 * renamed here has to be renamed wherever it is opened by name.
 */
export type CommunityTabRoutes = { RECENT: undefined; HOT: undefined }

/**
 * Only its keys are used here, as the values of `initialTopTabRouteName` on
 * `MypageNotificationScreen`.
 */
type NotificationTabRoutes = {
  MypageNotificationEtcScreen: undefined
  MypageNotificationVoteScreen: undefined
  MypageNotificationResearchScreen: undefined
}

/** What a project's card was answered before its own screen opened: values of the screening question's options. */
interface WithAnswer {
  /**
   * Added to the whole record alone, so the answer travels inside `research`. A screen opened by
   * `researchId` has no place for it.
   */
  selectedValues?: string[]
}

/** Every screen of the stack with its parameters. */
export type StackRoutes = {
  SplashScreen: Nothing
  ForceUpdateScreen: Nothing
  ServiceStatusScreen: Nothing
  /**
   * Has no `undefined` beside it, unlike many entries here, so the compiler asks for the token
   * whenever this screen's parameters are checked.
   */
  MultiAccountScreen: { jwt: string }
  WelcomeScreen: Nothing
  HomeOnboardingScreen: Nothing
  HomeDailyContentScreen: { page: DailyContentType }
  /** The text of a destination. */
  KakaoLinkScreen: { kakaoLinkParams?: string } | undefined
  /**
   * Maps over `TabRoutes`, so a new tab is accepted here at once. Each tab takes only an empty
   * object in this place: `{ HomeLandingScreen: {} }` fits, but an `initialTab` for the community
   * can't be handed through.
   */
  LandingBottomTabNavigator: { [Tab in keyof TabRoutes]?: Record<string, never> } | undefined

  IamportPaymentScreen: PaymentRouteParams
  IamportCertificateScreen:
    | {
        callbackType?: 'CERTIFICATE'
        popWhenCanceled?: number
        popWhenSucceed?: number
      }
    | undefined
  PaymentOrderScreen: { research: Research; actionAfterPaymentSucceed?: AfterPaymentAction }
  PaymentSucceedScreen: PaymentRouteParams

  HolmarOnboardingScreen: Nothing
  TossOnboardingScreen: Nothing
  GuideScreen: Nothing
  AuthLandingScreen:
    | {
        serviceValue?: ServiceValue
        popWhenCanceled?: number
        popWhenSucceed?: number
        comeFromOnboarding?: boolean
      }
    | undefined
  LoginScreen: { popWhenSucceed?: number } | undefined
  SignupScreen: { initialSignupState?: InitialSignupState; popWhenSucceed?: number } | undefined
  AuthPasswordResetScreen: Nothing

  /**
   * Needs just these two fields, so a caller that knows them can open the screen without the whole
   * category.
   */
  CommunityCategoryScreen: { category: Pick<VoteCategory, 'value' | 'label'> }
  CommunityCategoryListScreen: Nothing

  PartnerLandingScreen: { detailUrl?: string } | undefined
  PartnerCreditSendScreen: Nothing
  PartnerRegistrationScreen: Nothing

  StoreMotivationProductSelectScreen: Nothing
  StoreProductScreen: { productId?: string } | undefined

  ResearchCalculateScreen:
    | {
        screenType?: 'UPLOAD' | 'EDIT'
        /**
         * Any part of the upload's input will do, even `{}`, so the screen can't count on a field
         * being there.
         */
        initialInput?: Partial<ResearchUploadInput>
        editingResearch?: Research
      }
    | undefined
  ResearchCompleteWelcomeProjectScreen: Nothing
  /**
   * Takes `research` or `researchId`, and the flags go with either: `{ researchId: 'a', silent:
   * true }` fits, while `{ silent: true }` alone or both keys filled don't. The key that is left
   * out is still declared as `undefined`, so a screen can read both and see which one came.
   */
  ResearchDetailScreen: ByRecordOrId<'research', Research & WithAnswer, 'researchId'> & {
    silent?: boolean
    sharerId?: string
    scrollToBottom?: boolean
  }
  ResearchEstimationInquireScreen: Nothing
  /**
   * Wants the record and the id together, unlike the screens that take one or the other.
   */
  ResearchGiftScreen: { research: Research; researchId: string; sharerId: string }
  ResearchEditScreen: { research: Research }
  ResearchExtendScreen: { research: Research; onSucceedPaymentProps: AfterPaymentAction }
  /**
   * The record is called `researchDetail` here and `research` on `ResearchDetailScreen`, so the
   * parameters of one don't fit the other unless they carry the id.
   */
  ResearchParticipateScreen: ByRecordOrId<'researchDetail', Research, 'researchId'> & {
    blockSkipToDailyRoutine?: boolean
  }
  ResearchUploadScreen: { reuploadingResearch?: Research } | undefined

  OperationCompleteDailyContentScreen: Nothing
  OperationDailyContentScreen: Nothing
  OperationDailyEmotionScreen: Nothing
  OperationExternalFortuneTellerScreen: Nothing
  OperationLuckyDrawScreen: Nothing
  OperationPincruxAdvertisementDetailScreen: { pincruxAdvertisement: PincruxAdvertisement }
  OperationPincruxAdvertisementParticipateScreen: { custom_url: string }

  PrivacyTermsScreen: Nothing
  ServiceTermsScreen: Nothing

  VoteStatisticsScreen: { voteId: string; options: VoteOptionEntry[] }
  VoteEditScreen: { voteDetail: Vote }
  /**
   * These `options` say how the screen opens; on `VoteStatisticsScreen` the same name holds the
   * list of a vote's options.
   */
  VoteDetailScreen: ByRecordOrId<'vote', Vote, 'voteId'> & { options?: { scrollToComment?: boolean } }
  VoteUploadScreen: { categoryValue?: string } | undefined
  VoteAdvertisementScreen: { voteDetail: Vote }

  FeedbackListScreen: Nothing
  FeedbackUploadScreen: Nothing

  MypageNotificationScreen: { initialTopTabRouteName?: keyof NotificationTabRoutes } | undefined
  MypageNotificationDetailScreen: { notification: Notification }
  MypageNoticeScreen: Nothing
  MypageNoticeDetailScreen: ByRecordOrId<'notice', Notice, 'noticeId'>
  MypageSettingScreen: Nothing
  MypageSettingAlarmScreen: Nothing
  MypageSettingNicknameChangeScreen: Nothing
  MypageSettingPasswordChangeScreen: Nothing
  MypageCouponScreen: { couponCode?: string } | undefined
  MypagePartnerCreditHistoryScreen: { partner: Partner }
  MypageCreditHistoryScreen: Nothing
  MypageCreditSendScreen: Nothing
  MypageErroredParticipationScreen: Nothing
  MypageCommerceOrderListScreen: Nothing
  MypageCommerceOrderDetailScreen: { order: CommerceOrder }
  MypageInquireScreen: Nothing
  MypageParticipatedResearchScreen: Nothing
  MypageParticipatedVoteScreen: Nothing
  MypagePartnerFunctionScreen: Nothing
  MypageTolvaneInfoScreen: Nothing
  MypageResignScreen: Nothing
  MypageScrappedScreen: Nothing
  MypageStudentFunctionScreen: Nothing
  MypageStudentRegistrationScreen: Nothing
  MypageUploadedScreen: Nothing
}

export type StackRoute = keyof StackRoutes
export type TabRoute = keyof TabRoutes
/**
 * An intersection has the keys of both maps, so `Route` covers tabs as well as the stack's
 * screens. A name has to stay in one map only, or its parameters would have to satisfy both
 * entries.
 */
export type Routes = StackRoutes & TabRoutes
export type Route = keyof Routes

/**
 * The compiler refuses a name that is no tab, but it doesn't notice one that is absent: a tab
 * added to `TabRoutes` has to be added here by hand.
 */
export const tabRoutes: TabRoute[] = [
  'HomeLandingScreen',
  'ResearchLandingScreen',
  'CommunityLandingScreen',
  'StoreLandingScreen',
  'MypageLandingScreen',
]

/** What a screen is given: `({ route: { params } }: ScreenProps<'VoteDetailScreen'>) => …` */
export interface ScreenProps<Name extends Route> {
  /**
   * Keeps the `undefined` of the entry: `params.voteId` needs a check of the record first, and
   * `params.initialTab` needs `params?.`.
   */
  route: { key: string; name: Name; params: Routes[Name] }
}

/** Every screen of the app's stack, with what it is opened with. */
import type { StackRoute, StackRoutes } from '@/Navigation/routes'
import type { World } from '../server/world'

/** The first ones lead on by themselves, and the tabs are there from the start. */
type OwnWay =
  | 'SplashScreen'
  | 'ForceUpdateScreen'
  | 'ServiceStatusScreen'
  | 'KakaoLinkScreen'
  | 'LandingBottomTabNavigator'

export type Places = { [Name in Exclude<StackRoute, OwnWay>]: StackRoutes[Name] }

export const createPlaces = ({ votes, researches, notices, ...world }: World): Places => {
  const vote = votes.get('vote-brunch')!
  const research = researches.get('project-fridge')!
  const { user, activities, orders, organisations } = world.membersByEmail.get('member@tolvane.example')!
  const onSucceedPaymentProps = { pop: 1, navigateAction: 'GO_BACK' } as const
  const payment = {
    pay_method: 'card',
    reason: research.title,
    orderId: 'order',
    price: 1000,
    buyer_email: user.email,
    research,
    onSucceedPaymentProps,
  } as const
  return {
    MultiAccountScreen: { jwt: '' },
    WelcomeScreen: {},
    HomeOnboardingScreen: {},
    HomeDailyContentScreen: { page: 'SLEEP' },
    HolmarOnboardingScreen: {},
    TossOnboardingScreen: {},
    GuideScreen: {},
    AuthLandingScreen: {},
    LoginScreen: {},
    SignupScreen: {},
    AuthPasswordResetScreen: {},

    IamportCertificateScreen: { callbackType: 'CERTIFICATE' },
    IamportPaymentScreen: payment,
    PaymentOrderScreen: { research: researches.get('author-unpaid')! },
    PaymentSucceedScreen: payment,

    CommunityCategoryScreen: { category: { value: vote.category, label: '음식' } },
    CommunityCategoryListScreen: {},
    VoteDetailScreen: { voteId: vote._id },
    VoteStatisticsScreen: { voteId: vote._id, options: vote.options },
    VoteEditScreen: { voteDetail: vote },
    VoteUploadScreen: {},
    VoteAdvertisementScreen: { voteDetail: vote },

    ResearchDetailScreen: { researchId: research._id },
    ResearchParticipateScreen: { researchId: research._id },
    ResearchGiftScreen: { research, researchId: research._id, sharerId: user._id },
    ResearchUploadScreen: {},
    ResearchEditScreen: { research },
    ResearchExtendScreen: { research, onSucceedPaymentProps },
    ResearchCalculateScreen: {},
    ResearchEstimationInquireScreen: {},
    ResearchCompleteWelcomeProjectScreen: {},

    OperationCompleteDailyContentScreen: {},
    OperationDailyContentScreen: {},
    OperationDailyEmotionScreen: {},
    OperationExternalFortuneTellerScreen: {},
    OperationLuckyDrawScreen: {},
    OperationPincruxAdvertisementDetailScreen: {
      pincruxAdvertisement: [...world.pincruxAdvertisements.values()][0],
    },
    OperationPincruxAdvertisementParticipateScreen: { custom_url: 'http://platform.test/advertiser' },

    StoreMotivationProductSelectScreen: {},
    StoreProductScreen: { productId: [...world.products.keys()][0] },
    PartnerLandingScreen: {},
    PartnerCreditSendScreen: {},
    PartnerRegistrationScreen: {},

    MypageNotificationScreen: {},
    MypageNotificationDetailScreen: { notification: activities.notifications.ETC[0] },
    MypageNoticeScreen: {},
    MypageNoticeDetailScreen: { noticeId: notices[0]._id },
    MypageSettingScreen: {},
    MypageSettingAlarmScreen: {},
    MypageSettingNicknameChangeScreen: {},
    MypageSettingPasswordChangeScreen: {},
    MypageCouponScreen: {},
    MypagePartnerCreditHistoryScreen: { partner: organisations[0].partner },
    MypageCreditHistoryScreen: {},
    MypageCreditSendScreen: {},
    MypageErroredParticipationScreen: {},
    MypageCommerceOrderListScreen: {},
    MypageCommerceOrderDetailScreen: { order: orders[0] },
    MypageInquireScreen: {},
    MypageParticipatedResearchScreen: {},
    MypageParticipatedVoteScreen: {},
    MypagePartnerFunctionScreen: {},
    MypageTolvaneInfoScreen: {},
    MypageResignScreen: {},
    MypageScrappedScreen: {},
    MypageStudentFunctionScreen: {},
    MypageStudentRegistrationScreen: {},
    MypageUploadedScreen: {},

    FeedbackListScreen: {},
    FeedbackUploadScreen: {},
    PrivacyTermsScreen: {},
    ServiceTermsScreen: {},
  }
}

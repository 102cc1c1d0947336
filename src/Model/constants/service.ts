import type { Destination } from '@/Model/destination'
import {
  ANDROID_PACKAGE_ID,
  APP_STORE_ID,
  CONTACT_EMAIL,
  KAKAO_CHAT_URL,
  PRIVACY_TERMS_URL,
  RESOURCE_ENDPOINT_PREFIX,
  SERVICE_TERMS_URL,
  WEB_CLIENT_URL,
  WEB_SITE_URL,
} from '@/Model/settings'

/** Versions are three numbers joined by points. */
interface AppVersionInfo {
  recentVersion: string
  /** The lowest version that may be used: in the browser, on Android, on iOS. */
  requiredVersion: string
  requiredAndroidVersion: string
  requiredIOSVersion: string
  requiredVersionForResearchUpload: string
  requiredVersionForVoteUpload: string
  /** What the newest version brings. */
  updateList?: string[]
}

/** A notice that the home tab shows once a device. */
interface CautionModalContent {
  /** The device remembers under this name that the notice was seen. */
  name: string
  title?: string
  subTitle?: string
  contents?: string[]
  button?: { text?: string }
  destination?: Destination
}

export interface StudentEvent {
  name?: string
  /** Absent or empty: from always, and for ever. */
  startAt?: string
  endAt?: string
  destination: Destination
}

/** A row at the bottom of the home tab. */
interface HomeLandingGuide {
  label: string
  destination: Destination
  iconImageUrl: string
}

const appVersionInfo: AppVersionInfo = {
  recentVersion: '0.0.0',
  requiredVersion: '0.0.0',
  requiredAndroidVersion: '0.0.0',
  requiredIOSVersion: '0.0.0',
  requiredVersionForResearchUpload: '0.0.0',
  requiredVersionForVoteUpload: '0.0.0',
}

/** The notices that explain the platform to newcomers. */
const aboutNoticeId = '65c000000000000000000001'
const projectGuideNoticeId = '65c000000000000000000002'
const communityGuideNoticeId = '65c000000000000000000003'

const homeLandingGuides: HomeLandingGuide[] = [
  {
    label: '톨바네 소개',
    destination: { noticeId: aboutNoticeId },
    iconImageUrl: `${RESOURCE_ENDPOINT_PREFIX}/home-landing/guide-paper.png`,
  },
  {
    label: '프로젝트(설문,인터뷰) 진행 가이드',
    destination: { noticeId: projectGuideNoticeId },
    iconImageUrl: `${RESOURCE_ENDPOINT_PREFIX}/home-landing/guide-chart.png`,
  },
  {
    label: '커뮤니티 활동 가이드',
    destination: { noticeId: communityGuideNoticeId },
    iconImageUrl: `${RESOURCE_ENDPOINT_PREFIX}/home-landing/guide-chat.png`,
  },
]

/** The web client needn't lie at the root of its host. */
const webClientPath = WEB_CLIENT_URL.replace(/^https?:\/\/[^/]+/, '')

/** What the platform tunes about the service as a whole: its status, versions, addresses and texts. */
export const serviceConstants = {
  /** Texts of the maintenance screen, which stands in for the app while it isn't available. */
  SERVICE_STATUS: { available: true, title: '', content: '' },
  APP_VERSION_INFO: appVersionInfo,

  WEB_SERVICE_URL: WEB_SITE_URL,
  GOOGLE_PLAY_STORE_URL: `https://play.google.com/store/apps/details?id=${ANDROID_PACKAGE_ID}&hl=ko`,
  APPLE_APP_STORE_URL: `https://apps.apple.com/kr/app/id${APP_STORE_ID}`,
  KAKAO_CHAT_URL,
  SERVICE_TERMS: SERVICE_TERMS_URL,
  PRIVACY_TERMS: PRIVACY_TERMS_URL,
  NEW_USER_GUIDE_URL: `${WEB_SITE_URL}/guide/new-user`,
  PROJECT_GUIDE_URL: `${WEB_SITE_URL}/guide/project`,
  COMMUNITY_GUIDE_URL: `${WEB_SITE_URL}/guide/community`,
  MYPAGE_ABOUT_TOLVANE_URL: `${WEB_SITE_URL}/guide/user`,
  CONTACT_POINTS: [{ title: '제휴 / 프로젝트 기획 문의', url: `${WEB_SITE_URL}/quote-inquiry` }],

  WEBVIEW_STORE_URL: `${WEB_CLIENT_URL}/store`,
  /** Pages of the store from which there is no way back inside the web view. */
  WEBVIEW_BACKWARD_DISABLED_PATHs: [
    `${webClientPath}/store`,
    `${webClientPath}/store/order/payments/succeed`,
  ],
  PARTNER_URL: `${WEB_SITE_URL}/partnersInApp`,
  /** Further pages from which the back key leaves the partner screen. */
  PARTNER_FIRST_URLs: [] as string[],

  HOME_LANDING_GUIDES: homeLandingGuides,
  communityInduceTextInDailyContent: '운세를 다 봤다면 투표도 참여하기! 🗳️',
  communityInduceTextInDailyContentAfterParticipation: '오늘은 HOT 투표에 도전해볼까요?!🔥',
  feedbackTypes: [
    { value: 'CONVENIENCE', displayName: '사용성 편의 개선' },
    { value: 'DESIGN', displayName: '디자인 개선 건의' },
    { value: 'NEW_UTIL', displayName: '기능 건의' },
    { value: 'BUG', displayName: '버그 제보' },
    { value: 'ETC', displayName: '기타' },
  ],

  // The server knows these too; the app has no use for them yet.
  SESSION_DURATION_MS: 300_000,
  CREDIT_VALUE: 1,
  homeResearchVoteRatio: 4,
  homeLandingGuideDestination: { noticeId: aboutNoticeId },
  attendanceInduceText: '출석 체크하고 10크레딧 받아가세요!',
  CONTACT_EMAIL,
  STORE_URL: `${WEB_SITE_URL}/products`,
  STORE_FIRST_URLs: [] as string[],
  HOME_LANDING_NOTICES: [
    { title: '신규 유저신가요?', noticeId: aboutNoticeId },
    { title: '프로젝트(설문,인터뷰) 진행 가이드', noticeId: projectGuideNoticeId },
    { title: '커뮤니티 활동 가이드', noticeId: communityGuideNoticeId },
  ],
}

export type ServiceConstants = typeof serviceConstants & {
  /** Only the server sends these two, and only while they apply. */
  CAUTION_MODAL?: CautionModalContent
  studentEvents?: StudentEvent[]
}

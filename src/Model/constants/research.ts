import { formServices } from '@/Model/constants/formServices'
import { engagementScript, studentVerificationScript } from '@/Model/constants/pageScripts'
import { projectFormConstants } from '@/Model/constants/projectForm'
import {
  emailFields,
  pushTokenFields,
  specialWelcomeConditions,
  specialWelcomeProject,
  welcomeProjects,
} from '@/Model/constants/welcomeProjects'
import type { UploadMethod } from '@/Model/enumerations'
import { RESOURCE_ENDPOINT_PREFIX, STUDENT_VERIFICATION_FORM_URL, WEB_CLIENT_URL } from '@/Model/settings'

/** Higher comes first; a method that is missing counts as 0. */
type MethodPriority = Partial<Record<UploadMethod, number>>

const listPriority: MethodPriority = {
  PAYMENT: 5,
  MANUAL_REWARD: 4,
  PAYMENT_PUBLISH: 3,
  PARTNER_EXCLUSIVE: 2,
  ZERO_REWARD: 1,
}
const selectorPriority: MethodPriority = {
  PAYMENT: 5,
  MANUAL_REWARD: 4,
  PAYMENT_PUBLISH: 3,
  ZERO_REWARD: 2,
  PARTNER_EXCLUSIVE: 1,
}

/** What the platform tunes about projects. Amounts are credits. */
export const researchConstants = {
  ...projectFormConstants,

  RESEARCH_UPLOAD_PAGE_URL: `${WEB_CLIENT_URL}/projects/register`,
  RESEARCH_ESTIMATION_INQUIRE_PAGE_URL: `${WEB_CLIENT_URL}/quote-inquiry`,
  RESEARCH_EDIT_PAGE_URL: `${WEB_CLIENT_URL}/projects/register`,

  WELCOME_RESEARCH_IDS: welcomeProjects.map(({ researchId }) => researchId),
  WELCOME_PROJECT_INFOS: welcomeProjects,
  SPECIAL_WELCOME_RESEARCH_ID: specialWelcomeProject.researchId,
  /** `index` counts from 0: the project in the sequence after which the special one is offered. */
  SPECIAL_WELCOME_RESEARCH_CONDITIONS: { index: 2, conditions: specialWelcomeConditions },
  SPECIAL_WELCOME_PROJECT_INFO: {
    projectInfo: specialWelcomeProject,
    advancedConditions: specialWelcomeConditions.map(condition => ({
      ...condition,
      requiredUpdateDate: '1900-01-01T08:04:15.128Z',
      strict: true,
    })),
  },
  SHOW_HOME_LANDING_WELCOME_PROJECT_MODAL: false,
  EMAIL_FIELD_IDS: emailFields,
  FCM_FIELD_IDS: pushTokenFields,

  RESEARCH_PULLUP_CREDIT: 200,

  UPLOAD_METHOD_PRIORITY: listPriority,
  UPLOAD_METHOD_SELECT_PRIORITY: selectorPriority,

  /** Advertisements among the projects: one every so many rows. */
  OFFERWALL_OPTIONS: { SHOW_OFFERWALL_AT_FIRST: false, OFFERWALL_EXPOSURE_GAP: 5 },

  STUDENT_VERIFICATION_FORM_URL,
  STUDENT_VERIFICATION_FORM_DETECT_JS: studentVerificationScript,

  RESEARCH_TITLE_HIDING_TEXT: '일정한 조건을 충족한 톨바너만 참여할 수 있는 프로젝트예요!',
  INDUCE_ZERO_REWARD_TO_PAYMENT_TEXT: '결제하고 더 빠르게 참여자 모으기',
  RESEARCH_TARGET_HIDING_TEXT: '특수 타겟',
  RESEARCH_CONTENT_HIDING_TEXT: '스크리닝 질문에 답변해주세요!',
  UNAVAILABLE_RESEARCH_BUTTON_TEXT: '참여자 모집이 완료된 프로젝트입니다',
  GOAL_ACHIEVED_RESEARCH_BUTTON_TEXT: '참여자 모집이 완료된 프로젝트입니다',
  NO_PARTICIPATABLE_RESEARCH_TEXT: '프로젝트를 공유하거나 재모집 알림 신청을 해보세요.',

  DEFAULT_RESEARCH_SHARE_IMAGE: `${RESOURCE_ENDPOINT_PREFIX}/share/research.png`,
  GIFT_RESEARCH_SHARE_IMAGE: `${RESOURCE_ENDPOINT_PREFIX}/share/gift.png`,
  FLOWER_RESEARCH_SHARE_IMAGE: `${RESOURCE_ENDPOINT_PREFIX}/share/flower.png`,
  LETTER_RESEARCH_SHARE_IMAGE: `${RESOURCE_ENDPOINT_PREFIX}/share/letter.png`,
  DELIVERY_RESEARCH_SHARE_IMAGE: `${RESOURCE_ENDPOINT_PREFIX}/share/delivery.png`,

  /** Examples of targets: the rarer the people, the higher the factor on the price. */
  multiplierSamples: [
    { content: '외식 경험이 있는 (발현율 50% 이상)', multiplier: 1 },
    { content: '1인 가구 (발현율 33%)', multiplier: 2 },
    { content: 'ChatGPT 를 사용한 경험이 있는 (발현율 20%)', multiplier: 3 },
    { content: '강아지를 키우고 있는 반려인 (발현율 10%)', multiplier: 4 },
    { content: '서울에 거주하는 (발현율 10%)', multiplier: 4 },
  ],

  BASE_INJECTED_JS: engagementScript,
  forms: formServices,

  // The server knows these too; the app has no use for them yet.
  STUDENT_BASIC_RESEARCH_DISCOUNT: 6000,
  ADDITIONAL_CREDIT_DISCOUNT: 2000,
  ADDITIONAL_CREDIT_DISCOUNT_THRESHOLD: 10000,
  ZERO_REWARD_UPLOAD_CREDIT: 100,
  allowCreditUpload: true,
  creditUnallowedMessage:
    '* 크레딧을 이용한 등록은 학(원)생만 가능합니다.\n학생이신 경우, 마이페이지에서 <학생 인증>을 진행해주세요.',
  researchCategories: [
    { value: 'STARTUP', displayName: '스타트업' },
    { value: 'MARKETING', displayName: '마케팅' },
    { value: 'ACADEMIC', displayName: '학술' },
  ],
  estimatedTimeSettableResearchTypes: ['SURVEY', 'UIUX', 'ETC'],
  pincruxTypes: [] as string[],
}

export type ResearchConstants = typeof researchConstants

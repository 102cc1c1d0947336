/*
 * Puts together one settings object for votes, projects, users, links and the operators' accounts.
 * sampleConstants is given the current time instead of reading a clock, and both events are laid
 * around it: each began 7 days earlier, and they end 21 and 30 days later, so they are running at
 * whatever moment is passed in. The category list and the names of credit movements are built once
 * on import, while links and dates are made anew at each call. The welcome ids and the welcome
 * projects come from the same list and therefore can't drift apart; takeWelcomeAnswers looks
 * projects up under these names in world.constants.
 */
import type { AppConstants } from '@/Model/constants/appConstants'
import { userConstants } from '@/Model/constants/user'
import {
  specialWelcomeConditions,
  specialWelcomeProject,
  welcomeProjects,
} from '@/Model/constants/welcomeProjects'
import { DAY } from '@/Model/durations'
import type { VoteCategory } from '@/Model/vote'
import { here } from '../http/here'
import { questionAbout } from './forms'

/**
 * The order sets the priority, which sampleConstants works out as length minus index: with eight
 * entries 고민 상담 gets 8, 그린라이트 7 and 19금 1. A new entry therefore raises the priority of all those
 * above it by one. The type picks only the fields that differ between categories; hidden and
 * uploadable are the same for all and are added after the spread. Both texts are used as keys
 * elsewhere: the sample votes name a category by its value, and the topics in
 * server/rules/suggestions.ts match by label, so renaming either one means changing it there too.
 */
const categories: Pick<VoteCategory, 'value' | 'label' | 'topCategory' | 'description' | 'anonymous'>[] = [
  {
    value: 'COUNSELING',
    label: '고민 상담',
    topCategory: 'LIFE_STYLE',
    description: '혼자 정하기 어려운 일',
  },
  { value: 'GREEN_LIGHT', label: '그린라이트', topCategory: 'LIFE_STYLE', anonymous: true },
  { value: 'BALANCE', label: '밸런스 게임', topCategory: 'LIFE_STYLE', description: '둘 중 하나만 고르기' },
  { value: 'OFFICE', label: '직장인', topCategory: 'JOB', description: '회사에서 생긴 일' },
  { value: 'UNIV_STUDENT', label: '대학생', topCategory: 'JOB', description: '강의실과 캠퍼스 이야기' },
  { value: 'FOOD', label: '음식', topCategory: 'CULTURE', description: '오늘 뭐 먹지' },
  { value: 'SHOPPING', label: '쇼핑', topCategory: 'CULTURE', description: '살까 말까' },
  { value: 'ADULT', label: '19금', topCategory: 'LIFE_STYLE', anonymous: true },
]

/** Names for the movements that the app's own list leaves out. */
const creditHistoryTypes = [
  ...userConstants.creditHistoryTypes,
  { value: 'PARTICIPATE_RESEARCH', displayName: '프로젝트 참여' },
  { value: 'PARTICIPATE_DAILY_CONTENT', displayName: '오늘의 루틴' },
  { value: 'DAILY_VOTE_PARTICIPATION', displayName: '오늘의 루틴' },
  { value: 'RECORD_DAILY_EMOTION', displayName: '오늘의 루틴' },
  { value: 'RECORD_SLEEP_TIME', displayName: '오늘의 루틴' },
  { value: 'DAILY_ACCOMPLISHMENT_SEVEN_DAYS_IN_ROW', displayName: '오늘의 루틴' },
  { value: 'CERTIFICATE_FOR_FIRST_TIME', displayName: '본인인증' },
  { value: 'WIN_HOT_VOTE', displayName: 'HOT 투표' },
  { value: 'VOTE_MILESTONE_REWARD', displayName: '챌린지 투표' },
]

/** What the platform tells every app at its start, on top of the app's own defaults. */
export const sampleConstants = (now: Date): AppConstants => ({
  vote: {
    VOTE_CATEGORIES_V2: categories.map((category, index) => ({
      ...category,
      priority: categories.length - index,
      hidden: false,
      uploadable: true,
    })),
    onGoingEvent: {
      name: '황금 밸런스',
      uploadCredit: 100,
      participationThreshold: 100,
      startAt: new Date(now.getTime() - 7 * DAY).toISOString(),
      endAt: new Date(now.getTime() + 21 * DAY).toISOString(),
    },
  },
  research: {
    RESEARCH_UPLOAD_PAGE_URL: here('/web-client/projects/register'),
    RESEARCH_EDIT_PAGE_URL: here('/web-client/projects/register'),
    RESEARCH_ESTIMATION_INQUIRE_PAGE_URL: here('/web-client/quote-inquiry'),
    STUDENT_VERIFICATION_FORM_URL: here('/web/forms/student-verification'),
    WELCOME_RESEARCH_IDS: welcomeProjects.map(({ researchId }) => researchId),
    WELCOME_PROJECT_INFOS: welcomeProjects,
    SPECIAL_WELCOME_RESEARCH_ID: specialWelcomeProject.researchId,
    SPECIAL_WELCOME_PROJECT_INFO: {
      projectInfo: specialWelcomeProject,
      advancedConditions: specialWelcomeConditions.map(condition => ({
        ...condition,
        requiredUpdateDate: '1900-01-01T00:00:00.000Z',
        strict: true,
        question: questionAbout(condition.key),
      })),
    },
  },
  user: { creditHistoryTypes },
  service: {
    SERVICE_STATUS: { available: true, title: '', content: '' },
    WEB_SERVICE_URL: here('/web'),
    WEBVIEW_STORE_URL: here('/web-client/store'),
    PARTNER_URL: here('/web/partnersInApp'),
    SERVICE_TERMS: here('/web/terms/service'),
    PRIVACY_TERMS: here('/web/terms/privacy'),
    KAKAO_CHAT_URL: here('/web/chat'),
    NEW_USER_GUIDE_URL: here('/web/guide/new-user'),
    PROJECT_GUIDE_URL: here('/web/guide/project'),
    COMMUNITY_GUIDE_URL: here('/web/guide/community'),
    MYPAGE_ABOUT_TOLVANE_URL: here('/web/guide/user'),
    CONTACT_POINTS: [{ title: '제휴 / 프로젝트 기획 문의', url: here('/web/quote-inquiry') }],
    studentEvents: [
      {
        name: '새 학기 응원 이벤트',
        startAt: new Date(now.getTime() - 7 * DAY).toISOString(),
        endAt: new Date(now.getTime() + 30 * DAY).toISOString(),
        destination: { noticeId: 'notice-student-event' },
      },
    ],
  },
  operation: {
    FORTUNE_TELLING_SUBMISSION_SITE: here('/web/forms/fortune-telling'),
    MULTI_ACCOUNT_TABLE: [
      {
        email: 'operator@tolvane.example',
        accounts: [
          { email: 'owl@tolvane.example', nickname: '톨바부엉', description: '공지와 안내' },
          { email: 'member@tolvane.example', nickname: '아침산책', description: '커뮤니티 활동' },
        ],
      },
    ],
  },
})

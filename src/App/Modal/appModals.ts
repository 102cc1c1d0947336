/*
 * Maps the types of the app-wide modal to the component that each one draws and to the ground
 * behind it. An entry's `load` imports its module on demand and resolves to the named component.
 * The map is partial, so whoever looks a type up must be ready to find no entry. Entries whose
 * ground is 'NONE' carry no name here, while the others do.
 */
import type { ScreenModalEntry } from '@/Component/Modal'
import type { AppModalType } from '@/Store/appStore'

/** Only the card's own controls close it. */
const insistent = { allowIgnore: false }

/** What each type of the app-wide modal draws. Its code is loaded when it is first wanted. */
export const appModals: Partial<Record<AppModalType, ScreenModalEntry>> = {
  COMPLETE_CERTIFICATE: {
    // `then` picks the component out of the imported module, because these modules are read by
    // named export. Renaming a component means changing its entry as well.
    load: () => import('./CompleteCertificateModal').then(code => code.CompleteCertificateModal),
    ground: 'NONE',
  },
  CHECK_SEVEN_DAY_ACCOMPLISHMENT_CREDIT: {
    load: () =>
      import('./CheckDailyAccomplishmentCreditPopup').then(code => code.CheckDailyAccomplishmentCreditPopup),
    ground: 'NONE',
  },
  DAILY_CONTENT_SETTING: {
    load: () => import('./DailyContentSettingCreateModal').then(code => code.DailyContentSettingCreateModal),
    ground: 'NONE',
  },
  INDUCE_DAILY_CONTENT: {
    load: () => import('./InduceDailyContentModal').then(code => code.InduceDailyContentModal),
    ground: 'NONE',
  },
  INDUCE_DAILY_FORTUNE_AFTER_SIGNUP: {
    load: () =>
      import('./InduceDailyFortuneAfterSignupModal').then(code => code.InduceDailyFortuneAfterSignupModal),
    ground: 'NONE',
  },
  INDUCE_VOTE_UPLOAD: {
    load: () => import('./InduceVoteUploadModal').then(code => code.InduceVoteUploadModal),
    ground: 'NONE',
  },
  PERSONAL_ALARM_SETTING: {
    load: () => import('./AppPersonalAlarmSettingModal').then(code => code.AppPersonalAlarmSettingModal),
    ground: 'NONE',
  },
  REMIND_PERMISSION: {
    // Once mounted, this modal notes on the device that it has been seen.
    load: () => import('./RequireRemindPermissionModal').then(code => code.RequireRemindPermissionModal),
    ground: 'NONE',
  },
  REQUIRE_LOGIN: {
    // Reads its type from the `requireLogin` props. For 'RESEARCH_PARTICIPATE' the way out also
    // goes back one screen.
    load: () => import('./RequireLoginModal').then(code => code.RequireLoginModal),
    ground: 'NONE',
  },
  REQUIRE_CERTIFICATE: {
    load: () => import('./RequireCertificateModal').then(code => code.RequireCertificateModal),
    ground: 'NONE',
  },
  REQUIRE_SLEEP_TIME: {
    load: () => import('./RequireSleepTimeModal').then(code => code.RequireSleepTimeModal),
    ground: 'NONE',
  },
  TODAY_WELCOME_PROJECT: {
    // Can draw nothing even when it is the current type: it returns null without a project or
    // after taking part.
    load: () => import('./TodayWelcomeProjectModal').then(code => code.TodayWelcomeProjectModal),
    ground: 'NONE',
  },

  EVENT: {
    name: '이벤트',
    load: () => import('./AppEventModal').then(code => code.AppEventModal),
    ground: insistent,
  },
  CAUTION: {
    name: '안내',
    load: () => import('./AppCautionModal').then(code => code.AppCautionModal),
  },
  NOTIFICATION: {
    name: '알림',
    load: () => import('./AppNotificationModal').then(code => code.AppNotificationModal),
    ground: insistent,
  },
  INDUCE_UPDATE: {
    name: '업데이트 안내',
    load: () => import('./InduceUpdateModal').then(code => code.InduceUpdateModal),
  },
  SHARE: {
    name: '공유하기',
    // In React Native's default column this moves the card to the lower edge.
    load: () => import('./AppShareModal').then(code => code.AppShareModal),
    ground: { style: { justifyContent: 'flex-end' } },
  },
  USER_REPORT: {
    name: '사용자 신고',
    // Needs `reportUser` in the modal props; without it the card opens, but its button sends
    // nothing.
    load: () => import('./UserReportModal').then(code => code.UserReportModal),
  },
  INDUCE_LOGIN_BY_VOTE_CREDIT: {
    name: '로그인 안내',
    // Names need not be unique: this entry and the next share one.
    load: () => import('./InduceLoginByVoteCreditModal').then(code => code.InduceLoginByVoteCreditModal),
  },
  INDUCE_LOGIN_BY_DAILY_EMOTION: {
    name: '로그인 안내',
    load: () => import('./InduceLoginByDailyEmotionModal').then(code => code.InduceLoginByDailyEmotionModal),
  },
  INSUFFICIENT_PARTICIPANTS: {
    name: '참여자 수 부족',
    load: () =>
      import('./AppInsufParticipantsForStatModal').then(code => code.AppInsufParticipantsForStatModal),
  },
  CONFIRM_PAY_CREDIT_FOR_VOTE_RESULT: {
    name: '투표 결과 조회',
    load: () =>
      import('./ConfirmPayCreditForVoteResultModal').then(code => code.ConfirmPayCreditForVoteResultModal),
  },
  PAY_CREDIT_FOR_VOTE_STATISTICS: {
    name: '투표 통계 조회',
    // Needs `payCreditForVoteStat` in the modal props; without it the card opens, but paying ends
    // at once.
    load: () =>
      import('./PayCreditForVoteStatisticsModal').then(code => code.PayCreditForVoteStatisticsModal),
  },
}

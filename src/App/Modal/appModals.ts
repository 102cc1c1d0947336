import type { ComponentProps, ReactNode } from 'react'
import type { BlackBackgroundModal } from '@/Component/Modal'
import type { AppModalType } from '@/Store/appStore'

export interface AppModalEntry {
  load: () => Promise<() => ReactNode>
  /** How the host's dark ground holds the card. Left out by what brings a window of its own. */
  ground?: Pick<ComponentProps<typeof BlackBackgroundModal>, 'allowIgnore' | 'style'>
}

const centred: AppModalEntry['ground'] = {}
/** Only the card's own controls close it. */
const insistent: AppModalEntry['ground'] = { allowIgnore: false }

/** What each type of the app-wide modal draws. Its code is loaded when it is first wanted. */
export const appModals: Partial<Record<AppModalType, AppModalEntry>> = {
  COMPLETE_CERTIFICATE: {
    load: () => import('./CompleteCertificateModal').then(code => code.CompleteCertificateModal),
  },
  CHECK_SEVEN_DAY_ACCOMPLISHMENT_CREDIT: {
    load: () =>
      import('./CheckDailyAccomplishmentCreditPopup').then(code => code.CheckDailyAccomplishmentCreditPopup),
  },
  DAILY_CONTENT_SETTING: {
    load: () => import('./DailyContentSettingCreateModal').then(code => code.DailyContentSettingCreateModal),
  },
  INDUCE_DAILY_CONTENT: {
    load: () => import('./InduceDailyContentModal').then(code => code.InduceDailyContentModal),
  },
  INDUCE_DAILY_FORTUNE_AFTER_SIGNUP: {
    load: () =>
      import('./InduceDailyFortuneAfterSignupModal').then(code => code.InduceDailyFortuneAfterSignupModal),
  },
  INDUCE_VOTE_UPLOAD: {
    load: () => import('./InduceVoteUploadModal').then(code => code.InduceVoteUploadModal),
  },
  PERSONAL_ALARM_SETTING: {
    load: () => import('./AppPersonalAlarmSettingModal').then(code => code.AppPersonalAlarmSettingModal),
  },
  REMIND_PERMISSION: {
    load: () => import('./RequireRemindPermissionModal').then(code => code.RequireRemindPermissionModal),
  },
  REQUIRE_LOGIN: { load: () => import('./RequireLoginModal').then(code => code.RequireLoginModal) },
  REQUIRE_CERTIFICATE: {
    load: () => import('./RequireCertificateModal').then(code => code.RequireCertificateModal),
  },
  REQUIRE_SLEEP_TIME: {
    load: () => import('./RequireSleepTimeModal').then(code => code.RequireSleepTimeModal),
  },
  TODAY_WELCOME_PROJECT: {
    load: () => import('./TodayWelcomeProjectModal').then(code => code.TodayWelcomeProjectModal),
  },

  EVENT: { load: () => import('./AppEventModal').then(code => code.AppEventModal), ground: insistent },
  CAUTION: { load: () => import('./AppCautionModal').then(code => code.AppCautionModal), ground: centred },
  NOTIFICATION: {
    load: () => import('./AppNotificationModal').then(code => code.AppNotificationModal),
    ground: insistent,
  },
  INDUCE_UPDATE: {
    load: () => import('./InduceUpdateModal').then(code => code.InduceUpdateModal),
    ground: centred,
  },
  SHARE: {
    load: () => import('./AppShareModal').then(code => code.AppShareModal),
    ground: { style: { justifyContent: 'flex-end' } },
  },
  USER_REPORT: {
    load: () => import('./UserReportModal').then(code => code.UserReportModal),
    ground: centred,
  },
  INDUCE_LOGIN_BY_VOTE_CREDIT: {
    load: () => import('./InduceLoginByVoteCreditModal').then(code => code.InduceLoginByVoteCreditModal),
    ground: centred,
  },
  INDUCE_LOGIN_BY_DAILY_EMOTION: {
    load: () => import('./InduceLoginByDailyEmotionModal').then(code => code.InduceLoginByDailyEmotionModal),
    ground: centred,
  },
  INSUFFICIENT_PARTICIPANTS: {
    load: () =>
      import('./AppInsufParticipantsForStatModal').then(code => code.AppInsufParticipantsForStatModal),
    ground: centred,
  },
  CONFIRM_PAY_CREDIT_FOR_VOTE_RESULT: {
    load: () =>
      import('./ConfirmPayCreditForVoteResultModal').then(code => code.ConfirmPayCreditForVoteResultModal),
    ground: centred,
  },
  PAY_CREDIT_FOR_VOTE_STATISTICS: {
    load: () =>
      import('./PayCreditForVoteStatisticsModal').then(code => code.PayCreditForVoteStatisticsModal),
    ground: centred,
  },
}

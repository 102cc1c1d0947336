import type { ScreenEntries } from '../screenEntry'

export const mypageRoutes: ScreenEntries<
  | 'MypageNotificationScreen'
  | 'MypageNotificationDetailScreen'
  | 'MypageNoticeScreen'
  | 'MypageNoticeDetailScreen'
  | 'MypageSettingScreen'
  | 'MypageSettingAlarmScreen'
  | 'MypageSettingNicknameChangeScreen'
  | 'MypageSettingPasswordChangeScreen'
  | 'MypageCouponScreen'
  | 'MypagePartnerCreditHistoryScreen'
  | 'MypageCreditHistoryScreen'
  | 'MypageCreditSendScreen'
  | 'MypageErroredParticipationScreen'
  | 'MypageCommerceOrderListScreen'
  | 'MypageCommerceOrderDetailScreen'
  | 'MypageInquireScreen'
  | 'MypageParticipatedResearchScreen'
  | 'MypageParticipatedVoteScreen'
  | 'MypagePartnerFunctionScreen'
  | 'MypageTolvaneInfoScreen'
  | 'MypageResignScreen'
  | 'MypageScrappedScreen'
  | 'MypageStudentFunctionScreen'
  | 'MypageStudentRegistrationScreen'
  | 'MypageUploadedScreen'
> = {
  MypageNotificationScreen: {},
  MypageNotificationDetailScreen: { needs: ['notification'] },
  MypageNoticeScreen: {},
  MypageNoticeDetailScreen: { needs: ['notice', 'noticeId'] },
  MypageSettingScreen: {},
  MypageSettingAlarmScreen: {},
  MypageSettingNicknameChangeScreen: {},
  MypageSettingPasswordChangeScreen: {},
  MypageCouponScreen: {},
  MypagePartnerCreditHistoryScreen: { needs: ['partner'] },
  MypageCreditHistoryScreen: {},
  MypageCreditSendScreen: {},
  MypageErroredParticipationScreen: {},
  MypageCommerceOrderListScreen: {},
  MypageCommerceOrderDetailScreen: { needs: ['order'] },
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
}

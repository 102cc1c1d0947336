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
  MypageCouponScreen: {
    load: async () => (await import('@/Screen/Mypage/Coupon/MypageCouponScreen')).MypageCouponScreen,
  },
  MypagePartnerCreditHistoryScreen: {
    needs: ['partner'],
    load: async () =>
      (await import('@/Screen/Mypage/PartnerCreditHistory/MypagePartnerCreditHistoryScreen'))
        .MypagePartnerCreditHistoryScreen,
  },
  MypageCreditHistoryScreen: {
    load: async () =>
      (await import('@/Screen/Mypage/CreditHistory/MypageCreditHistoryScreen')).MypageCreditHistoryScreen,
    loadHeader: async () =>
      (await import('@/Screen/Mypage/CreditHistory/MypageCreditHistoryScreenHeader'))
        .MypageCreditHistoryScreenHeader,
  },
  MypageCreditSendScreen: {
    load: async () =>
      (await import('@/Screen/Mypage/CreditSend/MypageCreditSendScreen')).MypageCreditSendScreen,
  },
  MypageErroredParticipationScreen: {},
  MypageCommerceOrderListScreen: {},
  MypageCommerceOrderDetailScreen: { needs: ['order'] },
  MypageInquireScreen: {},
  MypageParticipatedResearchScreen: {},
  MypageParticipatedVoteScreen: {},
  MypagePartnerFunctionScreen: {
    load: async () =>
      (await import('@/Screen/Mypage/PartnerFunction/MypagePartnerFunctionScreen'))
        .MypagePartnerFunctionScreen,
  },
  MypageTolvaneInfoScreen: {},
  MypageResignScreen: {},
  MypageScrappedScreen: {},
  MypageStudentFunctionScreen: {
    load: async () =>
      (await import('@/Screen/Mypage/StudentFunction/MypageStudentFunctionScreen'))
        .MypageStudentFunctionScreen,
  },
  MypageStudentRegistrationScreen: {
    load: async () =>
      (await import('@/Screen/Mypage/StudentRegistration/MypageStudentRegistrationScreen'))
        .MypageStudentRegistrationScreen,
    loadHeader: async () =>
      (await import('@/Screen/Mypage/StudentRegistration/MypageStudentRegistrationScreenHeader'))
        .MypageStudentRegistrationScreenHeader,
  },
  MypageUploadedScreen: {},
}

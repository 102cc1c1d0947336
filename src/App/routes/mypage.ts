/*
 * Maps the member's own pages to functions that import them on demand. Each entry has a module to
 * itself, so opening one page doesn't ask for the others listed here. `load` waits for the module
 * and picks the screen out by its exported name, which is the same as the entry's key and the
 * file's name. Some entries also list names under `needs`, which is plain data here.
 */
import type { StackEntries } from '../screenEntry'

/**
 * `satisfies` checks the entries against `StackEntries` but keeps the inferred type, so the exact
 * screen names stay known to whoever uses this object.
 */
export const mypageRoutes = {
  MypageNotificationScreen: {
    // The path is written out in full because a bundler has to find it when it builds; it can't be
    // put together from the key at run time.
    load: async () =>
      (await import('@/Screen/Mypage/Notification/MypageNotificationScreen')).MypageNotificationScreen,
  },
  MypageNotificationDetailScreen: {
    needs: ['notification'],
    // A second call gets the same module, and so the same component: React doesn't take it for
    // another screen and lose its state.
    load: async () =>
      (await import('@/Screen/Mypage/Notification/MypageNotificationDetailScreen'))
        .MypageNotificationDetailScreen,
  },
  MypageNoticeScreen: {
    load: async () => (await import('@/Screen/Mypage/Notice/MypageNoticeScreen')).MypageNoticeScreen,
  },
  MypageNoticeDetailScreen: {
    needs: ['notice', 'noticeId'],
    // The one entry here that lists two names under `needs`.
    load: async () =>
      (await import('@/Screen/Mypage/Notice/MypageNoticeDetailScreen')).MypageNoticeDetailScreen,
  },
  MypageSettingScreen: {
    load: async () => (await import('@/Screen/Mypage/Setting/MypageSettingScreen')).MypageSettingScreen,
  },
  MypageSettingAlarmScreen: {
    load: async () =>
      (await import('@/Screen/Mypage/Setting/MypageSettingAlarmScreen')).MypageSettingAlarmScreen,
  },
  MypageSettingNicknameChangeScreen: {
    load: async () =>
      (await import('@/Screen/Mypage/Setting/MypageSettingNicknameChangeScreen'))
        .MypageSettingNicknameChangeScreen,
  },
  MypageSettingPasswordChangeScreen: {
    load: async () =>
      (await import('@/Screen/Mypage/Setting/MypageSettingPasswordChangeScreen'))
        .MypageSettingPasswordChangeScreen,
  },
  MypageCouponScreen: {
    load: async () => (await import('@/Screen/Mypage/Coupon/MypageCouponScreen')).MypageCouponScreen,
  },
  MypagePartnerCreditHistoryScreen: {
    needs: ['partner'],
    // Not to be mixed up with `MypageCreditHistoryScreen` below: the two have separate modules,
    // and only this one lists a need.
    load: async () =>
      (await import('@/Screen/Mypage/PartnerCreditHistory/MypagePartnerCreditHistoryScreen'))
        .MypagePartnerCreditHistoryScreen,
  },
  MypageCreditHistoryScreen: {
    load: async () =>
      (await import('@/Screen/Mypage/CreditHistory/MypageCreditHistoryScreen')).MypageCreditHistoryScreen,
  },
  MypageCreditSendScreen: {
    load: async () =>
      (await import('@/Screen/Mypage/CreditSend/MypageCreditSendScreen')).MypageCreditSendScreen,
  },
  MypageErroredParticipationScreen: {
    load: async () =>
      (await import('@/Screen/Mypage/ErroredParticipation/MypageErroredParticipationScreen'))
        .MypageErroredParticipationScreen,
  },
  MypageCommerceOrderListScreen: {
    load: async () =>
      (await import('@/Screen/Mypage/CommerceOrder/MypageCommerceOrderListScreen'))
        .MypageCommerceOrderListScreen,
  },
  MypageCommerceOrderDetailScreen: {
    needs: ['order'],
    // The list of orders above opens without any need, while a single order lists `order`.
    load: async () =>
      (await import('@/Screen/Mypage/CommerceOrder/MypageCommerceOrderDetailScreen'))
        .MypageCommerceOrderDetailScreen,
  },
  MypageInquireScreen: {
    load: async () => (await import('@/Screen/Mypage/Inquire/MypageInquireScreen')).MypageInquireScreen,
  },
  MypageParticipatedResearchScreen: {
    // This and the vote screen share a folder but not a module, so each is fetched by itself.
    load: async () =>
      (await import('@/Screen/Mypage/Participated/MypageParticipatedResearchScreen'))
        .MypageParticipatedResearchScreen,
  },
  MypageParticipatedVoteScreen: {
    load: async () =>
      (await import('@/Screen/Mypage/Participated/MypageParticipatedVoteScreen'))
        .MypageParticipatedVoteScreen,
  },
  MypagePartnerFunctionScreen: {
    load: async () =>
      (await import('@/Screen/Mypage/PartnerFunction/MypagePartnerFunctionScreen'))
        .MypagePartnerFunctionScreen,
  },
  MypageTolvaneInfoScreen: {
    load: async () =>
      (await import('@/Screen/Mypage/TolvaneInfo/MypageTolvaneInfoScreen')).MypageTolvaneInfoScreen,
  },
  MypageResignScreen: {
    load: async () => (await import('@/Screen/Mypage/Resign/MypageResignScreen')).MypageResignScreen,
  },
  MypageScrappedScreen: {
    load: async () => (await import('@/Screen/Mypage/Scrapped/MypageScrappedScreen')).MypageScrappedScreen,
  },
  MypageStudentFunctionScreen: {
    load: async () =>
      (await import('@/Screen/Mypage/StudentFunction/MypageStudentFunctionScreen'))
        .MypageStudentFunctionScreen,
  },
  MypageStudentRegistrationScreen: {
    load: async () =>
      (await import('@/Screen/Mypage/StudentRegistration/MypageStudentRegistrationScreen'))
        .MypageStudentRegistrationScreen,
  },
  MypageUploadedScreen: {
    // As with the others, a failed import isn't caught here: the promise rejects, and whoever
    // called `load` has to deal with it.
    load: async () => (await import('@/Screen/Mypage/Uploaded/MypageUploadedScreen')).MypageUploadedScreen,
  },
} satisfies StackEntries

/** What the platform tunes about accounts. */
export const userConstants = {
  /** `key` names a switch of the member's notification setting. */
  CUSTOM_ALARMS: [
    {
      key: 'researchRecommend',
      title: '프로젝트 추천',
      subTitle: '참여 가능한 프로젝트 등록 시 알림',
    },
    { key: 'dailyFortuneRemind', title: '오늘의 운세', subTitle: '매일 오전 오늘의 운세 알림 받기' },
    { key: 'voteRecommend', title: 'HOT투표', subTitle: 'HOT 투표에 당선된 재밌는 글 알림' },
    { key: 'dailyEmotionRemind', title: '오늘의 감정', subTitle: '매일 밤 감정 일기 리마인드 알림' },
  ],

  creditHistoryTypes: [
    { value: 'SIGNUP_EVENT', displayName: '회원가입 이벤트' },
    { value: 'RESEARCH_PARTICIPATE', displayName: '프로젝트 참여' },
    { value: 'DELETED_RESEARCH_PARTICIPATE', displayName: '삭제된 프로젝트 참여' },
    { value: 'UPLOAD_RESEARCH', displayName: '프로젝트 업로드' },
    { value: 'REFUND_RESEARCH_UPLOAD_CREDIT', displayName: '프로젝트 업로드 크레딧 환불' },
    { value: 'EDIT_RESEARCH', displayName: '프로젝트 수정' },
    { value: 'PULLUP_RESEARCH', displayName: '프로젝트 끌올' },
    { value: 'WIN_RESEARCH_EXTRA_CREDIT', displayName: '프로젝트 추가 증정 크레딧 당첨' },
    { value: 'CREDIT_COMPENSATION', displayName: '프로젝트 크레딧 차액 보상' },
    { value: 'INQUIRE_VOTE_STAT', displayName: '투표 결과 통계 조회' },
    { value: 'PRODUCT_EXCHANGE', displayName: '크레딧을 통한 경품 교환' },
    { value: 'PARTICIPATE_EVENT', displayName: '이벤트 참여' },
    { value: 'MIGRATE', displayName: 'Mirvol 사용자 기존 크레딧 이관' },
    { value: 'ETC', displayName: '기타' },
    { value: 'PARTNER_CREDIT_DEPOSIT', displayName: '파트너 공용 통장 입금' },
    { value: 'PARTNER_CREDIT_WITHDRAW', displayName: '파트너 공용 통장 출금' },
  ],
  /** What counts as earnings. The words differ from those of `creditHistoryTypes`, and are meant to. */
  INCOME_CREDIT_HISTORY_TYPES: [
    'PARTICIPATE_RESEARCH',
    'PARTICIPATE_DAILY_CONTENT',
    'DAILY_VOTE_PARTICIPATION',
    'RECORD_DAILY_EMOTION',
    'RECORD_SLEEP_TIME',
    'DAILY_ACCOMPLISHMENT_SEVEN_DAYS_IN_ROW',
    'CREDIT_PUNISHMENT',
    'CERTIFICATE_FOR_FIRST_TIME',
    'WIN_HOT_VOTE',
    'VOTE_MILESTONE_REWARD',
    'CREDIT_COMPENSATION',
  ],

  // After each of these two lists the screens offer "기타" with a text of the member's own.
  USER_REPORT_OPTIONS: [
    '혐오감을 주는 콘텐츠 작성',
    '욕설/비하 발언',
    '불쾌감을 주는 닉네임',
    '게시글/댓글 도배',
  ],
  resignReasons: [
    '앱 이용이 어려워요',
    '이용 빈도가 낮아요',
    '고객 상담이 불만족스러워요',
    '앱이 더 이상 필요하지 않아요',
    '크레딧 구조가 불편해요',
    '기록을 삭제하고 싶어요',
    '오류가 많아요',
  ],

  // The server knows these too; the app has no use for them yet.
  giveCreditOnRecertificate: true,
  ALARM_SETTINGS: [] as { title: string; subTitle: string; key: string }[],
}

export type UserConstants = typeof userConstants

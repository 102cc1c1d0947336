export interface ProjectTypeInfo {
  /** Stands in a project's `type`. */
  value: string
  displayName: string
  buttonText: string
  /** Its group: "DATA_COLLECT", "PARTICIPANT_RECRUIT", "ETC" or "PINCRUX". */
  type: string
  uploadable?: boolean
  /** Offered in the project tab's filter. */
  selectable?: boolean
}

const projectTypes: ProjectTypeInfo[] = [
  {
    value: 'SURVEY',
    displayName: '설문조사',
    buttonText: '📝 설문조사',
    type: 'DATA_COLLECT',
    uploadable: true,
    selectable: true,
  },
  {
    value: 'UIUX',
    displayName: 'UI/UX 리서치',
    buttonText: '👁️\u200D🗨️ UI/UX 리서치',
    type: 'DATA_COLLECT',
    uploadable: true,
    selectable: true,
  },
  {
    value: 'ONLINE_EXPERIMENT',
    displayName: '온라인 실험',
    buttonText: '🌐 온라인 실험',
    type: 'DATA_COLLECT',
    uploadable: true,
    selectable: true,
  },
  {
    value: 'FILE_UPLOAD',
    displayName: '파일 업로드',
    buttonText: '🗂️ 파일 업로드',
    type: 'DATA_COLLECT',
    uploadable: true,
    selectable: true,
  },
  {
    value: 'CUSTOMER_DB',
    displayName: '고객 DB 수집',
    buttonText: '📀 고객 DB 수집',
    type: 'DATA_COLLECT',
    uploadable: true,
    selectable: true,
  },
  {
    value: 'DATA_ETC',
    displayName: '기타 데이터 수집',
    buttonText: '🎸 기타 데이터 수집',
    type: 'DATA_COLLECT',
    uploadable: true,
    selectable: false,
  },
  {
    value: 'INTERVIEW',
    displayName: '인터뷰/좌담회',
    buttonText: '🎤 인터뷰/좌담회',
    type: 'PARTICIPANT_RECRUIT',
    uploadable: true,
    selectable: true,
  },
  {
    value: 'EXPERIMENT',
    displayName: '실험/연구',
    buttonText: '🥼 실험/연구',
    type: 'PARTICIPANT_RECRUIT',
    uploadable: true,
    selectable: true,
  },
  {
    value: 'TESTER',
    displayName: '체험단/서포터즈',
    buttonText: '📦 체험단/서포터즈',
    type: 'PARTICIPANT_RECRUIT',
    uploadable: true,
    selectable: true,
  },
  {
    value: 'RECRUIT_ETC',
    displayName: '기타 참여자 모집',
    buttonText: '🎸 기타 참여자 모집',
    type: 'PARTICIPANT_RECRUIT',
    uploadable: true,
    selectable: false,
  },
  {
    value: 'ETC',
    displayName: '기타',
    buttonText: '🎸 기타',
    type: 'ETC',
    uploadable: false,
    selectable: true,
  },
  {
    value: 'PINCRUX',
    displayName: '외부 프로젝트',
    buttonText: '🫱🏻\u200D🫲🏻 외부 프로젝트',
    type: 'PINCRUX',
    uploadable: false,
    selectable: true,
  },
]

/** What authors choose from when they register a project, in the app and on the platform's page. Amounts are credits. */
export const projectFormConstants = {
  UPLOAD_ZERO_REWARD_RESEARCH_CREDIT: 100,
  MINIMUM_MANUAL_CREDIT: 200,
  /** The recommended reward for each minute of the estimated time. */
  ONE_MINUTE_MINIMUM_MANUAL_CREDIT: 100,

  RESEARCH_UPLOAD_METHOD_NAME: {
    PAYMENT: 'Pro',
    MANUAL_REWARD: 'Standard',
    PAYMENT_PUBLISH: 'Basic',
    ZERO_REWARD: 'Free',
    PARTNER_EXCLUSIVE: 'Partner',
  },
  /** Minutes. */
  researchEstimatedTimes: Array.from({ length: 60 }, (_, index) => ({
    value: index + 1,
    displayName: `${index + 1}`,
  })),
  researchPurposes: [
    { value: 'STARTUP', displayName: '비즈니스 창업' },
    { value: 'MARKETING', displayName: '비즈니스 마케팅' },
    { value: 'ACADEMIC', displayName: '학술' },
    { value: 'ETC', displayName: '기타' },
  ],
  PROJECT_TYPES: projectTypes,
  /** Not offered with the methods "PAYMENT" and "MANUAL_REWARD". */
  nonPayableResearchTypes: ['INTERVIEW', 'EXPERIMENT', 'TESTER'],
}

import { emotions } from '@/Model/constants/emotions'
import { fortuneTellingScript } from '@/Model/constants/pageScripts'
import { FORTUNE_TELLING_FORM_URL } from '@/Model/settings'

/** An operator who may comment as other accounts. */
export interface MultiAccountEntry {
  /** The operator's own account. */
  email: string
  accounts: { email: string; nickname: string; description: string }[]
}

/** What the platform tunes about the daily routine, the store and its operators' tools. */
export const operationConstants = {
  /** The steps of a delivery, in order. */
  SHIPPING_STATUSES: [
    { value: 'ORDERED', label: '주문 접수', status: '상품준비중', textColor: '#654CF0' },
    { value: 'ACCEPTED', label: '상품 준비', status: '배송준비중', textColor: '#654CF0' },
    { value: 'ONDELIVER', label: '배송 중', status: '배송 중', textColor: '#654CF0' },
    { value: 'COMPLETE', label: '배송 완료', status: '배송 완료', textColor: '#654CF0' },
  ],
  /** Weekdays on which exchanged products go out, 0 for Sunday. */
  PRODUCT_EXCHANGE_DAYS: [1, 3, 5],
  /** Who signed up before this time pays less for the first exchange. */
  STORE_DISCOUNT_SIGNUP_DEADLINE: '2025-02-13T15:00:00.000Z',

  DAILY_CONTENTS: [
    { value: 'SLEEP', label: '오늘의 리듬' },
    { value: 'FORTUNE', label: '오늘의 운세' },
    { value: 'VOTE', label: '오늘의 투표' },
    { value: 'EMOTION', label: '오늘의 감정' },
  ],
  /** The fewest minutes from getting up to going to bed. */
  MIN_WAKE_SLEEP_TERM: 240,
  DAILY_CONTENT_CREDIT: 10,
  EMOTIONS: emotions,
  /** The first row whose `hour` is still to come holds the question of the moment. */
  EMOTION_ASK_TEXTS: [
    { hour: 7, text: '오늘은 어떤 하루였나요?' },
    { hour: 10, text: '하루를 시작하는 오늘의 기분은?' },
    { hour: 18, text: '어떤 하루를 보내고 있나요?' },
    { hour: 24, text: '오늘은 어떤 하루였나요?' },
  ],

  FORTUNE_TELLING_SUBMISSION_SITE: FORTUNE_TELLING_FORM_URL,
  FORTUNE_TELLING_SITE_JS: fortuneTellingScript,
  FORTUNE_TELLING_SUBMISSION_COMPLETE_TEXT:
    '사주풀이 신청이 완료되었어요.\n신청하신 날짜에 맞춰 연락 드릴게요!',

  MULTI_ACCOUNT_TABLE: [] as MultiAccountEntry[],

  // The server knows these too; the app has no use for them yet.
  DAILY_EMOTION_CREDIT: 10,
  TOLVENA_LIST_NOTICE_ID: '65c000000000000000000004',
  NEW_USER_2_DAYS_CREDIT: 50,
}

export type OperationConstants = typeof operationConstants

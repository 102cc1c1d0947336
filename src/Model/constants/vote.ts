import { RESOURCE_ENDPOINT_PREFIX } from '@/Model/settings'
import type { VoteCategory } from '@/Model/vote'

const shareImage = `${RESOURCE_ENDPOINT_PREFIX}/share/vote.png`

/** What the platform tunes about the community. Amounts are credits. */
export const voteConstants = {
  HOT_VOTE_CREDIT: 300,
  VOTE_STAT_TICKET_CREDIT: 100,
  DAILY_VOTE_PARTICIPATION_CREDIT: 10,
  SHOW_VOTE_RESULT_CREDIT: 100,
  UPLOAD_COMMENT_CHOICE_VOTE_CREDIT: 100,
  UPLOAD_ANONYMOUS_VOTE_CREDIT: 100,
  CHALLENGE_VOTE_UPLOAD_CREDIT: 100,

  onGoingEvent: {
    name: '황금 밸런스',
    uploadCredit: 100,
    participationThreshold: 100,
    startAt: '2023-12-15T04:00:00.000Z',
    endAt: '2023-12-30T15:00:00.000Z',
  },
  TRENDING_HOT_VOTE_TITLE: '지금 떠오르는',
  /** Bytes, for all pictures of a vote together. */
  maxVoteImageSize: 16 * 1024 * 1024,
  defaultShareImageUrl: shareImage,
  challengeVoteImageUrl: shareImage,
  /** The fewest participants for which statistics exist. */
  participantsNumForStat: 16,

  VOTE_TOP_CATEGORIES: [
    { value: 'LIFE_STYLE', label: '일상' },
    { value: 'JOB', label: '직업' },
    { value: 'CULTURE', label: '소비 (산업)' },
  ],
  /** Only the server knows the categories. */
  VOTE_CATEGORIES_V2: [] as VoteCategory[],
  /** After these the screens offer "기타" with a text of the member's own. */
  VOTE_COMMENT_REPORT_OPTIONS: ['폭력적인 내용', '성적 수치심을 유발하는 내용'],

  // The server knows these too; the app has no use for them yet.
  UPLOAD_VOTE_ON_OTHER_GROUP_CREDIT: 100,
  NOT_COMMENT_TARGET_TEXT: '댓글 작성 대상이 아닙니다',
  SHOW_HOT_VOTE_BY_DEFAULT: false,
  maxVoteContentImageSize: 0,
  maxVoteOptionImageSize: 0,
  defaultOptionImageUrl: '',
  VOTE_CATEGORY_PRIORITY: { GREEN_LIGHT: 5, FEMALE: 4, COUNSELING: 3, TWENTY: 2, UNIV_STUDENT: 1 },
  VOTE_REPORT_OPTIONS: [] as string[],
}

export type VoteConstants = typeof voteConstants

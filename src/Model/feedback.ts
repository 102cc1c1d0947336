/*
 * Describes feedback records and the stages they can be in, and supplies three examples of them.
 * The status type is derived from the constant, so a new stage is added in one place.
 */
import { enumeration } from '@/Model/enumerations'

export const FeedbackStatus = enumeration('REVIEW', 'WAITING', 'PROGRESS', 'DONE')
export type FeedbackStatus = keyof typeof FeedbackStatus

/** What a member wrote to the operators, and their answer. */
export interface Feedback {
  _id: string
  userId: string
  title: string
  content: string
  status: FeedbackStatus
  /**
   * An ISO 8601 string rather than a `Date`, as in the samples' '2023-07-08T09:00:00.000Z', which
   * is UTC.
   */
  createdAt: string
  createdAppVersion: string
  /** Empty until answered. */
  adminComment: string
}

/**
 * Covers 'REVIEW', 'PROGRESS' and 'DONE'; no sample is 'WAITING'.
 */
export const sampleFeedbacks: Feedback[] = [
  {
    _id: '1',
    userId: '1',
    title: '다크 모드를 지원해 주세요',
    content: '밤에 볼 때 화면이 너무 밝아요.',
    status: 'REVIEW',
    createdAt: '2023-07-08T09:00:00.000Z',
    createdAppVersion: '1.3.5',
    adminComment: '',
  },
  {
    _id: '2',
    userId: '2',
    title: '프로젝트를 검색하고 싶어요',
    content: '제목으로 찾을 수 있으면 좋겠어요.',
    status: 'PROGRESS',
    createdAt: '2023-07-08T09:00:00.000Z',
    createdAppVersion: '1.3.5',
    adminComment: '',
  },
  {
    _id: '3',
    userId: '3',
    title: '글자가 작아요',
    content: '댓글 글자를 조금 더 크게 해 주세요.',
    status: 'DONE',
    createdAt: '2023-07-08T09:00:00.000Z',
    createdAppVersion: '1.3.5',
    adminComment: '댓글 글자 크기를 키웠습니다. 의견 감사합니다!',
  },
]

/** What the pieces of a vote's own screen know of each other. Each context lives and leaves with its screen. */
import type { FlashListRef } from '@shopify/flash-list'
import type { RefObject } from 'react'
import type { TextInput } from 'react-native'
import type { VoteParticipationResult } from '@/Component/Vote/useVoteStatusButton'
import type { ModalState } from '@/Helper/modalState'
import type { Pages } from '@/Helper/pages'
import type { MultiAccountEntry } from '@/Model/constants/operation'
import type { Vote, VoteComment, VoteCommentReaction } from '@/Model/vote'

export type VoteDetailModalType =
  | 'ALREADY_DELETED'
  | 'SHARE'
  | 'UNSCRAP'
  | 'CONTENT_IMAGE'
  | 'OPTION_IMAGE'
  | 'INSUF_PARTICIPANTS_FOR_STAT'
  | 'CLOSE'
  | 'DELETE'
  | 'CLOSE_COMMENT_CHOOSE'
  | 'CHOOSE_COMMENT'
  | 'REPORT_COMMENT'
  | 'REPORT'
  | 'REPORT_SUCCEED'
  | 'MULTI_ACCOUNT'
  | 'CREDIT_EVENT'
  | 'CHALLENGE_RESULT'

/** Where a picture viewer opens. */
export interface VoteDetailModalProps {
  contentImageIndex?: number
  optionImageIndex?: number
}

export interface VoteDetail extends ModalState<VoteDetailModalType, VoteDetailModalProps> {
  voteId: string
  /** Shifts the colours of who writes anonymously: nobody is known by them, here or from one visit to the next. */
  randomizeOffset: number

  loading: boolean
  /** The last try to load the vote has failed. */
  failed: boolean
  scrapping: boolean
  /** The advertisement's page is opening. */
  participating: boolean
  /** Blank until the vote is there. */
  voteDetail: Vote
  selectedOptionIndexes: number[]
  /** Results as percentages, else as head counts. */
  showResultByRatio: boolean

  /** Gives nothing when the vote is gone or can't be loaded. */
  getRecentVote: () => Promise<Vote | undefined>
  /** Shows what becomes of the vote elsewhere, such as on a card where it is still being cast; gives the end of it. */
  followVote: () => () => void
  setVoteDetail: (vote: Vote) => void
  setParticipating: (participating: boolean) => void
  setSelectedOptionIndexes: (indexes: number[]) => void
  toggleShowResultOnRatio: () => void
  viewVote: () => void
  /** Whether the vote has changed. */
  toggleVoteScrap: () => Promise<boolean>
  onParticipateVoteEnd: (result: VoteParticipationResult) => void
}

/** An account that an operator may seem to write as. */
export type CommentAccount = MultiAccountEntry['accounts'][number]

interface VoteCommentLike {
  comment: VoteComment
  type: 'LIKE'
  /** The member's like so far. */
  commentReactionId?: string
}

export interface VoteDetailComments {
  /** The comments of their own, oldest first, page by page. */
  comments: Pages<VoteComment>
  /** Written here, and in none of the pages yet: they stand last. */
  postedComments: VoteComment[]
  fixedComments: VoteComment[]
  replies: VoteComment[]
  /** The member's own. */
  commentReactions: VoteCommentReaction[]

  /** Lets the next page in, which has come but would push a new comment out of sight. */
  showNextPage?: () => void

  commentUploading: boolean
  commentInput: string
  commentAnonymous: boolean
  /** The comment that is being answered or chosen. */
  targetComment?: VoteComment
  reportTargetComment?: VoteComment
  multiAccount?: CommentAccount

  commentListRef: RefObject<FlashListRef<VoteComment> | null>
  commentInputRef: RefObject<TextInput | null>

  /** Loads the first page in place of all comments. */
  getComments: () => Promise<void>
  getNewerComments: () => Promise<void>
  /** Another member finds their own likes, but not what the one before had written; gives the end of it. */
  followMember: () => () => void
  /**
   * Until the switch is pressed, it is on where the vote is anonymous, and where the member has spoken anonymously: below such
   * words their name would tell whose they are.
   */
  setCommentState: (vote: Vote) => void
  setCommentInput: (text: string) => void
  toggleCommentAnonymous: () => void
  setTargetComment: (comment?: VoteComment) => void
  setReportTargetComment: (comment: VoteComment) => void
  setMultiAccount: (account?: CommentAccount) => void
  uploadComment: () => Promise<void>
  onPressCommentInput: () => void
  onPressAddComment: (comment: VoteComment) => void
  onPressChooseComment: (comment: VoteComment) => void
  onPressReportComment: (comment: VoteComment) => void
  reportComment: (report: { reason: string }) => Promise<boolean>
  toggleVoteCommentReaction: (like: VoteCommentLike) => Promise<void>
}

export interface VoteDetailAuthor {
  /** One of the actions below is at work; presses on any of them do nothing meanwhile. */
  inProgress: boolean
  /** For a card that asks the server itself: drawn anew, it still knows of its question. */
  run: (action: () => Promise<unknown>) => Promise<void>
  deleteVote: () => Promise<boolean>
  closeVote: () => Promise<void>
  /** Whoever won a challenge gets the credit with it. */
  confirmChallengeResult: (result: { won: boolean }) => Promise<void>
}

export interface VoteDetailReport {
  voteReportOptions: string[]
  /** One at most. */
  selectedReportOptionIndexes: number[]
  reporting: boolean
  onPressReportOption: (index: number) => void
  reportVote: (ownWords: string) => Promise<void>
}

import type { AdvancedCondition, BasicConditions } from '@/Model/conditions'
import type { CTAButton, DestinationButton } from '@/Model/destination'
import type { UserType } from '@/Model/enumerations'

/** A community vote. Times are ISO texts, and a record with an empty `_id` is a default. */
export interface Vote {
  _id: string
  authorId: string
  author?: { nickname?: string }
  anonymous: boolean
  title: string
  /** Shown instead of `title` when not empty. */
  displayingTitle?: string
  /** A value of the constant `VOTE_CATEGORIES_V2`. */
  category: string
  content: string
  /** An option is known by its position. */
  options: VoteOptionEntry[]
  allowMultiChoice: boolean

  /** Who may take part and see results. */
  conditions?: BasicConditions
  /** A screened vote may say so itself, beside its `conditions`. */
  useGenderScreening?: boolean
  useAgeScreening?: boolean
  /** Only members who meet `conditions` may comment. */
  applyScreeningOnComment: boolean
  allowNonMemberComment?: boolean
  /** Comments show their writer's gender and age group. */
  revealDemoInfo?: boolean
  /** The author may choose a comment, and has chosen one. */
  supportCommentChoice?: boolean
  commentChosen?: boolean

  createdAt: string
  /** The paging cursor of the home feed. */
  pulledupAt: string
  deadline?: string

  viewsNum: number
  scrapsNum: number
  commentsNum: number
  participantsNum: number
  /** Members' votes for each option. */
  result: number[]
  nonMemberParticipantsNum: number
  /** Visitors' votes for each option. */
  nonMemeberResult: number[]
  /** Participants by gender and age group, such as "MALE-TEEN". */
  genderAgeStatistics?: Record<string, number>

  closed: boolean
  hidden: boolean
  deleted: boolean
  blocked: boolean

  challenge?: boolean
  /** The author has seen how the challenge ended. */
  challengeResultChecked?: boolean
  beenHot?: boolean
  /** The paging cursor of the hot feed. */
  beenHotAt?: string

  isAdvertisement: boolean
  /** An advertisement's page, reward and limit of participants. */
  outerLink: string
  credit?: number
  goalParticipants?: number

  imageUrls?: string[]
  preContentImageUrls?: string[]
  hideThumbnail?: boolean
  arrangeImgInVertical?: boolean
  imageCarouselHeight?: number
  shareImageUrl?: string
  embeddedYoutubeUrl?: string
  creditEvent?: { modalImageUrl: string; modalButton: DestinationButton }
  CTAButtonAfterParticipation?: CTAButton
}

export interface VoteOptionEntry {
  content: string
  imageUrl?: string
}

export const emptyVoteOption: VoteOptionEntry = { content: '' }

export const BlankVote: Vote = {
  _id: '',
  authorId: '',
  anonymous: false,
  title: '',
  category: '',
  content: '',
  options: [{ ...emptyVoteOption }, { ...emptyVoteOption }],
  allowMultiChoice: false,
  applyScreeningOnComment: false,
  createdAt: '',
  pulledupAt: '',
  viewsNum: 0,
  scrapsNum: 0,
  participantsNum: 0,
  result: [0, 0],
  nonMemberParticipantsNum: 0,
  nonMemeberResult: [0, 0],
  commentsNum: 0,
  closed: false,
  hidden: false,
  deleted: false,
  blocked: false,
  isAdvertisement: false,
  outerLink: '',
}

/** One category of the community, as the server's constants list it. */
export interface VoteCategory {
  /** Stands in a vote's `category`. */
  value: string
  label: string
  description?: string
  /** The `value` of its group in `VOTE_TOP_CATEGORIES`. */
  topCategory: string
  /** Higher comes first. */
  priority: number
  /** Comes before all others. */
  fixed?: boolean
  backgroundColor?: string
  textColor?: string
  hidden?: boolean
  uploadable?: boolean
  /** Votes in it are anonymous by themselves. */
  anonymous?: boolean
  advancedConditions?: AdvancedCondition[]
}

export interface VoteParticipation {
  _id: string
  voteId: string
  selectedOptionIndexes: number[]
  createdAt: string
  /** It counted as the day's routine vote. */
  firstParticipationOfDay?: boolean
}

export interface VoteParticipationRequest {
  vote: Vote
  selectedOptionIndexes: number[]
  /** Called before any list changes, like `onVoteDeleted`. */
  onSuccess?: () => void
  onVoteDeleted?: () => void
  /** This vote completed the day's routine. */
  onDailyAccomplishment?: () => void
  /** Cast from the daily routine, which needs no invitation to itself. */
  participateOnDailyContent?: boolean
  /** Whether the member still sees where they voted: an invitation opens nowhere else. */
  isStillOnTop?: () => boolean
}

export interface VoteView {
  voteId: string
}
export interface VoteScrap {
  voteId: string
}
/** Bought access to a vote's statistics. */
export interface VoteStatTicket {
  voteId: string
}

/** A comment, or a reply when it has a `parentCommentId`. Replies are one level deep. */
export interface VoteComment {
  _id: string
  voteId: string
  authorId: string
  author?: { nickname?: string; userType?: UserType }
  parentCommentId?: string
  content: string
  anonymous?: boolean
  createdAt: string
  likeNum?: number
  /** Pinned by the operators. */
  fixed?: boolean
  /** Chosen by the vote's author. */
  chosen?: boolean
  deleted?: boolean
  blocked?: boolean
  /** What the writer voted for. */
  selectedOptionIndexes?: number[]
  /** Texts of the server, which may know more values than the app. */
  gender?: string
  ageGroup?: string
  /** Only comments have it, replies don't. */
  replies?: VoteComment[]
  /** On a new comment: it earned credit. */
  creditReceived?: boolean
}

export interface VoteCommentReaction {
  _id: string
  commentId: string
  /** "LIKE" is the only one. */
  type: string
}

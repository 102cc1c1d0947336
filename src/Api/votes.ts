import { getPushToken } from '@/Helper/pushToken'
import type { AgeGroup, Gender } from '@/Model/enumerations'
import type { CreditHistory } from '@/Model/user'
import type {
  Vote,
  VoteComment,
  VoteCommentReaction,
  VoteParticipation,
  VoteScrap,
  VoteStatTicket,
  VoteView,
} from '@/Model/vote'
import {
  accepted,
  type Find,
  filled,
  forMember,
  having,
  havingOrError,
  inPassing,
  listed,
  orDeleted,
  orServerError,
  quiet,
  reported,
  reportedCommand,
  unlessFound,
} from './answer'
import { client, getUrlQueryString, path } from './client'
import type { FindMovement } from './users'

interface Updated {
  updatedVote: Vote
}

// Lists. A page is empty behind the last one; its cursor belongs to the last vote of the page before.

interface HotVotes {
  hotVotes: Vote[]
  trendingVote?: Vote
}

export const axiosBootstrapVoteData = () =>
  quiet(
    having(
      client.get<HotVotes & { homeVotes: Vote[]; votes: Vote[]; fixedVotes: Vote[] }>('votes/bootstrap'),
      'hotVotes[]',
      'homeVotes[]',
      'votes[]',
      'fixedVotes[]',
    ),
  )

/** Without a category, votes of all of them. */
export const axiosGetVotes = (query: { category?: string; voteId?: string }) =>
  reported(listed(client.get<Vote[]>(`v1/votes${getUrlQueryString(query)}`)), '투표를 불러오지 못했습니다')

export const axiosGetHotVotes = (query: { beenHotAt?: string }) =>
  reported(
    having(client.get<HotVotes>(`votes/hot${getUrlQueryString(query)}`), 'hotVotes[]'),
    'HOT 투표를 불러오지 못했습니다',
  )

/** `voteId` is the last one of the page before. */
export const axiosGetOlderUploadedVotes = (voteId: string) =>
  reported(
    forMember(listed(client.get<Vote[]>(`votes/uploaded/older${getUrlQueryString({ voteId })}`))),
    '투표를 불러오지 못했습니다',
  )

/** At most 20 ids a call. */
export const axiosGetMypageVotes = (voteIds: string[]) =>
  quiet(forMember(listed(client.post<Vote[]>('votes/mypage', { voteIds }))))

// One vote

const getVote = (voteId: string) => orDeleted(having(client.get<Vote>(path`votes/${voteId}`), '_id'))

export const axiosGetVoteById = (voteId: string) => reported(getVote(voteId), '투표를 불러오지 못했습니다')

/** Brings a vote up to date in passing: null without a word when it can't be had. */
export const axiosFindVote = (voteId: string) => quiet(getVote(voteId))

export const axiosViewVote = (voteId: string) =>
  quiet(forMember(having(client.patch<VoteView>('votes/view', { voteId }), 'voteId')))

export const axiosScrapVote = (voteId: string) =>
  reported(
    having(
      client.patch<Updated & { newVoteScrap: VoteScrap }>('votes/scrap', { voteId }),
      'updatedVote',
      'newVoteScrap',
    ),
    '투표 스크랩이 정상적으로 처리되지 못했습니다',
  )

export const axiosUnscrapVote = (voteId: string) =>
  reported(
    having(client.patch<Vote>('votes/unscrap', { voteId }), '_id'),
    '투표 스크랩 취소가 정상적으로 처리되지 못했습니다',
  )

// Participation and results

interface Choice {
  voteId: string
  /** The positions of the chosen options. */
  selectedOptionIndexes: number[]
}

interface Participated extends Updated {
  newVoteParticipation: VoteParticipation
}

/** `newCreditHistory` is there when the vote earned credit. */
type MemberParticipated = Participated & { newCreditHistory?: CreditHistory }

export const axiosParticipateVote = (
  choice: Choice & { gender?: Gender; birthday?: string },
  find: Find<MemberParticipated>,
) =>
  reported(
    unlessFound(
      orDeleted(
        having(
          client.post<MemberParticipated>('votes/participate', choice),
          'updatedVote',
          'newVoteParticipation',
        ),
      ),
      find,
    ),
    '투표 참여에 실패했습니다',
  )

type VisitorParticipated = Updated & { newVoteNonMemberParticipation: VoteParticipation }

export const axiosNonMemberParticipateVote = (
  choice: Choice & { fcmToken: string },
  find: Find<VisitorParticipated>,
) =>
  reported(
    unlessFound(
      orDeleted(
        having(
          client.post<VisitorParticipated>('votes/participate/public', choice),
          'updatedVote',
          'newVoteNonMemberParticipation',
        ),
      ),
      find,
    ),
    '투표 참여에 실패했습니다',
  )

interface VoteViewer {
  voteId: string
  gender?: Gender
  ageGroup?: AgeGroup
}

export const axiosParticipateAdvertisementVote = (viewer: VoteViewer) =>
  reported(
    forMember(
      orDeleted(
        having(
          client.post<Participated>('votes/advertisement/participate', viewer),
          'updatedVote',
          'newVoteParticipation',
        ),
      ),
    ),
    '리워드 광고 참여에 실패했습니다',
  )

type ResultShown = Pick<Participated, 'newVoteParticipation'>

/** Costs the member credits. */
export const axiosShowVoteResult = (viewer: VoteViewer, find: Find<ResultShown | CreditHistory>) =>
  reported(
    unlessFound(
      forMember(having(client.post<ResultShown>('votes/show-result', viewer), 'newVoteParticipation')),
      find,
    ),
  )

/** Costs the member credits. */
export const axiosIssueVoteStatTicket = (viewer: VoteViewer & { voteTitle: string }, find: FindMovement) =>
  reported(
    unlessFound(
      forMember(
        having(client.post<{ newVoteStatTicket: VoteStatTicket }>('votes/stat', viewer), 'newVoteStatTicket'),
      ),
      find,
    ),
    '투표 결과 통계 조회에 실패했습니다',
  )

/** One participant, as the statistics count them. */
export interface VoteStatParticipation {
  selectedOptionIndexes: number[]
  gender?: Gender
  ageGroup?: AgeGroup
}

export const axiosGetVoteParticipations = (voteId: string) =>
  quiet(listed(client.get<VoteStatParticipation[]>(`votes/participations${getUrlQueryString({ voteId })}`)))

/** The author has seen how the challenge ended. */
export const axiosCheckChallengeVoteResult = (voteId: string) =>
  quiet(accepted(client.patch('votes/challenge-result', { voteId })))

// The author

/** 16 MiB of pictures take their time on a phone's network. */
const withPictures = { timeout: 180_000 }

/** "SERVER_ERROR" comes without a word: the vote may be up all the same, which the caller finds out first. */
export const axiosUploadVoteWithImages = (form: FormData) =>
  reported(
    orServerError(having(client.post<{ newVote: Vote }>('v1/votes/images', form, withPictures), 'newVote')),
    '투표 업로드에 실패했습니다',
  )

interface AIVoteSuggestion {
  title: string
  content: string
  /** Base64 texts. */
  contentImages: string[]
  /** Labels, as is `selectedCategory`. */
  categories: string[]
  options: string[]
  selectedCategory: string
  /** Set when there is no suggestion. */
  error?: string
}

const noSuggestion: AIVoteSuggestion = {
  title: '',
  content: '',
  contentImages: [],
  categories: [],
  options: [],
  selectedCategory: '',
  error: 'API 호출 실패',
}

export const axiosGetAIVoteSuggest = async (draft: Omit<AIVoteSuggestion, 'error'>) =>
  (await reported(
    havingOrError(client.post<AIVoteSuggestion>('votes/ai-suggest', draft, withPictures), 'options[]'),
    'AI 추천에 실패했습니다',
  )) ?? noSuggestion

interface VoteEdit {
  voteId: string
  title: string
  content: string
  embeddedYoutubeUrl?: string
}

const editVote = (edit: VoteEdit) => having(client.patch<Updated>('v1/votes', edit), 'updatedVote')

export const axiosEditVote = (edit: VoteEdit) => reported(editVote(edit), '투표 수정에 실패했습니다')

/** For an edit that nobody has pressed a button for. */
export const axiosEditVoteQuietly = (edit: VoteEdit) => quiet(editVote(edit))

export const axiosCloseVote = (voteId: string, find: Find<Updated>) =>
  reported(
    unlessFound(having(client.patch<Vote>('votes/close', { voteId }), '_id'), find),
    '투표 마감에 실패했습니다',
  )

export const axiosDeleteVote = async (voteId: string, findGone: Find<true>) =>
  (await reported(
    unlessFound(accepted(client.delete(path`votes/${voteId}`)), findGone),
    '투표 삭제에 실패하였습니다',
  )) ?? false

// Comments

interface VoteComments {
  /** On the first page. */
  fixedComments?: VoteComment[]
  comments: VoteComment[]
  replies: VoteComment[]
  commentReactions: VoteCommentReaction[]
}

const getVoteComments = (voteId: string, query?: { commentId?: string }) =>
  filled(
    having(
      client.get<VoteComments>(`${path`v1/votes/${voteId}/comments`}${getUrlQueryString(query)}`),
      'comments[]',
    ),
    () => ({ replies: [], commentReactions: [] }),
  )

/** `commentId` is the last one of the page before. */
export const axiosGetVoteComments = (voteId: string, query?: { commentId?: string }) =>
  reported(getVoteComments(voteId, query), '댓글을 불러오지 못했습니다')

/** For a look in passing: each comment with its replies, null without a word when they can't be had. */
export const axiosLookAtVoteComments = async (voteId: string, query: { commentId?: string }) => {
  const page = await quiet(getVoteComments(voteId, query))
  return (
    page?.comments.map(comment => ({
      ...comment,
      replies: page.replies.filter(({ parentCommentId }) => parentCommentId === comment._id),
    })) ?? null
  )
}

interface NewVoteComment {
  voteId: string
  content: string
  anonymous: boolean
  /** The comment that it stands under; absent for a comment of its own. */
  parentCommentId?: string
  /** The comment or reply that it answers. */
  pushTargetCommentId?: string
  /** What the writer voted for. */
  selectedOptionIndexes?: number[]
  gender?: Gender
  birthday?: string
}

export const axiosUploadVoteComment = async (comment: NewVoteComment, find: Find<VoteComment>) => {
  const content = { ...comment, userCode: await getPushToken() }
  return reported(
    unlessFound(
      having(
        client.post<Updated & { newComment: VoteComment }>('v1/votes/comments', content),
        'updatedVote',
        'newComment',
      ),
      find,
    ),
    '투표 댓글 등록에 실패했습니다',
  )
}

interface VoteCommentReactionRequest {
  voteId: string
  commentId: string
  commentAuthorId: string
  type: 'LIKE'
}

/** Without `newVoteCommentReaction` the member's reaction was taken back. */
export const axiosToggleVoteCommentReaction = (reaction: VoteCommentReactionRequest) =>
  reported(
    having(
      client.post<{ updatedVoteComment: VoteComment; newVoteCommentReaction?: VoteCommentReaction }>(
        'votes/comment-reactions',
        reaction,
      ),
      'updatedVoteComment',
    ),
    '투표 댓글 반응 등록에 실패했습니다',
  )

const choosingFailureText = '댓글 채택에 실패했습니다'

export const axiosChooseVoteComment = (
  choice: { voteId: string; targetCommentAuthorId: string; targetCommentId: string },
  find: Find<Updated>,
) =>
  reported(
    unlessFound(having(client.patch<Updated>('votes/choose-comment', choice), 'updatedVote'), find),
    choosingFailureText,
  )

export const axiosChooseVoteReply = (
  choice: { voteId: string; targetReplyAuthorId: string; targetReplyId: string },
  find: Find<Updated>,
) =>
  reported(
    unlessFound(having(client.patch<Updated>('votes/choose-reply', choice), 'updatedVote'), find),
    choosingFailureText,
  )

export const axiosCloseCommentChoose = (voteId: string, find: Find<Updated>) =>
  reported(
    unlessFound(having(client.patch<Updated>('votes/close-comment-choose', { voteId }), 'updatedVote'), find),
    '오류가 발생했습니다. 잠시 후 다시 시도해 주세요.',
  )

// Reports

export const axiosReportVote = ({ voteId, reportContent }: { voteId: string; reportContent: string }) =>
  reportedCommand(
    client.post('votes/report', { voteId, content: reportContent }),
    '투표 신고가 정상적으로 처리되지 못했습니다',
  )

export const axiosReportVoteComment = (report: { commentId: string; reason: string }) =>
  reportedCommand(client.post('votes/report/comments', report), '댓글 신고가 정상적으로 처리되지 못했습니다')

// Counters of shares, and of visits that they bring

export const axiosShareVoteOnKakao = (voteId: string) =>
  inPassing(client.patch('votes/kakao-share', { voteId }))
export const axiosShareVoteOnDynamicLink = (voteId: string) =>
  inPassing(client.patch('votes/dynamic-link-share', { voteId }))
export const axiosCountupKakaoShareAccessToVote = (voteId: string) =>
  inPassing(client.patch('votes/kakao-share-access', { voteId }))
/** Nobody calls it: `axiosShareAccessContent` reports the visits that links bring. */
export const axiosCountupDynamicLinkAccessToVote = (voteId: string) =>
  inPassing(client.patch('votes/dynamic-link-access', { voteId }))

import { isAuthor } from '@/Helper/isAuthor'
import { ageGroupToName, genderToName } from '@/Helper/targetText'
import type { Vote, VoteComment } from '@/Model/vote'

export const DELETED_USER = '(삭제된 사용자)'
export const VOTE_AUTHOR = '글쓴이'
/** Names nobody: a name would tell who wrote the anonymous words that the same block hides. */
export const BLOCKED_USER = '차단한 사용자'

type Writing = Pick<VoteComment, 'author' | 'authorId' | 'anonymous'>
type Voting = Pick<Vote, 'authorId'> & Partial<Pick<Vote, 'anonymous'>>

/** Where the vote hides its author, so does each of their comments. */
export const isHiddenAuthor = ({ authorId }: Writing, vote: Voting) =>
  vote.anonymous === true && isAuthor(authorId, vote.authorId)

/** Where the vote shows its author, an anonymous comment mustn't. */
export const isCalledAuthor = (comment: Writing, vote: Voting) =>
  isAuthor(comment.authorId, vote.authorId) && (vote.anonymous === true || !comment.anonymous)

interface Reading {
  viewerId: string
  voteAuthorId: string
  voteAnonymous?: boolean
  writerBlocked?: boolean
}

/** Who wrote a comment, as the viewer knows them. */
export const getWriterName = (comment: Writing, reading: Reading) => {
  const { author, authorId } = comment
  const { viewerId, voteAuthorId, voteAnonymous, writerBlocked } = reading
  if (isAuthor(viewerId, authorId)) return '내 댓글'
  if (writerBlocked) return BLOCKED_USER
  if (author?.userType === 'ADMIN') return '운영팀'
  if (isCalledAuthor(comment, { authorId: voteAuthorId, anonymous: voteAnonymous })) return VOTE_AUTHOR
  return author ? (author.nickname ?? '') : DELETED_USER
}

/** Stands before the name on votes that show who comments. */
export const getDemographicLabel = ({ gender, ageGroup }: Pick<VoteComment, 'gender' | 'ageGroup'>) =>
  gender && ageGroup ? `${ageGroupToName(ageGroup)} ${genderToName(gender)}` : '미인증'

/** What the writer voted for: the first choice, and how many more there are. */
export const getWriterChoice = (
  { selectedOptionIndexes = [] }: Pick<VoteComment, 'selectedOptionIndexes'>,
  { options = [] }: Pick<Vote, 'options'>,
) => {
  const [first, ...more] = selectedOptionIndexes
  const content = options[first]?.content
  return content ? { content, more: more.length } : undefined
}

/** What stands in place of a comment that nobody, or not this viewer, is to read. */
export const getHiddenText = (
  { deleted, blocked }: Pick<VoteComment, 'deleted' | 'blocked'>,
  writerBlocked: boolean,
) => {
  if (deleted) return '(댓글 삭제됨)'
  if (blocked) return '(블락 처리된 댓글입니다)'
  if (writerBlocked) return '(차단한 사용자의 댓글입니다)'
}

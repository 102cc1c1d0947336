/*
 * Chooses the hint inside the comment input: whom an answer goes to or, without a target, whether
 * the comment would be the first.
 */
import {
  BLOCKED_USER,
  DELETED_USER,
  isCalledAuthor,
  VOTE_AUTHOR,
} from '@/Component/Vote/Comment/commentTexts'
import type { Vote, VoteComment } from '@/Model/vote'

type Answered = Pick<VoteComment, 'author' | 'authorId' | 'anonymous'>
type Voting = Pick<Vote, 'authorId'> & Partial<Pick<Vote, 'anonymous'>>

/** As on the comment's row, which may hide the name. */
const nameOf = (target: Answered, vote: Voting, isBlocked: boolean) => {
  // Blocking outranks the rest, so a blocked author of the vote is still named as blocked.
  if (isBlocked) return BLOCKED_USER
  return isCalledAuthor(target, vote) ? VOTE_AUTHOR : target.author?.nickname || DELETED_USER
}

/**
 * A missing commentsNum counts as 0 and invites the first comment.
 */
export const getCommentPlaceholder = (
  { commentsNum = 0, ...vote }: Voting & Pick<Vote, 'commentsNum'>,
  target?: Answered,
  isTargetBlocked = false,
) => {
  if (target) return `${nameOf(target, vote, isTargetBlocked)}님에게 답글 다는 중`
  return commentsNum === 0 ? '첫 댓글을 달아보세요!' : '댓글을 입력하세요'
}

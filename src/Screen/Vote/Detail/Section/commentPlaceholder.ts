import { DELETED_USER, isCalledAuthor, VOTE_AUTHOR } from '@/Component/Vote/Comment/commentTexts'
import type { Vote, VoteComment } from '@/Model/vote'

export const getCommentPlaceholder = (
  { commentsNum = 0, ...vote }: Pick<Vote, 'commentsNum' | 'authorId'> & Partial<Pick<Vote, 'anonymous'>>,
  target?: Pick<VoteComment, 'author' | 'authorId' | 'anonymous'>,
) => {
  if (target) {
    // As on the comment's row, which may hide the name.
    const name = isCalledAuthor(target, vote) ? VOTE_AUTHOR : target.author?.nickname || DELETED_USER
    return `${name}님에게 답글 다는 중`
  }
  return commentsNum === 0 ? '첫 댓글을 달아보세요!' : '댓글을 입력하세요'
}

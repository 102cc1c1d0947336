import { DELETED_USER, VOTE_AUTHOR } from '@/Component/Vote/Comment/commentTexts'
import { isAuthor } from '@/Helper/isAuthor'
import type { Vote, VoteComment } from '@/Model/vote'

export const getCommentPlaceholder = (
  { commentsNum = 0, authorId }: Pick<Vote, 'commentsNum' | 'authorId'>,
  target?: Pick<VoteComment, 'author' | 'authorId'>,
) => {
  if (target) {
    // The row doesn't tell the author's name either: the vote may be anonymous.
    const name = isAuthor(target.authorId, authorId) ? VOTE_AUTHOR : target.author?.nickname || DELETED_USER
    return `${name}님에게 답글 다는 중`
  }
  return commentsNum === 0 ? '첫 댓글을 달아보세요!' : '댓글을 입력하세요'
}

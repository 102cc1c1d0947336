import { DELETED_USER } from '@/Component/Vote/Comment/commentTexts'
import type { Vote, VoteComment } from '@/Model/vote'

export const getCommentPlaceholder = (
  { commentsNum }: Pick<Vote, 'commentsNum'>,
  target?: Pick<VoteComment, 'author'>,
) => {
  if (target) return `${target.author?.nickname || DELETED_USER}님에게 답글 다는 중`
  return commentsNum === 0 ? '첫 댓글을 달아보세요!' : '댓글을 입력하세요'
}

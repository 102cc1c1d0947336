import type { VoteDetailComments } from './voteDetail'

/** The rows of the comment list: pinned ones first, then each comment with its replies below it. */
export const sortComments = ({
  fixedComments,
  comments,
  replies,
}: Pick<VoteDetailComments, 'fixedComments' | 'comments' | 'replies'>) => [
  ...fixedComments,
  ...comments.flatMap(comment => [
    comment,
    ...replies.filter(({ parentCommentId }) => parentCommentId === comment._id),
  ]),
]

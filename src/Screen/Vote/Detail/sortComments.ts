import type { VoteDetailComments } from './voteDetail'

export const without = <Entry extends { _id: string }>(entries: Entry[], others: Entry[]) =>
  entries.filter(({ _id }) => !others.some(other => other._id === _id))

type Held = Pick<VoteDetailComments, 'fixedComments' | 'comments' | 'postedComments' | 'replies'>

/** The rows of the comment list: pinned ones first, then each comment with its replies below it. */
export const sortComments = ({ fixedComments, comments: { items }, postedComments, replies }: Held) => [
  ...fixedComments,
  ...[...items, ...without(postedComments, items)].flatMap(comment => [
    comment,
    ...replies.filter(({ parentCommentId }) => parentCommentId === comment._id),
  ]),
]

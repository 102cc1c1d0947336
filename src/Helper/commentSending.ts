import { DAY } from '@/Model/durations'
import { now } from './clock'

interface Comment {
  _id: string
  authorId: string
  /** A deleted one may have none. */
  content?: string
  createdAt?: string
}

/** A comment on its way, or an answer to one. */
interface Sending<Found extends Comment> {
  content: string
  /** The comment that it answers. */
  parentId?: string
  /** Empty for a visitor, who is known by the words alone. */
  authorId: string
  /** What stood here before it, answers included. */
  held: { _id: string }[]
  /** It can only stand behind this comment. */
  behind?: string
  /** Null: nobody answers. */
  getPage: (behind?: string) => Promise<(Found & { replies?: Found[] })[] | null>
}

type Sent<Found extends Comment> = Sending<Found> & { sentAt: number }

/** Null: it isn't there. */
type Finding<Found> = Found | null | 'NOBODY_KNOWS'

/** For the endpoint function. */
export interface SentOnce<Found> {
  /** Fails as long as an earlier try may have been taken. */
  untilClear: () => Promise<void>
  find: (isAnswered: boolean) => Promise<Finding<Found>>
}

/** Comments come oldest first, so that a new one stands behind all others; an answer comes with its comment. */
const findSent = async <Found extends Comment>(sent: Sent<Found>): Promise<Finding<Found>> => {
  const { content, parentId, authorId, held, sentAt, getPage } = sent
  const isSent = (comment: Found) =>
    held.every(({ _id }) => _id !== comment._id) &&
    comment.content?.trim() === content.trim() &&
    (!authorId || comment.authorId === authorId) &&
    // The same words may stand on a page that hasn't been here yet. A phone's clock can be hours off.
    !(Date.parse(comment.createdAt ?? '') < sentAt - DAY)

  let { behind } = sent
  for (;;) {
    const page = await getPage(behind)
    if (!page) return 'NOBODY_KNOWS'
    const parent = page.find(({ _id }) => _id === parentId)
    const found = (parentId ? parent?.replies : page)?.find(isSent)
    const last = page.at(-1)?._id
    if (found || parent || !last || last === behind) return found ?? null
    behind = last
  }
}

/**
 * Sends words once, though an answer can get lost: they are looked for before anybody hears of a failure, and before they are
 * sent again. A screen makes one, `const sendOnce = createCommentSending()`, then
 * `await sendOnce({ content, … }, once => axiosUpload…({ content }, once))`.
 */
export const createCommentSending = <Found extends Comment>() => {
  /** The last one without an answer, as it was first sent. */
  let unanswered: Sent<Found> | undefined

  const isUnanswered = ({ content, parentId, authorId }: Sending<Found>) =>
    unanswered?.content === content && unanswered.parentId === parentId && unanswered.authorId === authorId

  return async <Reply>(sending: Sending<Found>, send: (once: SentOnce<Found>) => Promise<Reply | null>) => {
    const earlier = isUnanswered(sending) ? unanswered : undefined
    const sent = earlier ?? { ...sending, sentAt: now().getTime() }
    let found: Finding<Found> = null
    const reply = await send({
      untilClear: async () => {
        if (earlier) found = await findSent(earlier)
        if (found) throw new Error('It may be there already')
      },
      find: async isAnswered => {
        if (isAnswered) return null
        unanswered = sent
        return found ?? findSent(sent)
      },
    })
    if (reply) unanswered = undefined
    return reply
  }
}

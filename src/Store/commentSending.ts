import { type Find, tellOpenResult } from '@/Api/answer'
import { now } from '@/Helper/clock'
import { hideBlackToast } from '@/Helper/toast'
import { DAY } from '@/Model/durations'
import { rememberMember } from './Member/rememberMember'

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

/**
 * Where comments come oldest first, a new one stands behind all others; elsewhere it is on the first page. An answer comes
 * with its comment.
 */
const findSent = async <Found extends Comment>(sent: Sent<Found>) => {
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
    if (found || parent) return found ?? null
    const last = page.at(-1)?._id
    if (!last || last === behind) break
    behind = last
  }
  if (!sent.behind) return null
  const firstPage = await getPage()
  return firstPage ? (firstPage.find(isSent) ?? null) : 'NOBODY_KNOWS'
}

/**
 * Sends words once, though an answer can get lost: they are looked for before anybody hears of a failure, and before they are
 * sent again. A screen makes one, `const sendOnce = createCommentSending()`, then
 * `await sendOnce({ content, … }, find => axiosUpload…({ content }, find))`. That gives the endpoint's reply, null after a
 * failure, or the comment as it was found.
 */
export const createCommentSending = <Found extends Comment>() => {
  /** The last one without an answer, as it was first sent. */
  let unanswered: Sent<Found> | undefined

  const isUnanswered = ({ content, parentId, authorId }: Sending<Found>) =>
    unanswered?.content === content && unanswered.parentId === parentId && unanswered.authorId === authorId

  return async <Reply>(sending: Sending<Found>, send: (find: Find<Found>) => Promise<Reply | null>) => {
    const isSameMember = rememberMember()
    hideBlackToast()
    const earlier = isUnanswered(sending) ? unanswered : undefined
    const found = earlier && (await findSent(earlier))
    if (!isSameMember()) return null
    if (found === 'NOBODY_KNOWS') {
      tellOpenResult()
      return null
    }
    const sent = earlier ?? { ...sending, sentAt: now().getTime() }
    const find: Find<Found> = async wasRefused => {
      if (wasRefused) return null
      unanswered = sent
      return findSent(sent)
    }
    const reply = found ?? (await send(find))
    if (reply) unanswered = undefined
    return reply
  }
}

import { client } from '@/Api/client'
import { axiosGetCreditHistoriesFirst, axiosRefreshCreditHistories, type FindMovement } from '@/Api/users'
import { hideBlackToast } from '@/Helper/toast'
import type { CreditHistory } from '@/Model/user'
import { rememberMember } from './rememberMember'

/** In milliseconds: the connection that lost the answer may need a while until somebody tells what became of it. */
export const lookingAfterwards = { timeout: 5_000, pause: 3_000, total: 20_000 }

/** Asks for the newest movements until somebody answers, and while the movement may still come, until it is there. */
const lookPatiently = async (
  findIn: (histories: CreditHistory[]) => CreditHistory | null,
  mayStillCome: boolean,
) => {
  const isSameMember = rememberMember()
  const { timeout, pause, total } = lookingAfterwards
  const end = performance.now() + total
  for (let left = total; left > 0 && isSameMember(); left = Math.ceil(end - performance.now())) {
    const page = await axiosRefreshCreditHistories({ timeout: Math.min(timeout, left) })
    const found = page && findIn(page.creditHistories)
    if (found || (page && !mayStillCome)) return found
    await new Promise(resolve => setTimeout(resolve, Math.min(pause, end - performance.now())))
  }
  return 'NOBODY_KNOWS'
}

/** Which of the member's movements it is: without a `type`, any in this direction. */
type Kind = Pick<CreditHistory, 'isIncome'> & Partial<Pick<CreditHistory, 'type'>>

/**
 * Moves the member's own credit once, though an answer can get lost. A screen makes one for each direction, and what it
 * remembers ends with the screen: `const spend = createCreditMovement({ isIncome: false })`, then
 * `await spend(amount, find => axiosSend…({ amount }, find))`. That gives the endpoint's reply, null after a failure, or
 * the history's entry of a movement that had no answer, perhaps of an amount that was sent earlier.
 */
export const createCreditMovement = ({ isIncome, type }: Kind) => {
  /** The amounts without an answer, each with what stood in the history before it was sent. */
  const unanswered = new Map<number, Set<string>>()

  const findIn = (histories: CreditHistory[]) => {
    const found = histories.find(
      entry =>
        Boolean(entry.isIncome) === isIncome &&
        (!type || entry.type === type) &&
        unanswered.get(Math.abs(entry.scale))?.has(entry._id) === false,
    )
    if (!found) return null
    // Some platforms give a spending a minus; screens print the amount.
    const scale = Math.abs(found.scale)
    unanswered.delete(scale)
    return { ...found, scale }
  }

  return async <Reply>(amount: number, send: (find: FindMovement) => Promise<Reply | null>) => {
    // Before the history is read, which takes its time.
    hideBlackToast()
    // Without it nobody could tell afterwards whether the credit has gone.
    const earlier = await axiosGetCreditHistoriesFirst()
    if (!earlier) return null
    const found = findIn(earlier.creditHistories)
    if (found) return found

    const before = unanswered.get(amount) ?? new Set(earlier.creditHistories.map(({ _id }) => _id))
    const sentAt = performance.now()
    const reply = await send(async wasRefused => {
      if (wasRefused) return null
      unanswered.set(amount, before)
      // The app gave up waiting, while a slow platform may still be at it. Timers can be a little early.
      const isGivenUp = performance.now() - sentAt > 0.95 * client.defaults.timeout
      return lookPatiently(findIn, isGivenUp)
    })
    if (reply) unanswered.delete(amount)
    return reply
  }
}

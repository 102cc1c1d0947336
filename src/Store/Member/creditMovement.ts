import { axiosGetCreditHistoriesFirst, axiosRefreshCreditHistories, type FindMovement } from '@/Api/users'
import type { CreditHistory } from '@/Model/user'

/**
 * Moves the member's own credit once, though an answer can get lost. A screen makes one for each direction, and what it
 * remembers ends with the screen: `const spend = createCreditMovement({ isIncome: false })`, then
 * `await spend(amount, find => axiosSend…({ amount }, find))`. That gives the endpoint's reply, null after a failure, or
 * `{ found }`: the history's entry of a movement that had no answer, perhaps of an amount that was sent earlier.
 */
export const createCreditMovement = ({ isIncome }: Pick<CreditHistory, 'isIncome'>) => {
  /** The amounts without an answer, each with what stood in the history before it was sent. */
  const unanswered = new Map<number, Set<string>>()

  const findIn = (histories: CreditHistory[] = []) => {
    const found = histories.find(
      entry => entry.isIncome === isIncome && unanswered.get(entry.scale)?.has(entry._id) === false,
    )
    if (found) unanswered.delete(found.scale)
    return found ?? null
  }

  return async <Reply>(amount: number, send: (find: FindMovement) => Promise<Reply | null>) => {
    // Without it nobody could tell afterwards whether the credit has gone.
    const earlier = await axiosGetCreditHistoriesFirst()
    if (!earlier) return null
    const found = findIn(earlier.creditHistories)
    if (found) return { found }

    const before = unanswered.get(amount) ?? new Set(earlier.creditHistories.map(({ _id }) => _id))
    const reply = await send(async isAnswered => {
      if (isAnswered) return null
      unanswered.set(amount, before)
      return findIn((await axiosRefreshCreditHistories())?.creditHistories)
    })
    if (reply) unanswered.delete(amount)
    return reply
  }
}

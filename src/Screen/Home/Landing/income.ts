/*
 * Adds up the member's credit for the last seven days and for the current month. The hook picks
 * the histories whose type counts as income, and the two sums expect that list.
 */
import { now } from '@/Helper/clock'
import { getUnifiedDateString } from '@/Helper/serviceDay'
import type { CreditHistory } from '@/Model/user'
import { creditHistoryRepo, dynamicUserConstantRepo } from '@/Store/repos'

const sum = (entries: CreditHistory[]) => entries.reduce((total, { scale = 0 }) => total + scale, 0)

export const getLastWeekIncome = (earnings: CreditHistory[]) => {
  // Going back past the first of a month rolls over: 3 March 2028 becomes 25 February.
  const weekAgo = now()
  weekAgo.setDate(weekAgo.getDate() - 7)
  // ISO texts in UTC sort in the order of time, so createdAt has to have this same form.
  const since = weekAgo.toISOString()
  return { lastWeekIncome: sum(earnings.filter(({ createdAt }) => createdAt > since)) }
}

/** A service day counts for the month in which it began. */
export const getThisMonthIncome = (earnings: CreditHistory[]) => {
  const monthOf = (time: Date) => getUnifiedDateString(time).slice(0, 'YYYY-MM'.length)
  const thisMonth = monthOf(now())
  return {
    thisMonthIncome: sum(earnings.filter(({ createdAt }) => monthOf(new Date(createdAt)) === thisMonth)),
  }
}

/** What the member earned, as far as the credit history is loaded. */
export const useEarnings = () => {
  const creditHistories = creditHistoryRepo.useState(state => state.creditHistories)
  const types = dynamicUserConstantRepo.useState(state => state.INCOME_CREDIT_HISTORY_TYPES)
  return creditHistories.filter(({ type }) => types.includes(type))
}

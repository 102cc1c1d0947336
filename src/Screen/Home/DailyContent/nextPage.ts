import type { DailyContentType } from '@/Model/operation'
import { findOpenSleepRecords, getDailyContentState, pickNextContent } from '@/Store/dailyContentState'
import { getParticipatableVotes } from '@/Store/Vote/voteEligibility'

/** Whether there is something to record on that page at this `minute` of the day. */
export const canRecord = (page: DailyContentType, minute: number) => {
  const { canGetUp, canGoToBed } = findOpenSleepRecords(minute)
  if (page === 'SLEEP') return canGetUp || canGoToBed
  return page !== 'VOTE' || getParticipatableVotes().participatableVotes.length > 0
}

/** The first other page on which something can be recorded at this `minute` of the day, going to bed last. */
export const findNextPage = (page: DailyContentType, minute: number) => {
  const { remainedContents } = getDailyContentState()
  const others = remainedContents.filter(content => content !== page && canRecord(content, minute))
  return pickNextContent(others, findOpenSleepRecords(minute).canGetUp)
}

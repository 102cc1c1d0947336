import type { DailyContentType } from '@/Model/operation'
import { getDailyContentState, pickNextContent } from '@/Store/dailyContentState'
import { useOperationStore } from '@/Store/operationStore'
import { getParticipatableVotes } from '@/Store/Vote/voteEligibility'
import { isNearBedtime } from './Sleep/sleepRules'

/** The first other page on which something can be recorded at this `minute` of the day, going to bed last. */
export const findNextPage = (page: DailyContentType, minute: number) => {
  const { remainedContents, participateTodayWakeup } = getDailyContentState()
  const { sleepTime } = useOperationStore.getState().dailyContentSetting ?? {}
  const canRecord = (content: DailyContentType) => {
    if (content === 'VOTE') return getParticipatableVotes().participatableVotes.length > 0
    if (content !== 'SLEEP' || !participateTodayWakeup) return true
    return sleepTime !== undefined && isNearBedtime(sleepTime, minute)
  }
  const others = remainedContents.filter(content => content !== page && canRecord(content))
  return pickNextContent(others, participateTodayWakeup)
}

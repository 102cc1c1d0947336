import { isOfToday } from '@/Helper/serviceDay'
import type { VoteParticipation } from '@/Model/vote'

/** The day's first vote: the one that says so, else the earliest. */
export const findVoteOfToday = (participations: VoteParticipation[]) => {
  const ofToday = participations
    .filter(({ createdAt }) => isOfToday(createdAt))
    .sort((one, other) => one.createdAt.localeCompare(other.createdAt))
  return ofToday.find(({ firstParticipationOfDay }) => firstParticipationOfDay) ?? ofToday[0]
}

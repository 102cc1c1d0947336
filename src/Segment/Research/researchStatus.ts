import { countParticipants, getResearchAuthorStatus } from '@/Helper/researchState'
import type { Research } from '@/Model/research'
import type { ResearchStanding } from './researchStanding'

/** What a card's status box says. */
export type ResearchStatus =
  | 'INDUCE_PAYMENT'
  | 'ON_INSPECTION'
  | 'NEED_MODIFICATION'
  | 'NEED_PAYMENT'
  | 'REGISTER_AGAIN'
  | 'CLOSED'
  | 'PARTICIPATED'
  | 'INVALID_PARTICIPATION'
  | 'NEED_CERTIFICATION'
  | 'COLLECTING'
  | 'COLLECT_MORE'
  | 'WAITING'
  | 'CAN_WAIT'
  | 'OTHER_ACTION'
  | 'NEED_LOGIN'
  | 'NOT_ELIGIBLE'

/** How much of its goal a project has reached, in whole percent. Without a goal it stays at 0. */
export const getResearchProgress = (research: Research) => {
  const { goalParticipants } = research
  const participants = countParticipants(research)
  if (typeof goalParticipants !== 'number' || participants === 0) return 0
  return Math.min(100, Math.floor((participants * 100) / goalParticipants))
}

/** The first rule that holds decides; without a status there is no box. */
export const getResearchStatus = (
  research: Research,
  standing: Pick<
    ResearchStanding,
    'author' | 'closed' | 'participation' | 'certified' | 'eligible' | 'waiting' | 'loggedIn'
  >,
): ResearchStatus | undefined => {
  const { uploadMethod, confirmed, paid, CTAButton } = research
  const { useAgeScreening, useGenderScreening, useAdvancedTargeting, advancedConditions } = research
  const { author, closed, participation, certified, eligible, waiting, loggedIn } = standing
  // An empty list of conditions screens too: whoever wants in must be somebody.
  const screened =
    useAgeScreening || useGenderScreening || useAdvancedTargeting || Boolean(advancedConditions)

  if (uploadMethod === 'ZERO_REWARD') return author ? 'INDUCE_PAYMENT' : undefined
  if (author && getResearchAuthorStatus(research).text === 'NEED_MODIFICATION') return 'NEED_MODIFICATION'
  if (!confirmed) return 'ON_INSPECTION'
  if (!paid) return 'NEED_PAYMENT'
  if (closed) return author ? 'REGISTER_AGAIN' : 'CLOSED'
  if (participation) return participation.invalid ? 'INVALID_PARTICIPATION' : 'PARTICIPATED'
  if (!certified && screened && !author) return 'NEED_CERTIFICATION'
  if (eligible && getResearchProgress(research) < 100) return 'COLLECTING'
  if (eligible && author) return 'COLLECT_MORE'
  if (eligible) return waiting ? 'WAITING' : 'CAN_WAIT'
  if (CTAButton) return 'OTHER_ACTION'
  return loggedIn ? 'NOT_ELIGIBLE' : 'NEED_LOGIN'
}

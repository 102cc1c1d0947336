import { didDatePassedDeadline } from '@/Helper/serviceDay'
import type { Research } from '@/Model/research'

export const isResearchClosed = ({ deadline, closed, blocked }: Research) =>
  didDatePassedDeadline({ deadline }) || closed || blocked

/** Members and visitors. A count that the record lacks is 0. */
export const countParticipants = ({
  participantsNum = 0,
  nonMemberParticipantsNum = 0,
}: Partial<Pick<Research, 'participantsNum' | 'nonMemberParticipantsNum'>>) =>
  participantsNum + nonMemberParticipantsNum

/** A goal of 0 counts as a goal here, and so as reached; for the author's status it counts as none. */
export const isResearchAchieveGoal = (research: Research) =>
  !isResearchClosed(research) &&
  typeof research.goalParticipants === 'number' &&
  countParticipants(research) >= research.goalParticipants

/** Whether nobody else can join, also once the project has ended. A goal of 0 is none. */
export const isResearchFull = (research: Research) =>
  countParticipants(research) >= (research.goalParticipants || Infinity)

export type ResearchAuthorStatus =
  'NEED_MODIFICATION' | 'BEFORE_CONFIRMED' | 'NEED_PAYMENT' | 'COMPLETE' | 'ONGOING'

/** Where a project stands for its author. */
export const getResearchAuthorStatus = (research: Research): { text: ResearchAuthorStatus } => {
  const { confirmed, onInspection, paid } = research
  if (!confirmed) return { text: onInspection === false ? 'NEED_MODIFICATION' : 'BEFORE_CONFIRMED' }
  if (!paid) return { text: 'NEED_PAYMENT' }
  return { text: isResearchClosed(research) || isResearchFull(research) ? 'COMPLETE' : 'ONGOING' }
}

import { isResearchAchieveGoal, isResearchFull } from '@/Helper/researchState'
import { didDatePassedDeadline } from '@/Helper/serviceDay'
import type { Research, ResearchParticipation } from '@/Model/research'

/** A button that only says why there is nothing to do. */
interface Unavailable {
  unavailable: string
}

export type AuthorButton =
  | 'REQUEST_INSPECTION'
  | 'EDIT'
  | 'WITHDRAW_CONFIRM'
  | 'PAY'
  | 'CLOSE'
  | 'PULLUP'
  | 'REGISTER_AGAIN'
  | 'CHANGE_METHOD_AND_EXTEND'
  | 'CHANGE_TO_PAYMENT'
  | Unavailable

export type ViewerButton =
  | 'SCRAP'
  | 'PARTICIPATE'
  | 'SEND_PARTICIPATION_LINK'
  | 'CERTIFICATE'
  | 'OTHER_ACTION'
  | 'ACTION_AFTERWARDS'
  | 'ACTION_AFTER_EACH_TIME'
  | 'SHARE_AS_GIFT'
  | 'GIFT'
  | 'INVALID_INFO'
  | Unavailable

const isFinished = ({ deadline, closed }: Research) => didDatePassedDeadline({ deadline }) || closed

/** What the author can do next, from left to right. The first rule that holds decides. */
export const getAuthorButtons = (research: Research, isBillConfirmed: boolean): AuthorButton[] => {
  const { editable, uneditableReason, confirmed, paid, inspectionRequestable, uploadMethod } = research
  if (editable === false) return [{ unavailable: uneditableReason || '수정이 불가능한 상태입니다.' }]
  if (!paid) {
    if (confirmed && isBillConfirmed) return ['WITHDRAW_CONFIRM', 'PAY']
    return inspectionRequestable ? ['REQUEST_INSPECTION', 'EDIT'] : ['EDIT']
  }
  if (isFinished(research)) return ['REGISTER_AGAIN']
  if (uploadMethod === 'ZERO_REWARD') return ['CLOSE', 'CHANGE_TO_PAYMENT']
  if (isResearchAchieveGoal(research)) return ['CLOSE', 'REGISTER_AGAIN']
  return ['CLOSE', uploadMethod === 'PARTNER_EXCLUSIVE' ? 'PULLUP' : 'CHANGE_METHOD_AND_EXTEND']
}

/** What the rules for everybody else look at beside the project. */
export interface ViewerFacts {
  participation?: ResearchParticipation
  eligible: boolean
  /** Qualifies so far; a welcome project asks what is still to be known. */
  needsWelcomeProject?: boolean
  certified: boolean
  /** What the server says when it gives no reason of its own. */
  unavailableText: string
  goalAchievedText: string
}

/** An empty list of conditions screens too: whoever wants in must be somebody. */
export const asksWhoYouAre = ({ useAgeScreening, useGenderScreening, advancedConditions }: Research) =>
  useAgeScreening || useGenderScreening || Boolean(advancedConditions)

const getButtonsAfterwards = (
  { CTAButtonAfterParticipation }: Research,
  { invalid, invalidInfo }: ResearchParticipation,
): ViewerButton[] => {
  if (CTAButtonAfterParticipation) return ['SCRAP', 'ACTION_AFTERWARDS']
  if (!invalid) return ['SHARE_AS_GIFT']
  return ['SCRAP', invalidInfo ? 'INVALID_INFO' : { unavailable: '유효하지 않은 참여입니다' }]
}

/** For who may take part: the button itself, or what stands in its place once they have. */
const getParticipateButton = (
  { CTAButtonAfterParticipation }: Research,
  participation?: ResearchParticipation,
): ViewerButton => {
  if (!participation) return 'PARTICIPATE'
  if (CTAButtonAfterParticipation) return 'ACTION_AFTER_EACH_TIME'
  return participation.invalid ? { unavailable: '유효하지 않은 참여입니다' } : 'GIFT'
}

/** What everybody but the author can do, from left to right. The first rule that holds decides. */
export const getViewerButtons = (research: Research, facts: ViewerFacts): ViewerButton[] => {
  const { available, unavailableReason, OS, useAdvancedTargeting, CTAButton } = research
  const { participation, eligible, needsWelcomeProject, certified, unavailableText, goalAchievedText } = facts
  if (participation && !participation.duplicatable) return getButtonsAfterwards(research, participation)
  if (available === false) return ['SCRAP', { unavailable: unavailableReason || unavailableText }]
  if (isResearchFull(research)) return ['SCRAP', { unavailable: unavailableReason || goalAchievedText }]
  if (isFinished(research)) return ['SCRAP', { unavailable: '마감된 프로젝트입니다' }]
  if (eligible) {
    const isOnComputer = OS?.includes('web')
    return ['SCRAP', isOnComputer ? 'SEND_PARTICIPATION_LINK' : getParticipateButton(research, participation)]
  }
  if (!certified && (useAdvancedTargeting || asksWhoYouAre(research))) return ['CERTIFICATE']
  if (CTAButton) return ['SCRAP', 'OTHER_ACTION']
  return [
    { unavailable: needsWelcomeProject ? '톨바네와 친해진 후 확인할 수 있어요' : '참여 대상이 아닙니다' },
  ]
}

import { isAuthor } from '@/Helper/isAuthor'
import { isResearchClosed } from '@/Helper/researchState'
import type { PropertyQuestion } from '@/Model/conditions'
import type { Research, ResearchParticipation } from '@/Model/research'
import { useAdvancedPropertyStore } from '@/Store/Member/advancedPropertyStore'
import { doesUserMetBasicConditions } from '@/Store/Member/participationConditions'
import { useUserStore } from '@/Store/Member/userStore'
import { useResearchStore } from '@/Store/Research/researchStore'
import { useReading } from '@/Store/useReading'
import { getDeadlineText } from './deadlineText'

/** What the present member or visitor is to a project: every decision about its card starts from here. */
export interface ResearchStanding {
  loggedIn: boolean
  certified: boolean
  author: boolean
  /** Qualifies, as far as the answers at hand tell. */
  eligible: boolean
  participation?: ResearchParticipation
  /** Wants to hear when the project recruits again. */
  waiting: boolean
  closed: boolean
  /** How long it is still open. */
  deadlineText: string
  /** Welcome projects come first: they ask what this one screens by. */
  needsWelcomeProject: boolean
  /** May read what it is about. */
  seesContents: boolean
  /** The screening question that is still to be answered. */
  question?: PropertyQuestion
}

export const getResearchStanding = (research: Research): ResearchStanding => {
  const { user, isLoggedIn, isCertified, doesUserCanSeeScreeningContents } = useUserStore.getState()
  const { researchParticipations, isWaitingResearch } = useResearchStore.getState()
  const { doesUserMetAdvancedConditions, getRequiredWelcomeProjectOrder, getAnswerRequiringCondition } =
    useAdvancedPropertyStore.getState()
  const { authorId, advancedConditions: conditions } = research
  const author = isAuthor(user._id, authorId)
  return {
    loggedIn: isLoggedIn(),
    certified: isCertified(),
    author,
    eligible:
      author || (doesUserMetBasicConditions(research) && doesUserMetAdvancedConditions({ conditions })),
    participation: researchParticipations.find(({ researchId }) => researchId === research._id),
    waiting: isWaitingResearch(research._id),
    closed: isResearchClosed(research),
    deadlineText: getDeadlineText(research.deadline),
    needsWelcomeProject: !author && getRequiredWelcomeProjectOrder({ conditions }) !== undefined,
    seesContents: doesUserCanSeeScreeningContents({
      authorId,
      basicConditions: research,
      advancedConditions: conditions,
    }),
    question: getAnswerRequiringCondition({ conditions })?.question,
  }
}

export const useResearchStanding = (research: Research) => useReading(() => getResearchStanding(research))

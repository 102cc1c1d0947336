import { axiosNonMemberParticipateResearch, axiosParticipateResearch } from '@/Api/researches'
import { now } from '@/Helper/clock'
import { addUnlistedResearchListItem } from '@/Helper/contentList'
import { getPushToken } from '@/Helper/pushToken'
import { countParticipants, isResearchClosed } from '@/Helper/researchState'
import { changeStoredList, getStoredList } from '@/Helper/storage'
import { PROJECT_LOGS } from '@/Model/logs/project'
import type {
  ErroredParticipation,
  Research,
  ResearchParticipation,
  ResearchParticipationResult,
} from '@/Model/research'
import { useDynamicResearchConstant } from '@/Store/Constants/dynamicResearchConstant'
import { makeFirebaseLogEvent } from '@/Store/eventLogging'
import { refreshCredit } from '@/Store/Member/creditHistoryStore'
import { getDemography } from '@/Store/Member/demography'
import {
  doesUserMetBasicConditions,
  getStatusForGivenAdvancedConditions,
} from '@/Store/Member/participationConditions'
import { rememberMember } from '@/Store/Member/rememberMember'
import { useUserStore } from '@/Store/Member/userStore'
import { type ResearchStore, useResearchStore } from './researchStore'

export interface ResearchParticipationActions {
  /** Reports a submitted form. `consumedTime` is in milliseconds; the code says what became of it. */
  participateResearch: (research: Research, consumedTime: number) => Promise<ResearchParticipationResult>
  nonMemberParticipateResearch: (research: Research, consumedTime: number) => Promise<'NONMEMBER_SUCCESS'>
}

const logParticipation = ({ _id }: Research) => {
  makeFirebaseLogEvent(PROJECT_LOGS.participate.complete)
  const index = useDynamicResearchConstant.getState().WELCOME_RESEARCH_IDS.indexOf(_id)
  if (index >= 0) makeFirebaseLogEvent(`complete_${index + 1}th_welcome_proj`)
}

/** By the same member for the same project: only one of them counts. */
export const isSameParticipation = (one: ErroredParticipation, other: ErroredParticipation) =>
  one.userId === other.userId && one.researchId === other.researchId

/** Sent for the first time, and without an answer yet. */
const underway = new Set<ErroredParticipation>()

/** What the device keeps since the platform didn't take it: nothing for which an answer may still come. */
export const getErroredParticipations = async () => {
  const kept = await getStoredList('ERRORED_RESEARCH_PARTICIPATIONS')
  return kept.filter(each => ![...underway].some(sent => isSameParticipation(sent, each)))
}

const withoutSubmission = (sent: ErroredParticipation, all: ErroredParticipation[]) =>
  all.filter(each => !isSameParticipation(each, sent) || each.createdAt !== sent.createdAt)

/** Each stands once: a login may have brought it already. What came after an idle end takes the place of that. */
export const addParticipations = (added: ResearchParticipation[], known: ResearchParticipation[]) => {
  const isReplaced = ({ _id, researchId, invalid, duplicatable }: ResearchParticipation) =>
    added.some(
      each => (_id && each._id === _id) || (each.researchId === researchId && invalid && !duplicatable),
    )
  return [...added, ...known.filter(each => !isReplaced(each))]
}

/** The research store's own part on taking part, in a file of its own. */
export function makeResearchParticipation(
  set: (part: Partial<ResearchStore>) => void,
  get: () => ResearchStore,
): ResearchParticipationActions {
  return {
    participateResearch: async (research, consumedTime) => {
      const { user, userProperty } = useUserStore.getState()
      if (userProperty._id === '') return get().nonMemberParticipateResearch(research, consumedTime)
      const isSameMember = rememberMember()
      const { _id: researchId, title, credit, minConsumedTime = 0 } = research
      const submission = { researchId, title, credit, consumedTime }
      // On the device before it leaves, since an app closed meanwhile would lose it, and until an answer comes.
      const kept = { userId: user._id, ...submission, createdAt: now().toISOString() }
      underway.add(kept)
      await changeStoredList('ERRORED_RESEARCH_PARTICIPATIONS', others => [...others, kept])
      const reply = await axiosParticipateResearch({ ...submission, ...getDemography(research) })
      // A word in place of a record says that it can be sent again.
      const staysKept = typeof reply === 'string'
      if (!staysKept)
        await changeStoredList('ERRORED_RESEARCH_PARTICIPATIONS', all => withoutSubmission(kept, all))
      underway.delete(kept)
      refreshCredit()
      if (staysKept) return 'SERVER_ERROR'
      if (!reply) return 'USER_ERROR'

      const { updatedResearch } = reply
      if (!updatedResearch) {
        get().spreadDeletedResearch(researchId)
        return 'RESEARCH_DELETED'
      }
      logParticipation(research)
      get().spreadResearchUpdated(updatedResearch)
      if (isSameMember()) {
        const { researchParticipations, participatedResearches } = get()
        const added = reply.newResearchParticipations.map(each => ({
          ...each,
          createdAt: each.createdAt ?? kept.createdAt,
        }))
        set({
          researchParticipations: addParticipations(added, researchParticipations),
          participatedResearches: addUnlistedResearchListItem(updatedResearch, participatedResearches),
        })
      }
      return consumedTime >= minConsumedTime ? 'SUCCESS' : 'UNFULLFILL_MIN_TIME'
    },

    nonMemberParticipateResearch: async ({ _id: researchId }, consumedTime) => {
      const isStillVisitor = rememberMember()
      const fcmToken = await getPushToken()
      const reply = await axiosNonMemberParticipateResearch({ researchId, consumedTime, fcmToken })
      if (reply) get().spreadResearchUpdated(reply.updatedResearch)
      const participation = {
        _id: '',
        researchId,
        userId: '',
        fcmToken,
        consumedTime,
        createdAt: now().toISOString(),
        ...reply?.newResearchNonMemberParticipation,
      }
      if (isStillVisitor()) get().appendResearchParticipation(participation)
      await changeStoredList('RESEARCH_PARTICIPATIONS', kept => [participation, ...kept])
      return 'NONMEMBER_SUCCESS'
    },
  }
}

export const isParticipatedResearch = (researchId: string) =>
  useResearchStore.getState().isParticipatedResearch(researchId)

/** Nobody calls it: `isParticipatedResearch` does its work. */
export const doesUserParticipatedResearch = ({ researchId }: { researchId: string }) =>
  isParticipatedResearch(researchId)

/**
 * Nobody calls it: `getResearchStanding` judges the cards, `bottomBarRules` the project's own screen. Here a goal of 0
 * counts as reached.
 */
export const isParticipatableResearch = (research: Research) => {
  const { available, goalParticipants } = research
  return (
    available !== false &&
    (goalParticipants === undefined || goalParticipants > countParticipants(research)) &&
    !isResearchClosed(research) &&
    !isParticipatedResearch(research._id) &&
    doesUserMetBasicConditions(research) &&
    getStatusForGivenAdvancedConditions(research.advancedConditions).participatable
  )
}

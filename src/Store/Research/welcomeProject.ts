import { isOfToday } from '@/Helper/serviceDay'
import type { ResearchConstants } from '@/Model/constants/research'
import { specialWelcomeProject } from '@/Model/constants/welcomeProjects'
import type { ResearchParticipation } from '@/Model/research'
import { useDynamicResearchConstant } from '@/Store/Constants/dynamicResearchConstant'
import { useAdvancedPropertyStore } from '@/Store/Member/advancedPropertyStore'

export type WelcomeProjectInfo = ResearchConstants['WELCOME_PROJECT_INFOS'][number]

export interface WelcomeProjectState {
  /** Null once all have been taken. */
  projectInfo: WelcomeProjectInfo | null
  /** A welcome project was taken in this service day. */
  participated: boolean
}

/** One that doesn't say it has the order of its place. The special one stands in no list. */
export const getWelcomeProjectOrder = (project: WelcomeProjectInfo) => {
  const place = useDynamicResearchConstant.getState().WELCOME_PROJECT_INFOS.indexOf(project) + 1
  return project.order ?? (place || specialWelcomeProject.order)
}

/** Welcome projects come one a service day: today's place is the one behind the last taken on an earlier day. */
export const getTodayWelcomePlace = (ids: string[], participations: ResearchParticipation[]) => {
  const [last] = participations
    .filter(participation => ids.includes(participation.researchId) && !isOfToday(participation.createdAt))
    // They are taken in their order, which tells where a time is missing.
    .sort(
      (a, b) =>
        Date.parse(b.createdAt) - Date.parse(a.createdAt) ||
        ids.indexOf(b.researchId) - ids.indexOf(a.researchId),
    )
  return last ? ids.indexOf(last.researchId) + 1 : 0
}

export const getTodayWelcomeProjectState = (participations: ResearchParticipation[]): WelcomeProjectState => {
  const { WELCOME_PROJECT_INFOS, SPECIAL_WELCOME_PROJECT_INFO } = useDynamicResearchConstant.getState()
  const { projectInfo: special, advancedConditions } = SPECIAL_WELCOME_PROJECT_INFO

  const isSpecialTaken = participations.some(({ researchId }) => researchId === special?.researchId)
  const { doesUserMetAdvancedConditions } = useAdvancedPropertyStore.getState()
  if (special && !isSpecialTaken && doesUserMetAdvancedConditions({ conditions: advancedConditions }))
    return { projectInfo: special, participated: false }

  const ids = WELCOME_PROJECT_INFOS.map(({ researchId }) => researchId)
  return {
    projectInfo: WELCOME_PROJECT_INFOS[getTodayWelcomePlace(ids, participations)] ?? null,
    participated: participations.some(each => ids.includes(each.researchId) && isOfToday(each.createdAt)),
  }
}

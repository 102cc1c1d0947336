import { getUnifiedDateString } from '@/Helper/serviceDay'
import type { ResearchConstants } from '@/Model/constants/research'
import type { ResearchParticipation } from '@/Model/research'
import { useAdvancedPropertyStore } from './advancedPropertyStore'
import { useDynamicResearchConstant } from './dynamicResearchConstant'

export type WelcomeProjectInfo = ResearchConstants['WELCOME_PROJECT_INFOS'][number]

export interface WelcomeProjectState {
  /** Null once all have been taken. */
  projectInfo: WelcomeProjectInfo | null
  /** A welcome project was taken in this service day. */
  participated: boolean
}

/** Welcome projects come one a service day: today's is the one behind the last that was taken on an earlier day. */
export const getTodayWelcomeProjectState = (participations: ResearchParticipation[]): WelcomeProjectState => {
  const { WELCOME_PROJECT_INFOS, SPECIAL_WELCOME_PROJECT_INFO } = useDynamicResearchConstant.getState()
  const { projectInfo: special, advancedConditions } = SPECIAL_WELCOME_PROJECT_INFO

  const isSpecialTaken = participations.some(({ researchId }) => researchId === special.researchId)
  const { doesUserMetAdvancedConditions } = useAdvancedPropertyStore.getState()
  if (!isSpecialTaken && doesUserMetAdvancedConditions({ conditions: advancedConditions }))
    return { projectInfo: special, participated: false }

  const ids = WELCOME_PROJECT_INFOS.map(({ researchId }) => researchId)
  const taken = participations
    .filter(({ researchId }) => ids.includes(researchId))
    .sort((a, b) => Date.parse(b.createdAt) - Date.parse(a.createdAt))
  const isFromToday = ({ createdAt }: ResearchParticipation) =>
    getUnifiedDateString(createdAt) === getUnifiedDateString()
  const last = taken.find(participation => !isFromToday(participation))
  const position = last ? ids.indexOf(last.researchId) + 1 : 0
  return { projectInfo: WELCOME_PROJECT_INFOS[position] ?? null, participated: taken.some(isFromToday) }
}

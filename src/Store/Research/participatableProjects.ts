/*
 * Filters and ranks the projects that the present member can join, from the fixed and the ordinary
 * list of the research store. `readSources` gathers the state to watch, `listProjects` works out
 * the result, and `readProjects` does so again only when a source has been replaced. The plain
 * getter and the hook share that one kept array.
 */
import { now } from '@/Helper/clock'
import { isResearchAchieveGoal, isResearchClosed } from '@/Helper/researchState'
import { DAY } from '@/Model/durations'
import type { Research, ResearchParticipation } from '@/Model/research'
import { useDynamicResearchConstant } from '@/Store/Constants/dynamicResearchConstant'
import { useAdvancedPropertyStore } from '@/Store/Member/advancedPropertyStore'
import { useBenefitStore } from '@/Store/Member/benefitStore'
import { doesUserMetBasicConditions } from '@/Store/Member/participationConditions'
import { useUserStore } from '@/Store/Member/userStore'
import { useReading } from '@/Store/useReading'
import { useResearchStore } from './researchStore'

const TIRING_PROJECTS = 2

/**
 * Counts tiring participations less than a day old. One leaves the list whole, a second makes the
 * member tired; a missing `fatiguePoint` counts as 0, and an unreadable date doesn't count.
 */
const isTired = (participations: ResearchParticipation[]) =>
  participations.filter(
    ({ fatiguePoint = 0, createdAt }) => fatiguePoint > 0 && now().getTime() - Date.parse(createdAt) < DAY,
  ).length >= TIRING_PROJECTS

/** What the list is made from. Whoever is logged in decides as much as the projects do. */
const readSources = () => {
  const { researches, fixedResearches, researchParticipations } = useResearchStore.getState()
  const { user, userProperty } = useUserStore.getState()
  const { advancedProperties } = useAdvancedPropertyStore.getState()
  const { benefits } = useBenefitStore.getState()
  // The order matters: `listProjects` picks by position, and `readProjects` compares place by
  // place.
  return [
    researches,
    fixedResearches,
    researchParticipations,
    advancedProperties,
    user._id,
    userProperty,
    benefits,
  ] as const
}

const listProjects = () => {
  const [researches, fixedResearches, participations, , userId] = readSources()
  const { isParticipatedResearch } = useResearchStore.getState()
  const { doesUserMetAdvancedConditions } = useAdvancedPropertyStore.getState()
  const { UPLOAD_METHOD_PRIORITY } = useDynamicResearchConstant.getState()
  const priorityOf = ({ uploadMethod }: Research) =>
    (uploadMethod && UPLOAD_METHOD_PRIORITY[uploadMethod]) || 0

  // A project in both lists stands once, as the copy from the fixed list.
  const fixedIds = new Set(fixedResearches.map(({ _id }) => _id))
  const projects = [...fixedResearches, ...researches.filter(({ _id }) => !fixedIds.has(_id))]
  const onlyEasyOnes = isTired(participations)
  // `filter` makes a new array, so sorting in place leaves the store's lists alone. Equal
  // priorities keep their order, fixed projects first.
  return projects
    .filter(
      project =>
        project.authorId !== userId &&
        (!onlyEasyOnes || project.fatiguePoint === 0) &&
        project.available !== false &&
        !isResearchClosed(project) &&
        !isResearchAchieveGoal(project) &&
        !isParticipatedResearch(project._id) &&
        doesUserMetBasicConditions(project) &&
        doesUserMetAdvancedConditions({ conditions: project.advancedConditions }),
    )
    .sort((one, other) => priorityOf(other) - priorityOf(one))
}

let kept: { sources: ReturnType<typeof readSources>; projects: Research[] } | undefined

const readProjects = () => {
  const sources = readSources()
  // On the first call `kept` is undefined, which also leads to a new list.
  if (!kept?.sources.every((source, place) => source === sources[place]))
    kept = { sources, projects: listProjects() }
  return kept.projects
}

/** The projects that the member can take part in now, the best paid way first. Components take the hook. */
export const getParticipatableProjects = () => ({ participatableResearches: readProjects() })
export const useParticipatableProjects = () => ({ participatableResearches: useReading(readProjects) })

/*
 * Turns the data of several stores and the chosen filters into the rows that the tab draws.
 * readSources gathers what the order depends on, judgeBy makes the tests of who may join, and
 * assembleProjectList sets the order. An outside type shows numbered offers alone; another type or
 * the switch shows projects without advertisements; otherwise advertisements are mixed in. On each
 * of these paths the filter row comes first, as the sticky row of the list requires.
 */
import { isResearchAchieveGoal, isResearchClosed } from '@/Helper/researchState'
import { useServiceDay } from '@/Helper/useServiceDay'
import type { PincruxAdvertisement } from '@/Model/operation'
import type { Research, ResearchParticipation } from '@/Model/research'
import type { ListedPincruxAdvertisement } from '@/Segment/Research/PincruxAdvertisementFeedItem'
import { useDynamicResearchConstant } from '@/Store/Constants/dynamicResearchConstant'
import { useAdvancedPropertyStore } from '@/Store/Member/advancedPropertyStore'
import { useBenefitStore } from '@/Store/Member/benefitStore'
import { doesUserMetBasicConditions } from '@/Store/Member/participationConditions'
import { useUserStore } from '@/Store/Member/userStore'
import { useOperationStore } from '@/Store/operationStore'
import { useResearchStore } from '@/Store/Research/researchStore'
import { getWelcomeProjectOrder } from '@/Store/Research/welcomeProject'
import { useReading } from '@/Store/useReading'
import { assembleProjectList, mixInAdvertisements, type ProjectRow } from './assembleProjectList'
import { isOutsideType, useResearchLandingContext } from './ResearchLandingScreenProvider'

/** Today's welcome project, which is the special one when that is due. */
const findWelcomeResearch = () => {
  const { SPECIAL_WELCOME_PROJECT_INFO } = useDynamicResearchConstant.getState()
  const { getTodayWelcomeProjectState, welcomeResearches, specialWelcomeResearch } =
    useResearchStore.getState()
  const { projectInfo } = getTodayWelcomeProjectState()
  if (!projectInfo) return undefined
  const isSpecial = projectInfo.researchId === SPECIAL_WELCOME_PROJECT_INFO.projectInfo?.researchId
  // The order counts from 1 and the array from 0, so order 1 takes the element at 0. An order
  // without a project gives undefined.
  const research = isSpecial
    ? specialWelcomeResearch
    : welcomeResearches[getWelcomeProjectOrder(projectInfo) - 1]
  // A project without an _id counts as none, so no blank card heads the list.
  return research?._id ? research : undefined
}

/** All that the order of the projects depends on: the list is put together anew when one of these changes. */
const readSources = () => {
  // Some of these values, such as userId and benefits, are not used by name when the rows are
  // assembled. They stand here so that a change in them is noticed; a new condition for taking
  // part needs its source added here too.
  const { researches, finishedResearches, researchParticipations } = useResearchStore.getState()
  const { user, userProperty, userRelation } = useUserStore.getState()
  const { UPLOAD_METHOD_PRIORITY, OFFERWALL_OPTIONS } = useDynamicResearchConstant.getState()
  return {
    researches,
    finishedResearches,
    welcomeResearch: findWelcomeResearch(),
    pincruxAdvertisements: useOperationStore.getState().pincruxAdvertisements,
    researchParticipations,
    blockedUserIds: userRelation.blockedUserIds,
    priorities: UPLOAD_METHOD_PRIORITY,
    offerwallOptions: OFFERWALL_OPTIONS,
    // Who qualifies for a project is judged by these.
    userId: user._id,
    userProperty,
    advancedProperties: useAdvancedPropertyStore.getState().advancedProperties,
    benefits: useBenefitStore.getState().benefits,
  }
}

/**
 * The ids go into a set once per assembly, so that each project is looked up without running
 * through all participations.
 */
const judgeBy = (participations: ResearchParticipation[]) => {
  const taken = new Set(participations.map(({ researchId }) => researchId))
  const { doesUserMetAdvancedConditions } = useAdvancedPropertyStore.getState()
  const didParticipate = ({ _id }: Research) => taken.has(_id)
  // Only an explicit false in `available` shuts a project; a missing value passes. Having taken
  // part already shuts it as well, so such a project sinks below the open ones or disappears with
  // the switch.
  const canParticipate = (research: Research) =>
    research.available !== false &&
    !isResearchClosed(research) &&
    !isResearchAchieveGoal(research) &&
    !didParticipate(research) &&
    doesUserMetBasicConditions(research) &&
    doesUserMetAdvancedConditions({ conditions: research.advancedConditions })
  return { didParticipate, canParticipate }
}

/**
 * Numbers the advertisements from 1 in their given order. The copies leave the objects in the
 * store untouched.
 */
const numberAdvertisements = (advertisements: PincruxAdvertisement[]): ListedPincruxAdvertisement[] =>
  advertisements.map((advertisement, place) => ({ ...advertisement, index: place + 1 }))

/**
 * The `appkey` field alone tells the two kinds apart, as isAdvertisement does for finished rows.
 */
const isOffer = (row: Research | PincruxAdvertisement): row is PincruxAdvertisement => 'appkey' in row
const isResearch = (row: Research | PincruxAdvertisement): row is Research => !isOffer(row)

/**
 * The overrides must follow the spread sources to win over them. A type with no projects gives an
 * empty array, which ?? keeps, so it shows as empty and does not fall back to all projects.
 * Finished projects are added only when no type is chosen.
 */
const assembleFrom = (
  sources: ReturnType<typeof readSources>,
  /** Those of the chosen type, if one is chosen. */
  typeProjects: Research[] | undefined,
  showParticipatable: boolean,
) =>
  assembleProjectList({
    ...sources,
    ...judgeBy(sources.researchParticipations),
    researches: typeProjects ?? sources.researches,
    finishedResearches: typeProjects ? [] : sources.finishedResearches,
    showParticipatable,
  })

/** The rows of the tab; `isEmpty` when no project stands there but today's welcome project. */
export const useProjectListData = (): { rows: ProjectRow[]; isEmpty: boolean } => {
  const type = useResearchLandingContext(state => state.selectedProjectType)
  const { items, loading, failed } = useResearchLandingContext(state => state.selectedTypeProjects)
  const showParticipatable = useResearchLandingContext(state => state.showParticipatable)
  // A new day brings another welcome project, though no store has changed.
  useServiceDay()
  const sources = useReading(readSources)

  if (isOutsideType(type)) {
    // Until the type's own answer is there, or if it failed, the offers already in the operation
    // store stand in. After a successful load only the answer counts, even an empty one.
    const offers = loading || failed ? sources.pincruxAdvertisements : items.filter(isOffer)
    return { rows: ['STICKY_HEADER', ...numberAdvertisements(offers)], isEmpty: offers.length === 0 }
  }
  // Without a type the second argument is undefined, and that is what selects the projects of all
  // types.
  const rows = assembleFrom(sources, type && items.filter(isResearch), showParticipatable)
  // The filter row makes 1, a welcome project 2; with one more project there are 3 rows and the
  // list is not empty. This is counted before advertisements are mixed in, which would otherwise
  // hide that no project is there.
  const isEmpty = rows.length === (sources.welcomeResearch ? 2 : 1)
  if (type || showParticipatable) return { rows, isEmpty }
  const advertisements = numberAdvertisements(sources.pincruxAdvertisements)
  return { rows: mixInAdvertisements(rows, advertisements, sources.offerwallOptions), isEmpty }
}

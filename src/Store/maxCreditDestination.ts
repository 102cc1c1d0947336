import type { Destination } from '@/Model/destination'
import { getParticipatableProjects } from '@/Store/Research/participatableProjects'
import { useResearchStore } from '@/Store/Research/researchStore'
import { getDailyContentState } from './dailyContentState'
import { useReading } from './useReading'

/** What a vote of one's own can bring, when nothing else is left to do. */
const CREDIT_WITHOUT_OFFERS = 300

/** How much credit the member can still collect today, and where the first part of it is. */
export const getMaxCreditDestination = (): { credit: number; destination: Destination } => {
  const { projectInfo, participated } = useResearchStore.getState().getTodayWelcomeProjectState()
  const { participatableResearches } = getParticipatableProjects()
  const { nextContent, remainCredit } = getDailyContentState()
  const rewarded = participatableResearches.find(({ credit }) => credit > 0)

  const offers: { credit: number; destination: Destination }[] = []
  if (projectInfo && !participated)
    offers.push({ credit: projectInfo.credit ?? 0, destination: { researchId: projectInfo.researchId } })
  if (rewarded) offers.push({ credit: rewarded.credit, destination: { researchId: rewarded._id } })
  if (nextContent) offers.push({ credit: remainCredit, destination: { inAppLink: nextContent } })

  return {
    credit: offers.reduce((sum, { credit }) => sum + credit, 0) || CREDIT_WITHOUT_OFFERS,
    destination: offers[0]?.destination ?? { screen: 'VoteUploadScreen' },
  }
}

/** The amount alone, for what draws it; a press asks `getMaxCreditDestination` where it leads. */
export const useMaxCredit = () => useReading(() => getMaxCreditDestination().credit)

/*
 * Tells the shared activity store which scraps exist and which are already loaded.
 */
import { useResearchStore } from '@/Store/Research/researchStore'
import { useVoteStore } from '@/Store/Vote/voteStore'
import { createActivityStore } from '../Activity/createActivityStore'

export const useMypageScrappedScreenStore = createActivityStore({
  target: 'SCRAP',
  // Reads through getState at each call, so ids and shown are those of that moment and not of
  // module loading.
  researches: () => {
    const { researchScraps, scrappedResearches } = useResearchStore.getState()
    return { ids: researchScraps.map(({ researchId }) => researchId), shown: scrappedResearches }
  },
  votes: () => {
    const { voteScraps, scrappedVotes } = useVoteStore.getState()
    return { ids: voteScraps.map(({ voteId }) => voteId), shown: scrappedVotes }
  },
})

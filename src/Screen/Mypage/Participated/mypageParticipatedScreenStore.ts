/*
 * Creates the activity store behind both participated screens, giving it for each kind the ids
 * taken part in and the entries already held.
 */
import { useResearchStore } from '@/Store/Research/researchStore'
import { useVoteStore } from '@/Store/Vote/voteStore'
import { createActivityStore } from '../Activity/createActivityStore'

export const useMypageParticipatedScreenStore = createActivityStore({
  target: 'PARTICIPATE',
  // A function and not a value, so that each call reads the research store as it is then.
  researches: () => {
    const { researchParticipations, participatedResearches } = useResearchStore.getState()
    return { ids: researchParticipations.map(({ researchId }) => researchId), shown: participatedResearches }
  },
  votes: () => {
    const { voteParticipations, participatedVotes } = useVoteStore.getState()
    return { ids: voteParticipations.map(({ voteId }) => voteId), shown: participatedVotes }
  },
})

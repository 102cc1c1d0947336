/*
 * Keeps the paging state of the member's uploaded projects and votes, while the items themselves
 * stay in the global research and vote stores. Two pagers made by createPages work through read
 * and write functions that join both places on the way in and split them again on the way out. The
 * store's actions are thin calls to those pagers. When the member leaves, both pagers are cleared
 * and the vote filter goes back to its default.
 */
import { axiosGetOlderUploadedResearches } from '@/Api/researches'
import { axiosGetOlderUploadedVotes } from '@/Api/votes'
import { createPages, noPages, type Pages } from '@/Helper/pages'
import type { Research } from '@/Model/research'
import type { Vote } from '@/Model/vote'
import { createGlobalStore, whenMemberLeaves } from '@/Store/globalStore'
import { withChangedResearches } from '@/Store/Research/rememberResearches'
import { useResearchStore } from '@/Store/Research/researchStore'
import { loadUploadedResearches } from '@/Store/Research/uploadedResearches'
import { withChanges } from '@/Store/Vote/rememberVotes'
import { useVoteStore } from '@/Store/Vote/voteStore'
import type { VoteFilter } from '../Activity/createActivityStore'

/** The projects and votes themselves stand in the global stores, where every change reaches them. */
type PagesElsewhere = Omit<Pages<never>, 'items'>

interface MypageUploadedScreenStore {
  voteFilter: VoteFilter
  setVoteFilter: (filter: VoteFilter) => void
  researchPages: PagesElsewhere
  votePages: PagesElsewhere
  /** Loads the newest projects anew; whoever has scrolled past them keeps the place. */
  reloadUploadedResearches: () => Promise<void>
  getMoreUploadedResearches: () => Promise<void>
  getMoreUploadedVotes: () => Promise<void>
}

/**
 * Drops items from the empty paging state, so that no second copy of a list can go stale in this
 * store.
 */
const { items: _, ...noPagesElsewhere } = noPages

export const useMypageUploadedScreenStore = createGlobalStore<MypageUploadedScreenStore>((set, get) => {
  const researches = createPages<Research>({
    // Joins the two halves at the moment of the call, so the pager also sees items that were
    // changed elsewhere.
    read: () => ({ ...get().researchPages, items: useResearchStore.getState().uploadedResearches }),
    write: ({ items, ...changed }) => {
      // Skipped when a write changes only paging state. An empty array still counts as items, so a
      // list can be emptied this way.
      if (items) useResearchStore.setState({ uploadedResearches: items })
      set({ researchPages: { ...get().researchPages, ...changed } })
    },
    // With a last item, the page older than its _id is fetched; without one, the newest page. A
    // missing reply is passed on as it is.
    load: async last => {
      if (last) return withChangedResearches(axiosGetOlderUploadedResearches(last._id))
      const reply = await loadUploadedResearches()
      return (
        reply && {
          items: reply.uploadedResearches,
          // Handed back rather than run here, so the pager decides when the draft that came with
          // the reply enters the research store.
          accept: () => useResearchStore.setState(reply.draft),
        }
      )
    },
  })

  const votes = createPages<Vote>({
    read: () => ({ ...get().votePages, items: useVoteStore.getState().uploadedVotes }),
    write: ({ items, ...changed }) => {
      if (items) useVoteStore.setState({ uploadedVotes: items })
      set({ votePages: { ...get().votePages, ...changed } })
    },
    // The first page comes with the login.
    load: async last => (last ? withChanges(axiosGetOlderUploadedVotes(last._id)) : null),
  })

  whenMemberLeaves(() => {
    researches.clear()
    votes.clear()
    set({ voteFilter: 'ALL' })
  })

  return {
    voteFilter: 'ALL',
    // Only records the choice; it fetches nothing.
    setVoteFilter: voteFilter => set({ voteFilter }),
    researchPages: noPagesElsewhere,
    votePages: noPagesElsewhere,
    reloadUploadedResearches: () => researches.getFirst({ keepOlder: true }),
    getMoreUploadedResearches: researches.getOlder,
    getMoreUploadedVotes: votes.getOlder,
  }
})

import { axiosGetOlderUploadedResearches } from '@/Api/researches'
import { axiosGetOlderUploadedVotes } from '@/Api/votes'
import { isStillLast } from '@/Helper/contentList'
import { createGlobalStore, whenMemberLeaves } from '@/Store/globalStore'
import { useResearchStore } from '@/Store/researchStore'
import { useVoteStore } from '@/Store/voteStore'
import type { VoteFilter } from '../Activity/createActivityStore'

interface MypageUploadedScreenStore {
  voteFilter: VoteFilter
  setVoteFilter: (filter: VoteFilter) => void
  researchLoading: boolean
  noMoreUploadedResearches: boolean
  voteLoading: boolean
  noMoreUploadedVotes: boolean
  /** Loads the newest projects anew, whose end is then open again. */
  reloadUploadedResearches: () => Promise<void>
  getMoreUploadedResearches: () => Promise<void>
  getMoreUploadedVotes: () => Promise<void>
}

const untouched = {
  researchLoading: false,
  noMoreUploadedResearches: false,
  voteLoading: false,
  noMoreUploadedVotes: false,
}

export const useMypageUploadedScreenStore = createGlobalStore<MypageUploadedScreenStore>((set, get) => ({
  ...untouched,
  voteFilter: 'ALL',
  setVoteFilter: voteFilter => set({ voteFilter }),

  reloadUploadedResearches: async () => {
    const before = useResearchStore.getState().uploadedResearches
    await useResearchStore.getState().getAllUploadedResearches()
    if (useResearchStore.getState().uploadedResearches !== before) set({ noMoreUploadedResearches: false })
  },

  getMoreUploadedResearches: async () => {
    const last = useResearchStore.getState().uploadedResearches.at(-1)
    if (!last || get().researchLoading || get().noMoreUploadedResearches) return
    set({ researchLoading: true })
    const researches = await axiosGetOlderUploadedResearches(last._id)
    set({ researchLoading: false })
    const { uploadedResearches, appendMypageResearches } = useResearchStore.getState()
    if (!researches || !isStillLast(last, uploadedResearches)) return
    if (researches.length === 0) set({ noMoreUploadedResearches: true })
    else appendMypageResearches({ target: 'UPLOAD', researches })
  },

  getMoreUploadedVotes: async () => {
    const last = useVoteStore.getState().uploadedVotes.at(-1)
    if (!last || get().voteLoading || get().noMoreUploadedVotes) return
    set({ voteLoading: true })
    const votes = await axiosGetOlderUploadedVotes(last._id)
    set({ voteLoading: false })
    const { uploadedVotes, appendMyPageVotes } = useVoteStore.getState()
    if (!votes || !isStillLast(last, uploadedVotes)) return
    if (votes.length === 0) set({ noMoreUploadedVotes: true })
    else appendMyPageVotes({ target: 'UPLOAD', votes })
  },
}))

whenMemberLeaves(() => useMypageUploadedScreenStore.setState(untouched))

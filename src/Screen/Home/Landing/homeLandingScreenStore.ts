/*
 * Holds what the home tab shares beyond its own screen: the handle for scrolling and the two loads
 * of its feed. Each load has a flag that is set before its first await and cleared in a finally
 * block, so a repeated call returns at once and a failed request doesn't block the next one. The
 * loaded contents go to the research and vote stores, not here.
 */
import type { ScrollView } from 'react-native'
import { axiosGetOlderHomeFeedContents } from '@/Api/bootstrap'
import { isStillLast } from '@/Helper/contentList'
import { createTopView } from '@/Navigation/topView'
import { useAppStore } from '@/Store/appStore'
import { createGlobalStore } from '@/Store/globalStore'
import { rememberResearches } from '@/Store/Research/rememberResearches'
import { useResearchStore } from '@/Store/Research/researchStore'
import { rememberVotes } from '@/Store/Vote/rememberVotes'
import { useVoteStore } from '@/Store/Vote/voteStore'

interface HomeLandingScreenStore {
  /** The tab bar scrolls it back to its top. */
  homeScrollViewRef: ReturnType<typeof createTopView<ScrollView>>
  refreshing: boolean
  gettingOlder: boolean
  /** Loads again what the app loads when it starts. Nobody calls it: home asks for news by itself. */
  refreshHomeFeedContents: () => Promise<void>
  /** Loads the page below the last vote of the home feed. */
  getOlderHomeFeedContents: () => Promise<void>
}

export const useHomeLandingScreenStore = createGlobalStore<HomeLandingScreenStore>((set, get) => ({
  homeScrollViewRef: createTopView<ScrollView>(),
  refreshing: false,
  gettingOlder: false,

  refreshHomeFeedContents: async () => {
    if (get().refreshing) return
    set({ refreshing: true })
    try {
      await useAppStore.getState().loadInitialData()
    } finally {
      set({ refreshing: false })
    }
  },

  getOlderHomeFeedContents: async () => {
    const last = useVoteStore.getState().homeVotes.at(-1)
    // An empty feed has no last vote to count from, so there is nothing to ask for.
    if (get().gettingOlder || !last) return
    set({ gettingOlder: true })
    try {
      const researches = rememberResearches()
      const votes = rememberVotes()
      const page = await axiosGetOlderHomeFeedContents({ votePulledupAt: last.pulledupAt })
      // The votes are read again because the list may have changed during the request; a page
      // fetched for another last vote is then dropped.
      if (!page || !isStillLast(last, useVoteStore.getState().homeVotes)) return
      useResearchStore.getState().appendOlderHomeResearches(page.researches.map(researches.newest))
      useVoteStore.getState().appendOlderHomeVotes(page.votes.map(votes.newest))
    } finally {
      set({ gettingOlder: false })
    }
  },
}))

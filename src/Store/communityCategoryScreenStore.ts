import { create } from 'zustand'
import { axiosGetVotes } from '@/Api/votes'
import { isStillLast, updateVoteListItem } from '@/Helper/contentList'
import { newestOnly } from '@/Helper/newestOnly'
import type { Vote, VoteCategory } from '@/Model/vote'

/** A list that can be sent back to its top. */
export interface ScrollableList {
  scrollToOffset: (to: { offset: number; animated: boolean }) => void
}

export type SelectedCategory = Pick<VoteCategory, 'value' | 'label'>

interface CommunityCategoryScreenStore {
  categoryVoteListRef: { current: ScrollableList | null }
  selectedCategory?: SelectedCategory
  /** The category for which `selectedCategoryVotes` were asked. */
  feedCategory?: string
  /** Newest first. */
  selectedCategoryVotes: Vote[]
  inProgress: boolean
  /** The last try for a first page brought nothing. */
  failed: boolean
  gettingOlder: boolean
  noMoreOlderVotes: boolean

  /** What the open screen shows. Another category's feed makes way for its own. */
  setSelectedCategory: (category: SelectedCategory) => void
  setSelectedCategoryVotes: (votes: Vote[]) => void
  /** Loads the first page, of the selected category unless another is given. */
  getCategoryVotes: (category?: string) => Promise<void>
  getOlderCategoryVotes: () => Promise<void>
  replaceVote: (vote: Vote) => void
  clearStates: () => void
  /** For the screen that closes: clears once it is out of sight, unless a category has been opened by then. */
  clearStatesAfterClosing: () => void
}

const CLOSING_TIME = 300

/** Whoever opens a category, or closes one, takes the turn. */
const takeTurn = newestOnly()
const askForFirstPage = newestOnly()
const askForOlderPage = newestOnly()

const emptyFeed = () => {
  askForFirstPage()
  askForOlderPage()
  return {
    selectedCategoryVotes: [],
    inProgress: false,
    failed: false,
    gettingOlder: false,
    noMoreOlderVotes: false,
  }
}

export const useCommunityCategoryScreenStore = create<CommunityCategoryScreenStore>()((set, get) => ({
  categoryVoteListRef: { current: null },
  selectedCategoryVotes: [],
  inProgress: false,
  failed: false,
  gettingOlder: false,
  noMoreOlderVotes: false,

  setSelectedCategory: selectedCategory => {
    takeTurn()
    set({ selectedCategory })
    if (get().feedCategory !== selectedCategory.value) get().getCategoryVotes()
  },

  setSelectedCategoryVotes: selectedCategoryVotes => set({ selectedCategoryVotes }),

  getCategoryVotes: async category => {
    if (category) takeTurn()
    const wanted = category ?? get().selectedCategory?.value
    if (wanted !== get().feedCategory) set({ ...emptyFeed(), feedCategory: wanted })
    if (get().inProgress) return
    const isNewest = askForFirstPage()
    set({ inProgress: true })
    const votes = await axiosGetVotes({ category: wanted })
    if (!isNewest()) return
    set({
      inProgress: false,
      failed: !votes,
      ...(votes && { selectedCategoryVotes: votes, noMoreOlderVotes: false }),
    })
  },

  getOlderCategoryVotes: async () => {
    const { gettingOlder, noMoreOlderVotes, selectedCategoryVotes, feedCategory } = get()
    if (gettingOlder || noMoreOlderVotes) return
    const last = selectedCategoryVotes.at(-1)
    if (!last) return get().getCategoryVotes()
    const isNewest = askForOlderPage()
    set({ gettingOlder: true })
    const page = await axiosGetVotes({ category: feedCategory, voteId: last._id })
    if (!isNewest()) return
    set({ gettingOlder: false })
    const votes = get().selectedCategoryVotes
    if (!page || !isStillLast(last, votes)) return
    set(page.length === 0 ? { noMoreOlderVotes: true } : { selectedCategoryVotes: [...votes, ...page] })
  },

  replaceVote: vote => set({ selectedCategoryVotes: updateVoteListItem(vote, get().selectedCategoryVotes) }),

  clearStates: () => set({ ...emptyFeed(), selectedCategory: undefined, feedCategory: undefined }),

  clearStatesAfterClosing: () => {
    const hasNobodyOpened = takeTurn()
    setTimeout(() => {
      if (hasNobodyOpened()) get().clearStates()
    }, CLOSING_TIME)
  },
}))

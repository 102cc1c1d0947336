import { axiosGetVotes } from '@/Api/votes'
import { removeVoteListItem, updateVoteListItem } from '@/Helper/contentList'
import { newestOnly } from '@/Helper/newestOnly'
import { createPages, pagesIn } from '@/Helper/pages'
import type { Vote, VoteCategory } from '@/Model/vote'
import { createGlobalStore } from '@/Store/globalStore'
import { withChanges } from './rememberVotes'

/** A list that can be sent back to its top. */
export interface ScrollableList {
  scrollToOffset: (to: { offset: number; animated: boolean }) => void
}

type SelectedCategory = Pick<VoteCategory, 'value' | 'label'>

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
  removeVote: (voteId: string) => void
  clearStates: () => void
  /** For the screen that closes: clears once it is out of sight, unless a category has been opened by then. */
  clearStatesAfterClosing: () => void
}

const CLOSING_TIME = 300

/** Whoever opens a category, or closes one, takes the turn. */
const takeTurn = newestOnly()

/** Where the pages of the category's feed are kept. */
export const categoryFeed = pagesIn<Vote, CommunityCategoryScreenStore>({
  items: 'selectedCategoryVotes',
  loading: 'inProgress',
  failed: 'failed',
  gettingOlder: 'gettingOlder',
  noMore: 'noMoreOlderVotes',
})

export const useCommunityCategoryScreenStore = createGlobalStore<CommunityCategoryScreenStore>((set, get) => {
  const pages = createPages<Vote>({
    read: () => categoryFeed.read(get()),
    write: changed => set(categoryFeed.write(changed)),
    load: last => withChanges(axiosGetVotes({ category: get().feedCategory, voteId: last?._id })),
  })

  return {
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
      if (wanted !== get().feedCategory) {
        pages.clear()
        set({ feedCategory: wanted })
      }
      await pages.getFirst()
    },

    getOlderCategoryVotes: () =>
      get().selectedCategoryVotes.length > 0 ? pages.getOlder() : get().getCategoryVotes(),

    replaceVote: vote =>
      set({ selectedCategoryVotes: updateVoteListItem(vote, get().selectedCategoryVotes) }),

    removeVote: voteId =>
      set({ selectedCategoryVotes: removeVoteListItem(voteId, get().selectedCategoryVotes) }),

    clearStates: () => {
      pages.clear()
      set({ selectedCategory: undefined, feedCategory: undefined })
    },

    clearStatesAfterClosing: () => {
      const hasNobodyOpened = takeTurn()
      setTimeout(() => {
        if (hasNobodyOpened()) get().clearStates()
      }, CLOSING_TIME)
    },
  }
})

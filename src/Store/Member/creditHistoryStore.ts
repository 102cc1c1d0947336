import { axiosGetCreditHistories, axiosRefreshCreditHistories } from '@/Api/users'
import { isStillLast } from '@/Helper/contentList'
import { newestOnly } from '@/Helper/newestOnly'
import type { CreditHistory } from '@/Model/user'
import { createGlobalStore, whenMemberLeaves } from '@/Store/globalStore'
import { useUserStore } from './userStore'

interface CreditHistoryStore {
  /** Newest first. */
  creditHistories: CreditHistory[]
  gettingNewer: boolean
  /** The last try for the newest page brought nothing. */
  failed: boolean
  gettingOlder: boolean
  noMoreCreditHistories: boolean

  setCreditHistories: (creditHistories: CreditHistory[]) => void
  /**
   * Loads the newest page and brings the member's balance up to it. After an action nobody waits for it or hears of its
   * failure; `reported` is for the screen that shows the list.
   */
  getNewerCreditHistories: (options?: { reported: boolean }) => Promise<void>
  getOlderCreditHistories: () => Promise<void>
  clearCreditHistoryStates: () => void
}

/** Whoever replaces the list doesn't want the newest page that was asked for before: it may be another member's. */
const askForNewest = newestOnly()

/** Credit moved while the newest page was on its way, which may not know of it. */
let movedMeanwhile = false

export const useCreditHistoryStore = createGlobalStore<CreditHistoryStore>((set, get) => ({
  creditHistories: [],
  gettingNewer: false,
  failed: false,
  gettingOlder: false,
  noMoreCreditHistories: false,

  setCreditHistories: creditHistories => {
    askForNewest()
    set({ creditHistories, gettingNewer: false, noMoreCreditHistories: false })
  },

  getNewerCreditHistories: async options => {
    if (!useUserStore.getState().isLoggedIn()) return
    movedMeanwhile = get().gettingNewer
    if (movedMeanwhile) return
    const isNewest = askForNewest()
    set({ gettingNewer: true, failed: false })
    const page = await (options?.reported ? axiosGetCreditHistories() : axiosRefreshCreditHistories())
    if (!isNewest()) return
    set({ gettingNewer: false, failed: !page })
    if (page) {
      const [newest] = page.creditHistories
      if (newest) useUserStore.getState().setCreditBalance(newest.balance)
      set({ creditHistories: page.creditHistories, noMoreCreditHistories: false })
    }
    if (movedMeanwhile) await get().getNewerCreditHistories()
  },

  getOlderCreditHistories: async () => {
    const last = get().creditHistories.at(-1)
    if (!last || get().gettingOlder || get().noMoreCreditHistories) return
    set({ gettingOlder: true })
    const page = await axiosGetCreditHistories({ createdAt: last.createdAt })
    set({ gettingOlder: false })
    if (!page || !isStillLast(last, get().creditHistories)) return
    if (page.creditHistories.length === 0) return set({ noMoreCreditHistories: true })
    set({ creditHistories: [...get().creditHistories, ...page.creditHistories] })
  },

  clearCreditHistoryStates: () => {
    askForNewest()
    set({
      creditHistories: [],
      gettingNewer: false,
      failed: false,
      gettingOlder: false,
      noMoreCreditHistories: false,
    })
  },
}))

whenMemberLeaves(() => useCreditHistoryStore.getState().clearCreditHistoryStates())

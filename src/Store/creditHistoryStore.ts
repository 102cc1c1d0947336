/*
 * Keeps the member's credit history as a list that is refreshed at its top and extended at its
 * end. A refresh replaces the list with the newest page and passes the latest balance to the user
 * store; paging asks for what is older than the last entry and appends it. Replies can arrive
 * after the list has changed, so each is checked against the current state before it is used.
 */
import { create } from 'zustand'
import { axiosGetCreditHistories } from '@/Api/users'
import { isStillLast } from '@/Helper/contentList'
import { newestOnly } from '@/Helper/newestOnly'
import type { CreditHistory } from '@/Model/user'
import { rememberMember } from './rememberMember'
import { useUserStore } from './userStore'

interface CreditHistoryStore {
  /** Newest first. */
  creditHistories: CreditHistory[]
  gettingNewer: boolean
  gettingOlder: boolean
  noMoreCreditHistories: boolean

  setCreditHistories: (creditHistories: CreditHistory[]) => void
  /** Loads the newest page and brings the member's balance up to it. */
  getNewerCreditHistories: () => Promise<void>
  getOlderCreditHistories: () => Promise<void>
  clearCreditHistoryStates: () => void
}

/** Whoever replaces the list doesn't want the newest page that was asked for before: it may be another member's. */
const askForNewest = newestOnly()

export const useCreditHistoryStore = create<CreditHistoryStore>()((set, get) => ({
  creditHistories: [],
  gettingNewer: false,
  gettingOlder: false,
  noMoreCreditHistories: false,

  // `gettingNewer` is reset here because the overtaken request returns without touching it.
  // `gettingOlder` is left to the request for older entries, which clears it itself.
  setCreditHistories: creditHistories => {
    askForNewest()
    set({ creditHistories, gettingNewer: false, noMoreCreditHistories: false })
  },

  getNewerCreditHistories: async () => {
    if (get().gettingNewer || !useUserStore.getState().isLoggedIn()) return
    const isNewest = askForNewest()
    const isSameMember = rememberMember()
    set({ gettingNewer: true })
    const page = await axiosGetCreditHistories()
    // Whoever took the turn since has already set the flag and the list, so even the flag must be
    // left alone here.
    if (!isNewest()) return
    if (!page || !isSameMember()) return set({ gettingNewer: false })
    const [newest] = page.creditHistories
    // The first entry is the newest, so its balance is the current one. An empty history leaves
    // the balance as it was.
    if (newest) useUserStore.getState().setCreditBalance(newest.balance)
    set({ creditHistories: page.creditHistories, gettingNewer: false, noMoreCreditHistories: false })
  },

  // The last entry's `createdAt` is the cursor, so an empty list has nothing to start from and
  // asks for nothing.
  getOlderCreditHistories: async () => {
    const last = get().creditHistories.at(-1)
    if (!last || get().gettingOlder || get().noMoreCreditHistories) return
    set({ gettingOlder: true })
    const page = await axiosGetCreditHistories({ createdAt: last.createdAt })
    set({ gettingOlder: false })
    // If a refresh replaced the list during the wait, the page would continue an entry that is no
    // longer at the end and leave a gap. After a failure the end isn't marked as reached, so the
    // next call tries again.
    if (!page || !isStillLast(last, get().creditHistories)) return
    if (page.creditHistories.length === 0) return set({ noMoreCreditHistories: true })
    set({ creditHistories: [...get().creditHistories, ...page.creditHistories] })
  },

  clearCreditHistoryStates: () => {
    askForNewest()
    set({ creditHistories: [], gettingNewer: false, gettingOlder: false, noMoreCreditHistories: false })
  },
}))

import { axiosGetCreditHistories, axiosRefreshCreditHistories } from '@/Api/users'
import { isStillLast } from '@/Helper/contentList'
import { createMemory, type RememberFields } from '@/Helper/memory'
import { newestOnly } from '@/Helper/newestOnly'
import type { CreditHistory } from '@/Model/user'
import { createGlobalStore, whenMemberLeaves } from '@/Store/globalStore'
import { rememberUser } from './rememberUserInfo'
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

/** Credit may move while the newest page is on its way, which doesn't know of it then: the last one to be asked for counts. */
const askForNewest = newestOnly()

const rememberList: RememberFields<Pick<CreditHistoryStore, 'creditHistories'>> = createMemory(
  () => useCreditHistoryStore,
  ({ creditHistories }) => ({ creditHistories }),
)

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
    const isNewest = askForNewest()
    const [list, user] = [rememberList(), rememberUser()]
    set({ gettingNewer: true, failed: false })
    const page = await (options?.reported ? axiosGetCreditHistories() : axiosRefreshCreditHistories())
    if (page) {
      const { creditHistories } = page
      list.takeIn({ creditHistories }, newest => set({ ...newest, noMoreCreditHistories: false }))
      if (creditHistories.length > 0)
        user.takeIn({ credit: creditHistories[0].balance }, ({ credit }) =>
          useUserStore.getState().setCreditBalance(credit),
        )
    }
    if (isNewest()) set({ gettingNewer: false, failed: !page })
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

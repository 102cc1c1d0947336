import { axiosGetCreditHistories, axiosRefreshCreditHistories } from '@/Api/users'
import { createPages, pagesIn } from '@/Helper/pages'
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
  /** Loads the newest page and brings the member's balance up to it. Nobody hears of a failure if it's done `quietly`. */
  getNewerCreditHistories: (options?: { quietly: boolean }) => Promise<void>
  getOlderCreditHistories: () => Promise<void>
  clearCreditHistoryStates: () => void
}

export const creditMovements = pagesIn<CreditHistory, CreditHistoryStore>({
  items: 'creditHistories',
  loading: 'gettingNewer',
  failed: 'failed',
  gettingOlder: 'gettingOlder',
  noMore: 'noMoreCreditHistories',
})

const getNewestPage = async (quietly: boolean) => {
  const user = rememberUser()
  const page = await (quietly ? axiosRefreshCreditHistories() : axiosGetCreditHistories())
  const [newest] = page?.creditHistories ?? []
  if (newest?.balance !== undefined)
    user.takeIn({ credit: newest.balance }, ({ credit }) => useUserStore.getState().setCreditBalance(credit))
  return page
}

export const useCreditHistoryStore = createGlobalStore<CreditHistoryStore>((set, get) => {
  const pages = createPages<CreditHistory>({
    read: () => creditMovements.read(get()),
    write: changed => set(creditMovements.write(changed)),
    load: async (last, quietly) => {
      const page = await (last
        ? axiosGetCreditHistories({ createdAt: last.createdAt })
        : getNewestPage(quietly))
      return page?.creditHistories ?? null
    },
  })

  return {
    creditHistories: [],
    gettingNewer: false,
    failed: false,
    gettingOlder: false,
    noMoreCreditHistories: false,

    setCreditHistories: pages.putFirst,
    getNewerCreditHistories: async ({ quietly } = { quietly: false }) => {
      // Credit may have moved since an earlier question, whose answer doesn't know of it then.
      if (useUserStore.getState().isLoggedIn()) await pages.getFirst({ anew: true, quietly })
    },
    getOlderCreditHistories: pages.getOlder,
    clearCreditHistoryStates: pages.clear,
  }
})

/** Follows whatever may have moved credit, also when no answer came: the server may have done it. */
export const refreshCredit = () => useCreditHistoryStore.getState().getNewerCreditHistories({ quietly: true })

whenMemberLeaves(() => useCreditHistoryStore.getState().clearCreditHistoryStates())

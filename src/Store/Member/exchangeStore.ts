/*
 * Keeps the present member's exchanges: a refresh puts the fetched list in place of the old one,
 * and everything is emptied when the member leaves.
 */
import { axiosGetExchanges } from '@/Api/payments'
import type { Exchange } from '@/Model/commerce'
import { createGlobalStore, whenMemberLeaves } from '@/Store/globalStore'

interface ExchangeStore {
  exchanges: Exchange[]
  inProgress: boolean
  setExchanges: (exchanges: Exchange[]) => void
  refreshExchanges: () => Promise<void>
  clearStates: () => void
}

export const useExchangeStore = createGlobalStore<ExchangeStore>((set, get) => ({
  exchanges: [],
  inProgress: false,

  setExchanges: exchanges => set({ exchanges }),

  refreshExchanges: async () => {
    // Returns at once, without waiting for the request under way.
    if (get().inProgress) return
    set({ inProgress: true })
    const exchanges = await axiosGetExchanges()
    set({ inProgress: false })
    // Without an answer the earlier list stays.
    if (exchanges) get().setExchanges(exchanges)
  },

  clearStates: () => set({ exchanges: [], inProgress: false }),
}))

whenMemberLeaves(() => useExchangeStore.getState().clearStates())

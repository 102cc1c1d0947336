/*
 * Keeps the exchanges loaded from the payments API; each accepted answer replaces the whole list.
 * A refresh asked for while another is under way returns at once, without waiting for it.
 */
import { create } from 'zustand'
import { axiosGetExchanges } from '@/Api/payments'
import type { Exchange } from '@/Model/commerce'
import { rememberMember } from './rememberMember'

interface ExchangeStore {
  exchanges: Exchange[]
  inProgress: boolean
  setExchanges: (exchanges: Exchange[]) => void
  refreshExchanges: () => Promise<void>
  clearStates: () => void
}

export const useExchangeStore = create<ExchangeStore>()((set, get) => ({
  exchanges: [],
  inProgress: false,

  setExchanges: exchanges => set({ exchanges }),

  refreshExchanges: async () => {
    if (get().inProgress) return
    // Taken before the wait, so that the answer is stored only if the member is still the same
    // when it comes.
    const isSameMember = rememberMember()
    set({ inProgress: true })
    const exchanges = await axiosGetExchanges()
    set({ inProgress: false })
    if (exchanges && isSameMember()) get().setExchanges(exchanges)
  },

  clearStates: () => set({ exchanges: [] }),
}))

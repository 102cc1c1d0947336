import { create } from 'zustand'
import { axiosGetLuckyDraw, axiosParticipateLuckyDraw } from '@/Api/operation'
import { BlankLuckyDraw, type LuckyDraw, type LuckyDrawPrize } from '@/Model/operation'
import { refreshCredit } from '@/Store/Member/creditHistoryStore'

interface LuckyDrawScreenStore {
  step: 'SELECT' | 'RESULT'
  luckyDraw: LuckyDraw
  drawing: boolean
  prize?: LuckyDrawPrize
  getLuckyDraw: () => Promise<void>
  /** Whichever card was pressed: the platform draws. */
  drawPrize: () => Promise<void>
  clearStates: () => void
}

const start = {
  step: 'SELECT',
  luckyDraw: BlankLuckyDraw,
  drawing: false,
  prize: undefined,
} as const

/** Another one with each visit: an answer belongs to the visit that asked. */
let visit = {}

export const useLuckyDrawScreenStore = create<LuckyDrawScreenStore>()((set, get) => ({
  ...start,

  getLuckyDraw: async () => {
    const asking = visit
    const answer = await axiosGetLuckyDraw()
    if (answer && asking === visit) set({ luckyDraw: answer.luckyDraw })
  },

  drawPrize: async () => {
    if (get().drawing) return
    const asking = visit
    set({ drawing: true })
    // Whoever presses before the draw has come, or after it failed to, takes part in it all the same.
    if (!get().luckyDraw.code) await get().getLuckyDraw()
    if (asking !== visit) return
    const answer = await axiosParticipateLuckyDraw({ code: get().luckyDraw.code })
    // The prize may be credit, also when nobody looks at it any more, or when the answer got lost.
    refreshCredit()
    if (asking !== visit) return
    set({ drawing: false, ...(answer && { prize: answer.prize, step: 'RESULT' }) })
  },

  clearStates: () => {
    visit = {}
    set(start)
  },
}))

import { create } from 'zustand'
import {
  axiosCheckPincruxAdvertisementParticipation,
  axiosGetPincruxAdvertisementById,
} from '@/Api/operation'
import { newestOnly } from '@/Helper/newestOnly'
import type { PincruxAdvertisement, PincruxParticipationCheck } from '@/Model/operation'

interface PincruxDetailStore {
  /** None before it has loaded, null when it couldn't be. */
  pincruxAdvertisement?: PincruxAdvertisement | null
  loading: boolean
  /** Whether the member may take part, as the offerwall has answered. */
  particitablePincruxAdvertisement?: PincruxParticipationCheck
  chechIsParticipatablePincruxAdvertisementLoading: boolean
  /** The last check got no answer. */
  checkFailed: boolean
  getPincruxAdvertisement: (id: string) => Promise<void>
  checkIsParticipatablePincruxAdvertisement: (adv_id: string) => Promise<void>
  clearStates: () => void
}

const start = {
  pincruxAdvertisement: undefined,
  loading: false,
  particitablePincruxAdvertisement: undefined,
  chechIsParticipatablePincruxAdvertisementLoading: false,
  checkFailed: false,
}

const askForAdvertisement = newestOnly()
/** Each opening has a check of its own: one for the last advertisement says nothing about the next. */
const askForCheck = newestOnly()

export const useOperationPincruxAdvertisementDetailScreenStore = create<PincruxDetailStore>()((set, get) => ({
  ...start,

  getPincruxAdvertisement: async id => {
    if (get().loading) return
    const isNewest = askForAdvertisement()
    set({ loading: true })
    const pincruxAdvertisement = await axiosGetPincruxAdvertisementById(id)
    if (isNewest()) set({ pincruxAdvertisement, loading: false })
  },

  checkIsParticipatablePincruxAdvertisement: async adv_id => {
    const { pincruxAdvertisement, chechIsParticipatablePincruxAdvertisementLoading: isChecking } = get()
    if (isChecking || !pincruxAdvertisement) return
    const isNewest = askForCheck()
    set({ chechIsParticipatablePincruxAdvertisementLoading: true, checkFailed: false })
    const { _id: pincruxId, appkey } = pincruxAdvertisement
    const answer = await axiosCheckPincruxAdvertisementParticipation({ pincruxId, appkey, adv_id })
    if (!isNewest()) return
    set({
      chechIsParticipatablePincruxAdvertisementLoading: false,
      checkFailed: !answer,
      ...(answer && { particitablePincruxAdvertisement: answer }),
    })
  },

  clearStates: () => {
    askForAdvertisement()
    askForCheck()
    set(start)
  },
}))

/*
 * Keeps the list filter and the notice's visibility in a global store, so that they outlive the
 * screen.
 */
import { createGlobalStore, whenMemberLeaves } from '@/Store/globalStore'
import type { MovementFilter } from '../Account/MovementList'

interface MypageCreditHistoryScreenStore {
  /** Kept for the next visit. */
  creditHistoryFilter: MovementFilter
  serviceGettingReadyModalVisible: boolean
  setCreditHistoryFilter: (filter: MovementFilter) => void
  setServiceGettingReadyModalVisible: (visible: boolean) => void
}

export const useMypageCreditHistoryScreenStore = createGlobalStore<MypageCreditHistoryScreenStore>(set => ({
  creditHistoryFilter: 'ALL',
  serviceGettingReadyModalVisible: false,
  setCreditHistoryFilter: creditHistoryFilter => set({ creditHistoryFilter }),
  setServiceGettingReadyModalVisible: serviceGettingReadyModalVisible =>
    set({ serviceGettingReadyModalVisible }),
}))

// The filter goes back to ALL when the member leaves, so the next member doesn't start with
// another's choice.
whenMemberLeaves(() => useMypageCreditHistoryScreenStore.setState({ creditHistoryFilter: 'ALL' }))

/*
 * Keeps the partner notice's open flag in a global store, so opener and modal need no common
 * parent.
 */
import { createGlobalStore } from '@/Store/globalStore'

interface MypagePartnerStore {
  modalVisible: boolean
  setModalVisible: (visible: boolean) => void
}

export const useMypagePartnerStore = createGlobalStore<MypagePartnerStore>(set => ({
  modalVisible: false,
  setModalVisible: modalVisible => set({ modalVisible }),
}))

/*
 * Holds the gift screen's modal state and the research being given, shared between the screen and
 * its share sheet.
 */
import { create } from 'zustand'
import type { Research } from '@/Model/research'

interface ResearchGiftScreenStore {
  modalVisible: boolean
  modalType: 'GIFT_SHARE' | null
  researchDetail: Research | null
  showModal: (type: 'GIFT_SHARE') => void
  closeModal: () => void
  setResearchDetail: (research: Research) => void
}

export const useResearchGiftScreenStore = create<ResearchGiftScreenStore>()(set => ({
  modalVisible: false,
  modalType: null,
  researchDetail: null,
  showModal: modalType => set({ modalVisible: true, modalType }),
  // Leaves the research in place, so the sheet can be opened again without setting it anew.
  closeModal: () => set({ modalVisible: false, modalType: null }),
  setResearchDetail: researchDetail => set({ researchDetail }),
}))

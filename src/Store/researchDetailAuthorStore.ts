/*
 * Sends an author's requests about the open project and passes the answers on. The project's id
 * comes from the detail screen store; after the wait, inspection and rejection load the project
 * again, while the others give their result to the research store to spread. An answer that is
 * missing or false ends the action without a toast. Closing and pulling up use inProgress as a
 * lock, and the flag and the modal are touched only while the same opening lasts.
 */
import { create } from 'zustand'
import {
  axiosCloseResearch,
  axiosDeleteResearch,
  axiosPullupResearch,
  axiosRejectResearchConfirm,
  axiosRequestResearchInspection,
} from '@/Api/researches'
import { showBlackToast } from '@/Helper/toast'
import { rememberOpening, useResearchDetailScreenStore } from './researchDetailScreenStore'
import { useResearchStore } from './researchStore'

/** What an author does with the open project. */
interface ResearchDetailAuthorStore {
  inProgress: boolean
  requestInspection: () => Promise<void>
  /** Takes the approval back, so that the project can be edited again. */
  rejectResearchConfirm: () => Promise<void>
  deleteResearch: () => Promise<boolean>
  closeResearch: () => Promise<void>
  pullupResearch: () => Promise<void>
  clearResearchAuthorStates: () => void
}

/**
 * This store and the screen store import each other, so getState may be called only inside
 * functions, never while the modules load.
 */
const getResearchId = () => useResearchDetailScreenStore.getState().researchDetail._id
const hideModal = () => useResearchDetailScreenStore.getState().setResearchDetailModalVisible(false)

export const useResearchDetailAuthorStore = create<ResearchDetailAuthorStore>()((set, get) => ({
  inProgress: false,

  requestInspection: async () => {
    const isStillOpen = rememberOpening()
    // Kept before the wait: afterwards another project may be open, and the reload below must be
    // for the one that was sent.
    const researchId = getResearchId()
    if (!(await axiosRequestResearchInspection({ researchId }))) return
    useResearchDetailScreenStore.getState().silentlyUpdateResearchDetail(researchId)
    if (isStillOpen()) hideModal()
    showBlackToast({ text1: '재검수 요청이 완료되었습니다.', visibilityTime: 5_000 })
  },

  rejectResearchConfirm: async () => {
    const researchId = getResearchId()
    if (!(await axiosRejectResearchConfirm({ researchId }))) return
    useResearchDetailScreenStore.getState().silentlyUpdateResearchDetail(researchId)
    showBlackToast({
      text1: '승인이 반려되었습니다\n프로젝트를 수정하실 수 있습니다.',
      visibilityTime: 3_000,
    })
  },

  deleteResearch: async () => {
    const isStillOpen = rememberOpening()
    const researchId = getResearchId()
    set({ inProgress: true })
    const deleted = await axiosDeleteResearch(researchId)
    // If another project has opened, the reset has already lowered the flag, which may now stand
    // for a newer request.
    if (isStillOpen()) set({ inProgress: false })
    if (deleted) useResearchStore.getState().spreadResearchDeleted(researchId)
    return deleted
  },

  closeResearch: async () => {
    // No wait lies between this check and the set below, so two quick taps cannot both pass.
    if (get().inProgress) return
    const isStillOpen = rememberOpening()
    set({ inProgress: true })
    const research = await axiosCloseResearch(getResearchId())
    if (isStillOpen()) set({ inProgress: false })
    if (!research) return
    useResearchStore.getState().spreadResearchClosed(research)
    if (isStillOpen()) hideModal()
    showBlackToast({ text1: '프로젝트가 성공적으로 마감되었습니다' })
  },

  pullupResearch: async () => {
    if (get().inProgress) return
    const isStillOpen = rememberOpening()
    set({ inProgress: true })
    const reply = await axiosPullupResearch({ researchId: getResearchId() })
    if (reply) {
      const { updatedResearch: research, newCreditHistory: creditHistory } = reply
      // Awaited with the flag still up, so no second pull-up starts before the lists have changed.
      await useResearchStore.getState().spreadResearchPullup({ research, creditHistory })
    }
    if (isStillOpen()) set({ inProgress: false })
    if (!reply) return
    if (isStillOpen()) hideModal()
    showBlackToast({ text1: '이제 게시글을 게시판 상단에서 확인하실 수 있습니다' })
  },

  clearResearchAuthorStates: () => set({ inProgress: false }),
}))

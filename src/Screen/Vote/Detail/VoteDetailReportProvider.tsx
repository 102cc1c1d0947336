/*
 * Holds the chosen reason for a report and sends it. The store is created around the detail store,
 * from which reportVote takes the vote's id and whose modals it opens. Success ends in a modal or
 * a toast, depending on what the member has open by then.
 */
import type { ReactNode } from 'react'
import { createStore, type StoreApi } from 'zustand'
import { axiosReportVote } from '@/Api/votes'
import { getReportText } from '@/Helper/reportText'
import { createScreenStore } from '@/Helper/screenStore'
import { showBlackToast } from '@/Helper/toast'
import { VoteReportOptions } from '@/Model/enumerations'
import { useVoteDetailStore } from './VoteDetailProvider'
import type { VoteDetail, VoteDetailReport } from './voteDetail'

const createVoteDetailReport = (detail: StoreApi<VoteDetail>) =>
  createStore<VoteDetailReport>()((set, get) => ({
    voteReportOptions: VoteReportOptions,
    selectedReportOptionIndexes: [],
    reporting: false,

    onPressReportOption: index => set({ selectedReportOptionIndexes: [index] }),

    reportVote: async ownWords => {
      if (get().reporting) return
      // Index 0 is a valid choice, so the check below looks for undefined and not for a falsy
      // value.
      const [chosen] = get().selectedReportOptionIndexes
      if (chosen === undefined) return showBlackToast({ text1: '신고 항목을 선택해주세요' })
      set({ reporting: true })
      // Read before the request, to compare afterwards. If modalCount is 3 here and 4 when the
      // answer is in, a toast reports the success and the modal now open stays.
      const { voteId, showModal, modalCount } = detail.getState()
      const reportContent = getReportText(VoteReportOptions, chosen, ownWords)
      if (await axiosReportVote({ voteId, reportContent })) {
        set({ selectedReportOptionIndexes: [] })
        const present = detail.getState()
        // The member may have closed it, and opened something else.
        if (present.modalVisible && present.modalCount === modalCount)
          showModal({ modalType: 'REPORT_SUCCEED' })
        else showBlackToast({ text1: '신고되었습니다' })
      }
      // Reached after a refused report too; the chosen reason is then still set for another try.
      set({ reporting: false })
    },
  }))

const nothingToReport = createStore<VoteDetailReport>()(() => ({
  voteReportOptions: [],
  selectedReportOptionIndexes: [],
  reporting: false,
  onPressReportOption: () => {},
  reportVote: async () => {},
}))

const [Provider, useVoteDetailReportContext] = createScreenStore({
  create: createVoteDetailReport,
  outside: nothingToReport,
})

export { useVoteDetailReportContext }

/**
 * Reads the detail store while drawing, so it has to stand inside VoteDetailProvider.
 */
export const VoteDetailReportProvider = ({ children }: { children: ReactNode }) => (
  <Provider opening={useVoteDetailStore()}>{children}</Provider>
)

/*
 * Reports the open project for one chosen reason. The choice and the free text stay in the store
 * until the report is taken or the states are cleared, so a failed attempt can be repeated as it
 * stands. The outcome appears in the report modal if that is still open, otherwise as a toast.
 */
import { axiosReportResearch } from '@/Api/researches'
import { getReportText } from '@/Helper/reportText'
import { showBlackToast } from '@/Helper/toast'
import { ResearchReportOptions } from '@/Model/enumerations'
import { createGlobalStore } from '@/Store/globalStore'
import { rememberOpening, useResearchDetailScreenStore } from './researchDetailScreenStore'

interface ResearchDetailReportStore {
  researchReportOptions: readonly string[]
  /**
   * Empty or a single index, as each press replaces the list.
   */
  selectedReportOptionIndexes: number[]
  reportEtcOptionInput: string
  reporting: boolean
  onPressReportOption: (index: number) => void
  setReportEtcOptionInput: (input: string) => void
  reportReserach: () => Promise<void>
  clearResearchReportStates: () => void
}

export const useResearchDetailReportStore = createGlobalStore<ResearchDetailReportStore>((set, get) => ({
  researchReportOptions: ResearchReportOptions,
  selectedReportOptionIndexes: [],
  reportEtcOptionInput: '',
  reporting: false,

  onPressReportOption: index => set({ selectedReportOptionIndexes: [index] }),
  setReportEtcOptionInput: reportEtcOptionInput => set({ reportEtcOptionInput }),

  reportReserach: async () => {
    const { researchReportOptions, selectedReportOptionIndexes, reportEtcOptionInput, reporting } = get()
    const [chosen] = selectedReportOptionIndexes
    // Index 0 is a valid choice, so only undefined counts as none.
    if (chosen === undefined) return showBlackToast({ text1: '신고 항목을 선택해주세요' })
    if (reporting) return
    const isStillOpen = rememberOpening()
    const { researchDetail } = useResearchDetailScreenStore.getState()
    set({ reporting: true })
    const taken = await axiosReportResearch({
      researchId: researchDetail._id,
      content: getReportText(researchReportOptions, chosen, reportEtcOptionInput),
    })
    // Clearing has reset `reporting` by then, and a report on another project may be using it.
    if (!isStillOpen()) return
    set({ reporting: false })
    if (!taken) return
    const { researchDetailModalType, researchDetailModalVisible, changeResearchDetailModalType } =
      useResearchDetailScreenStore.getState()
    // The member may have closed it, and opened something else.
    if (researchDetailModalVisible && researchDetailModalType === 'REPORT')
      changeResearchDetailModalType('REPORT_SUCCEED')
    else showBlackToast({ text1: '신고되었습니다' })
    // Resets the fields directly, because `clearResearchReportStates` would also hide the modal
    // that has just turned to 'REPORT_SUCCEED'.
    set({ selectedReportOptionIndexes: [], reportEtcOptionInput: '' })
  },

  clearResearchReportStates: () => {
    // Hides whatever modal is open, not just the report's. If that is one of those asked before
    // the form, hiding it here also gives up the waiting place.
    useResearchDetailScreenStore.getState().setResearchDetailModalVisible(false)
    set({ selectedReportOptionIndexes: [], reportEtcOptionInput: '', reporting: false })
  },
}))

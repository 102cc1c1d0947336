import { ScreenModal } from '@/Component/Modal'
import { useAppNavigation } from '@/Navigation/navigation'
import { useAppStore } from '@/Store/appStore'
import { useResearchDetailAuthorStore } from '@/Store/Research/researchDetailAuthorStore'
import { useResearchDetailCommentStore } from '@/Store/Research/researchDetailCommentStore'
import { useResearchDetailReportStore } from '@/Store/Research/researchDetailReportStore'
import { useResearchDetailScreenStore } from '@/Store/Research/researchDetailScreenStore'
import { researchDetailModals } from './researchDetailModals'

/** The one modal of a project's own screen. */
export const ResearchDetailScreenModal = () => {
  const { goBack } = useAppNavigation()
  const modalType = useResearchDetailScreenStore(state => state.researchDetailModalType)
  const modalVisible = useResearchDetailScreenStore(state => state.researchDetailModalVisible)
  // iPhones show one window at a time: after a certification the app's own modal comes first.
  const appModalVisible = useAppStore(state => state.appModalVisible)

  /** Only the back key and a tap beside the card come here. */
  const setModalVisible = (visible: boolean) => {
    if (modalType === 'DELETE' && useResearchDetailAuthorStore.getState().inProgress) return
    useResearchDetailScreenStore.getState().setResearchDetailModalVisible(visible)
    if (modalType === 'ASK_PROPERTY') goBack()
    if (modalType === 'REPORT') useResearchDetailReportStore.getState().clearResearchReportStates()
    if (modalType === 'REPORT_COMMENT') useResearchDetailCommentStore.getState().clearCommentReportStates()
  }

  return (
    <ScreenModal
      modals={researchDetailModals}
      modalType={modalType}
      modalVisible={modalVisible && !appModalVisible}
      setModalVisible={setModalVisible}
    />
  )
}

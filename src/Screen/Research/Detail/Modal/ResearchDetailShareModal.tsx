/*
 * Hands the open project to the shared share sheet, along with the store's setter for closing it
 * and the log event that belongs to sharing from this screen.
 */
import { PROJECT_LOGS } from '@/Model/logs/project'
import { ShareModalSegment } from '@/Segment/Share/ShareModalSegment'
import { useResearchDetailScreenStore } from '@/Store/Research/researchDetailScreenStore'

export const ResearchDetailShareModal = () => {
  const research = useResearchDetailScreenStore(state => state.researchDetail)
  return (
    <ShareModalSegment
      item={research}
      setModalVisible={useResearchDetailScreenStore.getState().setResearchDetailModalVisible}
      firebaseLogEventOnShare={PROJECT_LOGS.detail.share}
    />
  )
}

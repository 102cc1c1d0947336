/*
 * Connects the share segment to the app-wide modal: the item and log name come from the modal's
 * props.
 */
import { ShareModalSegment } from '@/Segment/Share/ShareModalSegment'
import { useAppStore } from '@/Store/appStore'

export const AppShareModal = () => {
  const share = useAppStore(state => state.appModalProps.share)
  const setAppModalVisible = useAppStore(state => state.setAppModalVisible)
  // Without share props there is nothing to share, so nothing is drawn.
  if (!share) return null
  return (
    <ShareModalSegment
      item={share.item}
      setModalVisible={setAppModalVisible}
      firebaseLogEventOnShare={share.firebaseLogNameOnShare}
    />
  )
}

/*
 * Opens the viewer on the pictures of the vote's content, at the index that came with the modal or
 * else at the first page. Closing goes through the detail store.
 */
import { PictureViewer } from '@/Component/Vote/PictureViewer'
import { getContentPages } from '@/Component/Vote/viewerPages'
import { useVoteDetailContext } from '../VoteDetailProvider'
import type { VoteDetailModalProps } from '../voteDetail'

export const VoteDetailContentImageModal = ({ contentImageIndex = 0 }: VoteDetailModalProps) => {
  const voteDetail = useVoteDetailContext(state => state.voteDetail)
  const setModalVisible = useVoteDetailContext(state => state.setModalVisible)
  return (
    <PictureViewer
      pages={getContentPages(voteDetail)}
      firstPage={contentImageIndex}
      onClose={() => setModalVisible(false)}
    />
  )
}

/*
 * Opens the viewer on the pictures of the vote's options, starting from the option that came with
 * the modal, or from the first.
 */
import { PictureViewer } from '@/Component/Vote/PictureViewer'
import { getOptionPage, getOptionPages } from '@/Component/Vote/viewerPages'
import { useVoteDetailContext } from '../VoteDetailProvider'
import type { VoteDetailModalProps } from '../voteDetail'

export const VoteDetailOptionImageModal = ({ optionImageIndex = 0 }: VoteDetailModalProps) => {
  const voteDetail = useVoteDetailContext(state => state.voteDetail)
  const setModalVisible = useVoteDetailContext(state => state.setModalVisible)
  // The index counts options while the viewer counts pages, so getOptionPage has to translate it.
  return (
    <PictureViewer
      pages={getOptionPages(voteDetail)}
      firstPage={getOptionPage(voteDetail, optionImageIndex)}
      onClose={() => setModalVisible(false)}
    />
  )
}

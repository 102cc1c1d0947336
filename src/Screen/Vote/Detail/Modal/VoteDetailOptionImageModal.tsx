import { useVoteDetailContext } from '../VoteDetailProvider'
import type { VoteDetailModalProps } from '../voteDetail'
import { PictureViewer } from './PictureViewer'
import { getOptionPage, getOptionPages } from './viewerPages'

export const VoteDetailOptionImageModal = ({ optionImageIndex = 0 }: VoteDetailModalProps) => {
  const voteDetail = useVoteDetailContext(state => state.voteDetail)
  return (
    <PictureViewer
      pages={getOptionPages(voteDetail)}
      firstPage={getOptionPage(voteDetail, optionImageIndex)}
    />
  )
}

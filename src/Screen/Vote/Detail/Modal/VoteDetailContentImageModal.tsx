import { useVoteDetailContext } from '../VoteDetailProvider'
import type { VoteDetailModalProps } from '../voteDetail'
import { PictureViewer } from './PictureViewer'
import { getContentPages } from './viewerPages'

export const VoteDetailContentImageModal = ({ contentImageIndex = 0 }: VoteDetailModalProps) => {
  const voteDetail = useVoteDetailContext(state => state.voteDetail)
  return <PictureViewer pages={getContentPages(voteDetail)} firstPage={contentImageIndex} />
}

/*
 * Shows the vote's pictures; a press opens the picture modal at the index pressed.
 */
import { StyleSheet, View } from 'react-native'
import { VoteContentImage } from '@/Component/Vote'
import { useVoteDetailContext, useVoteDetailStore } from '../VoteDetailProvider'

export const VoteDetailImageSection = () => {
  const voteDetail = useVoteDetailContext(state => state.voteDetail)
  const { showModal } = useVoteDetailStore().getState()
  // No pictures: side padding, no top margin. One: both. Two or more: the margin without the
  // padding, so the row can reach the edges.
  const { length } = voteDetail.imageUrls ?? []
  return (
    <View style={[styles.section, length > 0 && styles.filled, length <= 1 && styles.inset]}>
      <VoteContentImage
        voteDetail={voteDetail}
        onPressImage={contentImageIndex =>
          showModal({ modalType: 'CONTENT_IMAGE', modalProps: { contentImageIndex } })
        }
      />
    </View>
  )
}

const styles = StyleSheet.create({
  section: { marginBottom: 48 },
  filled: { marginTop: 20 },
  inset: { paddingHorizontal: 16 },
})

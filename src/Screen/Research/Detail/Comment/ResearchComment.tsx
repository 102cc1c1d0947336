/*
 * Draws one comment through CommentBody and lists its replies, indented, beneath it. The two
 * report actions take different routes. Reporting the comment records it in the comment store and
 * then opens a modal through the screen store, while reporting its writer opens the app-wide user
 * report modal with the ids passed along directly.
 */
import { StyleSheet, View } from 'react-native'
import { moderateScale } from '@/Helper/scale'
import type { ResearchCommentEntry } from '@/Model/research'
import { useAppStore } from '@/Store/appStore'
import { useResearchDetailCommentStore } from '@/Store/Research/researchDetailCommentStore'
import { useResearchDetailScreenStore } from '@/Store/Research/researchDetailScreenStore'
import { CommentBody } from './CommentBody'
import { ResearchReply } from './ResearchReply'

interface Props {
  comment: ResearchCommentEntry
  /** Its place in the list. */
  index: number
}

/** A comment with the replies to it. */
export const ResearchComment = ({ comment, index }: Props) => (
  <View style={[styles.row, index > 0 && styles.ruled]}>
    <CommentBody
      entry={comment}
      onReport={() => {
        // The target has to be in the store before the modal opens, because
        // showResearchDetailModal is given only the name of the modal and not the comment
        // concerned.
        useResearchDetailCommentStore.getState().setReportTargetComment(comment)
        useResearchDetailScreenStore.getState().showResearchDetailModal('REPORT_COMMENT')
      }}
      onReportUser={() =>
        useAppStore
          .getState()
          .openUserReportModal({ targetUserId: comment.authorId, researchCommentId: comment._id })
      }
    />
    {comment.replies?.length > 0 && (
      <View style={styles.replies}>
        {comment.replies.map(reply => (
          <ResearchReply key={reply._id} reply={reply} />
        ))}
      </View>
    )}
  </View>
)

const styles = StyleSheet.create({
  row: { paddingHorizontal: moderateScale(20), paddingBottom: moderateScale(8) },
  ruled: { paddingTop: 16, borderTopWidth: 1, borderTopColor: '#E7E7E7' },
  replies: { gap: 12, marginTop: 16, marginLeft: 36 },
})

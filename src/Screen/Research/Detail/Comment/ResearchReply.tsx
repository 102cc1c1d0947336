/*
 * Draws a reply with CommentBody at a smaller avatar size. Reporting its writer goes straight to
 * the user store with the author's id.
 */
import type { ResearchReplyEntry } from '@/Model/research'
import { useUserStore } from '@/Store/Member/userStore'
import { useResearchDetailCommentStore } from '@/Store/Research/researchDetailCommentStore'
import { useResearchDetailScreenStore } from '@/Store/Research/researchDetailScreenStore'
import { CommentBody } from './CommentBody'

export const ResearchReply = ({ reply }: { reply: ResearchReplyEntry }) => (
  <CommentBody
    entry={reply}
    avatarSize={27}
    onReport={() => {
      // The reply must be recorded as the target first, since the modal is opened by name alone.
      useResearchDetailCommentStore.getState().setReportTargetReply(reply)
      useResearchDetailScreenStore.getState().showResearchDetailModal('REPORT_COMMENT')
    }}
    onReportUser={() => useUserStore.getState().reportUser(reply.authorId)}
  />
)

import type { ResearchReplyEntry } from '@/Model/research'
import { useResearchDetailCommentStore } from '@/Store/researchDetailCommentStore'
import { useResearchDetailScreenStore } from '@/Store/researchDetailScreenStore'
import { useUserStore } from '@/Store/userStore'
import { CommentBody } from './CommentBody'

export const ResearchReply = ({ reply }: { reply: ResearchReplyEntry }) => (
  <CommentBody
    entry={reply}
    avatarSize={27}
    onReport={() => {
      useResearchDetailCommentStore.getState().setReportTargetReply(reply)
      useResearchDetailScreenStore.getState().showResearchDetailModal('REPORT_COMMENT')
    }}
    onReportUser={() => useUserStore.getState().reportUser(reply.authorId)}
  />
)

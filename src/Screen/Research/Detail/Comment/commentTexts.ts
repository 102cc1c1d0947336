/*
 * Picks the name shown for a writer and the text that replaces a hidden comment.
 */
import type { ResearchCommentEntry, ResearchReplyEntry } from '@/Model/research'

type Written = Pick<ResearchCommentEntry | ResearchReplyEntry, 'author' | 'authorId' | 'deleted' | 'blocked'>

/**
 * The order matters: an admin who wrote the research is still shown as the team, and a missing
 * nickname wins over authorship.
 */
export const getWriterName = ({ author, authorId }: Written, researchAuthorId: string) => {
  if (author?.userType === 'ADMIN') return '운영팀'
  if (!author?.nickname) return '(삭제된 사용자)'
  return authorId === researchAuthorId ? '글쓴이' : author.nickname
}

/** What stands in a comment's place when its words may not be read. */
export const getHiddenText = ({ deleted, blocked, authorId }: Written, blockedUserIds: string[]) => {
  // Deletion outranks both kinds of blocking. Undefined means the comment's own words may be
  // shown.
  if (deleted) return '(댓글 삭제됨)'
  if (blocked) return '(블락 처리된 댓글입니다)'
  return blockedUserIds.includes(authorId) ? '(차단한 사용자의 댓글입니다)' : undefined
}

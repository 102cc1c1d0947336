/*
 * Chooses the name to show for a writer, depending on who wrote the research and whether the
 * reader has blocked the writer.
 */
import { BLOCKED_USER, DELETED_USER } from '@/Component/Vote/Comment/commentTexts'
import type { ResearchCommentEntry, ResearchReplyEntry } from '@/Model/research'

type Written = Pick<ResearchCommentEntry | ResearchReplyEntry, 'author' | 'authorId'>

interface Reading {
  researchAuthorId: string
  writerBlocked: boolean
}

export const getWriterName = (
  { author, authorId }: Written,
  { researchAuthorId, writerBlocked }: Reading,
) => {
  // Checked first, so a block hides even an admin's or the research author's label.
  if (writerBlocked) return BLOCKED_USER
  if (author?.userType === 'ADMIN') return '운영팀'
  if (!author?.nickname) return DELETED_USER
  return authorId === researchAuthorId ? '글쓴이' : author.nickname
}

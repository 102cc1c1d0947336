/*
 * Builds the text of a shared vote or project: an optional title in brackets, a line break, then
 * the content, which is shortened for votes alone.
 */
import { cutText } from '@/Helper/text'
import { isResearch, type SharedItem } from './sharedItem'

const LONGEST_CONTENT = 60

/** What stands before the link. */
export const getShareMessage = (item: SharedItem) => {
  const content = (isResearch(item) ? item.target : item.content) ?? ''
  // The limit itself counts as long, so a vote of exactly 60 characters gets dots.
  const isLong = !isResearch(item) && content.length >= LONGEST_CONTENT
  const shown = isLong ? `${cutText(content, LONGEST_CONTENT)}...` : content
  const title = item.displayingTitle || item.title
  return title ? `[${title}]\n${shown}` : shown
}

import { isResearch, type SharedItem } from './sharedItem'

const LONGEST_CONTENT = 60

/** What stands before the link. */
export const getShareMessage = (item: SharedItem) => {
  const content = (isResearch(item) ? item.target : item.content) ?? ''
  const isLong = !isResearch(item) && content.length >= LONGEST_CONTENT
  const shown = isLong ? `${content.slice(0, LONGEST_CONTENT)}...` : content
  return item.title ? `[${item.title}]\n${shown}` : shown
}

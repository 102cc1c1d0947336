import type { Research } from '@/Model/research'
import type { Vote } from '@/Model/vote'
import { getContentDestination } from '@/Navigation/getContentDestination'
import { getResearchDefaultShareImage } from '@/Store/Research/researchFacts'
import { getVoteShareImage } from '@/Store/Vote/voteFacts'

export type SharedItem = Research | Vote

/** How a project is given to a friend. */
export interface Gift {
  /** "GIFT", "FLOWER", "LETTER" or "DELIVERY" picks the picture. */
  giftType?: string
  message?: string
}

export interface ShareWayProps {
  item: SharedItem
  gift?: Gift
  /** Called once it is shared. */
  onShared: () => void
}

/** A record may lack either. */
export const isResearch = (item: SharedItem): item is Research => 'link' in item || 'target' in item

export const getItemDestination = (item: SharedItem) =>
  getContentDestination(isResearch(item) ? { research: item } : { vote: item })

export const getItemImage = (item: SharedItem) =>
  isResearch(item) ? getResearchDefaultShareImage(item) : getVoteShareImage(item)

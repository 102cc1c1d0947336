import type { Banner } from '@/Model/operation'
import type { Vote } from '@/Model/vote'

export type FeedItem = Vote | Banner

export const isBanner = (item: FeedItem): item is Banner => 'placement' in item

/** What a member or visitor is offered, and what they would rather not see. */
export interface Taste {
  adult: boolean
  /** The values of the categories that are open to them. */
  categories: string[]
  /** Categories whose votes come last. */
  deprioritizedCategories: string[]
  blockedUserIds: string[]
}

export const ADULT = 'ADULT'

const isOffered =
  ({ adult, categories }: Taste) =>
  ({ category }: Vote) =>
    categories.includes(category) && (adult || category !== ADULT)

const split = (votes: Vote[], { deprioritizedCategories }: Taste) => {
  const comesLast = ({ category }: Vote) => deprioritizedCategories.includes(category)
  return { wanted: votes.filter(vote => !comesLast(vote)), last: votes.filter(comesLast) }
}

const getSortedVotes = (votes: Vote[], { blockedUserIds }: Taste) =>
  votes.filter(({ authorId }) => !blockedUserIds.includes(authorId))

/** A banner stands before the sixth item, and before every tenth after that, as long as there is one. */
const placeBanners = (votes: Vote[], banners: Banner[]) => {
  const items: FeedItem[] = [...votes]
  for (const [index, banner] of banners.entries()) {
    const place = 5 + 10 * index
    if (place < items.length) items.splice(place, 0, banner)
  }
  return items
}

interface Feed {
  votes: Vote[]
  /** Those of this feed. */
  banners: Banner[]
  taste: Taste
}

/** The operator's fixed votes come first, whatever their category. */
export const assembleRecentFeed = ({
  votes,
  fixedVotes,
  banners,
  taste,
}: Feed & { fixedVotes: Vote[] }): FeedItem[] => {
  const fixedIds = new Set(fixedVotes.map(({ _id }) => _id))
  const others = votes.filter(({ _id }) => !fixedIds.has(_id)).filter(isOffered(taste))
  const { wanted, last } = split(others, taste)
  const first = getSortedVotes([...fixedVotes, ...wanted], taste)
  return [...placeBanners(first, banners), ...getSortedVotes(last, taste)]
}

/** The trending vote stands in the header; among the votes that come last it is listed all the same. */
export const assembleHotFeed = ({
  votes,
  trendingVote,
  banners,
  taste,
}: Feed & { trendingVote?: Vote }): FeedItem[] => {
  const { wanted, last } = split(votes.filter(isOffered(taste)), taste)
  const first = getSortedVotes(
    wanted.filter(({ _id }) => _id !== trendingVote?._id),
    taste,
  )
  return [...placeBanners(first, banners), ...getSortedVotes(last, taste)]
}

/*
 * Gathers from the user store and the open categories the Taste by which assembleFeed filters and
 * orders votes.
 */
import { getAge } from '@/Helper/serviceDay'
import { useUserStore } from '@/Store/Member/userStore'
import { useReading } from '@/Store/useReading'
import { extractCategoryFromValue, useParticipatableVoteCategories } from '@/Store/Vote/voteEligibility'
import type { Taste } from './assembleFeed'

/**
 * Reaching this age is enough: 19 counts as adult, 18 doesn't.
 */
const ADULT_AGE = 19

/** What the feeds know of the present member or visitor. */
export const useTaste = (): Taste => {
  const { uploadableVoteCategories } = useParticipatableVoteCategories()
  // May be missing; it then becomes an empty list, and no category is moved to the end.
  const deprioritized = useUserStore(state => state.userProperty.voteDeprioritizedCategories)
  const blockedUserIds = useUserStore(state => state.userRelation.blockedUserIds)
  const adult = useReading(() => {
    // Without a birthday the answer is false, so votes for adults stay hidden.
    const { birthday } = useUserStore.getState().userProperty
    return birthday ? getAge(birthday) >= ADULT_AGE : false
  })
  return {
    adult,
    categories: uploadableVoteCategories.map(({ value }) => value),
    deprioritizedCategories: (deprioritized ?? []).map(extractCategoryFromValue),
    blockedUserIds,
  }
}

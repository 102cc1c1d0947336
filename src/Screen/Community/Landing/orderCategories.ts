import type { VoteCategory } from '@/Model/vote'

/** Fixed categories first, then those that the member chose, the latest before the others, then by priority. */
export const orderCategories = (categories: VoteCategory[], preference: string[] = []) =>
  [...categories]
    .sort((one, other) => other.priority - one.priority)
    .sort((one, other) => preference.lastIndexOf(other.value) - preference.lastIndexOf(one.value))
    .sort((one, other) => Number(other.fixed ?? false) - Number(one.fixed ?? false))

/*
 * Keeps the vote constants, built-in until the server sends others, together with a lookup that
 * turns a category's value into its label.
 */
import { type VoteConstants, voteConstants } from '@/Model/constants/vote'
import { createGlobalStore } from './globalStore'

interface VoteConstantStore extends VoteConstants {
  getVoteCategoryName: (category: string) => string
}

export const useDynamicVoteConstant = createGlobalStore<VoteConstantStore>((_, get) => ({
  ...voteConstants,

  // Searches the list as it is at the time of the call. A category that isn't in it, such as one
  // since removed, gets '기타' ("other").
  getVoteCategoryName: category =>
    get().VOTE_CATEGORIES_V2.find(({ value }) => value === category)?.label ?? '기타',
}))

/** Each constant that the server sends replaces the built-in one whole. */
export const updateVoteConstants = (part?: Partial<VoteConstants>) =>
  useDynamicVoteConstant.setState({ ...part })

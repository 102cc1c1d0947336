/*
 * Holds the vote constants and turns the value of a category into its label. The list is read at
 * each call, and a value that is not in it gets '기타' instead of undefined.
 */
import { type VoteConstants, voteConstants } from '@/Model/constants/vote'
import { createGlobalStore } from '@/Store/globalStore'
import { takeConstants } from './takeConstants'

interface VoteConstantStore extends VoteConstants {
  getVoteCategoryName: (category: string) => string
}

export const useDynamicVoteConstant = createGlobalStore<VoteConstantStore>((_, get) => ({
  ...voteConstants,

  getVoteCategoryName: category =>
    get().VOTE_CATEGORIES_V2.find(({ value }) => value === category)?.label ?? '기타',
}))

export const updateVoteConstants = (part?: Partial<VoteConstants>) =>
  takeConstants(useDynamicVoteConstant, part)

import { didDatePassedDeadline } from '@/Helper/serviceDay'
import type { Vote, VoteCategory } from '@/Model/vote'
import { useDynamicVoteConstant } from '@/Store/Constants/dynamicVoteConstant'
import { getAdvancedConditionState } from '@/Store/Member/advancedPropertyStore'
import { useUserStore } from '@/Store/Member/userStore'
import { useReading } from '@/Store/useReading'
import { useVoteStore } from './voteStore'

/** The two parts of a member's entry "<category>:<voteId>". */
export const extractCategoryFromValue = (entry: string) => entry.split(':')[0]
export const extractVoteIdFromValue = (entry: string): string | undefined => entry.split(':')[1]

const listCategories = () =>
  useDynamicVoteConstant
    .getState()
    .VOTE_CATEGORIES_V2.filter(
      ({ hidden, advancedConditions }) =>
        !hidden && getAdvancedConditionState(advancedConditions).participatable,
    )

const describeCategories = (participatableVoteCategories: VoteCategory[]) => ({
  participatableVoteCategories,
  participatableVoteCategoryValues: participatableVoteCategories.map(({ value }) => value),
  uploadableVoteCategories: participatableVoteCategories.filter(({ uploadable }) => uploadable),
})

/** The vote categories whose screening the member passes. Components take the hook. */
export const getParticipatableVoteCategories = () => describeCategories(listCategories())
export const useParticipatableVoteCategories = () => describeCategories(useReading(listCategories))

const listVotes = () => {
  const { homeVotes, votes, voteParticipations } = useVoteStore.getState()
  const { voteDeprioritizedCategories = [] } = useUserStore.getState().userProperty
  const categories = new Set(listCategories().map(({ value }) => value))
  const answered = new Set(voteParticipations.map(({ voteId }) => voteId))
  const lessCategories = new Set(voteDeprioritizedCategories.map(extractCategoryFromValue))
  const lessVotes = new Set(voteDeprioritizedCategories.map(extractVoteIdFromValue))

  // The server flags a screened vote in its conditions; older records may do it on the vote itself.
  const isScreened = (vote: Vote) =>
    [vote, vote.conditions].some(place => place?.useGenderScreening || place?.useAgeScreening)
  const isOpen = (vote: Vote) =>
    categories.has(vote.category) &&
    vote.category !== 'ADULT' &&
    !vote.closed &&
    !didDatePassedDeadline(vote) &&
    !isScreened(vote) &&
    !answered.has(vote._id)
  const isWantedLess = ({ _id, category }: Vote) => lessCategories.has(category) || lessVotes.has(_id)

  const open = [...homeVotes, ...votes].filter(isOpen)
  return [...open.filter(vote => !isWantedLess(vote)), ...open.filter(isWantedLess)]
}

/** The votes that the member can still answer, those wanted less at the end. */
export const getParticipatableVotes = () => ({ participatableVotes: listVotes() })

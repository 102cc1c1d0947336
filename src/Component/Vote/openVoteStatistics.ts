/*
 * Guards the way to the statistics screen. The checks run in a fixed order, login, head count,
 * then the right to see them, and the first that fails ends the press with its own modal or offer.
 * Only a press that passes all three is logged and navigates.
 */
import type { Vote } from '@/Model/vote'
import type { AppNavigation } from '@/Navigation/navigation'
import { useAppStore } from '@/Store/appStore'
import { useDynamicVoteConstant } from '@/Store/Constants/dynamicVoteConstant'
import { makeFirebaseLogEvent } from '@/Store/eventLogging'
import { getVoteStanding } from './voteStanding'

interface Way {
  vote: Vote
  navigation: AppNavigation
  firebaseLogNameOnGotoStatistic: string
  firebaseLogNameOnShare?: string
  /** For a member who has no right to them yet. */
  offerPayment: () => void
}

/** Leads to a vote's statistics, or to the first thing that is missing for them. */
export const openVoteStatistics = ({
  vote,
  navigation,
  firebaseLogNameOnGotoStatistic,
  firebaseLogNameOnShare,
  offerPayment,
}: Way) => {
  const { checkLoginAndShowModal, showAppModal } = useAppStore.getState()
  if (!checkLoginAndShowModal('VOTE_STAT')) return
  // Comes before the payment, so nobody is asked to pay for statistics that can't be opened yet. A
  // missing count is taken as 0.
  if ((vote.participantsNum ?? 0) < useDynamicVoteConstant.getState().participantsNumForStat) {
    const insufficientParticipants = { vote, firebaseLogNameOnShare }
    return showAppModal('INSUFFICIENT_PARTICIPANTS', { insufficientParticipants })
  }
  const { author, participation, ticket } = getVoteStanding(vote)
  // One of the three is enough: having written the vote, voted in it or bought a ticket.
  if (!author && !participation && !ticket) return offerPayment()
  makeFirebaseLogEvent(firebaseLogNameOnGotoStatistic)
  navigation.navigate('VoteStatisticsScreen', { voteId: vote._id, options: vote.options })
}

export const offerVoteResult = (vote: Vote) =>
  useAppStore
    .getState()
    .showAppModal('CONFIRM_PAY_CREDIT_FOR_VOTE_RESULT', { payCreditForVoteResult: { vote } })

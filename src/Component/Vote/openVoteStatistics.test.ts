/*
 * Checks where a press on the statistics leads, for visitors, authors, voters and ticket holders.
 * The stores are the real ones, filled for each case; modals, navigation and the payment callback
 * all write their name into `place`, so a single comparison covers the three kinds of outcome.
 */
import { expect, test, vi } from 'vitest'
import { BlankUser } from '@/Model/user'
import { BlankVote, type VoteParticipation, type VoteStatTicket } from '@/Model/vote'
import { appNavigation } from '@/Navigation/navigation'
import { useAppStore } from '@/Store/appStore'
import { useUserStore } from '@/Store/Member/userStore'
import { useVoteStore } from '@/Store/Vote/voteStore'
import { openVoteStatistics } from './openVoteStatistics'

/**
 * The last destination: a modal's type, a screen's name or "payment".
 */
let place: string | undefined
useAppStore.subscribe(({ appModalType }) => {
  place = appModalType
})
// Records the screen's name in place of navigating, as no navigator is mounted here.
vi.spyOn(appNavigation, 'navigate').mockImplementation(name => {
  place = name
})

interface Given {
  userId?: string
  members?: number
  voteParticipations?: VoteParticipation[]
  voteStatTickets?: VoteStatTicket[]
}

/**
 * Belongs to the vote under test by its `voteId`; the option chosen plays no part in these cases.
 */
const participation = { _id: '', voteId: 'vote', selectedOptionIndexes: [0], createdAt: '' }

// The first two rows fix the order of the checks: having voted doesn't replace the login, and
// being the author doesn't replace the head count.
test.each<[string, Given, string]>([
  ['a visitor who voted', { userId: '', voteParticipations: [participation] }, 'REQUIRE_LOGIN'],
  ['the author, while few members voted', { userId: 'author', members: 15 }, 'INSUFFICIENT_PARTICIPANTS'],
  ['the author', { userId: 'author' }, 'VoteStatisticsScreen'],
  ['who voted', { voteParticipations: [participation] }, 'VoteStatisticsScreen'],
  ['who has paid for them', { voteStatTickets: [{ voteId: 'vote' }] }, 'VoteStatisticsScreen'],
  ['who has paid for others', { voteStatTickets: [{ voteId: 'another' }] }, 'payment'],
])('a press on the statistics leads on: %s', async (_, given, expected) => {
  // The defaults describe a logged-in member without any right to a vote that has enough
  // participants: 16 pass the threshold, 15 don't.
  const { userId = 'me', members = 16, voteParticipations = [], voteStatTickets = [] } = given
  useUserStore.setState({ user: { ...BlankUser, _id: userId } })
  useVoteStore.setState({ voteParticipations, voteStatTickets })
  openVoteStatistics({
    vote: { ...BlankVote, _id: 'vote', authorId: 'author', participantsNum: members },
    navigation: appNavigation,
    firebaseLogNameOnGotoStatistic: '',
    offerPayment: () => {
      place = 'payment'
    },
  })
  await vi.waitFor(() => expect(place).toBe(expected))
})

/*
 * Runs the detail store against a simulated platform, without drawing a screen. The tests change
 * the platform's sample votes directly to play other people, then load again and look at the
 * store. They cover a ballot that overtakes a load, the modal at the end of a challenge, and a
 * scrap without a login.
 */
import { expect, test } from 'vitest'
import { useAppStore } from '@/Store/appStore'
import { startPlatform } from '@/Store/testPlatform'
import { useVoteStore } from '@/Store/Vote/voteStore'
import { createVoteDetail } from './VoteDetailProvider'

const platform = startPlatform()

test('a copy of the vote that was asked for before the ballot keeps its count, also one cast on a card, and its answer takes back nothing newer', async () => {
  // Cloned, so that the count read from it below doesn't move along with the platform's own vote.
  const vote = structuredClone(platform.world.votes.get('vote-brunch'))
  if (!vote) throw new Error('There is no such sample vote')
  const detail = createVoteDetail({ vote })
  const stopFollowing = detail.getState().followVote()
  // The order makes the race: the load is asked for, then the ballot is cast, and only then does
  // deliver let the older answer through.
  const copy = platform.slowDown('GET votes/vote-brunch')
  const loading = detail.getState().getRecentVote()
  await copy.asked
  const ballot = await useVoteStore.getState().participateVote({ vote, selectedOptionIndexes: [0] })
  const { nonMemberParticipantsNum } = vote
  expect(detail.getState().voteDetail.nonMemberParticipantsNum).toBe(nonMemberParticipantsNum + 1)
  copy.deliver()
  await loading
  expect(detail.getState().voteDetail.nonMemberParticipantsNum).toBe(nonMemberParticipantsNum + 1)

  // Somebody comments before the screen hears how the ballot ended.
  const commentsNum = vote.commentsNum + 1
  Object.assign(platform.world.votes.get(vote._id) ?? {}, { commentsNum })
  await detail.getState().getRecentVote()
  // The ballot's result is older than the new comment. It must not replace the vote on the screen,
  // or commentsNum would fall back by one.
  detail.getState().onParticipateVoteEnd(ballot)
  expect(detail.getState().voteDetail.commentsNum).toBe(commentsNum)
  detail.getState().onParticipateVoteEnd('DELETED')
  expect(detail.getState().modalType).toBe('ALREADY_DELETED')
  stopFollowing()
})

// The first row meets all the conditions for the result modal. The others each break one: already
// confirmed, not closed, or not the author.
test.each([
  ['its author', true, 'member', {}],
  ['its author, who has confirmed it', false, 'member', { challengeResultChecked: true }],
  ['its author, before the end', false, 'member', { closed: false }],
  ['somebody else', false, 'student', {}],
])('a challenge that has ended says so to %s: %s', async (_, isTold, name, change) => {
  const voteId = 'vote-golden-seat'
  Object.assign(platform.world.votes.get(voteId) ?? {}, { closed: true, ...change })
  await platform.logIn(name)
  const detail = createVoteDetail({ voteId }).getState
  await detail().getRecentVote()
  expect(detail().modalType).toBe(isTold ? 'CHALLENGE_RESULT' : undefined)

  // Whoever has opened another modal meanwhile closes that one first.
  detail().showModal({ modalType: 'SHARE' })
  await detail().getRecentVote()
  expect(detail().modalType).toBe('SHARE')
  // Closing SHARE lets the waiting result through, so a modal is visible again for the author who
  // is to be told and for nobody else.
  detail().setModalVisible(false)
  expect(detail().modalVisible).toBe(isTold)
})

test('a visitor who scraps a vote is asked to log in', async () => {
  await createVoteDetail({ voteId: 'vote-brunch' }).getState().toggleVoteScrap()
  expect(useAppStore.getState()).toMatchObject({
    appModalVisible: true,
    appModalType: 'REQUIRE_LOGIN',
    appModalProps: { requireLogin: { type: 'VOTE_SCRAP' } },
  })
  expect(platform.countRequests('PATCH votes/scrap')).toBe(0)
})

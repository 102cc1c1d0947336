/*
 * Tests the author's actions on a vote against a simulated platform, with the stores created
 * directly instead of through React providers. The cases cover a double press and answers that get
 * lost on their way back.
 */
import { expect, test } from 'vitest'
import { shownText, startPlatform } from '@/Store/testPlatform'
import { createVoteDetailAuthor } from './VoteDetailAuthorProvider'
import { createVoteDetail } from './VoteDetailProvider'

const platform = startPlatform()

test('two quick presses claim the credit of a won challenge once', async () => {
  await platform.logIn('member')
  const { confirmChallengeResult } = createVoteDetailAuthor(
    createVoteDetail({ voteId: 'vote-rain-or-snow' }),
  ).getState()
  // Both calls start before either is awaited, so the second one meets inProgress and returns.
  await Promise.all([confirmChallengeResult({ won: true }), confirmChallengeResult({ won: true })])
  expect(platform.countRequests('POST users/claim-credit/challenge')).toBe(1)
})

test('a vote that is closed or deleted without an answer reads as closed or deleted', async () => {
  await platform.logIn('member')
  const open = (voteId: string) => {
    const detail = createVoteDetail({ vote: platform.world.votes.get(voteId) })
    // The detail store hands out getState itself, so that the expectations read the state after
    // the action and not a snapshot from before.
    return [detail.getState, createVoteDetailAuthor(detail).getState()] as const
  }
  const [closed, { closeVote }] = open('vote-quit-or-stay')
  platform.loseAnswer('PATCH votes/close')
  await closeVote()
  expect(closed().voteDetail.closed).toBe(true)

  const [deleted, { deleteVote }] = open('vote-golden-seat')
  platform.loseAnswer('DELETE votes/vote-golden-seat')
  expect(await deleteVote()).toBe(true)
  expect([deleted().modalType, shownText()]).toEqual([undefined, undefined])
})

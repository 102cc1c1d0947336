import { expect, test } from 'vitest'
import { startPlatform } from '@/Store/testPlatform'
import { createVoteDetailAuthor } from './VoteDetailAuthorProvider'
import { createVoteDetail } from './VoteDetailProvider'

const platform = startPlatform()

test('two quick presses claim the credit of a won challenge once', async () => {
  await platform.logIn('member')
  const { confirmChallengeResult } = createVoteDetailAuthor(
    createVoteDetail({ voteId: 'vote-rain-or-snow' }),
  ).getState()
  await Promise.all([confirmChallengeResult({ won: true }), confirmChallengeResult({ won: true })])
  expect(platform.countRequests('POST users/claim-credit/challenge')).toBe(1)
})

/*
 * Guards the standing against taking two missing ids for one and the same person.
 */
import { expect, test } from 'vitest'
import { BlankVote } from '@/Model/vote'
import { getVoteStanding } from './voteStanding'

test('a visitor is not the author of a blank vote, though neither has an id', () => {
  expect(getVoteStanding(BlankVote).author).toBe(false)
})

/*
 * Checks the menu on both sides of the limit of 10 participants: with 9 the author may still
 * delete the vote, with 10 closing takes the place of deleting. For anybody else, having blocked
 * the author takes BLOCK off the list.
 */
import { expect, test } from 'vitest'
import { getVoteMenu } from './voteMenu'

test.each([
  ['the author of a small vote', 9, { author: true, authorBlocked: false }, ['EDIT', 'DELETE']],
  ['the author of one that others keep', 10, { author: true, authorBlocked: false }, ['EDIT', 'CLOSE']],
  [
    'anybody else',
    0,
    { author: false, authorBlocked: false },
    ['REPORT', 'REPORT_AUTHOR', 'DEPRIORITIZE', 'BLOCK'],
  ],
  [
    'who has blocked the author',
    0,
    { author: false, authorBlocked: true },
    ['REPORT', 'REPORT_AUTHOR', 'DEPRIORITIZE'],
  ],
])('the menu is for %s', (_, participantsNum, viewer, items) => {
  expect(getVoteMenu({ participantsNum }, viewer)).toEqual(items)
})

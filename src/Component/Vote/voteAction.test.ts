/*
 * Checks two decisions that rest on a member's standing: what the button under a vote does, and
 * what the one under an advertisement says. Each case starts from the same eligible member and
 * changes only the fields it is about, so a row shows just what turns the outcome.
 */
import { expect, test } from 'vitest'
import { getAdvertisementText, getVoteAction } from './voteAction'
import type { VoteStanding } from './voteStanding'

const participation = { _id: 'p', voteId: 'v', selectedOptionIndexes: [0], createdAt: '' }
/**
 * May vote as it stands: an open vote, conditions met, neither author nor participant.
 */
const eligible: VoteStanding = {
  author: false,
  participation: undefined,
  ticket: false,
  meetsConditions: true,
  categoryOpen: true,
  closed: false,
}
const link = { text: '이벤트 보기' }

// Several rows set two fields to fix which wins: a ticket beats failed conditions but doesn't
// replace voting, and authorship beats failed conditions.
test.each<[string, Partial<VoteStanding>, object, string]>([
  ['who may vote votes', {}, {}, 'PARTICIPATE'],
  ['a closed vote leads to its statistics', { closed: true }, {}, 'STATISTICS'],
  [
    'who fails the conditions may pay, also while the vote is open',
    { meetsConditions: false },
    {},
    'PAY_FOR_RESULT',
  ],
  ['so may who is shut out of the category', { categoryOpen: false, closed: true }, {}, 'PAY_FOR_RESULT'],
  ['nobody pays twice', { meetsConditions: false, ticket: true }, {}, 'STATISTICS'],
  ['a ticket takes nobody the vote', { ticket: true }, {}, 'PARTICIPATE'],
  ['the author never votes', { author: true, meetsConditions: false }, {}, 'STATISTICS'],
  [
    'a participant goes on to the link',
    { participation },
    { CTAButtonAfterParticipation: link },
    'FOLLOW_LINK',
  ],
  ['the link waits for the vote', {}, { CTAButtonAfterParticipation: link }, 'PARTICIPATE'],
])('%s', (_, standing, vote, action) => {
  expect(getVoteAction(vote, { ...eligible, ...standing })).toBe(action)
})

// The goal is reached at equality: 99 of 100 still offers the credit, 100 doesn't. Having taken
// part beats a closed vote, as the last row has both.
test.each([
  ['its credit', { credit: 30, participantsNum: 9 }, {}, '30 크레딧 받기'],
  ['no credit at all', { participantsNum: 0 }, {}, '0 크레딧 받기'],
  [
    'a goal of members, not yet reached',
    { credit: 30, goalParticipants: 100, participantsNum: 99 },
    {},
    '30 크레딧 받기',
  ],
  [
    'a goal that is reached',
    { credit: 30, goalParticipants: 100, participantsNum: 100 },
    {},
    '광고 둘러보기',
  ],
  ['an end', { credit: 30, participantsNum: 1 }, { closed: true }, '광고 둘러보기'],
  ['a second visit', { credit: 30, participantsNum: 1 }, { closed: true, participation }, '광고 다시 보기'],
])('an advertisement with %s', (_, vote, standing, text) => {
  expect(getAdvertisementText(vote, { ...eligible, ...standing })).toBe(text)
})

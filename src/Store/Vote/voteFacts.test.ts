/*
 * Checks, case by case, what standing the signed-in member gets for a vote and which picture a
 * vote is shared with. Both tables go through the real stores: each test first sets the state that
 * the tested function reads, then calls it with a blank vote overlaid with the row's fields.
 */
import { expect, test } from 'vitest'
import { BlankUser } from '@/Model/user'
import { BlankVote, type Vote } from '@/Model/vote'
import { useDynamicVoteConstant } from '@/Store/Constants/dynamicVoteConstant'
import { useUserStore } from '@/Store/Member/userStore'
import { getUserVoteStatus, getVoteShareImage } from './voteFacts'

/**
 * The rows that use this expect its empty list to let nobody through.
 */
const closedToAll = { OS: [] }

// Columns: name, fields laid over the blank vote, ids voted on, ids with a ticket, expected
// standing. The author row and the excluded ticket holder pin the order of the checks: authorship
// beats the conditions, and the conditions beat a ticket.
test.each<[string, Partial<Vote>, string[], string[], object]>([
  [
    'the author whom the conditions exclude',
    { authorId: 'me', conditions: closedToAll },
    [],
    [],
    { status: 'PARTICIPATED', participatable: false, showResult: true, showStatistics: true },
  ],
  [
    'a member who voted',
    {},
    ['vote'],
    [],
    { status: 'PARTICIPATED', participatable: false, showResult: true, showStatistics: true },
  ],
  [
    'an excluded member with a statistics ticket',
    { conditions: closedToAll },
    [],
    ['vote'],
    { status: 'PARTICIPATED', participatable: false, showResult: false, showStatistics: false },
  ],
  [
    'a member with a statistics ticket',
    {},
    ['another'],
    ['vote'],
    { status: 'SHOW_STATISTICS', participatable: false, showResult: false, showStatistics: true },
  ],
  [
    'any other member',
    {},
    ['another'],
    ['another'],
    { status: 'PARTICIPATABLE', participatable: true, showResult: false, showStatistics: false },
  ],
])('%s', (_, fields, voted, bought, status) => {
  // The author is "somebody" unless a row says otherwise, so only the first row makes this member
  // the author.
  useUserStore.setState({ user: { ...BlankUser, _id: 'me' } })
  const given = {
    vote: { ...BlankVote, _id: 'vote', authorId: 'somebody', ...fields },
    voteParticipations: voted.map(voteId => ({ _id: '', voteId, selectedOptionIndexes: [0], createdAt: '' })),
    voteStatTickets: bought.map(voteId => ({ voteId })),
  }
  expect(getUserVoteStatus(given)).toEqual(status)
})

const options = [
  { content: '고양이', imageUrl: '' },
  { content: '개', imageUrl: 'dog' },
]

// The rows go down the order of preference. The third is a challenge too, yet expects "dog": an
// option's picture comes before the challenge picture.
test.each<[Partial<Vote>, string]>([
  [{ shareImageUrl: 'share', imageUrls: ['own'] }, 'share'],
  [{ shareImageUrl: '', imageUrls: ['own'], options }, 'own'],
  [{ imageUrls: [], options, challenge: true }, 'dog'],
  [{ challenge: true }, 'challenge'],
  [{}, 'default'],
])('a vote with %o is shared with the picture "%s"', (fields, picture) => {
  useDynamicVoteConstant.setState({ challengeVoteImageUrl: 'challenge', defaultShareImageUrl: 'default' })
  expect(getVoteShareImage({ ...BlankVote, ...fields })).toBe(picture)
})

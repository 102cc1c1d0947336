/*
 * Checks what the two feeds leave out and in which order the rest stands. The helpers build votes
 * that differ only in the field under test, and the results are compared as a string of ids or a
 * list of banner positions, so a missing, doubled or misplaced item fails alike.
 */
import { expect, test } from 'vitest'
import { BlankVote, type Vote } from '@/Model/vote'
import { assembleHotFeed, assembleRecentFeed, type Taste } from './assembleFeed'

/**
 * FOOD is open and not deprioritized in the taste below, so a vote without further fields lands in
 * the wanted part.
 */
const vote = (_id: string, given: Partial<Vote> = {}): Vote => ({
  ...BlankVote,
  _id,
  category: 'FOOD',
  ...given,
})
const votes = (number: number) => Array.from({ length: number }, (_, index) => vote(`${index}`))
/**
 * The third banner would need place 25, which no case below reaches.
 */
const banners = ['a', 'b', 'c'].map(_id => ({ _id, placement: 'COMMUNITY_AD', imageUrls: [''] }))
const ids = (items: { _id: string }[]) => items.map(({ _id }) => _id).join(' ')

/**
 * ADULT is among the open categories, so only the adult flag can keep such votes out.
 */
const taste: Taste = {
  adult: false,
  categories: ['FOOD', 'OFFICE', 'ADULT'],
  deprioritizedCategories: ['OFFICE'],
  blockedUserIds: ['troll'],
}

// Fixed votes skip the check of category and age, which lets fixed-adult through, but not the one
// for blocked authors, which drops fixed-troll.
test('fixed votes come first and once, unwanted categories last, blocked authors never', () => {
  const feed = assembleRecentFeed({
    votes: [
      vote('office', { category: 'OFFICE' }),
      vote('new'),
      vote('fixed'),
      vote('closed-category', { category: 'SECRET' }),
      vote('adult', { category: 'ADULT' }),
      vote('trolling', { authorId: 'troll' }),
      vote('trolling-office', { authorId: 'troll', category: 'OFFICE' }),
      vote('old'),
    ],
    fixedVotes: [
      vote('fixed-adult', { category: 'ADULT' }),
      vote('fixed'),
      vote('fixed-troll', { authorId: 'troll' }),
    ],
    banners: [],
    taste,
  })
  expect(ids(feed)).toBe('fixed-adult fixed new old office')
})

test('an adult sees votes for adults', () => {
  const feed = [vote('adult', { category: 'ADULT' })]
  expect(ids(assembleHotFeed({ votes: feed, banners: [], taste: { ...taste, adult: true } }))).toBe('adult')
})

// With 14 votes the first banner makes 15 items, and place 15 is not below 15; one vote more makes
// 16, and the second banner fits.
test.each([
  [5, []],
  [6, [5]],
  [14, [5]],
  [15, [5, 15]],
  [20, [5, 15]],
])('among %i votes the banners stand at %j, never at the end', (number, places) => {
  // Joined on after the banners are placed, so it doesn't count towards their places: five votes
  // and this one still get none.
  const office = vote('office', { category: 'OFFICE' })
  const feed = assembleRecentFeed({ votes: [...votes(number), office], fixedVotes: [], banners, taste })
  expect(feed.flatMap((item, index) => ('placement' in item ? [index] : []))).toEqual(places)
})

test('the trending vote leaves the hot feed for its header, unless its category comes last', () => {
  const trending = vote('trending')
  const unwanted = vote('unwanted', { category: 'OFFICE' })
  const hot = [trending, vote('hot'), unwanted]
  expect(ids(assembleHotFeed({ votes: hot, trendingVote: trending, banners: [], taste }))).toBe(
    'hot unwanted',
  )
  expect(ids(assembleHotFeed({ votes: hot, trendingVote: unwanted, banners: [], taste }))).toBe(
    'trending hot unwanted',
  )
})

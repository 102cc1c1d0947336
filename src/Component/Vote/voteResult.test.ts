/*
 * Checks the three pure functions behind the options box: who may see a result, how counts become
 * percentages and winners, and what a press does to the choice. The tables hold plain values, so
 * no store or component is needed.
 */
import { expect, test } from 'vitest'
import { getOptionResults, isResultShown, pressOption } from './voteResult'

const participation = { _id: 'p', voteId: 'v', selectedOptionIndexes: [0], createdAt: '' }
/**
 * Has no claim of their own to the result; each case adds the one thing that may open it.
 */
const outsider = { author: false, participation: undefined, closed: false }

// Closing a vote opens its result to outsiders only when it isn't screened by age or gender; a
// participant sees it regardless.
test.each([
  ['an open vote to an outsider', {}, outsider, false],
  ['an open vote to its author', {}, { ...outsider, author: true }, true],
  ['an open vote to a participant', {}, { ...outsider, participation }, true],
  ['a closed vote to everybody', {}, { ...outsider, closed: true }, true],
  [
    'a closed vote for some ages to an outsider',
    { useAgeScreening: true },
    { ...outsider, closed: true },
    false,
  ],
  [
    'a closed vote for men to an outsider',
    { useGenderScreening: true },
    { ...outsider, closed: true },
    false,
  ],
  ['a vote for men to a participant', { useGenderScreening: true }, { ...outsider, participation }, true],
])('the result of %s', (_, conditions, standing, shown) => {
  expect(isResultShown({ conditions }, standing)).toBe(shown)
})

// Columns: members' counts, visitors' counts, number of members, number of visitors, then the
// expected ratios and winners. In the second row option 0 has 3 + 1 of 4 + 1 people, so 80. With
// 29 of 100, 0.29 * 100 falls just below 29 in floating point and is rounded down to 28. Without
// voters the ratios are 0 and nobody wins, though all counts are equal.
test.each([
  ['nobody voted', [0, 0], [0, 0], 0, 0, [0, 0], [false, false]],
  ['members and visitors count together', [3, 1], [1, 0], 4, 1, [80, 20], [true, false]],
  ['ratios are rounded down', [1, 2], [0, 0], 3, 0, [33, 66], [false, true]],
  ['the quotient comes first', [29, 71], [0, 0], 100, 0, [28, 71], [false, true]],
  ['a tie has several winners', [2, 2, 1], [0, 0, 0], 5, 0, [40, 40, 20], [true, true, false]],
  ['people count, not choices', [4, 4], [0, 0], 4, 0, [100, 100], [true, true]],
])('results: %s', (_, result, nonMemeberResult, participantsNum, nonMemberParticipantsNum, ratios, won) => {
  // One blank option for each count, as only their number matters here.
  const options = result.map(() => ({ content: '' }))
  const results = getOptionResults({
    options,
    result,
    nonMemeberResult,
    participantsNum,
    nonMemberParticipantsNum,
  })
  expect(results.map(({ ratio }) => ratio)).toEqual(ratios)
  expect(results.map(option => option.won)).toEqual(won)
})

// Columns: the choice so far, the option pressed, whether several are allowed, and the new choice.
// Pressing 0 after 2 gives [2, 0]: the order of choosing, not of position.
test.each([
  ['another option takes the place of the chosen one', [1], 0, false, [0]],
  ['the chosen option is given back', [1], 1, false, []],
  ['several choices keep their order', [2], 0, true, [2, 0]],
  ['one of several is given back', [2, 0], 2, true, [0]],
])('pressing: %s', (_, selected, index, allowMultiChoice, expected) => {
  expect(pressOption(selected, index, allowMultiChoice)).toEqual(expected)
})

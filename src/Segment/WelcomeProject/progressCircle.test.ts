/*
 * Takes a series of three days from 0, where no project is due, to its last day, and compares the
 * states of all three circles at once.
 */
import { expect, test } from 'vitest'
import { getProgressCircleState } from './progressCircle'

test.each([
  [0, 'NOT_REACHED NOT_REACHED NOT_REACHED_MAX'],
  [1, 'FOCUSED NOT_REACHED NOT_REACHED_MAX'],
  [2, 'PASSED FOCUSED NOT_REACHED_MAX'],
  [3, 'PASSED PASSED FOCUSED'],
])('on day %i of three the circles are %s', (today, states) => {
  const circles = [1, 2, 3].map(order => getProgressCircleState({ order }, { today, lastDay: 3 }))
  expect(circles.join(' ')).toBe(states)
})

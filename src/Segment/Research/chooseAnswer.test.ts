/*
 * Pins how a press replaces, adds or takes back an answer, and that a missing limit and 0 both
 * allow one choice.
 */
import { expect, test } from 'vitest'
import { chooseAnswer } from './chooseAnswer'

test.each([
  ['one answer takes the place of the other', ['A'], 'B', undefined, ['B']],
  ['a limit of 0 means one, too', ['A'], 'B', 0, ['B']],
  ['the earliest makes room', ['A', 'B'], 'C', 2, ['B', 'C']],
  ['a second press takes an answer back', ['B', 'C'], 'C', 2, ['B']],
])('%s', (_, chosen, pressed, mostChoices, left) => {
  expect(chooseAnswer(chosen, pressed, mostChoices)).toEqual(left)
})

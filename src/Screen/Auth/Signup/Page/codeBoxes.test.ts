/*
 * Checks how typed, replaced, erased and pasted text spreads over the six code boxes, and which
 * box comes next. Each row gives the boxes before, the box touched, its new text, and the expected
 * result.
 */
import { expect, test } from 'vitest'
import { fillCodeBoxes } from './codeBoxes'

test.each([
  ['a digit typed into an empty box', '12____', 2, '3', '123___', 3],
  ['a digit typed behind the one in the box', '123___', 1, '27', '173___', 2],
  ['a digit typed before the one in the box', '123___', 1, '72', '173___', 2],
  ['the sixth box alone', '______', 5, '6', '_____6', 6],
  ['an emptied box', '123456', 3, '', '123_56', 3],
  ['a pasted code', '______', 0, '123456', '123456', 6],
  ['a code pasted behind a digit, with blanks', '9_____', 0, '9 123 456', '123456', 6],
  ['a part of a code', '12____', 2, '345', '12345_', 5],
])('%s', (_, before, box, text, after, next) => {
  // An underscore stands for an empty box: '12____' becomes two digits and four empty strings.
  const digitsOf = (boxes: string) => [...boxes].map(digit => (digit === '_' ? '' : digit))
  expect(fillCodeBoxes(digitsOf(before), box, text)).toEqual({ digits: digitsOf(after), next })
})

test('what is no number is refused', () => {
  expect(fillCodeBoxes(['1', '', '', '', '', ''], 1, 'a')).toBeUndefined()
})

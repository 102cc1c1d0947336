/*
 * Three options, the second without a picture: option 2 lies on page 1, as one picture stands
 * before it, yet its counter reads 3 / 3.
 */
import { expect, test } from 'vitest'
import { getOptionPage, getOptionPages } from './viewerPages'

test('an option without a picture has no page, but counts', () => {
  const vote = {
    options: [
      { content: '빵', imageUrl: 'bread' },
      { content: '그냥' },
      { content: '커피', imageUrl: 'coffee' },
    ],
  }
  expect(getOptionPages(vote).map(({ counter }) => counter)).toEqual(['1 / 3', '3 / 3'])
  expect(getOptionPages(vote)[getOptionPage(vote, 2)].imageUrl).toBe('coffee')
})

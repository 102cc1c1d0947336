/*
 * Pins down how a fortune is split and which picture number a year gets.
 */
import { expect, test } from 'vitest'
import { getZodiacPicture, splitFortune } from './zodiac'

test.each([
  ['좋은 날이에요. 걸어요. 쉬어요.', { title: '좋은 날이에요', body: ' 걸어요. 쉬어요.' }],
  ['좋은 날이에요.', { title: '좋은 날이에요.' }],
  ['좋은 날이에요', { title: '좋은 날이에요' }],
])('of the fortune "%s" the first sentence is the title', (general, parts) => {
  expect(splitFortune(general)).toEqual(parts)
})

// For 1990 the sum is 1986 % 12 + 1 = 7, padded to 07.
test.each([
  [1996, '01'],
  [1990, '07'],
  [2025, '06'],
])('%i has the animal number %s', (year, number) => {
  expect(getZodiacPicture(year).uri).toContain(`/zodiacs/zodiac${number}.png`)
})

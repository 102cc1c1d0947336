/*
 * Checks that getVideoId keeps an id of plain characters and turns anything else into an empty
 * string.
 */
import { expect, test } from 'vitest'
import { getVideoId } from './VoteCardVideo'

test.each([
  ['https://youtu.be/aB-1_2', 'aB-1_2'],
  ['https://youtu.be/a"><script>', ''],
  ['https://youtu.be/../../elsewhere', ''],
])('of the video address %s only a plain id reaches the player: "%s"', (embeddedYoutubeUrl, id) => {
  expect(getVideoId({ embeddedYoutubeUrl })).toBe(id)
})

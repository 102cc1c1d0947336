/*
 * Checks that each shared look, the busy one included, has a contrast of at least 4.5 between
 * label and background.
 */
import { expect, test } from 'vitest'
import { busyLook, buttonLooks } from './values'

/**
 * Expects `#RRGGBB`. The 0.05 of the contrast formula is already in the result: white gives 1.05,
 * black 0.05, their ratio 21.
 */
const lightOf = (colour: string) => {
  const [red, green, blue] = [1, 3, 5].map(place => {
    const part = Number.parseInt(colour.slice(place, place + 2), 16) / 255
    return part <= 0.04 ? part / 12.92 : ((part + 0.055) / 1.055) ** 2.4
  })
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue + 0.05
}

test('the words of every button can be read on it', () => {
  const looks = [busyLook, ...Object.values(buttonLooks).flatMap(Object.values)]
  const unreadable = looks.filter(({ background, label }) => {
    const [dark, light] = [lightOf(background), lightOf(label)].sort((a, b) => a - b)
    return light / dark < 4.5
  })
  expect(unreadable).toEqual([])
})

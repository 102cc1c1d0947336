/*
 * Checks placePopup with frames in window coordinates against places counted from the screen's own
 * corner.
 */
import { expect, test } from 'vitest'
import { placePopup } from './placePopup'

// The app's column stands in the middle of a wider window.
const screen = { x: 100, y: 0, width: 320, height: 600 }
const at = (x: number, y: number) => ({ x: 100 + x, y, width: 24, height: 24 })
const box = { width: 120, height: 200 }

// The box keeps 8 from the edges: on the right, 320 - 120 - 8 gives 192. Under the trigger at 500
// it would end at 724, past 592, so it starts at 500 - 200 = 300.
test.each([
  ['starts where the trigger does', at(40, 100), false, { left: 40, top: 100 }],
  ['starts under the trigger', at(40, 100), true, { left: 40, top: 124 }],
  ['stays inside the right edge', at(290, 100), false, { left: 192, top: 100 }],
  ['stays inside the left edge', at(0, 100), false, { left: 8, top: 100 }],
  ['opens upwards without room below', at(40, 500), true, { left: 40, top: 300 }],
])('a popup %s', (_, trigger, isBelow, place) => {
  expect(placePopup({ trigger, screen, box, isBelow })).toEqual(place)
})

// Below, the box would end at 344, past 252, and above it would start at -80; so its top is pulled
// up to 260 - 200 - 8 = 52.
test('a popup with room neither below nor above its trigger still shows whole', () => {
  const low = { ...screen, height: 260 }
  expect(placePopup({ trigger: at(40, 120), screen: low, box, isBelow: true }).top).toBe(52)
})

/*
 * Checks the width limit and its scaling: 100 + 100 × (430 / 375 − 1) / 2 ≈ 107.33.
 */
import { expect, test } from 'vitest'
import { deviceWidth, moderateScale } from './scale'

test('the app never measures more than its column, however wide the window', () => {
  expect(window.innerWidth).toBeGreaterThan(430)
  expect(deviceWidth).toBe(430)
  expect(moderateScale(100)).toBeCloseTo(107.33)
})

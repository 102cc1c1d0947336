/*
 * Checks that a pair depends on the id's last 8 letters plus the offset, and that a picked offset
 * changes it.
 */
import { expect, test, vi } from 'vitest'
import { OwlCharacterColors } from '@/Model/enumerations'
import { owlColorsOf, pickOffset } from './owlColors'

test.each([
  ['the last 8 letters decide', '64f1c2ab00000000', 0, 24],
  ['a short id counts whole', 'abd', 0, 25],
  ['the offset moves the pair', '00000000', 7, 1],
  ['30 pairs on is the same pair', '00000000', 30, 24],
  ['a visitor keeps one pair', '', 7, 22],
  ['a missing id is a visitor', undefined, 0, 22],
])('%s', (_, userId, offset, index) => {
  expect(owlColorsOf(userId, offset)).toBe(OwlCharacterColors[index])
})

test.each([0, 0.3, 0.999999])('a picked offset gives everybody another pair: %d', chance => {
  // With 30 pairs, these chances give the offsets 1, 9 and 29, none a multiple of 30.
  vi.spyOn(Math, 'random').mockReturnValueOnce(chance)
  expect(owlColorsOf('00000000', pickOffset())).not.toBe(owlColorsOf('00000000'))
})

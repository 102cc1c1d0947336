/*
 * Sorts a list that is out of order, then compares both the result and the argument.
 */
import { expect, test } from 'vitest'
import { getSortedAgeGroups } from './targetText'

test('age groups are sorted in a copy, since the list belongs to a store', () => {
  const chosen = ['FIFTY', 'FORTY', 'TEEN']
  expect(getSortedAgeGroups(chosen)).toEqual(['TEEN', 'FORTY', 'FIFTY'])
  expect(chosen).toEqual(['FIFTY', 'FORTY', 'TEEN'])
})

/*
 * Checks the group's name against small tallies. In the third, 9 votes without a gender beat 3
 * with one, and the answer is nobody, not the runner-up.
 */
import { expect, test } from 'vitest'
import { getTopVoterGroup } from './topVoterGroup'

test.each([
  ['the largest group', { 'MALE-TEEN': 3, 'FEMALE-TWENTY': 9 }, '20대 여성'],
  ['the first of equal ones', { 'MALE-SEVENTY': 4, 'FEMALE-TWENTY': 4 }, '70대 남성'],
  ['nobody, rather than the second group', { 'UNDEFINED-TWENTY': 9, 'MALE-TEEN': 3 }, undefined],
  ['nobody without groups', {}, undefined],
])('names %s', (_, groups, name) => {
  expect(getTopVoterGroup(groups)).toBe(name)
})

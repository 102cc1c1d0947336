/*
 * Checks getVisibleParts against a table in which each row names a viewer, a kind of project, its
 * fields and the parts expected to be readable. The function is called directly on a blank
 * project, with nothing rendered.
 */
import { expect, test } from 'vitest'
import type { AdvancedCondition } from '@/Model/conditions'
import { BlankResearch } from '@/Model/research'
import { startPlatform } from '@/Store/testPlatform'
import { getVisibleParts } from './useVisibleParts'

const platform = startPlatform()

const glasses: AdvancedCondition = { key: '안경 착용 여부', allowingValues: ['매일 써요'] }
/**
 * Unlike the glasses question, this one hides the contents even from a member whose age rules them
 * out.
 */
const pets: AdvancedCondition = { key: '반려동물 양육 여부', allowingValues: ['네, 키우고 있어요'] }
/**
 * A minimum of 90 leaves the member no place, which opens the contents but not the target.
 */
const forTheOld = { useAgeScreening: true, manuallySelectAge: true, targetMinAge: 90 }

test.each([
  ['a visitor', 'no conditions', {}, { contents: true, target: true }],
  ['a visitor', 'conditions', { advancedConditions: [glasses] }, { contents: false, target: false }],
  ['member', 'a question to answer', { advancedConditions: [glasses] }, { contents: false, target: false }],
  [
    'member',
    'a question, but no place at that age',
    { ...forTheOld, advancedConditions: [glasses] },
    { contents: true, target: false },
  ],
  [
    'member',
    "a welcome project's question, and no place at that age",
    { ...forTheOld, advancedConditions: [pets] },
    { contents: false, target: false },
  ],
  ['author', 'a question', { advancedConditions: [pets] }, { contents: true, target: true }],
])('%s and a project with %s', async (who, _, project, parts) => {
  if (who !== 'a visitor') await platform.logIn(who)
  // The author's id is that of a platform member, so the row that logs in as 'author' looks at
  // their own project. The row's fields are spread last and win over the blank ones.
  const authorId = platform.member('author').user._id
  expect(getVisibleParts({ ...BlankResearch, _id: 'project', authorId, ...project })).toEqual(parts)
})

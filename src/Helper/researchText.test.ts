/*
 * Checks the chips that describe a project's target group and the marks behind its title. Each row
 * changes a few fields of `BlankResearch`; ages 25 and 50 in the expected texts come from there.
 */
import { expect, test } from 'vitest'
import { getResearchTargetTexts, getResearchTitle } from '@/Helper/researchText'
import { BlankResearch, type Research } from '@/Model/research'

const byAge = { useAgeScreening: true, manuallySelectAge: true }
const byGroup = { useAgeScreening: true, manuallySelectAge: false }

// An age of 0 is printed as a space, which gives two spaces in front of `~50세` when `만` is left
// out too. Age groups keep their given order, but of the genders only the first is shown.
test.each<[Partial<Research>, string[]]>([
  [byAge, ['만 25~50세']],
  [{ ...byAge, useKoreanAge: true, targetMinAge: 0 }, ['  ~50세']],
  [{ ...byAge, targetMaxAge: 0 }, ['만 25~ 세']],
  [{ ...byGroup, targetAgeGroups: [] }, []],
  [{ ...byGroup, targetAgeGroups: undefined, useGenderScreening: true, targetGenders: undefined }, []],
  [
    {
      ...byGroup,
      targetAgeGroups: ['FOURTY', 'TEEN'],
      useGenderScreening: true,
      targetGenders: ['MALE', 'FEMALE'],
    },
    ['40대', '10대', '남성'],
  ],
])('a project with %o looks for %j', (fields, texts) => {
  expect(getResearchTargetTexts({ ...BlankResearch, ...fields })).toEqual(texts)
})

// Only a value of exactly 0 earns a mark, and a `displayingTitle` is returned without any.
test.each<[Partial<Research>, string]>([
  [{ credit: 0, fatiguePoint: 0 }, '수면 조사 (크레딧 ❌/피로도 사용 ❌)'],
  [{ credit: 100, fatiguePoint: 0 }, '수면 조사 (피로도 사용 ❌)'],
  [{ credit: 100 }, '수면 조사'],
  [{ credit: 0, displayingTitle: '잠' }, '잠'],
])('a project with %o is titled %s', (fields, title) => {
  expect(getResearchTitle({ ...BlankResearch, title: '수면 조사', ...fields })).toBe(title)
})

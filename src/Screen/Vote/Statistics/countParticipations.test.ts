/*
 * Pins down the counting, the grouping for the legend and the ranking of the bars, with small
 * tables that can be worked out by hand.
 */
import { expect, test } from 'vitest'
import type { VoteStatParticipation } from '@/Api/votes'
import { countParticipations, rankValues, summariseGroups } from './countParticipations'

/**
 * The cast lets a ballot carry only the fields that the counting reads.
 */
const ballot = (selectedOptionIndexes: number[], gender: string, ageGroup?: string) =>
  ({ selectedOptionIndexes, gender, ageGroup }) as VoteStatParticipation

test('each choice counts for its option, and half-known people count where they are known', () => {
  // With two options, 7 and -1 are out of range and skipped. UNDEFINED is no key of the gender
  // table, so the second ballot counts by age alone; the third has no age and counts by gender
  // alone.
  const tables = countParticipations(
    [ballot([0, 1], 'MALE', 'TEEN'), ballot([1], 'UNDEFINED', 'FORTY'), ballot([0, 7, -1], 'FEMALE')],
    2,
  )
  expect(tables.GENDER).toEqual({ MALE: [1, 1], FEMALE: [1, 0] })
  // The ballot says FORTY but the table's key is FOURTY, so this also covers the conversion by
  // toUsualAgeGroup.
  expect(tables.AGEGROUP).toMatchObject({ TEEN: [1, 1], FOURTY: [0, 1], TWENTY: [0, 0] })
})

test('the legend shows three groups and the rest, with shares that are cut, not rounded', () => {
  // 2 of 3 is 666.6 in thousandths, cut to 666 and so 66.6; rounding would give 66.7.
  expect(summariseGroups({ MALE: [2], FEMALE: [1] }).groups).toEqual([
    { label: '남성', count: 2, percent: 66.6 },
    { label: '여성', count: 1, percent: 33.3 },
  ])
  // Of 8 votes THIRTY has 4. The groups with one vote tie and the sort keeps their order, so TEEN
  // and TWENTY are shown, while FOURTY and FIFTY make up the rest: 2 of 8, or 25%.
  const ages = summariseGroups({
    TEEN: [1],
    TWENTY: [1],
    THIRTY: [4],
    FOURTY: [1],
    FIFTY: [1],
    SIXTY: [0],
    SEVENTY: [0],
  })
  expect(ages.groups.map(({ label, percent }) => [label, percent])).toEqual([
    ['30대', 50],
    ['10대', 12.5],
    ['20대', 12.5],
    ['기타', 25],
  ])
  expect(summariseGroups({ MALE: [0], FEMALE: [0] }).groups[0].percent).toBe(0)
})

test('equal bars share a colour, and a tie leaves the next one out', () => {
  // The three largest are 5, 5 and 3. Both fives are found at 0, the 3 at 2, and the 1 not at all.
  expect(rankValues([1, 5, 3, 5])).toEqual([-1, 0, 2, 0])
})

import type { VoteStatParticipation } from '@/Api/votes'
import { toUsualAgeGroup } from '@/Helper/targetText'

/** How often each option was chosen, by group. */
export type CountTable = Record<string, number[]>

const genders = ['MALE', 'FEMALE']
const ageGroups = ['TEEN', 'TWENTY', 'THIRTY', 'FOURTY', 'FIFTY', 'SIXTY', 'SEVENTY']

export const groupLabels: Record<string, string> = {
  MALE: '남성',
  FEMALE: '여성',
  TEEN: '10대',
  TWENTY: '20대',
  THIRTY: '30대',
  FOURTY: '40대',
  FIFTY: '50대',
  SIXTY: '60대',
  SEVENTY: '70대',
}

const emptyTable = (groups: string[], options: number): CountTable =>
  Object.fromEntries(groups.map(group => [group, Array<number>(options).fill(0)]))

/** Whoever chose several options counts once for each. Who told no gender still counts by age, and the other way round. */
export const countParticipations = (participations: VoteStatParticipation[], options: number) => {
  const byGender = emptyTable(genders, options)
  const byAge = emptyTable(ageGroups, options)
  const count = (table: CountTable, group: string | undefined, option: number) => {
    if (group && Object.hasOwn(table, group)) table[group][option] += 1
  }
  for (const { selectedOptionIndexes = [], gender, ageGroup } of participations) {
    for (const option of selectedOptionIndexes) {
      if (option < 0 || option >= options) continue
      count(byGender, gender, option)
      count(byAge, toUsualAgeGroup(ageGroup), option)
    }
  }
  return { GENDER: byGender, AGEGROUP: byAge }
}

const sum = (counts: number[]) => counts.reduce((total, count) => total + count, 0)

const SHOWN_GROUPS = 3

/** The largest groups and the rest as one, each with its share in percent, cut to one decimal place. */
export const summariseGroups = (table: CountTable) => {
  const groups = Object.entries(table)
    .map(([group, counts]) => ({ label: groupLabels[group], count: sum(counts) }))
    .sort((one, other) => other.count - one.count)
  const shown = groups.slice(0, SHOWN_GROUPS)
  const rest = groups.slice(SHOWN_GROUPS)
  if (rest.length > 0) shown.push({ label: '기타', count: sum(rest.map(({ count }) => count)) })

  const total = sum(shown.map(({ count }) => count))
  const toPercent = (count: number) => (total === 0 ? 0 : Math.floor((count * 1000) / total) / 10)
  return { total, groups: shown.map(group => ({ ...group, percent: toPercent(group.count) })) }
}

/** The rank of each value among the three largest, repeats included: equal values share one. -1 for all others. */
export const rankValues = (values: number[]) => {
  const largest = [...values].sort((one, other) => other - one).slice(0, 3)
  return values.map(value => largest.indexOf(value))
}

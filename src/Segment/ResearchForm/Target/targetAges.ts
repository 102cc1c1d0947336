import { AgeGroup } from '@/Model/enumerations'

const YOUNGEST = 14
const OLDEST = 80

const agesBetween = (from: number, to: number) =>
  Array.from({ length: Math.max(to - from + 1, 0) }, (_, index) => ({
    value: from + index,
    displayName: `${from + index}`,
  }))

/** What both ends of a range offer. Each list stops at the other end, so that they never cross. */
export const getAgeChoices = ({
  targetMinAge,
  targetMaxAge,
}: {
  targetMinAge: number
  targetMaxAge: number
}) => ({
  min: agesBetween(YOUNGEST, targetMaxAge),
  max: agesBetween(targetMinAge, OLDEST),
})

export const ageGroups = Object.values(AgeGroup)

/** The groups after a tap on one of them. All together are as good as none. */
export const toggleAgeGroup = (chosen: AgeGroup[], group: AgeGroup) => {
  if (chosen.includes(group)) return chosen.filter(each => each !== group)
  return chosen.length + 1 === ageGroups.length ? [] : [...chosen, group]
}

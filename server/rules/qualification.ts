/** Who may take part in a project or a vote, judged on what the platform itself knows of the member. */
import type { AdvancedCondition, BasicConditions } from '@/Model/conditions'
import type { AgeGroup } from '@/Model/enumerations'
import type { Member } from '../world'

/**
 * Korean age ignores whether the birthday has passed. Born on 15 June 2000, somebody is 23 on 14
 * June 2024, and 25 by Korean age.
 */
const ageOf = (birthday: string, now: Date, isKorean = false) => {
  const born = new Date(birthday)
  const years = now.getFullYear() - born.getFullYear()
  if (isKorean) return years + 1
  const hadBirthday =
    now.getMonth() > born.getMonth() ||
    (now.getMonth() === born.getMonth() && now.getDate() >= born.getDate())
  return hadBirthday ? years : years - 1
}

const ageGroups: AgeGroup[] = ['TEEN', 'TWENTY', 'THIRTY', 'FOURTY', 'FIFTY', 'SIXTY', 'SEVENTY']
/**
 * Ages outside the groups go to the nearest one: 8 gives -1, raised to 0 for TEEN; 34 gives 2 for
 * THIRTY; 85 gives 7, lowered to 6 for SEVENTY.
 */
const ageGroupAt = (age: number) => ageGroups[Math.min(Math.max(Math.floor(age / 10) - 1, 0), 6)]

export const ageGroupOf = (member: Member, now: Date, isKorean = false) =>
  member.property.birthday ? ageGroupAt(ageOf(member.property.birthday, now, isKorean)) : undefined

/** A visitor has neither age nor gender. The app's version and the device are the app's own business. */
export const meetsBasicConditions = (
  conditions: BasicConditions | undefined,
  member: Member | undefined,
  now: Date,
) => {
  // This comes before the check on visitors, so `allowAll` lets them in even where
  // `restrictNonMemberParticipation` is set.
  if (!conditions || conditions.allowAll) return true
  if (!member && conditions.restrictNonMemberParticipation) return false

  // A visitor goes on with these defaults: gender 'UNDEFINED', no birthday and no property keys.
  const { gender = 'UNDEFINED', birthday, foreigner, addtionalProperties: keys = [] } = member?.property ?? {}
  const age = birthday ? ageOf(birthday, now, conditions.useKoreanAge) : 0
  const isStudent = member?.activities.benefits.some(({ type }) => type === 'STUDENT-VERIFICATION') ?? false
  const isOfAge = conditions.manuallySelectAge
    ? age >= (conditions.targetMinAge || 0) && age <= (conditions.targetMaxAge || Number.POSITIVE_INFINITY)
    : !conditions.targetAgeGroups ||
      (Boolean(birthday) && conditions.targetAgeGroups.includes(ageGroupAt(age)))

  // A condition that isn't set holds nobody back. One of the additional keys is enough, while the
  // required ones must all be there.
  return (
    (!conditions.student || isStudent) &&
    (conditions.foreigner === undefined || foreigner === conditions.foreigner) &&
    (!conditions.useAgeScreening || isOfAge) &&
    (!conditions.useGenderScreening || (conditions.targetGenders?.includes(gender) ?? true)) &&
    (conditions.additionalPropertyKeys?.some(key => keys.includes(key)) ?? true) &&
    (conditions.requiredPropertyKeys?.every(key => keys.includes(key)) ?? true)
  )
}

/** Every question needs an answer that is fresh and qualifies. */
export const meetsAdvancedConditions = (conditions: AdvancedCondition[] = [], member?: Member) =>
  conditions.every(({ key, requiredUpdateDate, updateRequiringValues, allowingValues }) => {
    const answer = member?.activities.advancedProperties.find(property => property.key === key)
    if (!answer) return false
    // Without a required date, or a date on the answer, it counts as fresh. The dates are compared
    // as text, so both need the same format.
    const isFresh = !requiredUpdateDate || !answer.updatedAt || answer.updatedAt >= requiredUpdateDate
    // With several values, a single outdated one spoils the answer, while a single allowed one is
    // enough.
    const isOutdated = answer.values.some(value => updateRequiringValues?.includes(value))
    const isAllowed = !allowingValues || answer.values.some(value => allowingValues.includes(value))
    return isFresh && !isOutdated && isAllowed
  })

import { getPhoneOS } from '@/Device/phoneOS'
import { now } from '@/Helper/clock'
import { getAge, getAgeGroup } from '@/Helper/serviceDay'
import type { AdvancedCondition, AdvancedProperty, BasicConditions } from '@/Model/conditions'
import type { UserProperty } from '@/Model/user'
import { doesAppMeetGivenVersion } from '@/Store/appVersion'
import { answerTo, holdsOneOf, useAdvancedPropertyStore } from './advancedPropertyStore'
import { useUserStore } from './userStore'

// The device's own verdict on who may take part, for what the screens show. The server decides for real.

/** Without a birthday the member is 0 years old and in no age group. */
const meetsAge = (conditions: BasicConditions, { birthday }: UserProperty) => {
  const { useAgeScreening, manuallySelectAge, useKoreanAge } = conditions
  const { targetMinAge, targetMaxAge, targetAgeGroups } = conditions
  if (!useAgeScreening) return true
  if (!manuallySelectAge) {
    const ageGroup = birthday ? getAgeGroup(birthday, useKoreanAge) : 'UNDEFINED'
    return !targetAgeGroups || targetAgeGroups.some(group => group === ageGroup)
  }
  const age = birthday ? getAge(birthday, useKoreanAge) : 0
  return (!targetMinAge || age >= targetMinAge) && (!targetMaxAge || age <= targetMaxAge)
}

const meetsGender = ({ useGenderScreening, targetGenders }: BasicConditions, { gender }: UserProperty) =>
  !useGenderScreening || !targetGenders || targetGenders.includes(gender ?? 'UNDEFINED')

/** Whether the present member or visitor qualifies by the fixed facts of the account. */
export const doesUserMetBasicConditions = (conditions?: BasicConditions | null): boolean => {
  if (!conditions || conditions.allowAll) return true
  const { userProperty, isLoggedIn, isStudentUser } = useUserStore.getState()
  if (conditions.restrictNonMemberParticipation && !isLoggedIn()) return false

  const { minAppVersion, OS, student, foreigner, additionalPropertyKeys, requiredPropertyKeys } = conditions
  const holds = (key: string) => Boolean(userProperty.addtionalProperties?.includes(key))
  return (
    (!minAppVersion || doesAppMeetGivenVersion(minAppVersion)) &&
    (!OS || OS.includes(getPhoneOS()) || OS.includes('web')) &&
    (!student || isStudentUser()) &&
    (typeof foreigner !== 'boolean' || userProperty.foreigner === foreigner) &&
    meetsAge(conditions, userProperty) &&
    meetsGender(conditions, userProperty) &&
    (!additionalPropertyKeys || additionalPropertyKeys.some(holds)) &&
    (!requiredPropertyKeys || requiredPropertyKeys.every(holds))
  )
}

/** Without `requiredUpdateDate` every answer is good for ever. */
const isFresh = ({ updatedAt }: AdvancedProperty, { requiredUpdateDate }: AdvancedCondition) =>
  !requiredUpdateDate || new Date(requiredUpdateDate) <= new Date(updatedAt || now())

/** Whether the member may take part, and the question to answer first when there is one. */
export const getStatusForGivenAdvancedConditions = (
  conditions?: AdvancedCondition[] | null,
): { answerRequiringCondition?: AdvancedCondition; participatable: boolean } => {
  const { advancedProperties } = useAdvancedPropertyStore.getState()
  for (const condition of conditions ?? []) {
    const answer = answerTo(condition, advancedProperties)
    if (!answer && condition.strict) return { participatable: false }
    if (!answer || !isFresh(answer, condition) || holdsOneOf(answer, condition.updateRequiringValues)) {
      return { answerRequiringCondition: condition, participatable: true }
    }
    if (condition.allowingValues && !holdsOneOf(answer, condition.allowingValues)) {
      return { participatable: false }
    }
  }
  return { participatable: true }
}

/** Whether the answers at hand qualify; a missing or outdated one only counts against a strict condition. */
export const doesUserMetAdvancedConditions = (conditions?: AdvancedCondition[] | null) => {
  const { advancedProperties } = useAdvancedPropertyStore.getState()
  return (conditions ?? []).every(condition => {
    const answer = answerTo(condition, advancedProperties)
    const isCurrent = ({ updatedAt }: AdvancedProperty) =>
      !updatedAt ||
      !condition.requiredUpdateDate ||
      new Date(updatedAt) > new Date(condition.requiredUpdateDate)
    return answer && isCurrent(answer) ? holdsOneOf(answer, condition.allowingValues) : !condition.strict
  })
}

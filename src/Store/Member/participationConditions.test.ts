/*
 * Pins down the basic and the advanced conditions, mostly in tables whose rows pair conditions
 * with the expected verdict. The functions take only the conditions and read the member from the
 * stores, so each test fills these first: `visit` for the account, `setState` for benefits and
 * answers. The clock stands still, because ages depend on it.
 */
import { afterEach, beforeEach, expect, test } from 'vitest'
import { setClock } from '@/Helper/clock'
import type { AdvancedCondition, AdvancedProperty, BasicConditions } from '@/Model/conditions'
import { BlankUser, BlankUserProperty, type UserProperty } from '@/Model/user'
import { useAdvancedPropertyStore } from './advancedPropertyStore'
import { useBenefitStore } from './benefitStore'
import {
  doesUserMetAdvancedConditions,
  doesUserMetBasicConditions,
  getStatusForGivenAdvancedConditions,
} from './participationConditions'
import { useUserStore } from './userStore'

const today = '2026-03-02T03:00:00.000Z'
beforeEach(() => setClock(() => Date.parse(today)))
// Benefits would outlive their test in the store and could make a later visitor a student.
afterEach(() => {
  setClock()
  useBenefitStore.setState({ benefits: [] })
})

const visit = (userProperty: Partial<UserProperty> = {}, _id = '') =>
  useUserStore.setState({
    user: { ...BlankUser, _id },
    userProperty: { ...BlankUserProperty, ...userProperty },
  })

/**
 * `targetMinAge` and `targetMaxAge` count only with both flags; without `manuallySelectAge` the
 * age groups are compared instead.
 */
const byAge = { useAgeScreening: true, manuallySelectAge: true }

// An empty list differs from none: an empty `OS` or `additionalPropertyKeys` lets nobody through,
// since one entry must match, while an empty `requiredPropertyKeys` leaves nothing to miss.
// Without a birthday the age is 0, which fails a range of 25 to 50.
test.each<[BasicConditions | undefined, boolean]>([
  [undefined, true],
  [{}, true],
  [{ allowAll: true, restrictNonMemberParticipation: true, OS: [] }, true],
  [{ restrictNonMemberParticipation: true }, false],
  [{ OS: ['web'] }, true],
  [{ OS: ['ios'] }, false],
  [{ OS: [] }, false],
  [{ minAppVersion: '99.0.0' }, false],
  [{ student: true }, false],
  [{ foreigner: false }, false],
  [{ ...byAge, targetMinAge: 0, targetMaxAge: 50 }, true],
  [{ ...byAge, targetMinAge: 25, targetMaxAge: 50 }, false],
  [{ useAgeScreening: true, targetAgeGroups: ['TEEN'] }, false],
  [{ useGenderScreening: true, targetGenders: ['UNDEFINED'] }, true],
  [{ useGenderScreening: true, targetGenders: ['MALE', 'FEMALE'] }, false],
  [{ additionalPropertyKeys: [] }, false],
  [{ requiredPropertyKeys: [] }, true],
])('a visitor without properties on an Android phone meets %o: %s', (conditions, met) => {
  visit()
  expect(doesUserMetBasicConditions(conditions)).toBe(met)
})

// Both ends of an age range are included, so 19 passes a maximum of 19. A minimum of 90 changes
// nothing while `useAgeScreening` is off. The cat alone is enough for `additionalPropertyKeys`,
// but `requiredPropertyKeys` wants the dog too.
test.each<[BasicConditions, boolean]>([
  [{ restrictNonMemberParticipation: true, student: true, foreigner: false }, true],
  // 19 years old until tomorrow, 21 in Korean age.
  [{ ...byAge, targetMinAge: 20 }, false],
  [{ ...byAge, targetMaxAge: 19 }, true],
  [{ ...byAge, targetMinAge: 21, targetMaxAge: 21, useKoreanAge: true }, true],
  [{ useAgeScreening: true, targetAgeGroups: ['TWENTY'] }, false],
  [{ useAgeScreening: true, targetAgeGroups: ['TWENTY'], useKoreanAge: true }, true],
  [{ targetAgeGroups: [], targetGenders: [], targetMinAge: 90 }, true],
  [{ additionalPropertyKeys: ['CAT', 'DOG'] }, true],
  [{ requiredPropertyKeys: ['CAT', 'DOG'] }, false],
])('a student born on 2006-03-03 who has a cat meets %o: %s', (conditions, met) => {
  visit({ birthday: '2006-03-03', foreigner: false, addtionalProperties: ['CAT'] }, 'student')
  useBenefitStore.setState({ benefits: [{ type: 'STUDENT-VERIFICATION' }] })
  expect(doesUserMetBasicConditions(conditions)).toBe(met)
})

const cat: AdvancedCondition = { key: 'pet', allowingValues: ['cat'], requiredUpdateDate: '2026-01-01' }
const job: AdvancedCondition = { key: 'job', allowingValues: ['nurse'], requiredUpdateDate: '2026-01-01' }
/**
 * `fish` comes first and is never allowed, so a match shows that a later value can qualify.
 */
const pet = (value: string, updatedAt?: string): AdvancedProperty => ({
  key: 'pet',
  values: ['fish', value],
  updatedAt,
})

// The first condition that isn't met by a current answer ends the search. The required date means
// midnight UTC: an answer of that very moment still excludes, one a millisecond older opens the
// question again. Of two answers to one key the first in the list counts.
test.each<[string, AdvancedProperty[], AdvancedCondition[], boolean, AdvancedCondition?]>([
  ['nothing asked', [], [], true],
  ['no answer', [], [cat], true, cat],
  ['no answer to a strict question, before any other', [], [{ ...cat, strict: true }, job], false],
  ['an answer that qualifies, then an open question', [pet('cat')], [cat, job], true, job],
  ['an answer that excludes, before an open question', [pet('dog')], [cat, job], false],
  ['an answer just in time', [pet('dog', '2026-01-01T00:00:00.000Z')], [cat], false],
  ['an answer too old to exclude', [pet('dog', '2025-12-31T23:59:59.999Z')], [cat], true, cat],
  ['only the newest answer counts', [pet('cat'), pet('dog')], [cat], true],
])('%s', (_, advancedProperties, conditions, participatable, answerRequiringCondition) => {
  useAdvancedPropertyStore.setState({ advancedProperties })
  expect(getStatusForGivenAdvancedConditions(conditions)).toEqual({
    participatable,
    answerRequiringCondition,
  })
})

test('an answer that must be renewed is asked for again, also by a strict question', () => {
  useAdvancedPropertyStore.setState({ advancedProperties: [pet('cat')] })
  // `updateRequiringValues` is looked at before `allowingValues`, so `cat` is asked for again
  // although it is allowed.
  const renewing = { ...cat, strict: true, updateRequiringValues: ['cat'] }
  expect(getStatusForGivenAdvancedConditions([renewing]).answerRequiringCondition).toBe(renewing)
})

// Here an answer of exactly the required date is already outdated, and only `strict` makes it
// fail. One millisecond later it is current, and `dog` fails even without `strict`.
test.each([
  ['2026-01-01T00:00:00.000Z', false, true],
  ['2026-01-01T00:00:00.000Z', true, false],
  ['2026-01-01T00:00:00.001Z', false, false],
])('without questions, a wrong answer of %s to a question with strict %s', (updatedAt, strict, met) => {
  useAdvancedPropertyStore.setState({ advancedProperties: [pet('dog', updatedAt)] })
  expect(doesUserMetAdvancedConditions([{ ...cat, strict }])).toBe(met)
})

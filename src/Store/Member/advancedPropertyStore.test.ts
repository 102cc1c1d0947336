/*
 * Checks how the judgements on screened content treat answers that are present, missing or
 * outdated. Before each test a logged-in newcomer answers the hiking question through the store,
 * and the tests then vary the conditions: without a renewal date, renewed around the moment of the
 * answer, with a question lacking options, and with keys that welcome projects ask for.
 */
import { beforeEach, expect, test } from 'vitest'
import { setClock } from '@/Helper/clock'
import type { AdvancedCondition } from '@/Model/conditions'
import { startPlatform } from '@/Store/testPlatform'
import { getAdvancedConditionState, useAdvancedPropertyStore } from './advancedPropertyStore'
import { doesUserMetAdvancedConditions, getStatusForGivenAdvancedConditions } from './participationConditions'

const platform = startPlatform()
const answers = useAdvancedPropertyStore.getState

/**
 * The empty list still counts as options, since the store only tests that the field is there;
 * without it this question would ask nobody.
 */
const question = { content: '등산을 좋아하나요?', options: [] }
const likesHiking: AdvancedCondition = { key: '취미', allowingValues: ['등산'], question }

beforeEach(async () => {
  await platform.logIn('newcomer')
  const properties = [{ key: '취미', values: ['등산'] }]
  expect(await answers().updateAdvancedProperty({ researchId: 'project-fridge', properties })).toBe(true)
})

test('an answer to a question without a renewal date counts in every check, and for good', () => {
  setClock(() => new Date('2040-01-01').getTime())
  const conditions = [likesHiking]
  expect(answers().getAdvancedConditionsState({ conditions })).toBe('FULLFILL_CONDITIONS')
  expect(answers().doesUserHaveToAnswerAdvancedPropertyQuestions({ conditions })).toBe(false)
  expect(answers().getAnswerRequiringCondition({ conditions })).toBeUndefined()
  expect(answers().doesUserMetAdvancedConditions({ conditions, strict: true })).toBe(true)
  expect(getAdvancedConditionState(conditions)).toEqual({ showContent: true, participatable: true })
  expect(getStatusForGivenAdvancedConditions(conditions)).toEqual({ participatable: true })
  expect(doesUserMetAdvancedConditions([{ ...likesHiking, strict: true }])).toBe(true)
})

// At -1 the answer is newer than the renewal and counts; at 1 it is outdated for all three checks.
// At 0 they split: `getAdvancedConditionsState` and `getAdvancedConditionState` test age >= 0 and
// want a new answer, while `doesUserHaveToAnswerAdvancedPropertyQuestions` tests age > 0 and lets
// the old one stand.
test.each([
  [-1, 'FULLFILL_CONDITIONS', false, true],
  [0, 'NEED_ANSWER', false, false],
  [1, 'NEED_ANSWER', true, false],
])('a question that was renewed %i ms after the answer: %s', (later, state, hasToAnswer, shown) => {
  const [{ updatedAt = '' }] = answers().advancedProperties
  const requiredUpdateDate = new Date(Date.parse(updatedAt) + later).toISOString()
  const conditions = [{ ...likesHiking, requiredUpdateDate }]
  expect(answers().getAdvancedConditionsState({ conditions })).toBe(state)
  expect(answers().doesUserHaveToAnswerAdvancedPropertyQuestions({ conditions })).toBe(hasToAnswer)
  expect(getAdvancedConditionState(conditions)).toEqual(
    shown
      ? { showContent: true, participatable: true }
      : { showContent: false, participatable: false, propertyQuestion: question },
  )
})

test('nobody has to answer a question that came without its options, and the next one is asked', () => {
  const empty = { key: '식성', question: { content: '매운 음식을 드시나요?' } } as AdvancedCondition
  const next = { ...likesHiking, key: '운동' }
  expect(answers().doesUserHaveToAnswerAdvancedPropertyQuestions({ conditions: [empty] })).toBe(false)
  // Both keys are unanswered, but `empty` is passed over for its missing options.
  expect(answers().getAnswerRequiringCondition({ conditions: [empty, next] })).toBe(next)
})

test('what a welcome project asks is answered there, the last of them first', () => {
  const conditions = [{ key: '거주 지역' }, { key: '학력' }, { key: '결혼 여부' }, likesHiking]
  // The highest order among the unanswered keys wins, here 6; the hiking condition drops out
  // because it has an answer.
  expect(answers().getRequiredWelcomeProjectOrder({ conditions })).toBe(6)
  expect(getAdvancedConditionState(conditions)).toEqual({ showContent: false, participatable: false })
  // Replaces the whole list. Any values will do, because the order depends only on whether an
  // answer exists.
  answers().setAdvancedProperties(conditions.map(({ key }) => ({ key, values: ['오래전 답'] })))
  expect(answers().getRequiredWelcomeProjectOrder({ conditions })).toBeUndefined()
})

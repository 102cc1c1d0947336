/*
 * Checks the order of the routine's cards and the rule by which the alarms count as on.
 */
import { expect, test } from 'vitest'
import { BlankUserNotificationSetting } from '@/Model/user'
import { areRoutineAlarmsOn, listRoutineCards, routineAlarms } from './routineCards'

const nothing = { SLEEP: false, FORTUNE: false, VOTE: false, EMOTION: false }
const everything = { SLEEP: true, FORTUNE: true, VOTE: true, EMOTION: true }

// The last column spells the expected order, with participated cards in lower case. The contents
// are passed in another order than expected, which shows that the order doesn't come from the
// setting; EMOTION is missing because the setting leaves it out.
test.each([
  ['nothing is done', nothing, false, false, 'SLEEP FORTUNE VOTE'],
  ['the fortune is read', { ...nothing, FORTUNE: true }, false, false, 'SLEEP VOTE fortune'],
  ['all is done', everything, true, false, 'ACCOMPLISHED sleep fortune vote'],
  ['all is done and the alarms are on', everything, true, true, 'accomplished sleep fortune vote'],
])('when %s, what is left comes first', (_, done, isAccomplished, isAlarmOn, cards) => {
  const listed = listRoutineCards({ contents: ['VOTE', 'SLEEP', 'FORTUNE'], done, isAccomplished, isAlarmOn })
  expect(listed.map(({ type, participated }) => (participated ? type.toLowerCase() : type)).join(' ')).toBe(
    cards,
  )
})

// Each flag has to be exactly true, so a single undefined one is enough to fail.
test('an alarm that was never decided on counts as off', () => {
  const setting = { ...BlankUserNotificationSetting, ...routineAlarms }
  expect(areRoutineAlarmsOn(setting)).toBe(true)
  expect(areRoutineAlarmsOn({ ...setting, dailyFortuneRemind: undefined })).toBe(false)
})

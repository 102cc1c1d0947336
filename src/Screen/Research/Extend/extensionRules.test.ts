import { expect, test } from 'vitest'
import { setClock } from '@/Helper/clock'
import { BlankResearch } from '@/Model/research'
import { asksForCredit, isWholeExtension } from './extensionRules'

const present = Date.parse('2030-03-04T12:00:00Z')
const week = 7 * 24 * 3_600_000

const wizard = {
  extendingResearch: { ...BlankResearch, dataCollectionType: 'DATA_SURVEY' },
  lastPaidBill: { uploadMethod: 'PAYMENT' },
  researchExtendInput: {
    uploadMethod: 'PAYMENT',
    additionalGoalParticipants: 0,
    deadline: new Date(present + week),
    credit: 300,
  },
} as const
const other = { uploadMethod: 'MANUAL_REWARD' } as const
const published = { uploadMethod: 'PAYMENT_PUBLISH' } as const

test.each([
  ['more time alone', {}, true],
  ['neither time nor participants', { deadline: new Date(present) }, false],
  ['participants until the old end', { deadline: new Date(present), additionalGoalParticipants: 10 }, true],
  ['15 participants', { additionalGoalParticipants: 15 }, false],
  ['the reward of 350 that was paid before', { credit: 350 }, true],
  ['another method for nobody more', other, false],
  ['another method for 10 more', { ...other, additionalGoalParticipants: 10 }, true],
  ['another method with a reward of 350', { ...other, additionalGoalParticipants: 10, credit: 350 }, false],
  ['another method without a reward', { ...other, additionalGoalParticipants: 10, credit: 0 }, false],
  ['a method that gives none', { ...published, additionalGoalParticipants: 10, credit: 0 }, true],
])('an extension by %s can be ordered: %s', (_, part, isWhole) => {
  setClock(() => present)
  const researchExtendInput = { ...wizard.researchExtendInput, ...part }
  expect(isWholeExtension({ ...wizard, researchExtendInput })).toBe(isWhole)
  setClock()
})

test('the author sets the reward only for a survey by another method, which leaves it to them', () => {
  const asks = (
    uploadMethod: 'PAYMENT' | 'MANUAL_REWARD' | 'PAYMENT_PUBLISH',
    paid: 'PAYMENT' | 'PAYMENT_PUBLISH',
  ) =>
    asksForCredit({
      ...wizard,
      lastPaidBill: { uploadMethod: paid },
      researchExtendInput: { ...wizard.researchExtendInput, uploadMethod },
    })
  expect([
    asks('MANUAL_REWARD', 'PAYMENT'),
    asks('PAYMENT', 'PAYMENT_PUBLISH'),
    asks('PAYMENT', 'PAYMENT'),
    asks('PAYMENT_PUBLISH', 'PAYMENT'),
  ]).toEqual([true, false, false, false])
})

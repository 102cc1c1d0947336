/*
 * Checks the rules that decide whether an extension can be ordered, which notice the author reads
 * and when the reward is asked for. The rules are plain functions of three wizard fields, so the
 * cases lay small changes over one valid extension instead of driving the store. The clock is
 * fixed for the cases that compare deadlines, because the earliest end depends on the present.
 */
import { expect, test } from 'vitest'
import { setClock } from '@/Helper/clock'
import { BlankResearch } from '@/Model/research'
import { asksForCredit, getExtensionNotice, isWholeExtension } from './extensionRules'

const present = Date.parse('2030-03-04T12:00:00Z')
const week = 7 * 24 * 3_600_000

/**
 * Valid as it stands: the method that was paid last, nobody more, and a week more time. The credit
 * of 300 counts only in cases that switch to MANUAL_REWARD.
 */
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

// 15 fails because 15 % 10 leaves 5. A reward of 350 passes with the method paid before, where it
// isn't checked, and fails with MANUAL_REWARD, since 350 % 100 leaves 50. Another method needs at
// least 10 more, so the extra week doesn't help it.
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
  // The deadline must be later than the earliest end, not equal to it. A moving clock would blur
  // the case that ends exactly at the present.
  setClock(() => present)
  const researchExtendInput = { ...wizard.researchExtendInput, ...part }
  expect(isWholeExtension({ ...wizard, researchExtendInput })).toBe(isWhole)
  setClock()
})

const at = (days: number) => new Date(present + days * 24 * 3_600_000)
const project = { confirmed: true, paid: true, goalParticipants: 100, participantsNum: 40 } as const
/**
 * Ends in 10 days, later than the week that the wizard offers by default. Cases that keep the
 * method therefore name a deadline, add participants or change the project.
 */
const running = { ...project, deadline: at(10).toISOString() }
/**
 * 70 members and 30 others together reach the goal of 100, so neither number alone makes the
 * project full.
 */
const full = { participantsNum: 70, nonMemberParticipantsNum: 30 }
/**
 * An end in the past doesn't bind: the earliest deadline is then the present, and the default week
 * counts as more time.
 */
const ended = { deadline: at(-2).toISOString() }
const [moreOrLater, more] = ['데이터 수를 늘리거나 마감일을 늦춰 주세요', '데이터 수를 늘려 주세요']
const stops = '요청하면 검수와 결제가 끝날 때까지 참여자 모집이 멈춰요'
const tenMore = { additionalGoalParticipants: 10 }

// Each case changes the project first and the input second, then checks both rules together. A
// notice doesn't always mean a refusal: the one about the halt in recruiting comes with an
// extension that can be ordered.
test.each([
  ['a running project until its own end', {}, { deadline: at(10) }, false, moreOrLater],
  ['a running project for a day longer', {}, { deadline: at(11) }, true, undefined],
  ['a running project for 10 more until its own end', {}, { deadline: at(10), ...tenMore }, true, undefined],
  [
    'a project without a goal for a day longer',
    { goalParticipants: 0 },
    { deadline: at(11) },
    true,
    undefined,
  ],
  ['a full project for a day longer', full, { deadline: at(11) }, false, more],
  ['a full project for 10 more', full, { deadline: at(10), ...tenMore }, true, undefined],
  ['a project that was full at its end', { ...full, ...ended }, {}, false, more],
  ['a project that has ended with free places', ended, {}, true, undefined],
  ['a project that has ended, until now', ended, { deadline: at(0) }, false, moreOrLater],
  ['a project that was closed early', { closed: true }, {}, true, undefined],
  ['a running project by another method', {}, { ...other, ...tenMore }, true, stops],
  [
    'a running project by another method with a reward of 250',
    {},
    { ...other, ...tenMore, credit: 250 },
    false,
    '보상은 100크레딧 단위로 정해 주세요',
  ],
  ['a full project by another method', full, { ...other, ...tenMore }, true, undefined],
  ['a project that has ended by another method', ended, { ...other, ...tenMore }, true, undefined],
])('to extend %s', (_, research, part, isWhole, notice) => {
  setClock(() => present)
  // Closing the project early frees it from its end in 10 days, so there the default week is
  // enough.
  const extension = {
    ...wizard,
    extendingResearch: { ...wizard.extendingResearch, ...running, ...research },
    researchExtendInput: { ...wizard.researchExtendInput, ...part },
  }
  expect(isWholeExtension(extension)).toBe(isWhole)
  expect(getExtensionNotice(extension)).toBe(notice)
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
  // Only the first pair has both a change of method and MANUAL_REWARD as the new one. The second
  // changes the method too, but to PAYMENT, and the third changes nothing.
  expect([
    asks('MANUAL_REWARD', 'PAYMENT'),
    asks('PAYMENT', 'PAYMENT_PUBLISH'),
    asks('PAYMENT', 'PAYMENT'),
    asks('PAYMENT_PUBLISH', 'PAYMENT'),
  ]).toEqual([true, false, false, false])
})

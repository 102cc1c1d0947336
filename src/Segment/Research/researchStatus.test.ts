/*
 * Checks the order of the rules in `getResearchStatus` and the rounding in `getResearchProgress`.
 * Each status row overrides a baseline project and a baseline viewer, which together give
 * `COLLECTING`, so a row names just what makes its case differ.
 */
import { expect, test } from 'vitest'
import { BlankResearch, type Research, type ResearchParticipation } from '@/Model/research'
import type { ResearchStanding } from './researchStanding'
import { getResearchProgress, getResearchStatus, type ResearchStatus } from './researchStatus'

/**
 * 3 of 10 is 30 percent, which leaves room for more participants.
 */
const open: Partial<Research> = { confirmed: true, paid: true, goalParticipants: 10, participantsNum: 3 }
/**
 * 8 members and 2 others meet the goal of 10. Members alone would give 80 percent and
 * `COLLECTING`, so these rows also prove that both are counted.
 */
const full = { participantsNum: 8, nonMemberParticipantsNum: 2 }
/**
 * `as const` keeps the literal type, which a plain string would lose.
 */
const zeroReward = { uploadMethod: 'ZERO_REWARD' } as const
/**
 * Matters just for viewers who don't qualify, since eligible ones get their status before the
 * button is looked at.
 */
const button = { CTAButton: { text: '공유하기' } }

const welcome = {
  loggedIn: true,
  certified: true,
  author: false,
  eligible: true,
  waiting: false,
  closed: false,
}
const author = { author: true }
const stranger = { eligible: false }
/**
 * Carries no `invalid`, so it counts as accepted until a row sets the flag.
 */
const participation: ResearchParticipation = {
  _id: 'p',
  researchId: 'r',
  userId: 'u',
  consumedTime: 0,
  createdAt: '',
}

test.each<[string, Partial<Research>, Partial<ResearchStanding>, ResearchStatus | undefined]>([
  ['a project without rewards has no box', zeroReward, {}, undefined],
  [
    'its author is invited to pay, even once it is closed',
    zeroReward,
    { ...author, closed: true },
    'INDUCE_PAYMENT',
  ],
  [
    'the inspection comes before everything else',
    { confirmed: false, paid: false, onInspection: true },
    { ...author, closed: true },
    'ON_INSPECTION',
  ],
  [
    'who is sent back is told to change the project',
    { confirmed: false, paid: false, onInspection: false },
    author,
    'NEED_MODIFICATION',
  ],
  ['nobody else learns of it', { confirmed: false, paid: false, onInspection: false }, {}, 'ON_INSPECTION'],
  ['then the payment', { paid: false }, { ...author, closed: true }, 'NEED_PAYMENT'],
  ['an author registers a closed project again', {}, { ...author, closed: true }, 'REGISTER_AGAIN'],
  ['for others it has ended, also for who took part', {}, { closed: true, participation }, 'CLOSED'],
  [
    'who took part needs no certification',
    { useAgeScreening: true, ...full },
    { certified: false, participation },
    'PARTICIPATED',
  ],
  [
    'a participation can be refused',
    {},
    { participation: { ...participation, invalid: true } },
    'INVALID_PARTICIPATION',
  ],
  [
    'even an empty list of conditions asks who somebody is',
    { advancedConditions: [] },
    { certified: false },
    'NEED_CERTIFICATION',
  ],
  ['without any screening nobody asks', {}, { certified: false }, 'COLLECTING'],
  [
    'an author needs no certification',
    { useGenderScreening: true },
    { ...author, certified: false },
    'COLLECTING',
  ],
  ['a full project can collect more', full, author, 'COLLECT_MORE'],
  ['others may wait for that', full, {}, 'CAN_WAIT'],
  ['or wait already', full, { waiting: true }, 'WAITING'],
  ['who does not qualify is offered something else', { ...full, ...button }, stranger, 'OTHER_ACTION'],
  ['a visitor is asked to log in', {}, { ...stranger, loggedIn: false }, 'NEED_LOGIN'],
  ['a member is told', {}, stranger, 'NOT_ELIGIBLE'],
])('%s', (_, research, standing, status) => {
  // Later spreads win: a row's fields replace those of `open` and `welcome`, which in turn fill in
  // what it leaves out.
  expect(getResearchStatus({ ...BlankResearch, ...open, ...research }, { ...welcome, ...standing })).toBe(
    status,
  )
})

// For 29 of 100 the code multiplies first: 2900 / 100 is exactly 29, while 29 / 100 * 100 falls
// just short in floating point and would floor to 28. For 1 of 0 the division gives Infinity,
// which the cap turns into 100; 0 of 0 would be NaN, but returns 0 before dividing.
test.each([
  ['without a goal', undefined, 40, 0],
  ['a goal of 0 that nobody met', 0, 0, 0],
  ['a goal of 0 that somebody met', 0, 1, 100],
  ['a part is rounded down', 100, 29, 29],
  ['nearly all is not all', 1000, 999, 99],
  ['more than all', 10, 25, 100],
])('%s: %s with %s participants is %s percent', (_, goalParticipants, participantsNum, progress) => {
  expect(getResearchProgress({ ...BlankResearch, goalParticipants, participantsNum })).toBe(progress)
})

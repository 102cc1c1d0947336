/*
 * Checks the two rule functions of the bottom bar against tables of situations. A row gives only
 * what differs from a running project, and for viewers from a usual viewer, together with the
 * exact list of buttons. As the first rule that holds decides, some rows fulfil two rules at once
 * to fix which of them wins.
 */
import { expect, test } from 'vitest'
import { now } from '@/Helper/clock'
import { BlankResearch, type Research, type ResearchParticipation } from '@/Model/research'
import { getAuthorButtons, getViewerButtons, type ViewerFacts } from './bottomBarRules'

/**
 * In milliseconds, as getTime counts: 60 × 60 × 1000.
 */
const hour = 3_600_000
/**
 * Both deadlines are set from the clock when the file loads, so the rows don't expire with the
 * calendar.
 */
const anHourAgo = new Date(now().getTime() - hour).toISOString()
const inAnHour = new Date(now().getTime() + hour).toISOString()

/**
 * Meets none of the earlier author rules: unchanged, it reaches the last one, as the row 'running'
 * shows.
 */
const running: Research = {
  ...BlankResearch,
  _id: 'project',
  confirmed: true,
  paid: true,
  goalParticipants: 10,
  deadline: inAnHour,
}

const unpaid = { paid: false }
/**
 * 7 + 3 = 10 meets the goalParticipants of the running project; neither number does so alone.
 */
const full = { participantsNum: 7, nonMemberParticipantsNum: 3 }

// The columns are name, change to the project, isBillConfirmed and expected buttons. 'past its
// deadline' is ZERO_REWARD too, yet expects REGISTER_AGAIN alone because the end is checked before
// the method. 'free' is full as well, yet expects CHANGE_TO_PAYMENT because the method is checked
// before the goal.
test.each<[string, Partial<Research>, boolean, unknown[]]>([
  ['locked', { editable: false, uneditableReason: '확인 중' }, true, [{ unavailable: '확인 중' }]],
  ['locked without a reason', { editable: false }, true, [{ unavailable: '수정이 불가능한 상태입니다.' }]],
  ['under inspection', { ...unpaid, confirmed: false }, false, ['EDIT']],
  [
    'edited after an inspection',
    { ...unpaid, confirmed: false, inspectionRequestable: true },
    false,
    ['REQUEST_INSPECTION', 'EDIT'],
  ],
  ['confirmed before its bill', unpaid, false, ['EDIT']],
  ['waiting for payment', unpaid, true, ['WITHDRAW_CONFIRM', 'PAY']],
  ['past its deadline', { uploadMethod: 'ZERO_REWARD', deadline: anHourAgo }, true, ['REGISTER_AGAIN']],
  ['closed at its goal', { ...full, closed: true }, true, ['REGISTER_AGAIN']],
  ['free', { ...full, uploadMethod: 'ZERO_REWARD' }, true, ['CLOSE', 'CHANGE_TO_PAYMENT']],
  ['at its goal', full, true, ['CLOSE', 'REGISTER_AGAIN']],
  ['for partners', { uploadMethod: 'PARTNER_EXCLUSIVE' }, true, ['CLOSE', 'PULLUP']],
  ['running', {}, true, ['CLOSE', 'CHANGE_METHOD_AND_EXTEND']],
])('the author of a project that is %s', (_, project, isBillConfirmed, buttons) => {
  // Compares the whole list, so a wrong order or an extra button fails the row too.
  expect(getAuthorButtons({ ...running, ...project }, isBillConfirmed)).toEqual(buttons)
})

/**
 * Leaves duplicatable out, so the rules for afterwards decide before the state of the project is
 * looked at. That is why a closed project still gives SHARE_AS_GIFT.
 */
const taken = (change: Partial<ResearchParticipation> = {}) => ({
  participation: { _id: '1', researchId: 'project', userId: '', consumedTime: 1, createdAt: '', ...change },
})
/**
 * With duplicatable set, the viewer passes the same checks as a newcomer, and the earlier
 * participation only changes the last button.
 */
const again = (change: Partial<ResearchParticipation> = {}) => taken({ duplicatable: true, ...change })
const invalidInfo = { modalTitle: '무효', modalContent: '' }
/**
 * certified stays true unless a row says otherwise, so this alone doesn't lead to CERTIFICATE.
 */
const outsider = { eligible: false }
const CTAButton = { text: '구경하기' }
const afterwards = { CTAButtonAfterParticipation: CTAButton }
const invalid = { unavailable: '유효하지 않은 참여입니다' }

// The row with full and closed expects the text for the goal, which is checked before the end. The
// row with an empty advancedConditions expects CERTIFICATE, since an empty array is truthy and
// counts as screening.
test.each<[string, Partial<Research>, Partial<ViewerFacts>, unknown[]]>([
  ['took part', {}, taken(), ['SHARE_AS_GIFT']],
  ['took part, and is led on', afterwards, taken({ invalid: true }), ['SCRAP', 'ACTION_AFTERWARDS']],
  ['took part in vain', {}, taken({ invalid: true, invalidInfo }), ['SCRAP', 'INVALID_INFO']],
  ['took part in vain, nobody knows why', {}, taken({ invalid: true }), ['SCRAP', invalid]],
  ['took part in what is closed', { closed: true }, taken(), ['SHARE_AS_GIFT']],
  ['may take part again', {}, again(), ['SCRAP', 'GIFT']],
  ['may take part again after a vain attempt', {}, again({ invalid: true }), ['SCRAP', invalid]],
  ['may take part again, and is led on', afterwards, again(), ['SCRAP', 'ACTION_AFTER_EACH_TIME']],
  ['comes while it rests', { available: false }, {}, ['SCRAP', { unavailable: '쉬는 중' }]],
  [
    'comes while it rests, and reads why',
    { available: false, unavailableReason: '녹음 중' },
    {},
    ['SCRAP', { unavailable: '녹음 중' }],
  ],
  [
    'comes after its goal and its end',
    { ...full, closed: true },
    {},
    ['SCRAP', { unavailable: '모집 완료' }],
  ],
  [
    'comes after its deadline',
    { deadline: anHourAgo },
    {},
    ['SCRAP', { unavailable: '마감된 프로젝트입니다' }],
  ],
  ['may take part where no goal was set', { goalParticipants: 0 }, {}, ['SCRAP', 'PARTICIPATE']],
  ['may take part', { OS: ['ios', 'android'] }, {}, ['SCRAP', 'PARTICIPATE']],
  ['may take part on a computer', { OS: ['web'] }, {}, ['SCRAP', 'SEND_PARTICIPATION_LINK']],
  [
    'is nobody known, where conditions count',
    { advancedConditions: [] },
    { ...outsider, certified: false },
    ['CERTIFICATE'],
  ],
  [
    'is nobody known, where none count',
    {},
    { ...outsider, certified: false },
    [{ unavailable: '참여 대상이 아닙니다' }],
  ],
  ["doesn't qualify", { useAgeScreening: true }, outsider, [{ unavailable: '참여 대상이 아닙니다' }]],
  [
    "hasn't answered the welcome project that asks whether they qualify",
    { useAdvancedTargeting: true },
    { ...outsider, needsWelcomeProject: true },
    [{ unavailable: '톨바네와 친해진 후 확인할 수 있어요' }],
  ],
  ["doesn't qualify, but can do something else", { CTAButton }, outsider, ['SCRAP', 'OTHER_ACTION']],
])('a viewer who %s', (_, project, facts, buttons) => {
  // The two texts differ, so a row also shows which of them was used.
  const usual = {
    eligible: true,
    certified: true,
    unavailableText: '쉬는 중',
    goalAchievedText: '모집 완료',
  }
  // Spread last, the row's own values win over the usual ones.
  expect(getViewerButtons({ ...running, ...project }, { ...usual, ...facts })).toEqual(buttons)
})

/*
 * Checks when a project counts as closed, when its goal is reached and which status its author
 * reads. The clock stands still at `noon`, and each row lays a few fields over `BlankResearch`, so
 * a result depends on those fields and the blank record's defaults.
 */
import { afterEach, beforeEach, expect, test } from 'vitest'
import { setClock } from '@/Helper/clock'
import { getResearchAuthorStatus, isResearchAchieveGoal, isResearchClosed } from '@/Helper/researchState'
import { BlankResearch, type Research } from '@/Model/research'

const noon = '2026-03-02T03:00:00.000Z'
beforeEach(() => setClock(() => Date.parse(noon)))
afterEach(() => setClock())

// The deadline's own moment already closes a project; one millisecond earlier it is still open.
test.each<[string, Partial<Research>, boolean]>([
  ['without a deadline', { deadline: '' }, false],
  ['at its deadline', { deadline: noon }, true],
  ['a moment before its deadline', { deadline: '2026-03-02T03:00:00.001Z' }, false],
  ['blocked by the operators', { blocked: true }, true],
])('a project %s', (_, fields, closed) => {
  expect(isResearchClosed({ ...BlankResearch, ...fields })).toBe(closed)
})

// Members and visitors count together: 5 and 4 miss a goal of 10, 5 and 5 meet it. A goal of 0 is
// reached by 0 people, yet the status treats it as no goal and stays `ONGOING`.
test.each([
  // goal, members, visitors, reached, the author's status
  [undefined, 5, 5, false, 'ONGOING'],
  [0, 0, 0, true, 'ONGOING'],
  [10, 5, 4, false, 'ONGOING'],
  [10, 5, 5, true, 'COMPLETE'],
  [10, 10, undefined, true, 'COMPLETE'],
])('a goal of %s with %i members and %s visitors', (goalParticipants, members, visitors, reached, text) => {
  const research = {
    ...BlankResearch,
    confirmed: true,
    paid: true,
    goalParticipants,
    participantsNum: members,
    nonMemberParticipantsNum: visitors,
  }
  expect(isResearchAchieveGoal(research)).toBe(reached)
  // Closing overrides the count, even where the goal is met.
  expect(isResearchAchieveGoal({ ...research, closed: true })).toBe(false)
  expect(getResearchAuthorStatus(research)).toEqual({ text })
})

// Confirmation is looked at first, then payment, then closing, so a closed project can still need
// payment. Only an explicit `false` for `onInspection` asks for a modification.
test.each<[Partial<Research>, string]>([
  [{ onInspection: false }, 'NEED_MODIFICATION'],
  [{ onInspection: undefined }, 'BEFORE_CONFIRMED'],
  [{ onInspection: true, closed: true }, 'BEFORE_CONFIRMED'],
  [{ confirmed: true, closed: true }, 'NEED_PAYMENT'],
  [{ confirmed: true, paid: true, closed: true }, 'COMPLETE'],
])('the author of a project with %o reads %s', (fields, text) => {
  expect(getResearchAuthorStatus({ ...BlankResearch, ...fields })).toEqual({ text })
})

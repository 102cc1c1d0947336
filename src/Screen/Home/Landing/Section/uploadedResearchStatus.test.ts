/*
 * Checks the wording of a complete project's status against a frozen clock, first for the length
 * of the collecting and then for the cases where that length isn't told.
 */
import { afterEach, beforeEach, expect, test } from 'vitest'
import { setClock } from '@/Helper/clock'
import { BlankResearch, type Research } from '@/Model/research'
import { getUploadedResearchStatus } from './uploadedResearchStatus'

const hour = 3_600_000
const today = Date.parse('2028-02-29T12:00:00.000Z')
const hoursAgo = (hours: number) => new Date(today - hours * hour).toISOString()

beforeEach(() => setClock(() => today))
afterEach(() => setClock())

/**
 * The last participation lies one hour back, well within the 48 hours for which a complete project
 * shows.
 */
const complete: Research = {
  ...BlankResearch,
  confirmed: true,
  paid: true,
  closed: true,
  lastParticipatedAt: hoursAgo(1),
  startAt: hoursAgo(1),
}

test.each([
  [0, '0시간'],
  [24, '24시간'],
  [25, '하루'],
  [48, '이틀'],
  [72, '사흘'],
  [119, '나흘'],
  [120, '5일'],
])('a project that collected for %i hours took %s', (hours, words) => {
  // Both ends are moved back by the same hour, so the difference is exactly the hours of the row:
  // 119 hours are four whole days and still have a word, 120 are five and fall back to the number.
  expect(getUploadedResearchStatus({ ...complete, startAt: hoursAgo(1 + hours) })?.text).toBe(
    `${words} 만에 데이터가 수집되었어요!`,
  )
})

test.each<[string, Partial<Research>, string | undefined]>([
  ['closed below its goal', { goalParticipants: 100, participantsNum: 80 }, '게시 기간이 마감되었어요'],
  [
    'reached its goal with visitors',
    { goalParticipants: 100, participantsNum: 90, nonMemberParticipantsNum: 10 },
    '0시간 만에 데이터가 수집되었어요!',
  ],
  ['has an empty start', { startAt: '', createdAt: hoursAgo(26) }, '하루 만에 데이터가 수집되었어요!'],
  ['was last answered 49 hours ago', { lastParticipatedAt: hoursAgo(49) }, undefined],
  ['nobody answered', { lastParticipatedAt: undefined }, undefined],
])('its author is told of a complete project that %s', (_, facts, text) => {
  expect(getUploadedResearchStatus({ ...complete, ...facts })?.text).toBe(text)
})

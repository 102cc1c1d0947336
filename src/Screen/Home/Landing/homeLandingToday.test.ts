/*
 * Checks the two halves of today's state, the routine's streak with its gift and the series of
 * welcome projects, by filling the stores and reading the combined result. The clock stands at
 * seven in the morning, the first moment of a service day, so a minute earlier already belongs to
 * the day before.
 */
import { afterEach, beforeEach, expect, test } from 'vitest'
import { setClock } from '@/Helper/clock'
import type { DailyAccomplishment } from '@/Model/operation'
import type { ResearchParticipation } from '@/Model/research'
import { useDynamicResearchConstant } from '@/Store/Constants/dynamicResearchConstant'
import { useOperationStore } from '@/Store/operationStore'
import { useResearchStore } from '@/Store/Research/researchStore'
import { restartApp } from '@/Store/testPlatform'
import { getHomeLandingToday } from './homeLandingToday'

beforeEach(() => {
  restartApp()
  // Without a zone the text is read as local time.
  setClock(() => new Date('2028-03-01T07:00:00').getTime())
})
afterEach(() => setClock())

const day = (dateString: string, consecutiveDays: number, checked = false): DailyAccomplishment => ({
  _id: dateString,
  dateString,
  consecutiveDays,
  checked,
})

// 2028 is a leap year, so the day before 1 March is 29 February and its streak of 7 still stands.
// A record of 28 February is two days old: the streak falls to 0, yet its gift goes on waiting.
test.each([
  ['a seventh day whose gift waits', [day('2028-03-01', 14)], 14, true],
  ['one whose gift was taken', [day('2028-03-01', 14, true)], 14, false],
  ['the leap day before, as long as today is open', [day('2028-02-29', 7)], 7, true],
  ['a day that is too long ago, whose gift still waits', [day('2028-02-28', 7)], 0, true],
])('the streak counts %s', (_, dailyAccomplishments, consecutiveDays, showCheck7DayAccomplishmentCredit) => {
  useOperationStore.setState({ dailyAccomplishments })
  expect(getHomeLandingToday()).toMatchObject({ consecutiveDays, showCheck7DayAccomplishmentCredit })
})

test('a welcome project moves the series on the next service day only', () => {
  const [first, second] = useDynamicResearchConstant.getState().WELCOME_RESEARCH_IDS
  const take = (researchId: string, time: string) =>
    ({ researchId, createdAt: new Date(time).toISOString() }) as ResearchParticipation
  // The second project was taken at 07:00, today, and the first at 06:59, yesterday. So the place
  // is 1, counted from zero.
  const taken = [take(second, '2028-03-01T07:00:00'), take(first, '2028-03-01T06:59:00')]
  useResearchStore.setState({ researchParticipations: taken })
  expect(getHomeLandingToday()).toMatchObject({
    todayWelcomeResearchIndex: 1,
    participateTodayWelcomeResearch: true,
    participateAllWelcomeResearchesToday: false,
  })
})

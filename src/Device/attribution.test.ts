/*
 * Checks when a link request settles and how many questions it takes, with the AppsFlyer kit
 * mocked and the clock faked. Each case lists the delay of each answer, and `share` plays it
 * through.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import type { Attribution } from './contract'

/**
 * Hoisted because `vi.mock` is moved above the imports, and its factory needs this function.
 */
const generateInviteLink = vi.hoisted(() => vi.fn())
vi.mock('react-native-appsflyer', () => ({ default: { generateInviteLink } }))

beforeEach(() => vi.useFakeTimers())
afterEach(() => vi.useRealTimers())

/** What comes of asking for a link when the service answers each question after so many milliseconds, or never. */
const share = async (...answersAfter: number[]) => {
  // Drops the calls counted and the answers left over from the case before.
  generateInviteLink.mockReset()
  for (const [place, time] of answersAfter.entries())
    generateInviteLink.mockImplementationOnce((_link, tell) => setTimeout(tell, time, `link ${place + 1}`))
  const { attribution } = await vi.importActual<{ attribution: Attribution }>('./attribution.ts')
  const begun = Date.now()
  const told = attribution
    .createInviteLink({ channel: 'kakao', campaign: 'vote', userParams: {} })
    .catch(() => 'failed')
    .then(outcome => ({ outcome, after: Date.now() - begun }))
  // Runs past the ten-second limit, so `told` has settled in every case. The fake clock moves
  // `Date.now` too, which makes `after` exact.
  await vi.advanceTimersByTimeAsync(20_000)
  return { ...(await told), questions: generateInviteLink.mock.calls.length }
}

/**
 * Far beyond the twenty seconds played, so this answer doesn't come within a case.
 */
const never = 1e9

test.each([
  ['answers at once', [10], { outcome: 'link 1', after: 10, questions: 1 }],
  ['forgets the first question', [never, 10], { outcome: 'link 2', after: 5010, questions: 2 }],
  ['answers the first question late', [6000, never], { outcome: 'link 1', after: 6000, questions: 2 }],
  ['forgets both questions', [never, never], { outcome: 'failed', after: 10_000, questions: 2 }],
])('a link to share, when the attribution service %s', async (_story, answersAfter, expected) => {
  expect(await share(...answersAfter)).toEqual(expected)
})

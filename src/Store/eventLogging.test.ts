/*
 * Checks what each of the three receivers of an event gets, what a failing receiver does to the
 * rest, and which word a log uses for a destination. The receivers are spied on, and the server's
 * `patch` is replaced so that no request goes out.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { client } from '@/Api/client'
import { analytics } from '@/Device/analytics'
import { attribution } from '@/Device/attribution'
import { destinationToLog } from '@/Model/logs/app'
import { HOME_LANDING_LOGS, HOME_LOGS } from '@/Model/logs/home'
import { BlankUserProperty } from '@/Model/user'
import { useUserStore } from '@/Store/Member/userStore'
import { makeFirebaseLogEvent, saveActionLog } from './eventLogging'

const toAnalytics = vi.spyOn(analytics, 'logEvent')
const toAttribution = vi.spyOn(attribution, 'logEvent')
const toServer = vi.spyOn(client, 'patch').mockResolvedValue({ unread: {} })
// Clears only the recorded calls; the mocked reply of `patch` stays for the next test.
afterEach(() => vi.clearAllMocks())

const longName = HOME_LOGS.landing.motivation.goto_research_detail

// The expected analytics name is exactly 40 characters long. An event without params reaches
// attribution with an empty object.
test('a long name reaches the analytics service cut and the others whole; only some members have an action log', async () => {
  await makeFirebaseLogEvent(longName)
  expect(toAnalytics).toHaveBeenCalledWith('goto_research_detail_at_home_lnd_motivat')
  expect(toAttribution).toHaveBeenCalledWith(longName, {})
  expect(toServer).not.toHaveBeenCalled()

  // Without `saveActionLogs` the server hears nothing, as the first half shows; from here on it
  // gets one line, a time stamp and the name without the params.
  useUserStore.getState().setUserProperty({ ...BlankUserProperty, saveActionLogs: true })
  await saveActionLog(HOME_LANDING_LOGS.vote.goto_hot_vote_detail({ index: '3' }))
  expect(toAttribution).toHaveBeenLastCalledWith('HOMELND_goto_hot_vote_detail', { index: '3' })
  expect(toServer).toHaveBeenCalledExactlyOnceWith('users/initial-action-log', {
    log: expect.stringMatching(/^\[\d{4}-\d\d-\d\dT[\d:.]+Z\] HOMELND_goto_hot_vote_detail$/),
  })
})

test('a receiver that fails ends the event, and its caller never hears of it', async () => {
  // Analytics is the first receiver, so its rejection keeps attribution from being called at all.
  toAnalytics.mockRejectedValueOnce(new Error('no service'))
  await expect(makeFirebaseLogEvent('open_app')).resolves.toBeUndefined()
  expect(toAttribution).not.toHaveBeenCalled()
})

// The rows also fix which key wins when several are set: a research before a vote, a vote before
// an in-app link, and either kind of link before a screen.
test.each([
  [{ researchId: 'r', voteId: 'v' }, 'proj'],
  [{ voteId: 'v', inAppLink: 'SLEEP' }, 'vote'],
  [{ inAppLink: 'sleep', screen: 'GuideScreen' }, 'sleep'],
  [{ outerLink: 'https://o.example', screen: 'GuideScreen' }, 'outerLink'],
  [{ inAppLink: '' }, 'undefined'],
])('a log names the destination %o as %s', (destination, word) => {
  expect(destinationToLog(destination)).toBe(word)
})

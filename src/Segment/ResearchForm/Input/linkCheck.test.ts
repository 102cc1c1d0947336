/*
 * Drives the link check against a test platform in three stages: answers that overtake each other,
 * addresses that must not be confirmed, and closing while a check still waits.
 */
import { expect, test, vi } from 'vitest'
import { client } from '@/Api/client'
import { startPlatform } from '@/Store/testPlatform'
import { createLinkCheck } from './linkCheck'

const platform = startPlatform()
const addressOf = (path: string) => `${client.defaults.baseURL}/${path}`

test('the newest address is confirmed, whichever answer comes last, and none once the field has closed', async () => {
  const report = vi.fn()
  const { check, close } = createLinkCheck()
  const confirmed = (validLink: string) => ({ validLink, checking: false })
  const slow = platform.slowDown('GET votes/hot')

  check(addressOf('votes/hot'), report)
  // Once the request has arrived, the first check is past its typing pause, so the later ones
  // compete with a real answer and not just a cancelled timer.
  await slow.asked
  check('typed too quickly to be asked', report)
  check(addressOf('v1/votes'), report)
  await vi.waitFor(() => expect(report).toHaveBeenLastCalledWith(confirmed(addressOf('v1/votes'))))
  slow.deliver()

  for (const [link, validLink] of [
    ['https://forms.gle.nowhere.invalid/a', ''],
    ['javascript:alert(1)', ''],
    [addressOf('unknown'), ''],
  ]) {
    check(link, report)
    await vi.waitFor(() => expect(report).toHaveBeenLastCalledWith(confirmed(validLink)))
  }

  report.mockClear()
  // Faked only from here on, since the stages above wait in real time.
  const timers = vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] })
  check(addressOf('v1/votes'), report)
  close()
  timers.runAllTimers()
  timers.useRealTimers()
  expect(report).not.toHaveBeenCalled()
})

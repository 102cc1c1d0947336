import { expect, test, vi } from 'vitest'
import type { Attribution } from './contract'

vi.mock('react-native-appsflyer', () => ({ default: { generateInviteLink: () => {} } }))

test('a link to share fails when the attribution service forgets to answer', async () => {
  const { attribution } = await vi.importActual<{ attribution: Attribution }>('./attribution.ts')
  vi.useFakeTimers()
  const failed = vi.fn()
  attribution.createInviteLink({ channel: 'kakao', campaign: 'vote', userParams: {} }).catch(failed)
  await vi.advanceTimersByTimeAsync(9_999)
  expect(failed).not.toHaveBeenCalled()
  await vi.advanceTimersByTimeAsync(1)
  expect(failed).toHaveBeenCalled()
  vi.useRealTimers()
})

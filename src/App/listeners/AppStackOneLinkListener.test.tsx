/*
 * Checks that one opening of a link has one effect, though the phone and the attribution service
 * may both tell of it. Each row mounts the listener, feeds it the same destination from the
 * tellers in the given order, and compares the calls, requests and log events with the number of
 * openings.
 */
import { act } from 'react'
import { createRoot } from 'react-dom/client'
import { expect, onTestFinished, test, vi } from 'vitest'
import { useAppStore } from '@/Store/appStore'
import { startPlatform } from '@/Store/testPlatform'
import { AppStackOneLinkListener } from './AppStackOneLinkListener'

vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', true)

const platform = startPlatform()
const destination = { voteId: 'vote-brunch', sharerId: 'member-author' }
const value = JSON.stringify(destination)

const tell = {
  phone: () => window.tolvane?.feed?.('address', `/?deep_link_value=${encodeURIComponent(value)}`),
  service: () => window.tolvane?.feed?.('deepLink', { deferred: false, value }),
}

// For the link pressed twice, both calls of the phone count as new; each call of the service then
// cancels one of them, which leaves 2. The listener's list of half-told openings outlives a row.
// The short link leaves its entry there, so it stands last: a row after it that began with the
// phone would lose its first opening.
test.each<[link: string, tellers: (keyof typeof tell)[], openings: number]>([
  ['a link that the phone tells of first', ['phone', 'service'], 1],
  ['a link that the service tells of first', ['service', 'phone'], 1],
  ['a link that is opened again', ['phone', 'service', 'phone', 'service'], 2],
  ['a link that is pressed twice', ['phone', 'phone', 'service', 'service'], 2],
  ['a short link', ['service'], 1],
])('%s is followed, counted and logged once for each opening', async (_, tellers, openings) => {
  const follow = vi.fn()
  useAppStore.setState({ setInitialDestination: follow })
  const root = createRoot(document.createElement('div'))
  // Unmounting ends the subscriptions, or the next row's calls would reach this listener too.
  onTestFinished(() => act(() => root.unmount()))
  await act(() => root.render(<AppStackOneLinkListener />))

  for (const teller of tellers) tell[teller]()
  await platform.calm()
  expect(follow.mock.calls).toEqual(Array(openings).fill([destination]))
  expect(platform.countRequests('POST share-access')).toBe(openings)
  expect(window.tolvane?.seen?.events).toEqual(
    Array(openings).fill({ name: 'open_app_by_dynamiclink_for_vote' }),
  )
})

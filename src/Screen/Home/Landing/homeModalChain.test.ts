/*
 * Runs the chain against a simulated platform and reads from storage which events it has marked as
 * seen.
 */
import { expect, test } from 'vitest'
import { getStringKeyStorage } from '@/Helper/storage'
import { useAppStore } from '@/Store/appStore'
import { useOperationStore } from '@/Store/operationStore'
import { startPlatform } from '@/Store/testPlatform'
import { runHomeModalChain } from './homeModalChain'

const platform = startPlatform()

test('two visits in quick succession open one thing, and a visit that is over opens none', async () => {
  const event = { _id: '', closed: false, showOnLanding: true }
  useOperationStore.setState({
    events: [
      { ...event, name: 'first' },
      { ...event, name: 'second' },
    ],
  })
  // The chain asks before its first step, so a visit that is over marks nothing.
  await runHomeModalChain(() => false)
  expect(await getStringKeyStorage('first')).toBeNull()

  // The first call raises its flag before it awaits anything, and the second returns at once.
  await Promise.all([runHomeModalChain(() => true), runHomeModalChain(() => true)])
  await platform.calm()
  expect(useAppStore.getState().appModalType).toBe('EVENT')
  expect(await getStringKeyStorage('second')).toBeNull()

  // The first one still stands before the member.
  await runHomeModalChain(() => true)
  // The open modal ends this run before any step.
  expect(await getStringKeyStorage('second')).toBeNull()
})

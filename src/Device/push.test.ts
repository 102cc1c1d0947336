/*
 * Checks how long `getToken` waits for Apple on an iPhone, with both services mocked and the clock
 * faked, and that a browser's token stays the same. The phone's module is loaded anew for each
 * test, since it remembers its one wait.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import type { Push } from './contract'

/**
 * `vi.mock` is lifted above the rest of the file, so what its factories use has to be lifted too.
 */
const apple = vi.hoisted(() => ({ getAPNSToken: vi.fn<() => Promise<string | null>>() }))
const firebase = vi.hoisted(() => ({ getToken: vi.fn<() => Promise<string>>() }))
vi.mock('@react-native-firebase/app', () => ({ getApp: () => {} }))
vi.mock('@react-native-firebase/messaging', () => ({ getMessaging: () => {}, ...apple, ...firebase }))

/** The phone's own side, in an app that has just been started on an iPhone. */
let push: Push

beforeEach(async () => {
  vi.useFakeTimers()
  vi.resetModules()
  // Imported after the reset, so that `push.ts` gets this same `Platform` and sees the change.
  const { Platform } = await import('react-native')
  Platform.OS = 'ios'
  // The full file name asks for the phone's side, and `importActual` passes by a mock of it.
  push = (await vi.importActual<{ push: Push }>('./push.ts')).push
  apple.getAPNSToken.mockReset()
  firebase.getToken.mockReset().mockResolvedValue('push-token')
  // Vitest runs a returned function after the test.
  return () => vi.useRealTimers()
})

test('all who ask for the token wait once until Apple has answered, whose refusal means "not yet"', async () => {
  apple.getAPNSToken
    .mockRejectedValueOnce(new Error('unregistered'))
    .mockResolvedValueOnce(null)
    .mockResolvedValue('apple-token')
  const asked = Promise.all([push.getToken(), push.getToken()])
  // The refusal comes at 0, `null` at 100 and the token at 200 milliseconds, so Firebase mustn't
  // have been asked yet.
  await vi.advanceTimersByTimeAsync(199)
  expect(firebase.getToken).not.toHaveBeenCalled()
  await vi.advanceTimersByTimeAsync(1)
  expect(await asked).toEqual(['push-token', 'push-token'])

  expect(await push.getToken()).toBe('push-token')
  // Three in all: the two callers shared them, and the later call added none.
  expect(apple.getAPNSToken).toHaveBeenCalledTimes(3)
})

test.each([
  ['never answers', () => new Promise<null>(() => {})],
  ['has no token', async () => null],
])('when Apple %s, all wait three seconds at most, and nobody again', async (_, answer) => {
  apple.getAPNSToken.mockImplementation(answer)
  firebase.getToken.mockRejectedValue(new Error('no token'))
  // The expectation is attached before the clock moves, so that the rejection doesn't come
  // unhandled.
  const asked = expect(push.getToken()).rejects.toThrow('no token')
  await vi.advanceTimersByTimeAsync(2_999)
  expect(firebase.getToken).not.toHaveBeenCalled()
  await vi.advanceTimersByTimeAsync(1)
  await asked
  // The clock stands still here: a second wait would never end.
  await expect(push.getToken()).rejects.toThrow('no token')
})

test('a browser on a local network, without `https`, has a token too, and keeps it', async () => {
  // Leaves out `randomUUID`, which browsers offer only on secure pages.
  vi.stubGlobal('crypto', { getRandomValues: crypto.getRandomValues.bind(crypto) })
  const browser = (await import('./push.web')).push
  const token = await browser.getToken()
  expect(token).toMatch(/^browser-.{16,}/)
  expect(await browser.getToken()).toBe(token)
  vi.unstubAllGlobals()
})

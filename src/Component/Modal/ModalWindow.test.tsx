import { act } from 'react'
import { createRoot } from 'react-dom/client'
import { Platform, Text } from 'react-native'
import { beforeEach, expect, test, vi } from 'vitest'
import { ModalWindow } from './ModalWindow'

vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', true)
// What asks how much room there is needs a real browser.
vi.mock('react-native-safe-area-context', async () => {
  const { createContext } = await import('react')
  const insets = { top: 0, right: 0, bottom: 0, left: 0 }
  return { SafeAreaInsetsContext: createContext(insets), useSafeAreaInsets: () => insets }
})

const wait = (time: number) => act(() => vi.advanceTimersByTimeAsync(time))

/** The windows that are on the screen, with the one that still slides in or out. */
const windows = () => [...document.querySelectorAll('[aria-modal]')]
const names = () => windows().map(({ textContent }) => textContent)

/** A browser tells by the end of its animation what an iPhone tells by itself: the window has slid in or out. */
const endSlide = () =>
  act(async () => {
    for (const { firstElementChild } of [...document.body.children])
      firstElementChild?.dispatchEvent(new Event('animationend', { bubbles: true }))
  })

/** Puts up the dialogs that are given, each wanted or not; those that are left out are unmounted. */
let show: (dialogs: Record<string, boolean>) => Promise<void>

beforeEach(() => {
  vi.useFakeTimers()
  const system = Platform.OS
  Platform.OS = 'ios'
  const root = createRoot(document.createElement('div'))
  show = dialogs =>
    act(async () =>
      root.render(
        Object.entries(dialogs).map(([name, visible]) => (
          <ModalWindow key={name} visible={visible}>
            <Text>{name}</Text>
          </ModalWindow>
        )),
      ),
    )
  return async () => {
    await act(async () => root.unmount())
    await wait(1_201)
    Platform.OS = system
    vi.useRealTimers()
  }
})

test('on an iPhone a dialog opens when the one before it has slid in and out', async () => {
  await show({ first: true, second: false })
  await show({ first: false, second: true })
  // Hidden while it still slides in, it would stay for good.
  const [coming] = windows()
  await wait(999)
  expect(windows()).toEqual([coming])
  await endSlide()
  expect(names()).toEqual(['first'])
  await endSlide()
  expect(names()).toEqual(['second'])
})

test('a dialog that is wanted again while it slides out slides in anew; while it slides in, it stays', async () => {
  await show({ first: true })
  const [shown] = windows()
  await show({ first: false })
  await show({ first: true })
  await endSlide()
  expect(windows()).toEqual([shown])

  await show({ first: false })
  await show({ first: true })
  expect(windows()).toEqual([shown])
  await endSlide()
  expect(names()).toEqual(['first'])
  expect(windows()).not.toContain(shown)
})

test('a dialog over another sends it away, and it comes back afterwards if it is still wanted', async () => {
  for (const isStillWanted of [true, false]) {
    await show({ older: true, newer: false })
    await endSlide()
    await show({ older: true, newer: true })
    expect(names()).toEqual(['older'])
    await endSlide()
    expect(names()).toEqual(['newer'])
    await endSlide()
    await show({ older: isStillWanted, newer: false })
    expect(names()).toEqual(['newer'])
    await endSlide()
    expect(names()).toEqual(isStillWanted ? ['older'] : [])
    await endSlide()
  }
})

test.each([
  ['came and never tells that it went', true, { first: false }, 1_000],
  ['tells neither that it came nor that it went', false, { first: false }, 2_000],
  ['was unmounted', true, {}, 600],
  ['was unmounted while it still slid in', false, {}, 1_200],
])('nobody waits for ever for a dialog that %s', async (_, came, gone, time) => {
  await show({ first: true, second: false })
  if (came) await endSlide()
  await show({ ...gone, second: true })
  await wait(time - 1)
  expect(names()).not.toContain('second')
  await wait(1)
  expect(names()).toContain('second')
})

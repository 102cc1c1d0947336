/*
 * Runs the splash screen on fake timers and checks when it loads, when it offers help and where it
 * leads. The loading functions in the app store are replaced, while attemptStart, leaveSplash and
 * the storage keys in localStorage are the real ones. Each test sets the stored keys first, since
 * the screen reads them as it mounts. The last two tests call leaveSplash directly with a
 * navigation that has only the method they expect.
 */
import { act } from 'react'
import { createRoot } from 'react-dom/client'
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest'
import type { InstallData } from '@/Device/contract'
import type { AppNavigation } from '@/Navigation/navigation'
import { useAppStore } from '@/Store/appStore'
import { updateServiceConstants, useDynamicServiceConstant } from '@/Store/Constants/dynamicServiceConstant'
import { leaveSplash } from './leaveSplash'
import { SplashScreen } from './SplashScreen'

// Tells React that updates here are wrapped in act.
vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', true)
// Pictures need a real browser.
vi.mock('./BackgroundImage', () => ({ BackgroundImage: () => null }))

const loadInitialData = vi.fn<() => Promise<boolean>>()
const errorLine = '앱 정보를 가져오는 중 오류가 발생했습니다:'
const contactLine = '앱 실행에 문제가 있나요?'

// The stores outlive a test, so both are put back to their initial state; `true` replaces the
// state instead of merging into it. The returned function runs after each test.
beforeEach(() => {
  vi.useFakeTimers()
  localStorage.clear()
  loadInitialData.mockReset().mockResolvedValue(true)
  const getDynamicConstants = async () => true
  useAppStore.setState({ ...useAppStore.getInitialState(), loadInitialData, getDynamicConstants }, true)
  useDynamicServiceConstant.setState(useDynamicServiceConstant.getInitialState(), true)
  return () => vi.useRealTimers()
})

/**
 * The async form also lets promises settle between timers, which the storage reads and the attempt
 * need. Inside act, the resulting state is drawn before the next check.
 */
const wait = (time: number) => act(() => vi.advanceTimersByTimeAsync(time))

const start = async () => {
  const page = document.createElement('div')
  const root = createRoot(page)
  onTestFinished(() => act(async () => root.unmount()))
  await act(async () => root.render(<SplashScreen />))
  // No time passes, but what is already due gets done: a returning visitor's attempt has begun
  // when start resolves.
  await wait(0)
  // Index 1 is the second link in ErrorDescription, after the app update and before customer
  // support. The guide must be showing when this is called.
  return { text: () => page.textContent, retry: () => page.querySelectorAll<HTMLElement>('[role=link]')[1] }
}

test('a first visitor sees the picture for a while, one who returns starts at once', async () => {
  await start()
  expect(localStorage.getItem('SPLASH_TYPE')).toMatch(/^[AB]$/)
  // Together with the next wait this meets the 1,500 milliseconds exactly: nothing at 1,499, the
  // call at 1,500.
  await wait(1_499)
  expect(loadInitialData).not.toHaveBeenCalled()
  await wait(1)
  expect(loadInitialData).toHaveBeenCalledTimes(1)
  // The first start stored VISITED, so this one loads without a wait and brings the calls to two.
  await start()
  expect(loadInitialData).toHaveBeenCalledTimes(2)
})

test.each([
  ['', 12_000],
  ['true', 3_000],
])('with "%s" for the onboarding, install data has %i milliseconds to come', async (sawOnboarding, time) => {
  // Without the picture's 1,500 milliseconds the attempt begins at once, so the deadline counts
  // from the start of the test.
  localStorage.setItem('VISITED', 'true')
  localStorage.setItem('SAW_ONBOARDING', sawOnboarding)
  await start()
  await wait(time - 1)
  expect(useAppStore.getState().installConversionData).toBeUndefined()
  await wait(1)
  expect(useAppStore.getState().installConversionData).toBeNull()
})

test.each([
  ['fails', () => loadInitialData.mockResolvedValueOnce(false)],
  ['breaks', () => loadInitialData.mockRejectedValueOnce(new Error('broken'))],
])('a start that %s offers help after ten seconds, and another try', async (_, fail) => {
  vi.spyOn(console, 'log').mockImplementation(() => {})
  localStorage.setItem('VISITED', 'true')
  // Spoils only the first call; the second try falls back to the `true` set in beforeEach.
  fail()
  const { text, retry } = await start()
  await wait(9_999)
  expect(text()).toBe('')
  await wait(1)
  // At 10,000 milliseconds the guide is due, but the install data may take until 12,000, so the
  // screen still counts as loading and names no error.
  expect(text()).toContain(contactLine)
  expect(text()).not.toContain(errorLine)
  // Reaches 12,000: the install data becomes null, loading ends and the error line joins.
  await wait(2_000)
  expect(text()).toContain(errorLine)

  await act(async () => retry().click())
  await wait(0)
  expect(text()).toBe('')
  expect(useAppStore.getState().bootstrapped).toBe(true)
})

test('constants that break keep nobody from starting', async () => {
  vi.spyOn(console, 'log').mockImplementation(() => {})
  localStorage.setItem('VISITED', 'true')
  useAppStore.setState({ getDynamicConstants: () => Promise.reject(new Error('broken')) })
  await start()
  expect(useAppStore.getState().bootstrapped).toBe(true)
})

/**
 * The flag is the string "true"; getCampaign compares it as text, so a boolean would do as well.
 */
const firstLaunch = (campaign?: string): InstallData => ({ is_first_launch: 'true', campaign })
// A campaign counts only on the first launch, and then it displaces the link: "toss" becomes
// "TOSS" and opens its own screen, while "spring" opens none and the vote is dropped too. The last
// row lacks the flag, so its link wins.
test.each<[string, InstallData | null, string | undefined]>([
  ['a link', null, 'VoteDetailScreen'],
  ['a link after an install without a campaign', firstLaunch(), 'VoteDetailScreen'],
  ['a link after an install through a campaign', firstLaunch('toss'), 'TossOnboardingScreen'],
  ['a link after an install through an unknown campaign', firstLaunch('spring'), undefined],
  ['a link long after that install', { campaign: 'toss' }, 'VoteDetailScreen'],
])('%s leads to the right screen on the tabs', (_, installConversionData, screen) => {
  const reset = vi.fn()
  useAppStore.setState({ installConversionData, initialDestination: { voteId: 'v' } })
  leaveSplash({ reset } as unknown as AppNavigation)
  const [[places]] = reset.mock.calls
  // For a row without a screen the filter drops the undefined, leaving the tabs alone.
  expect(places.map((place: { screen: string }) => place.screen)).toEqual(
    ['LandingBottomTabNavigator', screen].filter(Boolean),
  )
  expect(useAppStore.getState().initialDestination).toBeUndefined()
})

test('maintenance comes before a due update, and either before the tabs', () => {
  const replace = vi.fn()
  const { APP_VERSION_INFO } = useDynamicServiceConstant.getState()
  updateServiceConstants({ APP_VERSION_INFO: { ...APP_VERSION_INFO, requiredVersion: '9.0.0' } })
  // This navigation has no reset, so going on to the tabs would throw.
  leaveSplash({ replace } as unknown as AppNavigation)
  updateServiceConstants({ SERVICE_STATUS: { available: false, title: '', content: '' } })
  leaveSplash({ replace } as unknown as AppNavigation)
  expect(replace.mock.calls.map(([name]) => name)).toEqual(['ForceUpdateScreen', 'ServiceStatusScreen'])
})

/*
 * Pins down how version strings are compared and which required version counts on which platform.
 * The tests change the real constant store and `window.tolvane`, so both are put back after each
 * one.
 */
import { afterEach, expect, test } from 'vitest'
import type { PhoneOS } from '@/Device/contract'
import { updateServiceConstants, useDynamicServiceConstant } from '@/Store/Constants/dynamicServiceConstant'
import { doesAppMeetGivenVersion, doesAppMeetRequiredVersion } from './appVersion'

const built = useDynamicServiceConstant.getState()
afterEach(() => {
  useDynamicServiceConstant.setState(built)
  window.tolvane = {}
})

test.each([
  ['2.2.4', true],
  ['2.2.5', false],
  ['2.3.0', false],
  ['1.9.9', true],
  ['2.2', false],
  ['2.1', true],
  ['0.0.0', true],
  [undefined, true],
])('the app, 2.2.4, meets %s: %s', (version, met) => {
  expect(doesAppMeetGivenVersion(version)).toBe(met)
})

test('each platform has its own required version, and one that the server leaves out is met', () => {
  const { APP_VERSION_INFO } = built
  const isMetOn = (phoneOS?: PhoneOS) => {
    window.tolvane = { phoneOS }
    return doesAppMeetRequiredVersion()
  }
  const demanded = { requiredVersion: '9.0.0', requiredIOSVersion: '9.0.0' }
  updateServiceConstants({ APP_VERSION_INFO: { ...APP_VERSION_INFO, ...demanded } })
  // The built-in Android version survives the spread and is met, while the browser and iOS ones
  // now demand 9.0.0.
  expect([isMetOn(), isMetOn('android'), isMetOn('ios')]).toEqual([false, true, false])

  // The last call of `isMetOn` left the platform at iOS. The new object replaces the former one
  // whole, so `requiredIOSVersion` is gone and nothing is demanded.
  updateServiceConstants({ APP_VERSION_INFO: { recentVersion: '2.2.4' } as typeof APP_VERSION_INFO })
  expect(doesAppMeetRequiredVersion()).toBe(true)
})

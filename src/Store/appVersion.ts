/*
 * Decides whether this app is recent enough, comparing `APP_VERSION` part by part with a given
 * version or with the one that the constants demand for the current platform.
 */
import { getPlatform } from '@/Device/phoneOS'
import { APP_VERSION } from '@/Model/settings'
import { useDynamicServiceConstant } from '@/Store/Constants/dynamicServiceConstant'

/**
 * Numbers, not strings, are compared: as text, '10' would come before '9'.
 */
const partsOf = (version: string) => version.split('.').map(part => Number.parseInt(part, 10))

/** Whether this app is at least the given version. Where none is demanded, it is. */
export const doesAppMeetGivenVersion = (version?: string) => {
  if (!version) return true
  const [major, minor, patch] = partsOf(APP_VERSION)
  const [givenMajor, givenMinor, givenPatch] = partsOf(version)
  if (major !== givenMajor) return major > givenMajor
  if (minor !== givenMinor) return minor > givenMinor
  // A given '2.2' has no patch, and comparing with undefined gives false, so 2.2.4 doesn't meet
  // it.
  return patch >= givenPatch
}

const requiredVersions = {
  android: 'requiredAndroidVersion',
  ios: 'requiredIOSVersion',
  browser: 'requiredVersion',
} as const

export const doesAppMeetRequiredVersion = () =>
  doesAppMeetGivenVersion(
    useDynamicServiceConstant.getState().APP_VERSION_INFO[requiredVersions[getPlatform()]],
  )

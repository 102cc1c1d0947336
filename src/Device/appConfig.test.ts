/*
 * Checks the app's version and the native settings that its configuration yields, without building
 * either project. `introspect` runs Expo's `config` command in a process of its own, with the
 * fixed `settings` in its environment, and the second test compares the resulting manifest, plist
 * and entitlements with what the app relies on.
 */
import { execFileSync } from 'node:child_process'
import { expect, test } from 'vitest'
import { APP_VERSION } from '@/Model/settings'
import { IMPConst } from '../../node_modules/iamport-react-native/src/constants'
import { version } from '../../package.json'

/**
 * These override the surrounding environment, so that the expectations can name exact results:
 * build number 7 returns as `CFBundleVersion`, and the two prefixes return as link domains and
 * paths.
 */
const settings = {
  BUILD_NUMBER: '7',
  EXPO_PUBLIC_KAKAO_NATIVE_APP_KEY: 'key',
  EXPO_PUBLIC_WEB_ONELINK_URL_PREFIX: 'https://go.example/one-link/',
  EXPO_PUBLIC_WEB_DYNAMICLINK_URL_PREFIX: 'https://www.example/?dynamicLink=',
}

/** What both phones are told about the app, as the native projects would hold it. */
const introspect = () => {
  // A command that fails throws here and so fails the test.
  const text = execFileSync(
    process.execPath,
    [require.resolve('expo/bin/cli'), 'config', '--type', 'introspect', '--json'],
    { encoding: 'utf8', env: { ...process.env, ...settings, EXPO_NO_TELEMETRY: '1' }, stdio: 'pipe' },
  )
  // Whatever is printed ahead of the first brace is skipped, as it would break the parsing.
  const { android, ios } = JSON.parse(text.slice(text.indexOf('{')))._internal.modResults
  return { manifest: android.manifest.manifest, plist: ios.infoPlist, entitlements: ios.entitlements }
}

test('the app knows its own version: another one would ask for an update for ever', () => {
  expect(APP_VERSION).toBe(version)
})

test('the phones know what the app asks of them', () => {
  const { manifest, plist, entitlements } = introspect()

  // Without its text, an iPhone ends an app that asks.
  for (const key of ['NSMicrophone', 'NSCamera', 'NSPhotoLibrary', 'NSPhotoLibraryAdd', 'NSUserTracking']) {
    // At least one Korean syllable is required, so an English default text fails too. The key is
    // passed along to name the culprit.
    expect(plist[`${key}UsageDescription`], key).toMatch(/[가-힣]/)
  }
  expect(plist.NSFaceIDUsageDescription).toBeUndefined()
  expect(plist).toMatchObject({
    CFBundleVersion: '7',
    CFBundleDevelopmentRegion: 'ko',
    CFBundleLocalizations: ['ko'],
    ITSAppUsesNonExemptEncryption: false,
    // Forms and card companies' pages without `https`; the second key would be lost beside the first.
    NSAppTransportSecurity: { NSAllowsArbitraryLoadsInWebContent: true, NSAllowsLocalNetworking: true },
  })

  const schemes: string[] = plist.LSApplicationQueriesSchemes
  // iOS heeds no more than 50 of these schemes, so further ones would be lost without a word.
  expect(schemes.length).toBeLessThanOrEqual(50)
  expect(schemes).toEqual(expect.arrayContaining(['ispmobile', 'kb-acp', 'kbbank', 'kakaolink']))

  const permissions = manifest['uses-permission'].map((each: { $: object }) => each.$)
  for (const name of ['RECORD_AUDIO', 'MODIFY_AUDIO_SETTINGS', 'SCHEDULE_EXACT_ALARM']) {
    const found = permissions.find((each: never) => each['android:name'] === `android.permission.${name}`)
    expect(found, name).toBeDefined()
    // An entry may be present and yet carry a mark that removes it, so finding it isn't enough.
    expect(found, name).not.toHaveProperty('tools:node')
  }
  // Pages that ask for a picture offer the camera only while the app itself doesn't want it.
  for (const name of ['CAMERA', 'SYSTEM_ALERT_WINDOW']) {
    const permission = { 'android:name': `android.permission.${name}` }
    // Exactly one entry may exist, the one that makes the manifest merger drop the permission even
    // when a library brings it in.
    expect(permissions.filter((each: never) => each['android:name'] === permission['android:name'])).toEqual([
      { ...permission, 'tools:node': 'remove' },
    ])
  }
  // Since Android 11 an app sees many other apps only if its manifest names them. The payment
  // kit's own list is the measure, so a package added there fails here until the manifest has it.
  const packages = manifest.queries.flatMap((each: { package?: { $: object }[] }) => each.package ?? [])
  const named = packages.map(({ $ }: { $: { 'android:name': string } }) => $['android:name'])
  expect(named).toEqual(expect.arrayContaining(Object.values(IMPConst.ANDROID_PACKAGE)))
  const [application] = manifest.application
  // Lets the app's value win where a library's manifest sets the same attribute, which would
  // otherwise stop the merge.
  expect(application.$['tools:replace']).toContain('android:dataExtractionRules')
  expect(application.$['android:usesCleartextTraffic']).toBe('true')

  expect(entitlements['com.apple.developer.associated-domains']).toEqual([
    'applinks:go.example',
    'applinks:www.example',
  ])
  // Searched as text, so it doesn't matter which activity holds the filter, but the order of the
  // attributes does. The second prefix has only a query after its slash, and so its path is "/".
  const links = JSON.stringify(application.activity)
  expect(links).toContain('"android:pathPrefix":"/one-link/"')
  expect(links).toContain('"android:host":"www.example","android:path":"/"')
}, 30_000)

/*
 * Asks the phone for its permissions and brings the answers of different kits down to three words.
 * `granted` needs nothing more, `denied` may be asked again, and after `blocked` another question
 * is of no use. Notifications go through `expo-notifications`, the microphone through
 * `react-native-permissions`, and each request is translated just as its check is.
 */
import { getPermissionsAsync, requestPermissionsAsync } from 'expo-notifications'
import { requestTrackingPermissionsAsync } from 'expo-tracking-transparency'
import { AppState, Linking, Platform } from 'react-native'
import { check, PERMISSIONS, type PermissionStatus, request } from 'react-native-permissions'
import type { PermissionAnswer, Permissions } from './contract'

const toAnswer = ({ granted, canAskAgain }: { granted: boolean; canAskAgain: boolean }): PermissionAnswer => {
  // `canAskAgain` counts only without a grant: `granted: false` with `canAskAgain: false` gives
  // `blocked`.
  if (granted) return 'granted'
  return canAskAgain ? 'denied' : 'blocked'
}

const microphone = Platform.select({
  ios: PERMISSIONS.IOS.MICROPHONE,
  default: PERMISSIONS.ANDROID.RECORD_AUDIO,
})

/** A phone without a microphone can't be helped by asking. */
const toMicrophoneAnswer = (status: PermissionStatus): PermissionAnswer => {
  if (status === 'granted' || status === 'limited') return 'granted'
  return status === 'denied' ? 'denied' : 'blocked'
}

/** An iPhone shows its questions only above an app that is active, and drops the others. */
const untilActive = () =>
  new Promise<void>(resolve => {
    // An app that is already active may not change its state for long, so waiting for a change
    // would hang here.
    if (AppState.currentState === 'active') return resolve()
    const subscription = AppState.addEventListener('change', state => {
      if (state !== 'active') return
      // Removed at the first `active`, or a listener would be left behind by each question.
      subscription.remove()
      resolve()
    })
  })

export const permissions: Permissions = {
  getNotifications: async () => toAnswer(await getPermissionsAsync()),
  requestNotifications: async () =>
    toAnswer(
      await requestPermissionsAsync({ ios: { allowAlert: true, allowBadge: true, allowSound: true } }),
    ),
  getMicrophone: async () => toMicrophoneAnswer(await check(microphone)),
  requestMicrophone: async () => toMicrophoneAnswer(await request(microphone)),
  requestTracking: async () => {
    // Elsewhere there is nothing to ask, and the call simply ends. The answer isn't passed on
    // either.
    if (Platform.OS !== 'ios') return
    await untilActive()
    await requestTrackingPermissionsAsync()
  },
  openAppSettings: () => Linking.openSettings(),
}

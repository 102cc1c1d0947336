/*
 * Passes the app's wish to hold in-app messages back on to Firebase, and settles as Firebase's own
 * promise does.
 */
import { getInAppMessaging, setMessagesDisplaySuppressed } from '@react-native-firebase/in-app-messaging'
import type { InAppMessaging } from './contract'

export const inAppMessaging: InAppMessaging = {
  setSuppressed: async suppressed => {
    await setMessagesDisplaySuppressed(getInAppMessaging(), suppressed)
  },
}

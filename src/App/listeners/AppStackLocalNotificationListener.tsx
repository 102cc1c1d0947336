/*
 * Takes a press on a local notification to the destination that its data holds. Presses in the
 * foreground and background navigate through the same `follow`, while the notification that
 * started the app only sets the initial destination in the store.
 */
import { useEffect } from 'react'
import { localNotifications } from '@/Device/localNotifications'
import { createDailySleepChannels } from '@/Helper/sleepReminders'
import type { Destination } from '@/Model/destination'
import { navigateInAppScreen } from '@/Navigation/navigateInAppScreen'
import { useAppStore } from '@/Store/appStore'

/** Presses come from the first moment on; there is somewhere to go only while the listener is mounted. */
const holder: { follow?: (destination: Destination) => void } = {}
localNotifications.setBackgroundPressHandler(data => holder.follow?.(data))

export const AppStackLocalNotificationListener = () => {
  useEffect(() => {
    const follow = (destination: Destination) => navigateInAppScreen({ destination })
    holder.follow = follow
    // A failure here is swallowed, so the presses below are still listened to.
    createDailySleepChannels().catch(() => {})
    localNotifications.getInitialNotification().then(
      notification => notification && useAppStore.getState().setInitialDestination(notification.data),
      () => {},
    )
    const end = localNotifications.onForegroundPress(follow)
    return () => {
      end()
      // Without this a background press after unmounting would still navigate.
      holder.follow = undefined
    }
  }, [])
  return null
}

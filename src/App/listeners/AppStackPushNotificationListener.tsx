/*
 * Handles push messages in three situations. One that is pressed in the background is marked
 * through `checkNotification`, logged and navigated to; the one that started the app goes the same
 * way, but its destination waits in the app store. One that arrives in the foreground moves
 * nobody: it refreshes the notifications and may show a toast.
 */
import { useEffect } from 'react'
import { push } from '@/Device/push'
import { showNotificationToast } from '@/Helper/toast'
import { APP_LOGS } from '@/Model/logs/app'
import { navigateInAppScreen } from '@/Navigation/navigateInAppScreen'
import { useAppStore } from '@/Store/appStore'
import { makeFirebaseLogEvent } from '@/Store/eventLogging'
import { useNotificationStore } from '@/Store/Member/notificationStore'

/** A push message's data is itself the destination. */
export const AppStackPushNotificationListener = () => {
  useEffect(() => {
    const { checkNotification, refreshNotifications } = useNotificationStore.getState()
    const ends = [
      push.onOpenedFromBackground(({ data }) => {
        checkNotification(data)
        makeFirebaseLogEvent(APP_LOGS.goto_app_by_push(data))
        navigateInAppScreen({ destination: data })
      }),
      push.onForeground(({ notification, data }) => {
        // Comes before the check below, so a message that carries data alone still refreshes the
        // list.
        refreshNotifications({ force: true })
        if (!notification) return
        const { title, body } = notification
        const { type, detail, notificationId } = data
        // The toast gets the whole data as its destination, besides the three fields picked out of
        // it.
        const props = { type, detail, notificationId, destination: data }
        showNotificationToast({ text1: title, text2: body, props })
      }),
    ]

    push.getInitialMessage().then(
      message => {
        // There is no message when the app was started in another way.
        if (!message) return
        checkNotification(message.data)
        makeFirebaseLogEvent(APP_LOGS.open_app_by_push(message.data))
        useAppStore.getState().setInitialDestination(message.data)
      },
      () => {},
    )
    return () => {
      for (const end of ends) end()
    }
  }, [])
  return null
}

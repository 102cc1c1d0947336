import { getApp } from '@react-native-firebase/app'
import {
  getInitialNotification,
  getMessaging,
  getToken,
  onMessage,
  onNotificationOpenedApp,
  type RemoteMessage,
  setBackgroundMessageHandler,
  subscribeToTopic,
  unsubscribeFromTopic,
} from '@react-native-firebase/messaging'
import type { Push, PushMessage, Texts } from './contract'

const messaging = () => getMessaging(getApp())

const toMessage = ({ notification, data }: RemoteMessage): PushMessage => ({
  notification: notification && { title: notification.title, body: notification.body },
  data: (data ?? {}) as Texts,
})

export const push: Push = {
  getToken: async () => getToken(messaging()),
  setBackgroundHandler: handler =>
    setBackgroundMessageHandler(messaging(), message => handler(toMessage(message))),
  onForeground: listener => onMessage(messaging(), message => listener(toMessage(message))),
  onOpenedFromBackground: listener =>
    onNotificationOpenedApp(messaging(), message => listener(toMessage(message))),
  getInitialMessage: async () => {
    const message = await getInitialNotification(messaging())
    return message ? toMessage(message) : null
  },
  subscribe: topic => subscribeToTopic(messaging(), topic),
  unsubscribe: topic => unsubscribeFromTopic(messaging(), topic),
}

/*
 * Connects the app with Firebase's messaging: token, topics, and messages, which `toMessage`
 * brings into the app's own shape whichever way they arrive. On an iPhone the token has to wait
 * for Apple's first, and all callers share that wait.
 */
import { getApp } from '@react-native-firebase/app'
import {
  getAPNSToken,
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
import { Platform } from 'react-native'
import type { Push, PushMessage, Texts } from './contract'

const messaging = () => getMessaging(getApp())

/**
 * A message without a notification stays without one, while missing data becomes an empty record.
 */
const toMessage = ({ notification, data }: RemoteMessage): PushMessage => ({
  notification: notification && { title: notification.title, body: notification.body },
  data: (data ?? {}) as Texts,
})

const wait = (milliseconds: number) => new Promise<void>(resolve => setTimeout(resolve, milliseconds))

const askApple = async () => {
  for (let asked = 0; asked < 30; asked++) {
    // A refusal counts as "not yet", like `null`, and the next round asks again.
    const isThere = await getAPNSToken(messaging()).catch(() => null)
    if (isThere) return
    await wait(100)
  }
}

/** An iPhone gives no token before Apple's service has answered in this run of the app. All wait for that once. */
let appleAnswered: Promise<void> | undefined

export const push: Push = {
  getToken: async () => {
    if (Platform.OS === 'ios') {
      // The count in `askApple` doesn't help when a single question is never answered; the race
      // ends the wait after three seconds even then. The promise is kept once it is done, so later
      // calls pass straight through. If Apple gave nothing, Firebase is asked all the same, and
      // its error reaches the caller.
      appleAnswered ??= Promise.race([askApple(), wait(3_000)])
      await appleAnswered
    }
    return getToken(messaging())
  },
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

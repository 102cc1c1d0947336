/*
 * Schedules, lists and cancels notifications through `expo-notifications`, and tells presses on
 * them apart by where the app was at the time. Loading the module already acts: it sets how
 * arriving notifications are handled, and reads the press that may have opened the app. That press
 * goes to `getInitialNotification` alone, and presses on push messages are left out everywhere.
 */
import {
  AndroidImportance,
  addNotificationResponseReceivedListener,
  cancelScheduledNotificationAsync,
  clearLastNotificationResponse,
  getAllScheduledNotificationsAsync,
  getLastNotificationResponse,
  getNotificationChannelsAsync,
  type Notification,
  type NotificationResponse,
  SchedulableTriggerInputTypes,
  scheduleNotificationAsync,
  setNotificationChannelAsync,
  setNotificationHandler,
} from 'expo-notifications'
import { AppState, Platform } from 'react-native'
import { canScheduleExactAlarms, openSettings } from 'react-native-permissions'
import type { LocalNotifications, Texts } from './contract'

/** Push messages pass through the same kit: `push.ts` looks after them. */
const isLocal = ({ request: { trigger } }: Notification) =>
  !(trigger && 'type' in trigger && trigger.type === 'push')

// Asked for what arrives while the app is in front: a push message gets no banner, no place in the
// list and no sound from here.
setNotificationHandler({
  handleNotification: async notification => ({
    shouldShowBanner: isLocal(notification),
    shouldShowList: isLocal(notification),
    shouldPlaySound: isLocal(notification),
    shouldSetBadge: false,
  }),
})

const toData = ({ notification }: NotificationResponse) => (notification.request.content.data ?? {}) as Texts

/** The press that opened the app reaches the listeners too, and only `getInitialNotification` may tell it. */
const opening = getLastNotificationResponse()
/**
 * The identifier alone wouldn't do: a daily reminder has the same one every day, and only the date
 * tells today's press from the one that opened the app. Without an opening press nothing matches.
 */
const isOpening = ({ notification }: NotificationResponse) =>
  notification.request.identifier === opening?.notification.request.identifier &&
  notification.date === opening.notification.date

const onPress = (when: 'foreground' | 'background', listener: (data: Texts) => void) => {
  const subscription = addNotificationResponseReceivedListener(response => {
    // Read when the press arrives, not when the listener is added. Whatever isn't `active` counts
    // as background, `inactive` too.
    const where = AppState.currentState === 'active' ? 'foreground' : 'background'
    if (where === when && isLocal(response.notification) && !isOpening(response)) listener(toData(response))
  })
  return () => subscription.remove()
}

export const localNotifications: LocalNotifications = {
  getChannelIds: async () => (await getNotificationChannelsAsync()).map(channel => channel.id),
  createChannel: async ({ id, name }) => {
    await setNotificationChannelAsync(id, { name, importance: AndroidImportance.HIGH })
  },
  // A daily reminder takes only the hour and minute from `time`, by the phone's clock: the 2nd of
  // March at 22:55 becomes 22:55 of every day. A single one keeps the whole date.
  schedule: async ({ id, title, body, data, channel, time, daily, interruptionLevel }) => {
    await scheduleNotificationAsync({
      identifier: id,
      content: { title, body, data, interruptionLevel },
      trigger: daily
        ? {
            type: SchedulableTriggerInputTypes.DAILY,
            hour: time.getHours(),
            minute: time.getMinutes(),
            channelId: channel,
          }
        : { type: SchedulableTriggerInputTypes.DATE, date: time, channelId: channel },
    })
  },
  getScheduledIds: async () =>
    (await getAllScheduledNotificationsAsync()).map(({ identifier }) => identifier),
  cancel: id => cancelScheduledNotificationAsync(id),
  onForegroundPress: listener => onPress('foreground', listener),
  // Nothing is given back to end it, so the handler stays as long as the app runs.
  setBackgroundPressHandler: handler => {
    onPress('background', handler)
  },
  getInitialNotification: async () => {
    if (!opening || !isLocal(opening.notification)) return null
    // The kit forgets the press, so that it isn't taken for a new opening when the script is
    // loaded again. `opening` itself stays: a second call gives the same answer.
    clearLastNotificationResponse()
    return { data: toData(opening) }
  },
  // iPhones have no such setting: their alarms are always exact.
  areExactAlarmsOn: async () => Platform.OS !== 'android' || canScheduleExactAlarms(),
  openExactAlarmSettings: async () => {
    // A phone that can't open this page of its settings leaves the caller unharmed: the refusal is
    // dropped.
    if (Platform.OS === 'android') await openSettings('alarms').catch(() => {})
  },
}

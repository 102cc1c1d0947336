import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native'
import { FilledAlarmSymbol, FilledAlarmWithRedDotSymbol } from '@/Component/Symbol'
import { touchArea } from '@/Component/Theme/touchArea'
import { now } from '@/Helper/clock'
import { useEachVisit } from '@/Navigation/useEachVisit'
import { useIsStillOnTop } from '@/Navigation/useIsOnTop'
import { useAppStore } from '@/Store/appStore'
import { useNotificationStore } from '@/Store/Member/notificationStore'
import { useUserStore } from '@/Store/Member/userStore'
import { AlarmIconV2 } from './AlarmIconV2'
import { findNewsTab, type NotificationTab } from './findNewsTab'
import { hasNewNotification } from './hasNewNotification'

interface Props {
  /** Opens the list of notifications on that tab, or on the first one. */
  navigateOnPress: (tab?: NotificationTab) => void
  /** The list's tab that belongs to the bell's screen; news elsewhere leads to another. */
  tab?: NotificationTab
  fill?: boolean
  style?: StyleProp<ViewStyle>
}

/** The bell in the tabs' headers: a red dot tells of news, a press leads members to the list. */
export const NotificationButtonSegment = ({ navigateOnPress, tab, fill = false, style }: Props) => {
  const notifications = useNotificationStore(state => state.notifications)
  const lastCheck = useUserStore(state => state.userNotificationSetting.lastCheck)
  const hasNew = hasNewNotification(notifications, lastCheck)
  const isStillOnTop = useIsStillOnTop()

  useEachVisit(cameWithApp => useNotificationStore.getState().refreshNotifications({ force: cameWithApp }), {
    withApp: true,
  })

  const open = () => {
    // The second of two quick taps would find no news any more.
    if (!isStillOnTop() || !useAppStore.getState().checkLoginAndShowModal('NOTIFICATION')) return
    useUserStore.getState().setUserNotificationSetting({ lastCheck: now().toISOString() })
    navigateOnPress(findNewsTab(notifications, lastCheck, tab))
  }

  const FilledBell = hasNew ? FilledAlarmWithRedDotSymbol : FilledAlarmSymbol
  return (
    <TouchableOpacity
      role="button"
      aria-label={hasNew ? '새 알림' : '알림'}
      activeOpacity={1}
      onPress={open}
      style={[styles.bell, style]}
    >
      {fill ? <FilledBell /> : <AlarmIconV2 />}
      {!fill && hasNew && <View style={styles.dot} />}
    </TouchableOpacity>
  )
}

const styles = StyleSheet.create({
  bell: touchArea(24),
  dot: {
    position: 'absolute',
    top: 10,
    right: 12,
    width: 8,
    height: 8,
    borderRadius: 100,
    backgroundColor: 'red',
  },
})

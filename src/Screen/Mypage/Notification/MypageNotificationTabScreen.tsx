/*
 * Connects one category of the notification store to an endless list. Rows, progress and failure
 * flow from the store through selectors, and the list calls back to refresh or to get older rows.
 * The same refresh serves the list and the view shown on failure.
 */
import { StyleSheet, View } from 'react-native'
import { AlarmIcon } from '@/Component/Icon'
import { EndlessList } from '@/Component/List'
import { H3 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import type { NotificationCategory } from '@/Model/notification'
import { useAppNavigation } from '@/Navigation/navigation'
import { font } from '@/Resource/font'
import { useNotificationStore } from '@/Store/Member/notificationStore'
import { OwnListFailed } from '../OwnListFailed'
import { NotificationListItem } from './NotificationListItem'

/** The notifications of one category, newest first. */
export const MypageNotificationTabScreen = ({ category }: { category: NotificationCategory }) => {
  const navigation = useAppNavigation()
  const items = useNotificationStore(state => state.notifications[category])
  // This flag, failed and gettingOlder are kept once for the whole store, unlike the rows and
  // noMore, which are kept by category. A refresh started in one tab therefore shows as loading in
  // the others too.
  const loading = useNotificationStore(state => state.gettingNewer)
  const failed = useNotificationStore(state => state.failed)
  const gettingOlder = useNotificationStore(state => state.gettingOlder)
  const noMore = useNotificationStore(state => state.noMoreNotifications[category])
  // Taken without a subscription, since only functions are needed; the values that must redraw the
  // list come through the selectors above.
  const { refreshNotifications, getOlderNotifications } = useNotificationStore.getState()
  // A refresh names no category, while getting older rows does.
  const refresh = () => refreshNotifications({ force: true, reported: true })
  return (
    <EndlessList
      pages={{ items, loading, failed, gettingOlder, noMore }}
      rows={items}
      keyExtractor={({ _id }) => _id}
      renderItem={({ item }) => <NotificationListItem navigation={navigation} notification={item} />}
      onRefresh={refresh}
      onOlder={() => getOlderNotifications(category)}
      nearEnd={1}
      Failed={<OwnListFailed onRetry={refresh} />}
      Empty={<NoNotification />}
    />
  )
}

const NoNotification = () => (
  <View style={styles.empty}>
    <AlarmIcon size={50} color={purple.main} />
    <H3 style={styles.text}>받은 알림이 없습니다</H3>
  </View>
)

/**
 * The component above reads this only when it is drawn, after the module has loaded, but the style
 * sheet below needs it at once.
 */
const { purple } = themeColors()
const styles = StyleSheet.create({
  empty: { alignItems: 'center', gap: 12 },
  text: { ...font.medium, color: purple.text },
})

/*
 * Draws one notification as a row with two separate press areas. The large one marks it as checked
 * if it wasn't and then follows its destination, with the detail screen as a fallback. The cross
 * deletes it, held back for a short while after the last deletion in any row. Both changes go
 * through the notification store, and the row keeps no state of its own.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native'
import { CloseSymbol } from '@/Component/Symbol'
import { H3, H4 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { getRelativeTimePassed } from '@/Helper/timeText'
import type { Notification } from '@/Model/notification'
import { getCodePlace } from '@/Navigation/destinationPlaces'
import { navigateInAppScreen } from '@/Navigation/navigateInAppScreen'
import type { AppNavigation } from '@/Navigation/navigation'
import { font } from '@/Resource/font'
import { useNotificationStore } from '@/Store/Member/notificationStore'
import { NotificationIcon } from './NotificationIcon'

/** In milliseconds. The next row moves up under the finger, and a second tap was meant for the one that has gone. */
const PAUSE_AFTER_DELETION = 300
/**
 * Kept outside the component because the second tap falls on another row, which would know nothing
 * of a time stored in the deleted one. Minus infinity makes the distance to the first press
 * infinite, so that press passes however early it comes.
 */
let deletedAt = Number.NEGATIVE_INFINITY

interface Props {
  /**
   * The list screen hands this down, so the rows don't each call the navigation hook.
   */
  navigation: AppNavigation
  notification: Notification
}

/** What has happened; a press leads there, and the cross takes it off the list. */
export const NotificationListItem = ({ navigation, notification }: Props) => {
  const { _id: notificationId, type, category, title, content, detail, checked, createdAt } = notification
  const { checkNotification, deleteNotification } = useNotificationStore.getState()

  const follow = () => {
    // A checked notification isn't checked again, however often it is pressed. The result isn't
    // waited for, and the navigation below follows straight away.
    if (!checked) checkNotification({ category, notificationId })
    // A notification without a destination of its own stands in as the destination, and both calls
    // below get this same value.
    const destination = notification.destination ?? notification
    // If getCodePlace finds a place for the destination, no fallback is given and a failure
    // doesn't bring up the detail screen. Otherwise a failure leads there with the whole
    // notification, which that screen needs because it loads nothing.
    navigateInAppScreen({
      navigation,
      destination,
      // What a code opens stays on top.
      onFailure: getCodePlace(destination, 'running')
        ? undefined
        : { screen: 'MypageNotificationDetailScreen', params: { notification } },
    })
  }

  const remove = () => {
    // After a deletion at 5000, a tap at 5200 is ignored and one at 5300 passes, as 300 is no
    // longer below the limit. An ignored tap leaves deletedAt as it is, so quick tapping doesn't
    // lengthen the pause.
    if (performance.now() - deletedAt < PAUSE_AFTER_DELETION) return
    // Set ahead of the deletion, so the pause counts from the tap and not from when the deletion
    // is done.
    deletedAt = performance.now()
    deleteNotification({ category, notificationId })
  }

  return (
    <View style={[styles.row, checked && styles.checked]}>
      <TouchableOpacity role="button" activeOpacity={0.8} onPress={follow} style={styles.main}>
        <NotificationIcon type={type} category={category} />
        <View style={styles.texts}>
          <View style={styles.line}>
            <H3 numberOfLines={1} style={styles.title}>
              {title}
            </H3>
            {createdAt && (
              <H4 numberOfLines={1} style={styles.time}>{`|  ${getRelativeTimePassed(createdAt)}`}</H4>
            )}
          </View>
          <H4 numberOfLines={1} style={styles.content}>
            {content}
          </H4>
          {detail ? <H4 style={styles.content}>{`[${detail}]`}</H4> : null}
        </View>
      </TouchableOpacity>
      <TouchableOpacity
        role="button"
        aria-label="알림 지우기"
        activeOpacity={0.8}
        onPress={remove}
        style={styles.cross}
      >
        <CloseSymbol size={18} color={grey.mild} />
      </TouchableOpacity>
    </View>
  )
}

/**
 * In the row's style list checked comes after row and so replaces just its background; the layout
 * stays the same.
 */
const { grey } = themeColors()
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', backgroundColor: grey.white },
  checked: { backgroundColor: '#F3F3F3' },
  main: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(12),
    paddingVertical: moderateScale(14),
    paddingLeft: moderateScale(16),
  },
  texts: { flex: 1, gap: 4 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flexShrink: 1, ...font.bold },
  time: { flexShrink: 0, color: grey.mild },
  content: { color: grey.main },
  cross: { alignItems: 'center', justifyContent: 'center', width: 48, height: 48 },
})

/*
 * Draws a notification as a pressable panel with an icon chosen by `props.type`, a title, a text
 * and, where there is one, a detail. A press hides the toast, marks the notification in its store
 * and navigates to the destination that came with the toast.
 */
import { Pressable, StyleSheet, View } from 'react-native'
import { BodyText, H3, H4 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { hideToast, type Toast } from '@/Helper/toast'
import { navigateInAppScreen } from '@/Navigation/navigateInAppScreen'
import { useAppNavigation } from '@/Navigation/navigation'
import { font } from '@/Resource/font'
import { useNotificationStore } from '@/Store/Member/notificationStore'
import { NotificationIcon } from './NotificationIcon'

/** A push message that came while the app is open. A press follows it. */
export const NotificationToast = ({ text1, text2, props }: Pick<Toast, 'text1' | 'text2' | 'props'>) => {
  const navigation = useAppNavigation()
  // The toast is hidden first, so it doesn't stay over the screen that opens. Nothing is awaited,
  // so navigation doesn't wait for the store. `props` is optional: id and destination may both be
  // passed on as undefined.
  const follow = () => {
    hideToast()
    useNotificationStore.getState().checkNotification({ notificationId: props?.notificationId })
    navigateInAppScreen({ navigation, destination: props?.destination })
  }
  // A detail `abc` is shown as `[abc]`; an empty or missing one draws no line at all.
  return (
    <Pressable accessibilityRole="button" onPress={follow} style={styles.ground}>
      <View style={styles.Notification__Container}>
        <View style={styles.Notification__IconContainer}>
          <NotificationIcon type={props?.type} />
        </View>
        <View style={styles.Notification__TextContainer}>
          <H3 style={styles.Notification__TitleText}>{text1}</H3>
          <H4 style={styles.Notification__ContentText}>{text2}</H4>
          {props?.detail ? (
            <BodyText style={styles.Notification__DetailText}>{`[${props.detail}]`}</BodyText>
          ) : null}
        </View>
      </View>
    </Pressable>
  )
}

const { grey } = themeColors()
/**
 * Shared by the ground and the container inside it: with different corners, the background of one
 * would stick out behind the other.
 */
const hanging = { width: '100%', borderBottomLeftRadius: 16, borderBottomRightRadius: 16 } as const
const styles = StyleSheet.create({
  // Keeps the words readable over whatever the screen shows.
  ground: {
    ...hanging,
    backgroundColor: 'rgba(255, 255, 255, 0.9)',
    boxShadow: '0 4px 20px rgba(31, 34, 51, 0.12)',
  },
  Notification__Container: {
    ...hanging,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    padding: moderateScale(12),
    backgroundColor: 'rgba(245, 245, 245, 0.8)',
  },
  Notification__IconContainer: {
    alignItems: 'center',
    justifyContent: 'center',
    width: moderateScale(36),
    height: moderateScale(36),
    marginRight: moderateScale(12),
  },
  Notification__TextContainer: { flex: 1 },
  Notification__TitleText: {
    marginBottom: moderateScale(2),
    ...font.bold,
    color: grey.deep,
  },
  Notification__ContentText: { color: grey.main },
  Notification__DetailText: { color: grey.mild },
})

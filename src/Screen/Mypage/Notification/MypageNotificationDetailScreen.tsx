/*
 * Shows the title and content of a notification that arrives whole in the route params, so nothing
 * is loaded. NotificationListItem names this screen as its fallback for when a destination can't
 * be opened. The header title stays empty because the heading is in the scrolled content.
 */
import { ScrollView, StyleSheet } from 'react-native'
import { H1, H3 } from '@/Component/Theme/StyledText'
import { moderateScale } from '@/Helper/scale'
import type { ScreenProps } from '@/Navigation/routes'
import { font } from '@/Resource/font'
import { MypageScreen } from '../MypageScreen'

/** For notifications that lead nowhere else. */
export const MypageNotificationDetailScreen = ({
  route: {
    params: { notification },
  },
}: ScreenProps<'MypageNotificationDetailScreen'>) => (
  <MypageScreen title="">
    <ScrollView contentContainerStyle={styles.content}>
      <H1 role="heading" style={styles.title}>
        {notification.title}
      </H1>
      <H3 style={styles.text}>{notification.content}</H3>
    </ScrollView>
  </MypageScreen>
)

const styles = StyleSheet.create({
  content: { gap: moderateScale(16), padding: moderateScale(20) },
  title: { ...font.bold },
  text: { lineHeight: moderateScale(22) },
})

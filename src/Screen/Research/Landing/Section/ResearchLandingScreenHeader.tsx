/*
 * Draws the title bar of the tab with its notification button, which logs the press and then opens
 * the notification screen.
 */
import { StyleSheet } from 'react-native'
import { LandingScreenHeader } from '@/Component/Header'
import { NotificationButtonSegment, type NotificationTab } from '@/Component/Notification'
import { PROJECT_LOGS } from '@/Model/logs/project'
import { useAppNavigation } from '@/Navigation/navigation'
import { makeFirebaseLogEvent } from '@/Store/eventLogging'

export const ResearchLandingScreenHeader = () => {
  const navigation = useAppNavigation()
  // The button may name the tab to open first. Without one the parameter is undefined, and the
  // notification screen settles where it starts.
  const openNotifications = (initialTopTabRouteName?: NotificationTab) => {
    makeFirebaseLogEvent(PROJECT_LOGS.landing.goto_notification_list)
    navigation.navigate('MypageNotificationScreen', { initialTopTabRouteName })
  }
  return (
    <LandingScreenHeader
      style={styles.header}
      title="프로젝트"
      RightComponents={
        <NotificationButtonSegment
          tab="MypageNotificationResearchScreen"
          navigateOnPress={openNotifications}
        />
      }
    />
  )
}

/**
 * The zIndex lifts the header over what follows it, so that its one-pixel white shadow is not
 * covered.
 */
const styles = StyleSheet.create({
  // On a screen with a broken pixel ratio the cards would shine through between it and the filter below.
  header: { zIndex: 1, boxShadow: '0 1px white' },
})

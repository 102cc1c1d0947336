import { LandingScreenHeader } from '@/Component/Header'
import { NotificationButtonSegment, type NotificationTab } from '@/Component/Notification'
import { PROJECT_LOGS } from '@/Model/logs/project'
import { useAppNavigation } from '@/Navigation/navigation'
import { makeFirebaseLogEvent } from '@/Store/eventLogging'

export const ResearchLandingScreenHeader = () => {
  const navigation = useAppNavigation()
  const openNotifications = (initialTopTabRouteName?: NotificationTab) => {
    makeFirebaseLogEvent(PROJECT_LOGS.landing.goto_notification_list)
    navigation.navigate('MypageNotificationScreen', { initialTopTabRouteName })
  }
  return (
    <LandingScreenHeader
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

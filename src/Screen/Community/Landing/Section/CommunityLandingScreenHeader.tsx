import { LandingScreenHeader } from '@/Component/Header'
import { NotificationButtonSegment, type NotificationTab } from '@/Component/Notification'
import { VOTE_LOGS } from '@/Model/logs/vote'
import { useAppNavigation } from '@/Navigation/navigation'
import { makeFirebaseLogEvent } from '@/Store/eventLogging'

export const CommunityLandingScreenHeader = () => {
  const navigation = useAppNavigation()
  const openNotifications = (initialTopTabRouteName?: NotificationTab) => {
    makeFirebaseLogEvent(VOTE_LOGS.landing.goto_notification_list)
    navigation.navigate('MypageNotificationScreen', { initialTopTabRouteName })
  }
  return (
    <LandingScreenHeader
      title="커뮤니티"
      RightComponents={
        <NotificationButtonSegment tab="MypageNotificationVoteScreen" navigateOnPress={openNotifications} />
      }
    />
  )
}

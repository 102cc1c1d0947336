import { LandingScreenHeader } from '@/Component/Header'
import { NotificationButtonSegment } from '@/Component/Notification'
import { VOTE_LOGS } from '@/Model/logs/vote'
import { useAppNavigation } from '@/Navigation/navigation'
import { makeFirebaseLogEvent } from '@/Store/eventLogging'

export const CommunityLandingScreenHeader = () => {
  const navigation = useAppNavigation()
  const openNotifications = () => {
    makeFirebaseLogEvent(VOTE_LOGS.landing.goto_notification_list)
    navigation.navigate('MypageNotificationScreen', {
      initialTopTabRouteName: 'MypageNotificationVoteScreen',
    })
  }
  return (
    <LandingScreenHeader
      title="커뮤니티"
      RightComponents={<NotificationButtonSegment navigateOnPress={openNotifications} />}
    />
  )
}

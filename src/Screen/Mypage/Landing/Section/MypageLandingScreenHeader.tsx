/*
 * Draws the top bar of the landing page with a settings button and a notification button. Settings
 * are for members: the login check comes first and can end the press. The notification button is
 * open to whoever presses it and may bring along the tab to start on.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native'
import { LandingScreenHeader } from '@/Component/Header'
import { NotificationButtonSegment, type NotificationTab } from '@/Component/Notification'
import { touchArea } from '@/Component/Theme/touchArea'
import { MYPAGE_LOGS } from '@/Model/logs/mypage'
import { useAppNavigation } from '@/Navigation/navigation'
import { useAppStore } from '@/Store/appStore'
import { makeFirebaseLogEvent } from '@/Store/eventLogging'
import { SettingGearIcon } from '../mypageIcons'
import { useMypageLink } from '../useMypageLink'

export const MypageLandingScreenHeader = () => {
  const follow = useMypageLink()
  const navigation = useAppNavigation()

  const openSetting = () => {
    // A refused check returns before follow, so such a press leaves no goto_setting log. The
    // onlyMembers option of useMypageLink differs: it logs first and then swaps the target for the
    // login screen.
    if (!useAppStore.getState().checkLoginAndShowModal('MYPAGE')) return
    follow({ screen: 'MypageSettingScreen', log: MYPAGE_LOGS.landing.goto_setting })
  }
  // Without a tab the param goes along as undefined, and the notification screen passes that on to
  // its tabs as no choice.
  const openNotifications = (initialTopTabRouteName?: NotificationTab) => {
    makeFirebaseLogEvent(MYPAGE_LOGS.landing.goto_notification_list)
    navigation.navigate('MypageNotificationScreen', { initialTopTabRouteName })
  }

  return (
    <LandingScreenHeader
      title="MY"
      RightComponents={
        <View style={styles.buttons}>
          <TouchableOpacity
            role="button"
            aria-label="설정"
            activeOpacity={0.8}
            onPress={openSetting}
            style={touchArea(24)}
          >
            <SettingGearIcon />
          </TouchableOpacity>
          <NotificationButtonSegment navigateOnPress={openNotifications} />
        </View>
      }
    />
  )
}

const styles = StyleSheet.create({ buttons: { flexDirection: 'row', alignItems: 'center', gap: 20 } })

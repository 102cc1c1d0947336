/*
 * Shows the maintenance notice as a blocking page whose button normally leaves the app, or on an
 * iPhone asks to reopen it later. Touches on the logo are counted, and a long press on the band at
 * the top turns that count into a pass. With the pass, the same button replaces this screen with
 * the tabs.
 */
import { useRef, useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { backKey } from '@/Device/backKey'
import { getPhoneOS } from '@/Device/phoneOS'
import { moderateScale } from '@/Helper/scale'
import { showBlackToast } from '@/Helper/toast'
import { MAINTENANCE_BYPASS_TOUCHES } from '@/Model/settings'
import { useAppNavigation } from '@/Navigation/navigation'
import { useDynamicServiceConstant } from '@/Store/Constants/dynamicServiceConstant'
import { BlockingPage } from '../BlockingPage'
import { BlockingPageLogo } from '../BlockingPageLogo'

export const ServiceStatusScreen = () => {
  const navigation = useAppNavigation()
  // Read once at mounting: a later change of the constants leaves the words on the page as they
  // are.
  const [{ title, content }] = useState(() => useDynamicServiceConstant.getState().SERVICE_STATUS)
  // A ref, since counting a touch needs no new drawing; letPass reads the latest count when the
  // long press comes.
  const touches = useRef(0)
  const [mayPass, setMayPass] = useState(false)

  const letPass = () => {
    if (touches.current < MAINTENANCE_BYPASS_TOUCHES) return
    setMayPass(true)
    showBlackToast({ text1: '앱 점검이 준비되었습니다' })
  }
  const confirm = () => {
    if (mayPass) return navigation.replace('LandingBottomTabNavigator', {})
    // An iPhone lets no app close itself.
    if (getPhoneOS() === 'ios') showBlackToast({ text1: '점검이 끝난 뒤 앱을 다시 열어 주세요' })
    else backKey.leaveApp()
  }

  return (
    <BlockingPage
      Top={<Pressable accessible={false} testID="top-band" onLongPress={letPass} style={styles.band} />}
      Logo={
        <View
          testID="logo"
          // Hears every touch as it starts; browsers keep the quick ones from a `Pressable`.
          onStartShouldSetResponder={() => {
            touches.current += 1
            // Declines the touch, so the view counts it without becoming its responder.
            return false
          }}
        >
          <BlockingPageLogo />
        </View>
      }
      title={title}
      text={content}
      button={{ text: '확인', onPress: confirm }}
    />
  )
}

const styles = StyleSheet.create({
  band: { height: moderateScale(72) },
})

/*
 * Asks a member to confirm before the routine's notifications are turned off. Both buttons close
 * the popup through the home tab's store, but only the second one also writes the setting to the
 * user store. Closing it in another way leaves the setting as it was.
 */
import { StyleSheet } from 'react-native'
import { RadiusButtonV3 } from '@/Component/Button'
import { FreeStylePopup } from '@/Component/Modal'
import { H1 } from '@/Component/Theme/PlainText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'
import { useUserStore } from '@/Store/Member/userStore'
import { useHomeLandingContext } from '../HomeLandingScreenProvider'

/**
 * Used twice, as the popup's name and as its visible heading, so that the two can't drift apart.
 */
const TITLE = '루틴 알림받기를 끄시겠습니까?'

export const HomeLandingConfirmTurnOffNotificationPopup = () => {
  const setModalVisible = useHomeLandingContext(state => state.setModalVisible)
  // The user store is read at the press through getState, so the popup doesn't render again when
  // the user changes. Only appPush is passed.
  const turnOff = () => {
    setModalVisible(false)
    useUserStore.getState().setUserNotificationSetting({ appPush: false })
  }
  return (
    <FreeStylePopup name={TITLE} setModalVisible={setModalVisible} containerStyle={styles.card}>
      <H1 props={{ role: 'heading' }} style={styles.title}>
        {TITLE}
      </H1>
      <H1 style={styles.text}>{'알림을 끄시면 매일 참여해야 하는\n루틴 알림을 받으실 수 없습니다.'}</H1>
      <RadiusButtonV3
        text="알림 계속 받기"
        variant="SOLID"
        onPress={() => setModalVisible(false)}
        style={styles.button}
      />
      <RadiusButtonV3
        text="알림 끄기"
        variant="LIGHT"
        onPress={turnOff}
        textStyle={styles.turnOff}
        style={styles.button}
      />
    </FreeStylePopup>
  )
}

const styles = StyleSheet.create({
  card: { width: '85%', paddingTop: 28 },
  title: { ...font.bold, marginBottom: 8, fontSize: moderateScale(18), textAlign: 'center' },
  text: {
    marginBottom: 20,
    fontSize: moderateScale(16),
    lineHeight: moderateScale(24),
    textAlign: 'center',
    color: themeColors().grey.main,
  },
  button: { alignSelf: 'stretch', minHeight: 44 },
  turnOff: { color: themeColors().grey.mild },
})

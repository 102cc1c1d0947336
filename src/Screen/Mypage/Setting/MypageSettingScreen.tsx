import { useEffect } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { FunctionRow, MenuBox } from '@/Component/Menu'
import { moderateScale } from '@/Helper/scale'
import { MYPAGE_LOGS } from '@/Model/logs/mypage'
import { useAppNavigation } from '@/Navigation/navigation'
import { makeFirebaseLogEvent } from '@/Store/eventLogging'
import { useUserStore } from '@/Store/Member/userStore'
import { MypageScreen } from '../MypageScreen'
import { UserProfileSegment } from '../UserProfileSegment'
import { MypageSettingLogoutModal } from './MypageSettingLogoutModal'
import { useMypageSettingScreenStore } from './mypageSettingScreenStore'

const logs = MYPAGE_LOGS.setting

export const MypageSettingScreen = () => {
  const { clearLogoutResignState } = useMypageSettingScreenStore.getState()
  useEffect(() => clearLogoutResignState, [clearLogoutResignState])
  return (
    <MypageScreen title="설정">
      <ScrollView contentContainerStyle={styles.content}>
        <UserProfileSegment thumbnailSize={53} />
        <Account />
        <AppSetting />
        <Etc />
      </ScrollView>
      <MypageSettingLogoutModal />
    </MypageScreen>
  )
}

type SettingScreen =
  | 'MypageSettingPasswordChangeScreen'
  | 'MypageSettingNicknameChangeScreen'
  | 'MypageSettingAlarmScreen'
  | 'MypageResignScreen'

const useSettingLink = () => {
  const navigation = useAppNavigation()
  return (log: string, screen: SettingScreen) => () => {
    makeFirebaseLogEvent(log)
    navigation.navigate(screen, {})
  }
}

const Account = () => {
  const navigation = useAppNavigation()
  const open = useSettingLink()
  const nicknameChangable = useUserStore(state => state.user.nicknameChangable === true)
  return (
    <MenuBox title="계정 관리">
      <FunctionRow
        text="본인 인증"
        onPress={() => navigation.navigate('IamportCertificateScreen', { callbackType: 'CERTIFICATE' })}
      />
      <FunctionRow
        text="비밀번호 변경"
        onPress={open(logs.goto_change_password, 'MypageSettingPasswordChangeScreen')}
      />
      {nicknameChangable && (
        <FunctionRow
          text="닉네임 변경"
          onPress={open(logs.goto_change_nickname, 'MypageSettingNicknameChangeScreen')}
        />
      )}
    </MenuBox>
  )
}

const AppSetting = () => {
  const open = useSettingLink()
  return (
    <MenuBox title="앱 설정">
      <FunctionRow
        text="알림 설정"
        onPress={open(logs.goto_notification_setting, 'MypageSettingAlarmScreen')}
      />
    </MenuBox>
  )
}

const Etc = () => {
  const open = useSettingLink()
  const { setLogoutModalVisible } = useMypageSettingScreenStore.getState()
  return (
    <MenuBox title="기타">
      <FunctionRow text="로그아웃" onPress={() => setLogoutModalVisible(true)} />
      <FunctionRow text="회원 탈퇴" onPress={open(logs.start_resign, 'MypageResignScreen')} />
    </MenuBox>
  )
}

const styles = StyleSheet.create({
  content: { gap: moderateScale(16), paddingVertical: moderateScale(12), paddingHorizontal: 16 },
})

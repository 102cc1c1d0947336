import { RadiusButtonV2 } from '@/Component/Button'
import { BlackBackgroundModal, TitleModal } from '@/Component/Modal'
import { useBusy } from '@/Helper/useBusy'
import { useAppNavigation } from '@/Navigation/navigation'
import { useUserStore } from '@/Store/Member/userStore'
import { useMypageSettingScreenStore } from './mypageSettingScreenStore'

const question = '로그아웃 하시겠습니까?'

export const MypageSettingLogoutModal = () => {
  const navigation = useAppNavigation()
  const visible = useMypageSettingScreenStore(state => state.logoutModalVisible)
  const { setLogoutModalVisible, logout } = useMypageSettingScreenStore.getState()
  const [leaving, leave] = useBusy()

  const logoutAndExitToHome = () =>
    leave(async () => {
      await logout()
      // The next member may have come meanwhile.
      if (!useUserStore.getState().isLoggedIn())
        navigation.reset([{ screen: 'LandingBottomTabNavigator', params: {} }])
    })

  return (
    <BlackBackgroundModal name={question} modalVisible={visible} setModalVisible={setLogoutModalVisible}>
      <TitleModal
        title={question}
        sending={leaving}
        LeftButton={
          <RadiusButtonV2
            color="PURPLE"
            priority="PRIMARY"
            text="아니오"
            disabled={leaving}
            onPress={() => setLogoutModalVisible(false)}
          />
        }
        RightButton={
          <RadiusButtonV2
            color="PURPLE"
            priority="SECONDARY"
            text="예"
            loading={leaving}
            onPress={logoutAndExitToHome}
          />
        }
      />
    </BlackBackgroundModal>
  )
}

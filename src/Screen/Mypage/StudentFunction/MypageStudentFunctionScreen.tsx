import { useEffect } from 'react'
import { StyleSheet } from 'react-native'
import { useShallow } from 'zustand/react/shallow'
import { BannerCarousel } from '@/Component/Banner'
import { Screen, SectionContainer } from '@/Component/Container'
import { ScreenHeader } from '@/Component/Header'
import { FunctionRow, MenuBox } from '@/Component/Menu'
import { H4 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { MYPAGE_LOGS } from '@/Model/logs/mypage'
import { navigateInAppScreen } from '@/Navigation/navigateInAppScreen'
import { useAppNavigation } from '@/Navigation/navigation'
import { font } from '@/Resource/font'
import { useDynamicServiceConstant } from '@/Store/Constants/dynamicServiceConstant'
import { makeFirebaseLogEvent } from '@/Store/eventLogging'
import { useUserStore } from '@/Store/Member/userStore'
import { useOperationStore } from '@/Store/operationStore'
import { useReading } from '@/Store/useReading'

/** What verified students can do, and the way to become one. */
export const MypageStudentFunctionScreen = () => {
  useEffect(() => {
    if (useUserStore.getState().isLoggedIn()) useUserStore.getState().refreshUserInfo()
  }, [])
  return (
    <Screen
      fullScreen
      ScreenHeader={<MypageStudentFunctionScreenHeader />}
      ScreenContent={
        <SectionContainer style={styles.section}>
          <StudentMenu />
          <StudentBanners />
        </SectionContainer>
      }
      contentContainerStyle={styles.content}
    />
  )
}

const MypageStudentFunctionScreenHeader = () => <ScreenHeader LeftComponents="BACK_BUTTON" title="학생" />

/** Pending members wait for the operators, who look at what they sent. */
const useStudentStatus = () =>
  useReading(() => {
    const { isStudentUser, isStudentVerificationOnProgress } = useUserStore.getState()
    if (!isStudentUser()) return 'NONE'
    return isStudentVerificationOnProgress() ? 'PENDING' : 'VERIFIED'
  })

const statusTexts = { PENDING: '인증 진행 중', VERIFIED: '인증 완료' }

const StudentMenu = () => {
  const navigation = useAppNavigation()
  const status = useStudentStatus()
  const event = useReading(() => useDynamicServiceConstant.getState().getOngoingStudentEvent())
  return (
    <MenuBox title="학생 기능">
      <FunctionRow
        text="학생 인증하기"
        enabled={status === 'NONE'}
        Right={status === 'NONE' ? undefined : <H4 style={styles.status}>{statusTexts[status]}</H4>}
        onPress={() => {
          makeFirebaseLogEvent(MYPAGE_LOGS.student.goto_verify_form)
          // The form takes the member's e-mail alone: a visitor's would go nowhere.
          const isLoggedIn = useUserStore.getState().isLoggedIn()
          navigation.navigate(isLoggedIn ? 'MypageStudentRegistrationScreen' : 'AuthLandingScreen', {})
        }}
      />
      <FunctionRow
        text="크레딧 선물하기"
        enabled={status === 'VERIFIED'}
        onPress={() => {
          makeFirebaseLogEvent(MYPAGE_LOGS.student.goto_send_credit)
          navigation.navigate('MypageCreditSendScreen', {})
        }}
      />
      {event && status !== 'NONE' && (
        <FunctionRow
          text={event.name || '이벤트 참여하기'}
          onPress={() => navigateInAppScreen({ destination: event.destination, navigation })}
        />
      )}
    </MenuBox>
  )
}

const StudentBanners = () => {
  const navigation = useAppNavigation()
  const banners = useOperationStore(
    useShallow(state => state.banners.filter(({ placement }) => placement === 'MYPAGE_STUDENT')),
  )
  return (
    <BannerCarousel
      pages={banners}
      navigation={navigation}
      aspectRatio={4}
      showIndicator={false}
      firebaseLogEventName={MYPAGE_LOGS.student.click_student_banner}
    />
  )
}

const styles = StyleSheet.create({
  content: { paddingTop: moderateScale(16) },
  section: { gap: moderateScale(16) },
  status: { ...font.medium, color: themeColors().blue.text },
})

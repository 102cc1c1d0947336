/*
 * Lists three partner functions as menu rows, each of which logs its tap and then opens a screen.
 * Only the row for sending credit depends on the member: it is enabled for partner users. The
 * registration notice is mounted among the content but takes no props, as its visibility lives in
 * a store of its own.
 */
import { StyleSheet } from 'react-native'
import { Screen, SectionContainer } from '@/Component/Container'
import { BackButtonAndTitleScreenHeader } from '@/Component/Header'
import { FunctionRow, MenuBox } from '@/Component/Menu'
import { moderateScale } from '@/Helper/scale'
import { MYPAGE_LOGS } from '@/Model/logs/mypage'
import { useAppNavigation } from '@/Navigation/navigation'
import { makeFirebaseLogEvent } from '@/Store/eventLogging'
import { useUserStore } from '@/Store/Member/userStore'
import { MypagePartnerModal } from './MypagePartnerModal'

/** What partner organisations and their members can do here. */
export const MypagePartnerFunctionScreen = () => {
  const navigation = useAppNavigation()
  // Calls the function inside the selector, so the subscription is to its boolean result and the
  // row follows when that changes.
  const isPartnerUser = useUserStore(state => state.isPartnerUser())
  // The union limits this helper to the three destinations of the menu, each opened with empty
  // params. A new row needs its screen added here.
  const open = (
    log: string,
    screen: 'PartnerLandingScreen' | 'PartnerRegistrationScreen' | 'PartnerCreditSendScreen',
  ) => {
    // Logged before navigating, so the event is recorded while this screen is still the one in
    // front.
    makeFirebaseLogEvent(log)
    navigation.navigate(screen, {})
  }
  return (
    <Screen
      fullScreen
      ScreenHeader={<MypagePartnerFunctionScreenHeader />}
      ScreenContent={
        <SectionContainer>
          <MypagePartnerModal />
          <MenuBox title="기능">
            <FunctionRow
              text="파트너 페이지"
              onPress={() => open(MYPAGE_LOGS.partner.goto_partner_web, 'PartnerLandingScreen')}
            />
            <FunctionRow
              text="제휴사 등록하기"
              onPress={() =>
                open(MYPAGE_LOGS.partner.start_partner_registration, 'PartnerRegistrationScreen')
              }
            />
            <FunctionRow
              text="파트너 크레딧 보내기"
              enabled={isPartnerUser}
              onPress={() => open(MYPAGE_LOGS.partner.goto_send_credit, 'PartnerCreditSendScreen')}
            />
          </MenuBox>
        </SectionContainer>
      }
      contentContainerStyle={styles.content}
    />
  )
}

const MypagePartnerFunctionScreenHeader = () => <BackButtonAndTitleScreenHeader title="파트너 기능" />

const styles = StyleSheet.create({ content: { paddingTop: moderateScale(16) } })

/*
 * Draws the row of four shortcut buttons on the landing page and ties each press to a log event
 * and a screen. Three of them hand their target to the function from useMypageLink, which logs and
 * then navigates; the store button does both steps itself. Only the student button sets
 * onlyMembers, so a visitor who presses it is logged all the same but comes to the login screen.
 */
import { View } from 'react-native'
import { SectionContainer } from '@/Component/Container'
import { PartnerHollowSymbol } from '@/Component/Symbol'
import { MYPAGE_LOGS } from '@/Model/logs/mypage'
import { useAppNavigation } from '@/Navigation/navigation'
import { useDynamicServiceConstant } from '@/Store/Constants/dynamicServiceConstant'
import { makeFirebaseLogEvent } from '@/Store/eventLogging'
import { useReading } from '@/Store/useReading'
import { MypageUtilButton } from '../MypageUtilButton'
import { CustomerCenterInfoIcon, StoreShopIcon, StudentCapIcon } from '../mypageIcons'
import { mypageLandingScreenStyles } from '../mypageLandingScreenStyles'
import { useMypageLink } from '../useMypageLink'

const { landing } = MYPAGE_LOGS

export const MypageLandingQuickMenuSection = () => {
  const navigation = useAppNavigation()
  const follow = useMypageLink()
  // The selector boils the event down to a boolean, undefined becoming false, so the student
  // button gets a plain yes or no and not the event object.
  const hasStudentEvent = useReading(
    () => useDynamicServiceConstant.getState().getOngoingStudentEvent() !== undefined,
  )
  return (
    <View style={mypageLandingScreenStyles.boundary}>
      <SectionContainer style={mypageLandingScreenStyles.row}>
        <MypageUtilButton
          Symbol={StoreShopIcon}
          text="스토어"
          onPress={() => {
            // Logged before the move, in the same order that follow keeps for the other buttons.
            makeFirebaseLogEvent(landing.goto_store)
            navigation.navigate('StoreLandingScreen', {})
          }}
        />
        <MypageUtilButton
          Symbol={CustomerCenterInfoIcon}
          text="고객센터"
          onPress={() => follow({ screen: 'MypageInquireScreen', log: landing.goto_cs })}
        />
        <MypageUtilButton
          Symbol={PartnerHollowSymbol}
          text="파트너"
          onPress={() => follow({ screen: 'MypagePartnerFunctionScreen', log: landing.goto_partner })}
        />
        <MypageUtilButton
          Symbol={StudentCapIcon}
          text="학생"
          event={hasStudentEvent}
          onPress={() =>
            follow({ screen: 'MypageStudentFunctionScreen', log: landing.goto_student, onlyMembers: true })
          }
        />
      </SectionContainer>
    </View>
  )
}

/*
 * Offers two ways to reach support: a chat on KakaoTalk, and a list of contact points that comes
 * from the service's constants. The chat is logged before it opens; the contact points go straight
 * to the device's address opener.
 */
import { ScrollView, StyleSheet } from 'react-native'
import { FunctionRow, MenuBox } from '@/Component/Menu'
import { addresses } from '@/Device/addresses'
import { moderateScale } from '@/Helper/scale'
import { MYPAGE_LOGS } from '@/Model/logs/mypage'
import { openKakaoChatURL } from '@/Navigation/outsidePages'
import { useDynamicServiceConstant } from '@/Store/Constants/dynamicServiceConstant'
import { makeFirebaseLogEvent } from '@/Store/eventLogging'
import { MypageScreen } from '../MypageScreen'

/** Where members find help. */
export const MypageInquireScreen = () => {
  // Read through the hook, so the list follows when the constants change. Titles serve as keys
  // below and therefore have to differ from one another.
  const contactPoints = useDynamicServiceConstant(state => state.CONTACT_POINTS)
  return (
    <MypageScreen title="고객센터">
      <ScrollView contentContainerStyle={styles.content}>
        <MenuBox title="문의하기">
          <FunctionRow
            text="1:1 고객센터"
            onPress={() => {
              makeFirebaseLogEvent(MYPAGE_LOGS.cs.open_kakao_chat)
              openKakaoChatURL()
            }}
          />
        </MenuBox>
        <MenuBox title="Contact Us">
          {contactPoints.map(({ title, url }) => (
            <FunctionRow key={title} text={title} onPress={() => addresses.open(url)} />
          ))}
        </MenuBox>
      </ScrollView>
    </MypageScreen>
  )
}

const styles = StyleSheet.create({
  content: { gap: moderateScale(16), paddingVertical: moderateScale(12), paddingHorizontal: 16 },
})

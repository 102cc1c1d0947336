/*
 * Shows a box that opens the page about the service outside the app's own screens. A long press
 * leads to the lucky draw screen instead, by way of the shared link helper.
 */
import { Pressable, StyleSheet } from 'react-native'
import { SectionContainer } from '@/Component/Container'
import { H2, H3 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { addresses } from '@/Device/addresses'
import { moderateScale } from '@/Helper/scale'
import { MYPAGE_LOGS } from '@/Model/logs/mypage'
import { font } from '@/Resource/font'
import { useDynamicServiceConstant } from '@/Store/Constants/dynamicServiceConstant'
import { makeFirebaseLogEvent } from '@/Store/eventLogging'
import { useMypageLink } from '../useMypageLink'

export const MypageLandingAboutSection = () => {
  const follow = useMypageLink()
  const openAboutPage = () => {
    makeFirebaseLogEvent(MYPAGE_LOGS.landing.goto_about)
    // The address is read when the box is pressed, so the newest constant is used and the section
    // needn't render again when it changes.
    addresses.open(useDynamicServiceConstant.getState().MYPAGE_ABOUT_TOLVANE_URL)
  }
  // With a long-press handler set, Pressable doesn't also call `onPress` after a long press, so
  // one touch takes one of the two ways.
  return (
    <SectionContainer>
      <Pressable
        role="link"
        onPress={openAboutPage}
        onLongPress={() => follow({ screen: 'OperationLuckyDrawScreen' })}
        style={styles.box}
      >
        <H3>톨바네를 알고 싶다면?</H3>
        <H2 style={styles.about}>ABOUT 톨바네</H2>
      </Pressable>
    </SectionContainer>
  )
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    padding: moderateScale(16),
    borderWidth: 1,
    borderColor: themeColors().purple.pastel,
    borderRadius: 10,
  },
  about: { ...font.bold },
})

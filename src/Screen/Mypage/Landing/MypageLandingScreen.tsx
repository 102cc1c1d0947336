/*
 * Puts the sections of the member's own page in order beneath its header. The sections take no
 * props: each reads what it needs from the stores, so the screen itself holds no state. What it
 * adds is a refresh of the member's data on each visit and its own answer to the back key.
 */
import { StyleSheet } from 'react-native'
import { Screen } from '@/Component/Container'
import { moderateScale } from '@/Helper/scale'
import { useAppNavigation } from '@/Navigation/navigation'
import { useBackKey } from '@/Navigation/useBackKey'
import { useEachVisit } from '@/Navigation/useEachVisit'
import { useUserStore } from '@/Store/Member/userStore'
import { MypageLandingAboutSection } from './Section/MypageLandingAboutSection'
import {
  MypageLandingAdBannerSection,
  MypageLandingNoticeBannerSection,
} from './Section/MypageLandingBanners'
import { MypageLandingCreditSection } from './Section/MypageLandingCreditSection'
import { MypageLandingFunctionSection } from './Section/MypageLandingFunctionSection'
import { MypageLandingMyActivitySection } from './Section/MypageLandingMyActivitySection'
import { MypageLandingPartnerCreditSection } from './Section/MypageLandingPartnerCreditSection'
import { MypageLandingProfile } from './Section/MypageLandingProfile'
import { MypageLandingQuickMenuSection } from './Section/MypageLandingQuickMenuSection'
import { MypageLandingScreenHeader } from './Section/MypageLandingScreenHeader'

/** Who the member is, and the way to all that is theirs. */
export const MypageLandingScreen = () => {
  const navigation = useAppNavigation()

  useEachVisit(() => {
    // Guests have no data to refresh. The state is read at the time of the visit, so a login or
    // logout since the last render counts.
    if (useUserStore.getState().isLoggedIn()) useUserStore.getState().refreshUserInfo()
  })

  // Back leads to the home screen, whatever was open before. Returning true marks the press as
  // handled, as with React Native's BackHandler.
  useBackKey(() => {
    navigation.navigate('HomeLandingScreen', {})
    return true
  })

  // The partner and banner sections render nothing when they have nothing to show, so their places
  // here are not a promise that they appear.
  return (
    <Screen
      ScreenHeader={<MypageLandingScreenHeader />}
      ScreenContent={
        <>
          <MypageLandingProfile />
          <MypageLandingPartnerCreditSection />
          <MypageLandingCreditSection />
          <MypageLandingNoticeBannerSection />
          <MypageLandingMyActivitySection />
          <MypageLandingQuickMenuSection />
          <MypageLandingFunctionSection />
          <MypageLandingAdBannerSection />
          <MypageLandingAboutSection />
        </>
      }
      contentContainerStyle={styles.content}
    />
  )
}

const styles = StyleSheet.create({
  content: { gap: moderateScale(16), paddingTop: 16, paddingBottom: 80 },
})

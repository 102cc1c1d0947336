/*
 * Plays three short scenes after the emotion is recorded: the first credit, what seven days can
 * bring, and the invitation to sign up. Time alone moves them on, through the phase number that
 * picks the component. The last scene stays and holds the two buttons that leave the onboarding
 * through its store.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native'
import { RadiusButtonV3 } from '@/Component/Button'
import { H1 } from '@/Component/Theme/PlainText'
import { themeColors } from '@/Component/Theme/theme'
import { deviceWidth, moderateScale } from '@/Helper/scale'
import { EmotionsPicture } from '@/Resource/EmotionsPicture'
import { font } from '@/Resource/font'
import { StackedCoinsPicture } from '@/Resource/StackedCoinsPicture'
import { useHomeOnboardingContext } from '../HomeOnboardingScreenProvider'
import { FadeIn } from './FadeIn'
import { pageStyles } from './pageStyles'
import { usePhase } from './usePhase'

/** The second and the third phase begin then. */
const beginnings = [1_800, 3_900]
/** As wide as two fifths of the page. */
const COINS_HEIGHT = deviceWidth * 0.4 * 0.6

/** The first credit, what a week can bring, and the way to keep both. */
export const OnboardingCreditPage = () => {
  const phase = usePhase(beginnings)
  // The phase is an index from zero, so this list needs one entry more than there are beginnings:
  // two times make three scenes. The key mounts each scene anew, and with it a fresh FadeIn that
  // starts from transparent.
  const Phase = [First, Second, Third][phase]
  return (
    <View style={pageStyles.page}>
      <Phase key={phase} />
    </View>
  )
}

/**
 * The picture's height follows from the device: a width of 400 gives 400 × 0.4 × 0.6, which is 96.
 */
const First = () => (
  <FadeIn>
    <H1 style={pageStyles.title}>첫 크레딧 적립 완료!</H1>
    <H1 style={pageStyles.title}>
      <H1 style={[pageStyles.title, pageStyles.purple]}>©10</H1> 모았어요
    </H1>
    <H1 style={pageStyles.title}>참 쉽죠?</H1>
    <View style={styles.picture}>
      <StackedCoinsPicture height={COINS_HEIGHT} />
    </View>
  </FadeIn>
)

const Second = () => (
  <FadeIn>
    <H1 style={pageStyles.title}>나만의 기록을 7일간 쌓으면</H1>
    <H1 style={styles.text}>
      최대 <H1 style={[styles.text, pageStyles.purple]}>©1,000</H1>을 받을 수 있어요!
    </H1>
    <View style={styles.emotions}>
      <EmotionsPicture />
    </View>
  </FadeIn>
)

/**
 * The buttons stand outside FadeIn, so they are there at once and can be pressed while the text is
 * still coming up.
 */
const Third = () => {
  const gotoSignup = useHomeOnboardingContext(state => state.gotoSignup)
  const gotoLogin = useHomeOnboardingContext(state => state.gotoLogin)
  return (
    <>
      <FadeIn>
        <H1 style={styles.hint}>감정과 크레딧을 저장하려면 로그인이 필요해요</H1>
        <H1 style={pageStyles.title}>크레딧 저장하러 가볼까요?</H1>
        <View style={styles.picture}>
          <StackedCoinsPicture height={COINS_HEIGHT} />
        </View>
      </FadeIn>
      <View style={pageStyles.bottom}>
        <RadiusButtonV3
          text="1초 만에 시작하기"
          variant="SOLID"
          onPress={gotoSignup}
          style={pageStyles.button}
        />
        <TouchableOpacity role="link" onPress={gotoLogin} style={styles.login}>
          <H1 style={styles.loginText}>이미 계정이 있어요</H1>
        </TouchableOpacity>
      </View>
    </>
  )
}

/**
 * The box of the emotions takes its height from its width: in a middle that is 368 wide, 80% is
 * about 294, and divided by 2.6 that makes about 113. The minimum height of the login link keeps
 * its small text easy to hit.
 */
const styles = StyleSheet.create({
  picture: { marginTop: 32 },
  text: {
    ...font.semibold,
    marginTop: 12,
    fontSize: moderateScale(16),
    textAlign: 'center',
    color: themeColors().grey.main,
  },
  emotions: { width: '80%', aspectRatio: 2.6, marginTop: 40 },
  hint: { marginBottom: 8, fontSize: moderateScale(13), textAlign: 'center', color: themeColors().grey.mild },
  login: { alignItems: 'center', justifyContent: 'center', minHeight: 44 },
  loginText: { color: themeColors().grey.mild },
})

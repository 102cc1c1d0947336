/*
 * Plays two messages on one onboarding page: first that sharing earns credits, then what the
 * credits can be exchanged for. usePhase holds the timer that turns the first into the second, and
 * the page draws one of two trees by its result. The button that calls gotoNextStep stands in the
 * second tree alone, so the member goes on from there.
 */
import { StyleSheet, View } from 'react-native'
import { RadiusButtonV3 } from '@/Component/Button'
import { H1 } from '@/Component/Theme/PlainText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'
import { StoreProductsCarousel } from '@/Segment/Store/StoreProductsCarousel'
import { useHomeOnboardingContext } from '../HomeOnboardingScreenProvider'
import { FadeIn } from './FadeIn'
import { pageStyles } from './pageStyles'
import { usePhase } from './usePhase'

/**
 * Each entry starts one more phase, counted from mounting: phase 0 lasts until 2,500 ms, then
 * phase 1 stays. usePhase reads the list once, on mounting.
 */
const beginnings = [2_500]

/** What credits are, and what they are good for. */
export const OnboardingWelcomePage = () => {
  const isSecond = usePhase(beginnings) === 1
  const gotoNextStep = useHomeOnboardingContext(state => state.gotoNextStep)
  // Phase 0 has no button, so the step can't be left from here before the timer fires.
  if (!isSecond)
    return (
      <View style={pageStyles.page}>
        <FadeIn key="why">
          <H1 style={styles.title}>
            톨바네에선
            <H1 style={[styles.title, pageStyles.purple]}>{'\n나의 생각, 의견, 정보를 나누면'}</H1>
            {'\n크레딧을 모을 수 있어요'}
          </H1>
          <View style={styles.box}>
            <H1 style={styles.boxText}>{'이미 81,602명의 유저가\n평균 주간 ©1,800씩 모으고 있어요'}</H1>
          </View>
        </FadeIn>
      </View>
    )
  // The key "what" differs from "why", so React mounts a new FadeIn instead of putting new text
  // into the one already there, which would keep its state.
  return (
    <View style={pageStyles.page}>
      <FadeIn key="what">
        <H1 style={styles.title}>
          ©(크레딧)은 모아서
          <H1 style={[styles.title, pageStyles.purple]}>{'\n스타벅스 커피 / 네이버페이'}</H1>
          {' 등으로\n교환 가능해요'}
        </H1>
        <StoreProductsCarousel style={styles.gifts} />
        <View style={styles.box}>
          <H1 style={styles.boxText}>
            {'지금 감정만 클릭하고 '}
            <H1 style={[styles.boxText, pageStyles.purple]}>©10</H1>
            {' 모아볼까요?'}
          </H1>
        </View>
      </FadeIn>
      <View style={pageStyles.bottom}>
        <RadiusButtonV3
          text="감정 기록하고 크레딧 받기"
          variant="SOLID"
          onPress={gotoNextStep}
          style={pageStyles.button}
        />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  title: {
    ...font.bold,
    fontSize: moderateScale(24),
    lineHeight: moderateScale(36),
    textAlign: 'center',
    color: themeColors().grey.black,
  },
  gifts: { marginTop: 32 },
  box: {
    marginTop: 32,
    paddingVertical: 16,
    paddingHorizontal: 20,
    borderRadius: 16,
    backgroundColor: '#F3F6FB',
  },
  boxText: {
    ...font.bold,
    fontSize: moderateScale(17),
    lineHeight: moderateScale(25),
    textAlign: 'center',
  },
})

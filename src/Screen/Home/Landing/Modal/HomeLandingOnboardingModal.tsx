/*
 * Plays two scenes in one popup: a two-row promise that fades in and gives way by itself, then the
 * gift with its buttons. One animated number drives both, counted in rows, and each row takes its
 * opacity from its own stretch of that number. Either button logs the press, closes the popup and
 * navigates.
 */
import { type ReactNode, useEffect, useState } from 'react'
import { Animated, StyleSheet, TouchableOpacity, View } from 'react-native'
import { RadiusButtonV3 } from '@/Component/Button'
import { FreeStylePopup } from '@/Component/Modal'
import { nativeDriver } from '@/Component/Motion/nativeDriver'
import { CreditSymbol } from '@/Component/Symbol'
import { H1 } from '@/Component/Theme/PlainText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { HOME_LANDING_LOGS } from '@/Model/logs/home'
import { useAppNavigation } from '@/Navigation/navigation'
import { font } from '@/Resource/font'
import { saveActionLog } from '@/Store/eventLogging'
import { useHomeLandingContext } from '../HomeLandingScreenProvider'

const { goto_onboarding, goto_login } = HOME_LANDING_LOGS.modal.onboarding

/** Greets a visitor: what can be earned here, and then the first gift. */
export const HomeLandingOnboardingModal = () => {
  const navigation = useAppNavigation()
  const setModalVisible = useHomeLandingContext(state => state.setModalVisible)
  const close = useHomeLandingContext(state => state.closeWelcomeResearchInduceModal)
  // The initializer runs once, so each render works with the same value. A new one per render
  // would restart the effect and lose the fade.
  const [progress] = useState(() => new Animated.Value(0))
  const [isIntro, setIntro] = useState(true)

  useEffect(() => {
    // The duration grows with the rows, about a second for each: two rows take 2,000 ms and three
    // take 3,000.
    const fadeIn = (rows: number, delay = 0) =>
      Animated.timing(progress, {
        toValue: rows,
        duration: rows * 1_000,
        delay,
        useNativeDriver: nativeDriver,
      })
    // The first scene ends after 2.2 seconds, the delay of 200 ms included. An animation that was
    // stopped reports finished as false, and then the second scene must not start.
    fadeIn(2, 200).start(({ finished }) => {
      if (!finished) return
      setIntro(false)
      // Without this the number would still be 2, and the first two rows of the new scene would
      // show at once instead of fading in.
      progress.setValue(0)
      fadeIn(3).start()
    })
    // Stops the fade when the popup goes away, which also leads the callback above to its early
    // return.
    return () => progress.stopAnimation()
  }, [progress])

  // Uses close, which clears the modal's type as well as its visibility, before the next screen
  // opens.
  const startOnboarding = () => {
    saveActionLog(goto_onboarding)
    close()
    navigation.navigate('HomeOnboardingScreen')
  }
  const logIn = () => {
    saveActionLog(goto_login)
    close()
    navigation.navigate('AuthLandingScreen')
  }

  // A row fades in while progress passes from place to place + 1. At 1.5 row 0 is full, row 1 is
  // half there and row 2 is still hidden. The clamp keeps opacity between 0 and 1 outside that
  // stretch.
  const rowAt = (place: number, children: ReactNode) => {
    const opacity = progress.interpolate({
      inputRange: [place, place + 1],
      outputRange: [0, 1],
      extrapolate: 'clamp',
    })
    return <Animated.View style={[styles.row, { opacity }]}>{children}</Animated.View>
  }
  return (
    <FreeStylePopup
      name="톨바네에 오신 것을 환영해요"
      setModalVisible={setModalVisible}
      options={{ force: true }}
      containerStyle={styles.card}
    >
      {isIntro ? (
        <>
          {rowAt(0, <Words text="톨바네에선" purple=" 감정을 기록하고, 투표만 해도" />)}
          {rowAt(1, <Words text="7일간" purple=" 2,000크레딧이 지급돼요!" />)}
        </>
      ) : (
        <>
          {rowAt(0, <Words text="첫 방문 선물을 드릴게요." />)}
          {rowAt(1, <Words text="내 거주 지역을 입력하고" />)}
          {rowAt(
            2,
            <View style={styles.gift}>
              <CreditSymbol size={20} />
              <H1 style={[styles.words, styles.purple]}>200</H1>
              <H1 style={styles.words}>을 받아보세요!</H1>
            </View>,
          )}
          <RadiusButtonV3
            text="200크레딧 받기"
            variant="SOLID"
            onPress={startOnboarding}
            style={styles.button}
          />
          <TouchableOpacity role="link" onPress={logIn} style={styles.login}>
            <H1 style={styles.loginText}>이미 계정이 있어요</H1>
          </TouchableOpacity>
        </>
      )}
    </FreeStylePopup>
  )
}

/**
 * The purple words are nested in the same text, so they run on in its line. Without them nothing
 * is added.
 */
const Words = ({ text, purple }: { text: string; purple?: string }) => (
  <H1 style={styles.words}>
    {text}
    {purple && <H1 style={[styles.words, styles.purple]}>{purple}</H1>}
  </H1>
)

const styles = StyleSheet.create({
  card: { width: '85%', paddingTop: 28 },
  row: { marginBottom: 8 },
  words: {
    ...font.bold,
    fontSize: moderateScale(18),
    lineHeight: moderateScale(27),
    textAlign: 'center',
  },
  purple: { color: '#654CF0' },
  gift: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  button: { alignSelf: 'stretch', minHeight: 44, marginTop: 16 },
  login: { alignItems: 'center', justifyContent: 'center', minHeight: 44 },
  loginText: { color: themeColors().grey.mild },
})

/*
 * Plays a card that rises and tumbles away, then shows the prize with its texts and a button to
 * the credit history. The page itself holds one switch: TurningCard reports its end through onEnd,
 * and Prize is mounted in its place, so the prize's own animations start counting only then. The
 * prize is read from the lucky draw store, which sets it together with the step that brings this
 * page up. Each part keeps its animated values in state and stops its animations when it unmounts.
 */
import { useEffect, useState } from 'react'
import { Animated, Easing, StyleSheet, View } from 'react-native'
import { RadiusButtonV3 } from '@/Component/Button'
import { FastImageContainer } from '@/Component/Container'
import { nativeDriver } from '@/Component/Motion/nativeDriver'
import { useReduceMotion } from '@/Component/Motion/useReduceMotion'
import { H1, H2 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { appNavigation, useAppNavigation } from '@/Navigation/navigation'
import { font } from '@/Resource/font'
import { GiftBoxPicture, TarotCard } from './drawnCards'
import { useLuckyDrawScreenStore } from './luckyDrawScreenStore'

const CARD_WIDTH = 200

/**
 * The extras are spread last; without an easing, Animated uses its own ease-in-out curve.
 */
const timing = (
  value: Animated.Value,
  toValue: number,
  duration: number,
  more: { delay?: number; easing?: (value: number) => number } = {},
) => Animated.timing(value, { toValue, duration, useNativeDriver: nativeDriver, ...more })

/** The card comes up, tumbles away, and leaves the prize behind. */
export const OperationLuckyDrawResultPage = () => {
  // Goes from false to true once and never back, so the card can't return after the prize has
  // come.
  const [turned, setTurned] = useState(false)
  return <View style={styles.page}>{turned ? <Prize /> : <TurningCard onEnd={() => setTurned(true)} />}</View>
}

/**
 * The effect runs once and so keeps the onEnd of the first render. That is enough, since the
 * parent only sets a state with it.
 */
const TurningCard = ({ onEnd }: { onEnd: () => void }) => {
  // Starts 800 below its place, to come in from beyond the lower edge; the page hides what
  // overflows. The initializer function makes the value once, not with each render.
  const [rise] = useState(() => new Animated.Value(800))
  const [leave] = useState(() => new Animated.Value(0))
  const [tumble] = useState(() => new Animated.Value(0))

  // biome-ignore lint/correctness/useExhaustiveDependencies: it turns once
  useEffect(() => {
    // The steps add up to 3350 ms: 500 of waiting, 500 of rising, 350 at rest, then 2000 in which
    // leave and tumble run side by side. At a leave of 0.5 the card is half as large, half
    // transparent and tilted by 25 degrees. Over the same time tumble takes it through 1800
    // degrees, five full turns, on a curve of its own.
    const turning = Animated.sequence([
      timing(rise, 0, 500, { delay: 500, easing: Easing.linear }),
      Animated.delay(350),
      Animated.parallel([
        timing(leave, 1, 2000),
        timing(tumble, 1, 2000, { easing: Easing.bezier(0.72, 0.23, 0.88, 0.39) }),
      ]),
    ])
    // A stopped animation also calls back, with finished false; the check keeps an unmount halfway
    // from counting as the end.
    turning.start(({ finished }) => finished && onEnd())
    return () => turning.stop()
  }, [])

  // Maps a value running from 0 to 1 onto two angles.
  const between = (from: string, to: string) => ({ inputRange: [0, 1], outputRange: [from, to] })
  return (
    <Animated.View
      style={{
        opacity: leave.interpolate({ inputRange: [0, 1], outputRange: [1, 0] }),
        transform: [
          { translateY: rise },
          { scale: leave.interpolate({ inputRange: [0, 1], outputRange: [1, 0] }) },
          { rotate: leave.interpolate(between('0deg', '50deg')) },
          { rotateX: tumble.interpolate(between('0deg', '1800deg')) },
        ],
      }}
    >
      <TarotCard width={CARD_WIDTH} />
    </Animated.View>
  )
}

const Prize = () => {
  // The field is optional, so each read below has a fallback: an empty name, the drawn gift box,
  // or the general guide text.
  const prize = useLuckyDrawScreenStore(state => state.prize)
  const { goBack } = useAppNavigation()
  const [scale] = useState(() => new Animated.Value(0))
  const [opacity] = useState(() => new Animated.Value(0))
  const [bob] = useState(() => new Animated.Value(0))
  const isStill = useReduceMotion()

  useEffect(() => {
    // The picture grows from 1000 to 1250 ms, while the texts and the button fade in from 1200 to
    // 1700 ms, so the prize is seen first.
    const coming = Animated.parallel([
      timing(scale, 1, 250, { delay: 1000 }),
      timing(opacity, 1, 500, { delay: 1200 }),
    ])
    coming.start()
    return () => coming.stop()
  }, [scale, opacity])

  useEffect(() => {
    // With reduced motion the picture still appears but doesn't bob. A change of the setting runs
    // the effect again, whose cleanup has then stopped a loop under way.
    if (isStill) return
    const linear = { easing: Easing.linear }
    // Ten units down and back, two seconds a round. The loop has no end of its own, so the cleanup
    // has to stop it.
    const bobbing = Animated.loop(
      Animated.sequence([timing(bob, 10, 1000, linear), timing(bob, 0, 1000, linear)]),
    )
    bobbing.start()
    return () => bobbing.stop()
  }, [bob, isStill])

  const confirm = () => {
    // Going back comes first, so that the credit history doesn't open on top of the finished draw.
    goBack()
    appNavigation.navigate('MypageCreditHistoryScreen')
  }

  return (
    <>
      <Animated.View style={[styles.texts, { opacity }]}>
        <H1 role="heading" style={styles.title}>
          축하드려요!
        </H1>
        <H2 style={styles.text}>{`${prize?.name ?? ''}에 당첨됐어요.`}</H2>
      </Animated.View>
      <Animated.View style={{ transform: [{ translateY: bob }, { scale }] }}>
        {prize?.imageUrl ? (
          <FastImageContainer source={{ uri: prize.imageUrl }} style={{ width: CARD_WIDTH }} />
        ) : (
          <GiftBoxPicture width={CARD_WIDTH} />
        )}
      </Animated.View>
      <Animated.View style={[styles.foot, { opacity }]}>
        <H2 style={styles.text}>
          {prize?.receiveGuideText ?? '경품 지급 내역은 [마이페이지 - 크레딧] 내역에서 확인할 수 있어요'}
        </H2>
        <RadiusButtonV3 color="PURPLE" text="확인" onPress={confirm} style={styles.button} />
      </Animated.View>
    </>
  )
}

const { grey } = themeColors()
const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: moderateScale(28),
    padding: moderateScale(20),
    backgroundColor: grey.white,
    overflow: 'hidden',
  },
  texts: { alignItems: 'center', gap: moderateScale(8) },
  title: { ...font.bold, fontSize: moderateScale(24) },
  text: { lineHeight: moderateScale(21), color: grey.main, textAlign: 'center' },
  foot: { alignItems: 'center', gap: moderateScale(24), width: '100%' },
  button: { width: '80%', minHeight: moderateScale(48) },
})

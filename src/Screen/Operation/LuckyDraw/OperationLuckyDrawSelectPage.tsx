/*
 * Lays out five cards in a fan and lets the member press one. Each card, like the guide lying over
 * them, calls the same drawPrize without saying which was pressed, so the choice has no bearing on
 * the prize. The store ignores further presses while a draw is under way, and its change of step
 * replaces this page with the result.
 */
import { useEffect, useState } from 'react'
import { Animated, Easing, Pressable, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native'
import { nativeDriver } from '@/Component/Motion/nativeDriver'
import { H1, H2 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'
import { PickGuide, TarotCard } from './drawnCards'
import { useLuckyDrawScreenStore } from './luckyDrawScreenStore'

/**
 * Negative degrees lean to the left: the fan runs from -36 over -18, 0 and 18 to 36.
 */
const turned = (degrees: number): ViewStyle => ({ transform: [{ rotate: `${degrees}deg` }] })

/** Around the middle card, which stands upright and gives them their place. */
const places: ViewStyle[] = [
  { position: 'absolute', left: -150, bottom: -70, ...turned(-36) },
  { position: 'absolute', left: -85, bottom: -20, ...turned(-18) },
  {},
  { position: 'absolute', right: -85, bottom: -20, ...turned(18) },
  { position: 'absolute', right: -130, bottom: -70, ...turned(36) },
]

/**
 * Gives an opacity that goes from 0 to 1 within a second, after the delay. The caller has to put
 * it on an Animated view; the value itself stays the same over renders.
 */
const useFadeIn = (delay = 0) => {
  const [opacity] = useState(() => new Animated.Value(0))
  useEffect(() => {
    const fading = Animated.timing(opacity, {
      toValue: 1,
      delay,
      duration: 1000,
      easing: Easing.linear,
      useNativeDriver: nativeDriver,
    })
    fading.start()
    return () => fading.stop()
  }, [opacity, delay])
  return opacity
}

export const OperationLuckyDrawSelectPage = () => {
  // Read without subscribing: the action stays the same, and this page shows nothing of the
  // store's state.
  const { drawPrize } = useLuckyDrawScreenStore.getState()
  const cardsOpacity = useFadeIn()
  // Starts half a second after the cards are fully there, at 1500 against 1000 ms, and is done at
  // 2500. The guide covers part of the fan, so it takes presses as well; it is kept from assistive
  // technology because the labelled cards offer the same.
  const guideOpacity = useFadeIn(1500)
  return (
    <View style={styles.page}>
      <View style={styles.title}>
        <H1 role="heading" style={styles.titleText}>
          행운의 카드를 선택해주세요
        </H1>
        <H2 style={styles.text}>톨바너 님의 행운의 픽은 과연?!</H2>
      </View>
      <View style={styles.cards}>
        <View>
          {places.map((place, card) => (
            <Animated.View
              // biome-ignore lint/suspicious/noArrayIndexKey: cards are told apart by their place alone
              key={card}
              style={[place, { opacity: cardsOpacity }]}
            >
              <TouchableOpacity
                accessibilityRole="button"
                accessibilityLabel={`카드 ${card + 1}`}
                activeOpacity={0.8}
                onPress={drawPrize}
              >
                <TarotCard width={moderateScale(120)} />
              </TouchableOpacity>
            </Animated.View>
          ))}
          <Animated.View style={[styles.guide, { opacity: guideOpacity }]}>
            <Pressable accessible={false} tabIndex={-1} onPress={drawPrize}>
              <PickGuide width={moderateScale(160)} />
            </Pressable>
          </Animated.View>
        </View>
      </View>
      <View style={styles.rest} />
    </View>
  )
}

const { grey } = themeColors()
/**
 * The heights share 4 + 7 + 7 = 18 parts. Title and cards both sit at the lower end of theirs, so
 * the middle card ends at 11/18 of the page, about 61 percent, and the outer cards, with their
 * negative bottom, reach into the empty rest.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: grey.white, overflow: 'hidden' },
  title: { flex: 4, alignItems: 'center', justifyContent: 'flex-end', gap: moderateScale(8) },
  titleText: { ...font.bold, fontSize: moderateScale(20) },
  text: { color: grey.mild },
  cards: { flex: 7, alignItems: 'center', justifyContent: 'flex-end' },
  guide: { position: 'absolute', right: -120, bottom: -120 },
  rest: { flex: 7 },
})

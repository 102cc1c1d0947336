/*
 * Draws grey shapes where cards or rows will appear, and lets them fade gently until the real ones
 * replace them. One opacity drives the whole group, so all shapes fade together while the text
 * above them stays steady. The animation belongs to the component: it starts after mounting, ends
 * on unmounting, and doesn't run at all when motion is to be reduced.
 */
import { useEffect, useState } from 'react'
import { Animated, Easing, StyleSheet, Text, View } from 'react-native'
import { nativeDriver } from '@/Component/Motion/nativeDriver'
import { useReduceMotion } from '@/Component/Motion/useReduceMotion'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'

interface Props {
  /** What a member reads meanwhile. */
  text?: string
  /** Rows of a list have two lines and no button. */
  shape?: 'CARD' | 'ROW'
}

/** Stands for the cards of a list that are on their way. */
export const CardOutlines = ({ text, shape = 'CARD' }: Props) => {
  const opacity = useBreath()
  return (
    <View role="progressbar" aria-label={text ?? '불러오는 중'} style={styles.list}>
      {text && <Text style={styles.text}>{text}</Text>}
      <Animated.View style={{ opacity }}>
        {(shape === 'CARD' ? [0, 1, 2] : [0, 1, 2, 3, 4, 5, 6, 7]).map(place => (
          <View key={place} style={[styles.card, place > 0 && styles.ruled]}>
            <View style={[styles.line, styles.short]} />
            <View style={[styles.line, shape === 'CARD' && styles.title]} />
            {shape === 'CARD' && (
              <>
                <View style={styles.option} />
                <View style={styles.option} />
                <View style={styles.button} />
              </>
            )}
          </View>
        ))}
      </Animated.View>
    </View>
  )
}

/** Up and down once in two seconds, so that nobody takes the outlines for the cards themselves. */
const useBreath = () => {
  // Made in the initializer, so every render shares one value; a new one each time would cut the
  // running animation off from the view.
  const [opacity] = useState(() => new Animated.Value(1))
  const isStill = useReduceMotion()
  // When reduced motion is switched on midway, the cleanup stops the loop and this returns early.
  // The outlines then stay at the opacity they had reached, somewhere between 0.5 and 1.
  useEffect(() => {
    if (isStill) return
    const to = (toValue: number) =>
      Animated.timing(opacity, {
        toValue,
        duration: 1_000,
        easing: Easing.inOut(Easing.quad),
        useNativeDriver: nativeDriver,
      })
    // Each round ends at 1, where the next one begins, so the loop repeats without a jump.
    const breath = Animated.loop(Animated.sequence([to(0.5), to(1)]))
    breath.start()
    // A loop has no end of its own and would run on after the cards have come.
    return () => breath.stop()
  }, [isStill, opacity])
  return opacity
}

const { grey } = themeColors()
const styles = StyleSheet.create({
  // Fills what the screen leaves, and never makes it scroll.
  list: {
    flexGrow: 1,
    flexBasis: 0,
    minHeight: moderateScale(240),
    alignSelf: 'stretch',
    marginVertical: moderateScale(-24),
    overflow: 'hidden',
  },
  text: {
    marginTop: moderateScale(20),
    ...font.regular,
    fontSize: moderateScale(14),
    color: grey.mild,
    textAlign: 'center',
  },
  card: { gap: moderateScale(10), paddingVertical: moderateScale(20) },
  ruled: { borderTopWidth: 1, borderTopColor: grey.inactive },
  line: { height: moderateScale(14), borderRadius: 4, backgroundColor: grey.inactive },
  short: { width: '28%' },
  title: { width: '76%', height: moderateScale(20), marginBottom: moderateScale(6) },
  option: {
    height: moderateScale(44),
    borderWidth: 1,
    borderColor: grey.disabled,
    borderRadius: moderateScale(23),
  },
  button: { height: moderateScale(40), borderRadius: 6, backgroundColor: grey.inactive },
})

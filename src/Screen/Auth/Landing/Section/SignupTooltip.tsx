/*
 * Draws a speech bubble that moves gently down and up, and holds still for people who ask for less
 * motion. One animated value drives the vertical shift, and an effect starts or stops the loop on
 * it.
 */
import { useEffect, useState } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { nativeDriver } from '@/Component/Motion/nativeDriver'
import { useReduceMotion } from '@/Component/Motion/useReduceMotion'
import { CreditSymbol } from '@/Component/Symbol'
import { H2 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'

const DEPTH = moderateScale(4)

/** Bobs above the first button and points at it. */
export const SignupTooltip = () => {
  // The initializer makes the value once; a new one at each render would cut the view off from the
  // running loop.
  const [offset] = useState(() => new Animated.Value(0))
  const isStill = useReduceMotion()

  useEffect(() => {
    // When the setting changes during a bob, the cleanup has already stopped the loop, and this
    // puts the bubble back at its resting place.
    if (isStill) return offset.setValue(0)
    const moveTo = (toValue: number) =>
      Animated.timing(offset, { toValue, duration: 500, useNativeDriver: nativeDriver })
    // Half a second down by DEPTH and half a second back, so one round takes a second and ends
    // where the next begins.
    const bobbing = Animated.loop(Animated.sequence([moveTo(DEPTH), moveTo(0)]))
    bobbing.start()
    return () => bobbing.stop()
  }, [offset, isStill])

  return (
    <Animated.View style={[styles.tooltip, { transform: [{ translateY: offset }] }]}>
      <View style={styles.bubble}>
        <H2 style={styles.text}>지금 가입하고 최대 </H2>
        <CreditSymbol size={moderateScale(16)} color={grey.white} />
        <H2 style={styles.text}> 1,600 받으세요</H2>
      </View>
      <View style={styles.triangle} />
    </Animated.View>
  )
}

const { grey, purple } = themeColors()
/**
 * The triangle is a box without content: its coloured top border between two transparent side
 * borders leaves a tip that points down, 12 wide and 7 high before scaling.
 */
const styles = StyleSheet.create({
  tooltip: { alignItems: 'center', marginBottom: moderateScale(8) },
  bubble: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: moderateScale(8),
    paddingHorizontal: moderateScale(14),
    borderRadius: 100,
    backgroundColor: purple.main,
  },
  text: { ...font.semibold, color: grey.white },
  triangle: {
    borderTopWidth: moderateScale(7),
    borderTopColor: purple.main,
    borderLeftWidth: moderateScale(6),
    borderLeftColor: 'transparent',
    borderRightWidth: moderateScale(6),
    borderRightColor: 'transparent',
  },
})

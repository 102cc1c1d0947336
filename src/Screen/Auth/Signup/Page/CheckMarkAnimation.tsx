/*
 * Plays a check mark once when it appears. One value runs evenly from 0 to 1, and the ring, the
 * disc and the tick each read their own stretch of it, so they stay in step without separate
 * timers. With reduced motion the run takes no time and only the end state is seen.
 */
import { useEffect, useState } from 'react'
import { Animated, Easing, StyleSheet, View } from 'react-native'
import { nativeDriver } from '@/Component/Motion/nativeDriver'
import { useReduceMotion } from '@/Component/Motion/useReduceMotion'
import { CheckSymbol } from '@/Component/Symbol'
import { themeColors } from '@/Component/Theme/theme'
import { deviceWidth } from '@/Helper/scale'

/**
 * A device 360 wide gives 216; from 400 on it stays at 240. The disc, ring and tick are all sized
 * from it.
 */
const SIZE = Math.min(deviceWidth * 0.6, 240)

/** A disc pops up, then the tick on it, while a ring runs outwards. */
export const CheckMarkAnimation = () => {
  // The initializer runs once, so the same animated value survives each render.
  const [time] = useState(() => new Animated.Value(0))
  const isStill = useReduceMotion()

  // With a duration of 0 the value jumps to 1: disc and tick stand at full size and the ring is
  // transparent. The cleanup stops a run on unmount, or before a new one starts because the motion
  // setting changed.
  useEffect(() => {
    const play = Animated.timing(time, {
      toValue: 1,
      duration: isStill ? 0 : 900,
      easing: Easing.linear,
      useNativeDriver: nativeDriver,
    })
    play.start()
    return () => play.stop()
  }, [time, isStill])

  // Clamping holds a part at its first and last size outside its stretch. The tick's stretch is
  // 0.25 to 0.65; without the clamp it would have a negative scale at time 0 and shrink back to
  // 0.65 by the end.
  const scaleOf = (inputRange: number[], outputRange: number[]) => ({
    transform: [{ scale: time.interpolate({ inputRange, outputRange, extrapolate: 'clamp' }) }],
  })
  // The ring waits until 0.25, which is 225 of the 900 ms. It starts at 0.6 of its size, exactly
  // the disc's diameter, so it seems to come out from behind the disc, and fades from 0.5 to 0 as
  // it grows.
  const ring = {
    ...scaleOf([0.25, 1], [0.6, 1]),
    opacity: time.interpolate({ inputRange: [0, 0.25, 1], outputRange: [0, 0.5, 0] }),
  }
  return (
    <View aria-hidden style={styles.room}>
      <Animated.View style={[styles.ring, ring]} />
      <Animated.View style={[styles.disc, scaleOf([0, 0.25, 0.4], [0, 1.08, 1])]}>
        <Animated.View style={scaleOf([0.25, 0.5, 0.65], [0, 1.15, 1])}>
          <CheckSymbol size={SIZE * 0.34} color={themeColors().grey.white} strokeWidth={2.6} />
        </Animated.View>
      </Animated.View>
    </View>
  )
}

const { purple } = themeColors()
/**
 * A radius of SIZE is more than half of either shape, so both become full circles.
 */
const round = { borderRadius: SIZE, alignItems: 'center', justifyContent: 'center' } as const
const styles = StyleSheet.create({
  room: { alignItems: 'center', justifyContent: 'center', width: SIZE, height: SIZE },
  ring: { ...round, position: 'absolute', width: SIZE, height: SIZE, backgroundColor: purple.light },
  disc: { ...round, width: SIZE * 0.6, height: SIZE * 0.6, backgroundColor: purple.main },
})

/*
 * Slides a full-width bar in from the left as the tour's step changes. The step from the store
 * becomes a share of the way, and the share a horizontal shift that is animated.
 */
import { useEffect, useState } from 'react'
import { Animated, Easing, StyleSheet, View } from 'react-native'
import { nativeDriver } from '@/Component/Motion/nativeDriver'
import { useReduceMotion } from '@/Component/Motion/useReduceMotion'
import { themeColors } from '@/Component/Theme/theme'
import { useWindowWidth } from '@/Device/windowSize'
import { allGuideSteps, useGuideState } from './guideStore'

/** How much of the tour is behind the member; the first and the last page don't count. */
export const GuideProgressBar = () => {
  const step = useGuideState(state => state.step)
  const isStill = useReduceMotion()
  const width = useWindowWidth()
  const [shift] = useState(() => new Animated.Value(-width))
  // There are 11 steps, so the divisor is 9: `RESEARCH_PAYMENT` at index 3 gives 1/3, and on a
  // width of 400 the bar rests at -267. `PARTNER` gives 1, a shift of 0.
  const share = allGuideSteps.indexOf(step) / (allGuideSteps.length - 2)

  useEffect(() => {
    Animated.timing(shift, {
      toValue: Math.floor((share - 1) * width),
      duration: isStill ? 0 : 500,
      easing: Easing.bezier(0.93, 0.02, 0.41, 0.82),
      useNativeDriver: nativeDriver,
    }).start()
  }, [shift, share, width, isStill])

  // This return has to stay below the hooks, which must run on each render.
  if (step === 'FIRST' || step === 'LAST') return null
  return (
    <View style={styles.track}>
      <Animated.View style={[styles.bar, { transform: [{ translateX: shift }] }]} />
    </View>
  )
}

const styles = StyleSheet.create({
  track: { width: '100%', height: 3, overflow: 'hidden' },
  bar: { width: '100%', height: 3, borderRadius: 2, backgroundColor: themeColors().purple.main },
})

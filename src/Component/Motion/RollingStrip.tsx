/*
 * Slides two equal rows to the left by the width of one, then starts over. At that moment the
 * second row stands just where the first one began, so the jump back can't be seen.
 */
import { useEffect, useState } from 'react'
import { Animated, Easing, View } from 'react-native'
import { type RollingStripProps, rollingStyles as styles, TIME_PER_CELL } from './rolling'
import { useReduceMotion } from './useReduceMotion'

/** Cells that roll by to the left without end: they stand there twice, so nobody sees them begin anew. */
export const RollingStrip = ({ cells, cellWidth, rolling = true, style }: RollingStripProps) => {
  const [offset] = useState(() => new Animated.Value(0))
  const isStill = useReduceMotion() || !rolling
  const count = cells.length

  // Five cells of 80 move from 0 to -400 in 6,000 ms. Without cells there would be neither
  // distance nor duration to loop over.
  useEffect(() => {
    if (isStill || count === 0) return
    const roll = Animated.loop(
      Animated.timing(offset, {
        toValue: -count * cellWidth,
        duration: count * TIME_PER_CELL,
        easing: Easing.linear,
        useNativeDriver: true,
      }),
    )
    roll.start()
    // A changed count or width ends the old loop before the next one starts on the same offset.
    return () => roll.stop()
  }, [offset, isStill, count, cellWidth])

  // A window wider than one row would show the empty space behind the second row towards the end
  // of a round.
  return (
    <View aria-hidden style={[styles.window, { maxWidth: count * cellWidth }, style]}>
      <Animated.View style={[styles.strip, { transform: [{ translateX: offset }] }]}>
        <View style={styles.strip}>{cells}</View>
        <View style={styles.strip}>{cells}</View>
      </Animated.View>
    </View>
  )
}

/*
 * Rolls two equal rows by the width of one, as a looping animation on the DOM element, which needs
 * no render per frame.
 */
import { useEffect, useRef } from 'react'
import { View } from 'react-native'
import { type RollingStripProps, rollingStyles as styles, TIME_PER_CELL } from './rolling'
import { useReduceMotion } from './useReduceMotion'

/** The browser moves the strip by itself, beside the app's own code. */
export const RollingStrip = ({ cells, cellWidth, rolling = true, style }: RollingStripProps) => {
  // A plain div, since animate belongs to the DOM element.
  const strip = useRef<HTMLDivElement>(null)
  const isStill = useReduceMotion() || !rolling
  const count = cells.length

  useEffect(() => {
    if (isStill || count === 0) return
    // Four cells of 100 go from 0 to -400px in 4,800 ms. No easing is given, as animate runs
    // linearly by default.
    const roll = strip.current?.animate(
      { transform: ['translateX(0)', `translateX(${-count * cellWidth}px)`] },
      { duration: count * TIME_PER_CELL, iterations: Infinity },
    )
    // Cancelling also takes the shift away, so a strip that is told to stand still shows its first
    // cell again.
    return () => roll?.cancel()
  }, [isStill, count, cellWidth])

  return (
    <View aria-hidden style={[styles.window, { maxWidth: count * cellWidth }, style]}>
      <div ref={strip} style={{ display: 'flex', flexShrink: 0 }}>
        <View style={styles.strip}>{cells}</View>
        <View style={styles.strip}>{cells}</View>
      </div>
    </View>
  )
}

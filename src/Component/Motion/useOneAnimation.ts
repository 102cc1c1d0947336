import { useEffect, useRef } from 'react'
import type { Animated } from 'react-native'

/** Plays one animation at a time: others are ignored meanwhile. `onEnd` runs only when it was played to its end. */
export const useOneAnimation = () => {
  const running = useRef<Animated.CompositeAnimation>(undefined)
  useEffect(() => () => running.current?.stop(), [])

  return (animation: Animated.CompositeAnimation, onEnd?: () => void) => {
    if (running.current) return
    running.current = animation
    animation.start(({ finished }) => {
      running.current = undefined
      if (finished) onEnd?.()
    })
  }
}

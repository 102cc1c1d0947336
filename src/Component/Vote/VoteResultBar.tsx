/*
 * Draws a bar as wide as its share of the box and moves it by its own measured width. Layout
 * reports that width, `slideIn` puts the bar just left of its place, and the offset runs back to
 * 0; with reduced motion it stands there at once.
 */
import { useRef, useState } from 'react'
import { Animated, Easing } from 'react-native'
import { useReduceMotion } from '@/Component/Motion/useReduceMotion'
import { barMotion } from './barMotion'

interface Props {
  /** A percentage of the box that it lies in. */
  ratio: number
  color: string
}

/** Slides in from the left edge each time it is laid out. */
export const VoteResultBar = ({ ratio, color }: Props) => {
  const isStill = useReduceMotion()
  // Keeps the bar far to the left until its width is known; from 0 it would show in place before
  // sliding.
  const [offset] = useState(() => new Animated.Value(-1000))
  const width = useRef<number>(undefined)

  const slideIn = (newWidth: number) => {
    // A layout that leaves the width alone doesn't start the slide again.
    if (width.current === newWidth) return
    width.current = newWidth
    offset.setValue(isStill ? 0 : -newWidth)
    if (isStill) return
    Animated.timing(offset, {
      toValue: 0,
      duration: barMotion.duration,
      easing: Easing.bezier(...barMotion.bezier),
      useNativeDriver: true,
    }).start()
  }

  return (
    <Animated.View
      onLayout={event => slideIn(event.nativeEvent.layout.width)}
      style={{
        position: 'absolute',
        top: 0,
        bottom: 0,
        left: 0,
        width: `${ratio}%`,
        backgroundColor: color,
        transform: [{ translateX: offset }],
      }}
    />
  )
}

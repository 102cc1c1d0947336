import { useEffect, useState } from 'react'
import { Easing } from 'react-native'
import { useReduceMotion } from '@/Component/Motion/useReduceMotion'
import { barMotion } from './barMotion'

const ease = Easing.bezier(...barMotion.bezier)

/** The number on its way up from 0, in step with its bar; the number itself when it didn't count at first. */
export const useCounting = (number: number, countsAtFirst: boolean) => {
  const isStill = useReduceMotion()
  const [counts] = useState(countsAtFirst && !isStill)
  const [way, setWay] = useState(counts ? 0 : 1)

  useEffect(() => {
    if (!counts) return
    let frame = requestAnimationFrame(start => {
      const step = (time: number) => {
        const passed = Math.min((time - start) / barMotion.duration, 1)
        setWay(ease(passed))
        if (passed < 1) frame = requestAnimationFrame(step)
      }
      step(start)
    })
    return () => cancelAnimationFrame(frame)
  }, [counts])

  return Math.round(number * way)
}

import { useLayoutEffect, useRef } from 'react'
import { useReduceMotion } from '@/Component/Motion/useReduceMotion'
import { barMotion } from './barMotion'

interface Props {
  /** A percentage of the box that it lies in. */
  ratio: number
  color: string
}

/** Slides in from the left edge, by the browser's own hand: a list full of results scrolls on undisturbed. */
export const VoteResultBar = ({ ratio, color }: Props) => {
  const isStill = useReduceMotion()
  const bar = useRef<HTMLDivElement>(null)

  // biome-ignore lint/correctness/useExhaustiveDependencies: another width slides in anew
  useLayoutEffect(() => {
    if (isStill) return
    const motion = bar.current?.animate([{ transform: 'translateX(-100%)' }, { transform: 'none' }], {
      duration: barMotion.duration,
      easing: `cubic-bezier(${barMotion.bezier})`,
    })
    return () => motion?.cancel()
  }, [ratio, isStill])

  return (
    <div
      ref={bar}
      style={{ position: 'absolute', inset: '0 auto 0 0', width: `${ratio}%`, backgroundColor: color }}
    />
  )
}

import { useRef } from 'react'

const PATIENCE = 300

/** Called for every touch; two that follow each other quickly run the action. */
export const useDoubleTouch = (action: () => void) => {
  const waiting = useRef<ReturnType<typeof setTimeout>>(undefined)

  return () => {
    const isSecond = waiting.current !== undefined
    clearTimeout(waiting.current)
    waiting.current = isSecond
      ? undefined
      : setTimeout(() => {
          waiting.current = undefined
        }, PATIENCE)
    if (isSecond) action()
  }
}

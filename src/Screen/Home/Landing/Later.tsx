import { type ReactNode, startTransition, useEffect, useState } from 'react'

/** Not every browser can tell when it has time. */
const request = (action: () => void) =>
  typeof requestIdleCallback === 'undefined'
    ? setTimeout(action)
    : requestIdleCallback(action, { timeout: 500 })

const waiting = new Set<() => void>()

const letNextCome = () => {
  const [next] = waiting
  if (!next) return
  waiting.delete(next)
  next()
  if (waiting.size > 0) request(letNextCome)
}

/**
 * True once the first view stands and there is time for the rest. Those who wait get their turn one after another, so that
 * a press never waits for the whole page.
 */
export const useLater = () => {
  const [isLater, setLater] = useState(false)
  useEffect(() => {
    const come = () => startTransition(() => setLater(true))
    waiting.add(come)
    if (waiting.size === 1) request(letNextCome)
    return () => {
      waiting.delete(come)
    }
  }, [])
  return isLater
}

/** Around a part of the page that isn't on the first view. */
export const Later = ({ children }: { children: ReactNode }) => useLater() && children

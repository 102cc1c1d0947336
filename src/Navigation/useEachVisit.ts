import { useEffect, useEffectEvent } from 'react'
import { useIsOnTop } from './useIsOnTop'

/** Does it when the screen opens, and again each time the member comes back to it. */
export const useEachVisit = (visit: () => void) => {
  const isOnTop = useIsOnTop()
  const begin = useEffectEvent(visit)
  useEffect(() => {
    if (isOnTop) begin()
  }, [isOnTop])
}

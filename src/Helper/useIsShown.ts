import { useEffect, useRef } from 'react'

/**
 * For what a component does after a wait, such as closing the modal around it: `if (isShown()) close()`.
 * Once it has left, another may stand in its place.
 */
export const useIsShown = () => {
  const shown = useRef(false)
  useEffect(() => {
    shown.current = true
    return () => {
      shown.current = false
    }
  }, [])
  return () => shown.current
}

import { useEffect, useState } from 'react'
import { AppState } from 'react-native'

/**
 * What `read` finds by the clock, such as today's date: it changes while the page stands, or while the app sleeps in the
 * background. `read` stands outside the component.
 */
export const useClockReading = <Found extends string | number>(read: () => Found, every: number) => {
  const [found, setFound] = useState(read)
  useEffect(() => {
    const look = () => setFound(read())
    const looking = setInterval(look, every)
    const following = AppState.addEventListener('change', look)
    return () => {
      clearInterval(looking)
      following.remove()
    }
  }, [read, every])
  return found
}

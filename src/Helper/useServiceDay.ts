import { useEffect, useState } from 'react'
import { AppState } from 'react-native'
import { getUnifiedDateString } from '@/Helper/serviceDay'

const MINUTE = 60_000

/** Today's service day: it changes while the page stands, or while the app sleeps in the background. */
export const useServiceDay = () => {
  const [day, setDay] = useState(() => getUnifiedDateString())
  useEffect(() => {
    const look = () => setDay(getUnifiedDateString())
    const looking = setInterval(look, MINUTE)
    const following = AppState.addEventListener('change', look)
    return () => {
      clearInterval(looking)
      following.remove()
    }
  }, [])
  return day
}

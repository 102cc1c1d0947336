import { useEffect, useState } from 'react'
import { AppState } from 'react-native'
import { now } from '@/Helper/clock'

const SECOND = 1_000

const getMinuteOfDay = () => now().getHours() * 60 + now().getMinutes()

/** Now, in minutes after midnight: it goes on while the page stands, and while the app sleeps in the background. */
export const useMinuteOfDay = () => {
  const [minute, setMinute] = useState(getMinuteOfDay)
  useEffect(() => {
    const look = () => setMinute(getMinuteOfDay())
    const looking = setInterval(look, SECOND)
    const following = AppState.addEventListener('change', look)
    return () => {
      clearInterval(looking)
      following.remove()
    }
  }, [])
  return minute
}

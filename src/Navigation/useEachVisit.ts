import { useEffect, useEffectEvent } from 'react'
import { AppState } from 'react-native'
import { useIsOnTop } from './useIsOnTop'

interface Options {
  /** Also when the member comes back to the whole app, with this screen in front. */
  withApp?: boolean
  /** A reason to do it again, whenever it changes. */
  occasion?: string | false
}

/** Does it when the screen opens, and again each time the member comes back, `cameWithApp` if to the whole app. */
export const useEachVisit = (
  visit: (cameWithApp: boolean) => void,
  { withApp = false, occasion }: Options = {},
) => {
  const isOnTop = useIsOnTop()
  const begin = useEffectEvent(visit)
  // biome-ignore lint/correctness/useExhaustiveDependencies: the occasion counts by changing
  useEffect(() => {
    if (!isOnTop) return
    begin(false)
    if (!withApp) return
    const following = AppState.addEventListener('change', state => state === 'active' && begin(true))
    return () => following.remove()
  }, [isOnTop, withApp, occasion])
}

import { NavigationContext } from '@react-navigation/native'
import { useContext, useSyncExternalStore } from 'react'

/** Whether the screen around a component has the member's eye. What stands outside any screen always has it. */
export const useIsOnTop = () => {
  const screen = useContext(NavigationContext)
  const follow = (listener: () => void) => {
    const ends = [screen?.addListener('focus', listener), screen?.addListener('blur', listener)]
    return () => {
      for (const end of ends) end?.()
    }
  }
  const look = useIsStillOnTop()
  return useSyncExternalStore(follow, look, look)
}

/** For what opens after a wait: `if (isStillOnTop()) open()`. The member may have gone elsewhere by then. */
export const useIsStillOnTop = () => {
  const screen = useContext(NavigationContext)
  return () => screen?.isFocused() ?? true
}

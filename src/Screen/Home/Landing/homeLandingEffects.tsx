import { NavigationContext } from '@react-navigation/native'
import { useContext, useEffect } from 'react'
import { useBackKey } from '@/Navigation/useBackKey'
import { useIsOnTop } from '@/Navigation/useIsOnTop'
import { useHomeLandingStore } from './HomeLandingScreenProvider'
import { runHomeModalChain } from './homeModalChain'

/** The back key never leaves the app from the home tab without asking. */
export const HomeLandingUseEffectBackButton = () => {
  const store = useHomeLandingStore()
  useBackKey(() => {
    store.getState().showModal({ modalType: 'CONFIRM_EXIT' })
    return true
  })
  return null
}

/** Lets the page stand for a moment before anything comes over it. */
const CALM = 1_000

/** Every time the home tab comes on show, what is due opens over it. */
export const HomeLandingUseEffectShowModal = () => {
  const isOnTop = useIsOnTop()
  const screen = useContext(NavigationContext)
  useEffect(() => {
    if (!isOnTop) return
    // The member may have moved on before this page hears of it.
    const isFocused = () => screen?.isFocused() ?? true
    const waiting = setTimeout(() => runHomeModalChain(isFocused), CALM)
    return () => clearTimeout(waiting)
  }, [isOnTop, screen])
  return null
}

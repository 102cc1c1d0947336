import { NavigationContext } from '@react-navigation/native'
import { useContext, useEffect } from 'react'
import { AppState } from 'react-native'
import { useServiceDay } from '@/Helper/useServiceDay'
import { useBackKey } from '@/Navigation/useBackKey'
import { useIsOnTop } from '@/Navigation/useIsOnTop'
import { isRoutineDone } from '@/Store/dailyContentState'
import { useOperationStore } from '@/Store/operationStore'
import { useReading } from '@/Store/useReading'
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
  const store = useHomeLandingStore()
  useEffect(() => {
    if (!isOnTop) return
    // The member may have moved on before this page hears of it, or may be asked something by the page itself.
    const isFree = () => (screen?.isFocused() ?? true) && !store.getState().modalVisible
    const waiting = setTimeout(() => runHomeModalChain(isFree), CALM)
    return () => clearTimeout(waiting)
  }, [isOnTop, screen, store])
  return null
}

/**
 * A routine that was changed to what is done already is a finished day, too, and the record of one may have failed. So it
 * is tried again when the day becomes complete, and each time the home tab comes to the front.
 */
export const HomeLandingUseEffectRecordDay = () => {
  const isOnTop = useIsOnTop()
  const day = useServiceDay()
  const finishedDay = useReading(isRoutineDone) && day
  useEffect(() => {
    if (!isOnTop || !finishedDay) return
    const record = () => {
      useOperationStore.getState().checkDailyAccomplishmentAchieved()
    }
    record()
    const following = AppState.addEventListener('change', state => state === 'active' && record())
    return () => following.remove()
  }, [isOnTop, finishedDay])
  return null
}

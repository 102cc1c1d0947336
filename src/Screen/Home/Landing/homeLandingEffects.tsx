import { useEffect, useEffectEvent } from 'react'
import { useServiceDay } from '@/Helper/useServiceDay'
import { useBackKey } from '@/Navigation/useBackKey'
import { useEachVisit } from '@/Navigation/useEachVisit'
import { useIsOnTop } from '@/Navigation/useIsOnTop'
import { isRoutineDone } from '@/Store/dailyContentState'
import { useOperationStore } from '@/Store/operationStore'
import { useReading } from '@/Store/useReading'
import { useHomeLandingStore } from './HomeLandingScreenProvider'
import { runHomeModalChain } from './homeModalChain'
import { useIsFree } from './useIsFree'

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
  // The member may have moved on before this page hears of it, or may be asked something by the page itself.
  const isFree = useIsFree()
  const open = useEffectEvent(() => runHomeModalChain(isFree))
  useEffect(() => {
    if (!isOnTop) return
    const waiting = setTimeout(() => open(), CALM)
    return () => clearTimeout(waiting)
  }, [isOnTop])
  return null
}

/**
 * A routine that was changed to what is done already is a finished day, too, and the record of one may have failed. So it
 * is tried again when the day becomes complete, and each time the home tab comes to the front.
 */
export const HomeLandingUseEffectRecordDay = () => {
  const day = useServiceDay()
  const finishedDay = useReading(isRoutineDone) && day
  const record = () => {
    useOperationStore.getState().checkDailyAccomplishmentAchieved()
  }
  useEachVisit(record, { withApp: true, occasion: finishedDay })
  return null
}

/** Credit that others sent, an inspection that has ended: the page may stand open for days. */
export const HomeLandingUseEffectRefreshNews = () => {
  useEachVisit(() => useOperationStore.getState().refreshNews(), { withApp: true })
  return null
}

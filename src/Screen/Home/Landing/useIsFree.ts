import { useIsStillOnTop } from '@/Navigation/useIsOnTop'
import { useHomeLandingStore } from './HomeLandingScreenProvider'

/** For what opens after a wait: whether the home tab is still on show, with nothing of its own over it. */
export const useIsFree = () => {
  const isStillOnTop = useIsStillOnTop()
  const store = useHomeLandingStore()
  return () => isStillOnTop() && !store.getState().modalVisible
}

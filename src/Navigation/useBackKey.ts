import { useContext, useEffect, useEffectEvent } from 'react'
import { backKey } from '@/Device/backKey'
import { navigationRef, ScreenKeyContext } from './navigation'

/** The phone's back key while this screen is the one on top. True keeps the usual step back from happening. */
export const useBackKey = (onPress: () => boolean) => {
  const screenKey = useContext(ScreenKeyContext)
  const press = useEffectEvent(onPress)
  useEffect(
    () => backKey.onPress(() => navigationRef.getCurrentRoute()?.key === screenKey && press()),
    [screenKey],
  )
}

import { NavigationContext } from '@react-navigation/native'
import { useContext, useEffect, useEffectEvent } from 'react'
import { backKey } from '@/Device/backKey'

/** The phone's back key while this screen is the one on show. True keeps the usual step back from happening. */
export const useBackKey = (onPress: () => boolean) => {
  const screen = useContext(NavigationContext)
  const press = useEffectEvent(onPress)
  useEffect(() => backKey.onPress(() => Boolean(screen?.isFocused()) && press()), [screen])
}

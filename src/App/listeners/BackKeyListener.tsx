import { useEffect } from 'react'
import { backKey } from '@/Device/backKey'
import { appNavigation } from '@/Navigation/navigation'

/** Stands before the screens: whatever they do with the back key comes first. */
export const BackKeyListener = () => {
  useEffect(
    () =>
      backKey.onPress(() => {
        if (!appNavigation.canGoBack()) return false
        appNavigation.goBack()
        return true
      }),
    [],
  )
  return null
}

import { useEffect, useState } from 'react'
import { useAppNavigation } from '@/Navigation/navigation'

/**
 * For the screens that the start shows alone. Anybody can make a link that puts one on other screens: it goes back at
 * once.
 */
export const useStandsAlone = () => {
  const navigation = useAppNavigation()
  const [isAlone] = useState(() => !navigation.canGoBack())
  // biome-ignore lint/correctness/useExhaustiveDependencies: what lies below counts when it opens
  useEffect(() => {
    if (!isAlone) navigation.goBack()
  }, [])
  return isAlone
}

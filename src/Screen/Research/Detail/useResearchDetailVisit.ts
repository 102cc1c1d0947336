import type { FlashListRef } from '@shopify/flash-list'
import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react'
import type { ResearchCommentEntry } from '@/Model/research'
import type { ScreenProps } from '@/Navigation/routes'
import { useIsOnTop } from '@/Navigation/useIsOnTop'
import { useResearchDetailScreenStore } from '@/Store/Research/researchDetailScreenStore'

/** How long a visit is before it counts as a view, in milliseconds. */
const VIEW_TIME = 2_000

/** Brings the project each time the screen comes into view, counts the visit and tidies up at its end. */
export const useResearchDetailVisit = ({ key, params }: ScreenProps<'ResearchDetailScreen'>['route']) => {
  const isOnTop = useIsOnTop()
  const list = useRef<FlashListRef<ResearchCommentEntry>>(null)
  const [isView, setIsView] = useState(false)
  const isLoaded = useResearchDetailScreenStore(
    ({ opening, researchDetail }) => opening?.screenKey === key && researchDetail._id !== '',
  )

  const load = () => {
    const { flatListRef, setScreenInfo } = useResearchDetailScreenStore.getState()
    flatListRef.current = { scrollToEnd: () => list.current?.scrollToEnd({ animated: true }) }
    setScreenInfo(params, key)
  }
  const onFocus = useEffectEvent(load)

  // Before anything is painted: the stores may still hold the project of another screen.
  useLayoutEffect(() => {
    if (isOnTop) onFocus()
  }, [isOnTop])

  useEffect(() => {
    const timer = setTimeout(() => setIsView(true), VIEW_TIME)
    return () => clearTimeout(timer)
  }, [])
  useEffect(() => {
    if (isView && isLoaded) useResearchDetailScreenStore.getState().viewResearch()
  }, [isView, isLoaded])

  useEffect(() => () => useResearchDetailScreenStore.getState().clearStates(key), [key])

  return { list, load }
}

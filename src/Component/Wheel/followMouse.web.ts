import type { RefObject } from 'react'
import type { ScrollView } from 'react-native'
import { onMousePull } from '@/Device/mousePull'

/** The mouse pulls the list as a finger does, and holds it meanwhile. */
export const followMouse = (list: ScrollView | null, isHeld: RefObject<boolean>) => {
  const element: HTMLElement = list?.getScrollableNode()
  let start = 0
  return onMousePull(element, {
    direction: 'upright',
    begin: () => {
      start = element.scrollTop
      isHeld.current = true
      return true
    },
    move: way => {
      element.scrollTop = start - way
    },
    end: () => {
      isHeld.current = false
    },
  })
}

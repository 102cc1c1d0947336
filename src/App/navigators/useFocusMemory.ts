import { useEffect, useRef } from 'react'
import { focusPlace } from '@/Device/focusPlace'

const isInSight = (element: Element) => getComputedStyle(element).visibility !== 'hidden'

/** An element and what stands around it, from the inside out. */
const listPlaces = (element: HTMLElement, layer: HTMLElement) => {
  const places: HTMLElement[] = []
  for (let place = element; place !== layer && place.parentElement; place = place.parentElement)
    places.push(place)
  return places
}

/**
 * Whoever comes back to a layer by keyboard goes on where they left it. Where that is gone, such as a deleted vote, they go
 * on beside it. A text field isn't given the focus back: it would open a phone's keyboard.
 */
export const useFocusMemory = (shown: boolean) => {
  const layer = useRef<HTMLDivElement>(null)
  const places = useRef<HTMLElement[]>([])

  useEffect(() => {
    const element = layer.current
    const remember = ({ target }: FocusEvent) => {
      if (!element || !(target instanceof HTMLElement) || target.matches('input, textarea')) return
      places.current = listPlaces(target, element)
    }
    element?.addEventListener('focusin', remember)
    return () => element?.removeEventListener('focusin', remember)
  }, [])

  useEffect(() => {
    const { activeElement } = document
    const isTaken = activeElement && activeElement !== document.body && isInSight(activeElement)
    // A frame that nobody sees any more would go on hearing every key.
    if (!isTaken && activeElement instanceof HTMLIFrameElement) activeElement.blur()
    if (!shown || isTaken) return
    const place = places.current.find(each => each.isConnected && isInSight(each))
    if (place) focusPlace(place)
  }, [shown])

  return layer
}

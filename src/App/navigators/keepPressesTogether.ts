import { getUppermostWindow } from '@/Device/uppermostWindow'

/** What a press falls on: a modal window, or a screen. */
const surfaceOf = (target: EventTarget | null) =>
  target instanceof Element ? target.closest('[aria-modal=true], [data-layer]') : null

/** Beside a modal window that still slides in, what lies below can be touched. The phone's own windows lie above it. */
const isBelowWindow = (target: EventTarget | null) => {
  const uppermost = getUppermostWindow()
  if (!uppermost || !(target instanceof Element) || uppermost.contains(target)) return false
  return target.closest('#root, [aria-modal=true]') !== null
}

/**
 * Screens and modals change at once in the browser: the second half of a double press would fall on what nobody has seen
 * yet, and a press beside a sheet on its way up on what the member has already left.
 */
export const keepPressesTogether = () => {
  let pressed: Element | null = null
  const follow = (event: MouseEvent) => {
    const surface = surfaceOf(event.target)
    const isSecondHalf = event.detail > 1 && surface !== pressed
    if (event.detail <= 1) pressed = surface
    if (!isSecondHalf && !isBelowWindow(event.target)) return
    event.stopPropagation()
    event.preventDefault()
  }
  document.addEventListener('click', follow, true)
  return () => document.removeEventListener('click', follow, true)
}

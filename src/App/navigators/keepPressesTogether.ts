/** What a press falls on: a modal window, or a screen. */
const surfaceOf = (target: EventTarget | null) =>
  target instanceof Element ? target.closest('[aria-modal=true], [data-layer]') : null

/**
 * Screens and modals change at once in the browser: the second half of a double press would fall on what nobody has seen
 * yet.
 */
export const keepPressesTogether = () => {
  let pressed: Element | null = null
  const follow = (event: MouseEvent) => {
    const surface = surfaceOf(event.target)
    if (event.detail <= 1) pressed = surface
    else if (surface !== pressed) event.stopPropagation()
  }
  document.addEventListener('click', follow, true)
  return () => document.removeEventListener('click', follow, true)
}

import { findScroller, getUppermost } from './findScroller'

/**
 * In a wide window the page's own ground lies beside the app's column. A press that begins and ends on two sides of the
 * column's edge clicks that ground, too, so its place is looked at.
 */
const isBeside = ({ target, clientX, clientY }: MouseEvent) =>
  target === document.documentElement && document.elementFromPoint(clientX, clientY) === target

const getGround = () => getUppermost()?.querySelector<HTMLElement>('[data-testid=ground]')

/** A whole press: after a drag over texts, what can be pressed takes no click alone. */
const press = (place: HTMLElement) => {
  for (const type of ['mousedown', 'mouseup', 'click'])
    place.dispatchEvent(new MouseEvent(type, { bubbles: true, cancelable: true }))
}

/** Beside the column the wheel moves what is in sight, and a press closes what a press beside a sheet closes. */
export const reachFromBeside = () => {
  let pressed: HTMLElement | null | undefined

  const scroll = (event: WheelEvent) => {
    // With this key the browser enlarges the page.
    if (!event.ctrlKey && isBeside(event)) findScroller()?.scrollBy({ top: event.deltaY })
  }
  const begin = (event: MouseEvent) => {
    pressed = isBeside(event) ? getGround() : undefined
  }
  const end = (event: MouseEvent) => {
    if (pressed && isBeside(event) && pressed === getGround()) press(pressed)
  }

  const ended = new AbortController()
  const { signal } = ended
  document.addEventListener('wheel', scroll, { signal, passive: true })
  document.addEventListener('mousedown', begin, { signal })
  // The second half of a double press has been taken away by now: `keepPressesTogether`.
  document.addEventListener('click', end, { signal })
  return () => ended.abort()
}

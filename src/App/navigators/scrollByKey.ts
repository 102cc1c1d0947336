// It hears the space bar first, and presses tabs and the like by it.
import '@/Device/keyboard'
import { findScroller, getSurface, scrolls } from './findScroller'
import { glideBy } from './glideBy'

const scrollingKeys = /^( |Arrow.+|Page.+|Home|End)$/

/** As far as browsers go by each key. Sideways nothing moves. */
const getWay = ({ key, shiftKey }: KeyboardEvent, { clientHeight, scrollHeight }: Element) => {
  const page = clientHeight * 0.875
  const ways: Record<string, number> = {
    ArrowUp: -40,
    ArrowDown: 40,
    PageUp: -page,
    PageDown: page,
    ' ': shiftKey ? -page : page,
    Home: -scrollHeight,
    End: scrollHeight,
  }
  return ways[key] ?? 0
}

/** Fields use all of these keys. */
const usesKey = (focused: Element | null, key: string) =>
  focused?.matches(`input, select, textarea, [contenteditable]${key === ' ' ? ', button' : ''}`)

const isWithinReach = (place: Element | null) =>
  place !== null && getSurface()?.contains(place) && getComputedStyle(place).visibility !== 'hidden'

const isInScroller = (place: Element | null): boolean =>
  place !== null && (scrolls(place) || isInScroller(place.parentElement))

/**
 * A browser scrolls what lies around the focus, and without one what lies around the last press, even where nobody sees it.
 * When that is nothing in sight, its keys move what the wheel would.
 */
export const scrollByKey = () => {
  let pressed: Element | null = null
  const rememberPress = ({ target }: MouseEvent) => {
    pressed = target as Element
  }
  const follow = (event: KeyboardEvent) => {
    const { key, shiftKey } = event
    const isTaken = event.defaultPrevented || event.ctrlKey || event.altKey || event.metaKey
    if (isTaken || !scrollingKeys.test(key) || (shiftKey && key !== ' ')) return
    const { activeElement } = document
    if (usesKey(activeElement, key)) return
    const place = [activeElement, pressed].find(isWithinReach)
    if (place && (/Left|Right/.test(key) || isInScroller(place))) return
    event.preventDefault()
    const scroller = findScroller()
    if (scroller) glideBy(scroller, getWay(event, scroller))
  }

  const ended = new AbortController()
  const { signal } = ended
  document.addEventListener('mousedown', rememberPress, { signal, capture: true })
  window.addEventListener('keydown', follow, { signal })
  return () => ended.abort()
}

/** Pixels from which on a press is a pull. */
const SHORTEST_PULL = 6

interface Pull {
  direction: 'sideways' | 'upright'
  /** Whether anything can be pulled from where the mouse has been pressed. */
  begin: (press: MouseEvent) => boolean
  /** How far the mouse has come; for a pull in the other direction it isn't called. */
  move: (way: number) => void
  end: () => void
}

/** What stands below the mouse when it lets go isn't pressed by that: the click follows at once. */
const swallowClick = () => {
  const swallow = (event: MouseEvent) => {
    event.stopPropagation()
    event.preventDefault()
  }
  document.addEventListener('click', swallow, true)
  setTimeout(() => document.removeEventListener('click', swallow, true))
}

/** Firefox scrolls towards a mouse that could be selecting text, even when `selectstart` is prevented. */
const letSelect = (isAllowed: boolean) => {
  document.documentElement.style.userSelect = isAllowed ? '' : 'none'
}

/** Browser only: the mouse pulls as a finger does. Meanwhile no text is selected, and no picture dragged away. */
export const onMousePull = (place: HTMLElement | Document, { direction, begin, move, end }: Pull) => {
  let from: MouseEvent | undefined
  let taken: Pull['direction'] | undefined

  const press = (event: MouseEvent) => {
    if (event.button !== 0) return
    // In a text field the mouse selects.
    const isField = event.target instanceof Element && event.target.closest('input, textarea')
    from = !isField && begin(event) ? event : undefined
    taken = undefined
    if (from) letSelect(false)
  }
  const release = () => {
    if (!from) return
    from = undefined
    letSelect(true)
    if (taken) swallowClick()
    end()
  }
  const follow = ({ buttons, clientX, clientY }: MouseEvent) => {
    if (!from) return
    // Outside of the browser's window it let go unheard.
    if (!buttons) return release()
    const x = clientX - from.clientX
    const y = clientY - from.clientY
    if (Math.hypot(x, y) >= SHORTEST_PULL) taken ??= Math.abs(x) >= Math.abs(y) ? 'sideways' : 'upright'
    if (taken === direction) move(direction === 'sideways' ? x : y)
  }
  const keepStill = (event: Event) => {
    if (from) event.preventDefault()
  }

  const ended = new AbortController()
  const { signal } = ended
  place.addEventListener('mousedown', event => press(event as MouseEvent), { signal })
  document.addEventListener('mousemove', follow, { signal })
  document.addEventListener('mouseup', release, { signal })
  document.addEventListener('selectstart', keepStill, { signal })
  document.addEventListener('dragstart', keepStill, { signal })
  return () => {
    ended.abort()
    if (from) letSelect(true)
  }
}

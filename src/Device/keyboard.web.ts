import type { KeyboardEvents } from './contract'
import { focusPlace } from './focusPlace'
import { onOutsideEvent } from './fromOutside'

/** A phone's keyboard takes at least this much of the visible height. */
const LEAST_HEIGHT = 120

const shownListeners = new Set<(keyboard: { height: number }) => void>()
const hiddenListeners = new Set<() => void>()
let isShown = false

const becomes = (height: number) => {
  if (height >= LEAST_HEIGHT) {
    isShown = true
    for (const listener of [...shownListeners]) listener({ height })
  } else if (isShown) {
    isShown = false
    for (const listener of [...hiddenListeners]) listener()
  }
}

window.visualViewport?.addEventListener('resize', () => {
  const viewport = window.visualViewport
  if (viewport && viewport.scale === 1) becomes(window.innerHeight - viewport.height)
})
onOutsideEvent('keyboard', ({ height }) => becomes(height))

const controls = ['checkbox', 'radio', 'switch', 'tab', 'menuitem']

/** The space bar presses buttons by itself, and everywhere else it would scroll the page. Enter opens only a browser's own links. */
const presses = (key: string, role: string | null) =>
  key === ' ' ? controls.includes(role ?? '') : key === 'Enter' && role === 'link'

const pressByKey = (event: KeyboardEvent) => {
  const control = event.target as HTMLElement
  if (!presses(event.key, control.role)) return
  event.preventDefault()
  if (!event.repeat) control.click()
}
// What can be pressed keeps Enter to itself.
document.addEventListener('keydown', pressByKey, true)

export const keyboard: KeyboardEvents = {
  onShow: listener => {
    shownListeners.add(listener)
    return () => shownListeners.delete(listener)
  },
  onHide: listener => {
    hiddenListeners.add(listener)
    return () => hiddenListeners.delete(listener)
  },
  dismiss: field => {
    const box = (field as HTMLElement | null | undefined)?.closest<HTMLElement>('[tabindex="-1"]')
    if (box) focusPlace(box)
    else (document.activeElement as HTMLElement | null)?.blur()
  },
}

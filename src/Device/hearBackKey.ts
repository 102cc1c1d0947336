import { prepareBrowserBack } from './browserBack'
import { playBackKey } from './playBackKey'

/** A date field isn't one: no keyboard comes up for it. */
const textField = ':read-write:not([type*=date], [type=month], [type=week], [type=time])'

/** Where the key went down. A browser keeps that to itself when it closes something of its own: a calendar, a list. */
let pressed: Element | undefined

const follow = (event: KeyboardEvent) => {
  if (event.key !== 'Escape') {
    // With one of these it may be the browser's own way back.
    if (!event.altKey && !event.ctrlKey && !event.metaKey) prepareBrowserBack()
    return
  }
  // Safari ends a syllable before it tells of the key, and marks it by this number alone.
  const isComposing = event.isComposing || event.keyCode === 229
  pressed = isComposing ? undefined : (event.target as Element)
}

const release = (event: KeyboardEvent) => {
  if (event.key !== 'Escape' || !event.isTrusted) return
  // The app hears only what is played.
  if (event.view === window) event.stopImmediatePropagation()
  const place = pressed
  pressed = undefined
  // As a phone's key first closes the keyboard.
  if (place?.matches(textField)) (place as HTMLElement).blur()
  else if (place) playBackKey()
}

/** Browser only: Escape is the back key, in the app's own page and in every frame that it can look into. */
export const hearBackKey = (page: Window) => {
  page.addEventListener('keydown', follow, true)
  page.addEventListener('keyup', release, true)
  page.addEventListener('click', prepareBrowserBack, true)
}

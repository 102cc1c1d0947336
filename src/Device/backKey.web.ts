/*
 * Offers each back press to the registered handlers, newest first, until one returns true. Escape
 * in this window reaches them directly, while the outside event 'back' goes through `playBackKey`.
 */
import { leaveByBrowserBack } from './browserBack'
import type { BackKey } from './contract'
import { onOutsideEvent, rememberForOutside } from './fromOutside'
import { hearBackKey } from './hearBackKey'
import { playBackKey } from './playBackKey'
import { getUppermostWindow } from './uppermostWindow'

const handlers: (() => boolean)[] = []

const press = () => {
  // While a modal window is open, that window alone gets the key.
  if (getUppermostWindow()) return
  // Walks a copy, since a handler may unsubscribe during the press and `reverse` would reorder the
  // list itself.
  for (const handler of [...handlers].reverse()) if (handler()) return
}

window.addEventListener('keyup', event => {
  if (event.key === 'Escape') press()
})
hearBackKey(window)
onOutsideEvent('back', playBackKey)

export const backKey: BackKey = {
  onPress: handler => {
    handlers.push(handler)
    return () => {
      const index = handlers.lastIndexOf(handler)
      // A second unsubscribe finds -1, and `splice(-1, 1)` would remove somebody else's handler.
      if (index >= 0) handlers.splice(index, 1)
    }
  },
  leaveApp: () => {
    rememberForOutside('leftApp', true)
    leaveByBrowserBack()
  },
}

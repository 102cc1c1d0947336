import type { BackKey } from './contract'
import { onOutsideEvent, rememberForOutside } from './fromOutside'
import { getUppermostWindow } from './uppermostWindow'

const handlers: (() => boolean)[] = []

const press = () => {
  // While a modal window is open, that window alone gets the key.
  if (getUppermostWindow()) return
  for (const handler of [...handlers].reverse()) if (handler()) return
}

window.addEventListener('keyup', event => {
  if (event.key === 'Escape') press()
})
// One road for both, so that a modal window hears of it too.
onOutsideEvent('back', () =>
  document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape', bubbles: true })),
)

export const backKey: BackKey = {
  onPress: handler => {
    handlers.push(handler)
    return () => {
      const index = handlers.lastIndexOf(handler)
      if (index >= 0) handlers.splice(index, 1)
    }
  },
  leaveApp: () => rememberForOutside('leftApp', true),
}

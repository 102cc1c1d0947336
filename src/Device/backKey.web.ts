import type { BackKey } from './contract'
import { onOutsideEvent, rememberForOutside } from './fromOutside'

const handlers: (() => boolean)[] = []

/**
 * While a modal window is open, that window alone gets the key. It stands beside the app's root, where menus lie within.
 * One that still slides in has no role yet.
 */
const isModalOpen = () => document.querySelector('body > :not(#root) [aria-modal="true"]') !== null

const press = () => {
  if (isModalOpen()) return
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

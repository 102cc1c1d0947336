/*
 * Asks `wouldAsk` afresh at each unload; preventing the default makes the browser put its
 * question.
 */
import type { AskBeforeReload } from './contract'

export const askBeforeReload: AskBeforeReload = wouldAsk => {
  const ask = (event: BeforeUnloadEvent) => {
    if (wouldAsk()) event.preventDefault()
  }
  window.addEventListener('beforeunload', ask)
  return () => window.removeEventListener('beforeunload', ask)
}

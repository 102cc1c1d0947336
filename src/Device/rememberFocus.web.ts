import { focusPlace } from './focusPlace'

/** Call it before anything takes the focus: the function that comes back returns the keyboard to where it was. */
export const rememberFocus = () => {
  const before = document.activeElement
  return () => {
    if (before instanceof HTMLElement && before.isConnected) focusPlace(before)
  }
}

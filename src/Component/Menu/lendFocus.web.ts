import type { View } from 'react-native'

/**
 * Gives the keyboard to the first row of a list that has opened, and tells when it leaves the list. The function that
 * comes back returns it.
 */
export const lendFocus = (list: View | null, onLeave: () => void) => {
  const before = document.activeElement as HTMLElement | null
  const rows = list as unknown as HTMLElement | null
  rows?.querySelector<HTMLElement>('[tabindex="0"]')?.focus()

  // Only afterwards is it known where the focus went. It stays when the whole window loses it.
  const look = () =>
    setTimeout(() => rows?.isConnected && !rows.contains(document.activeElement) && onLeave())
  rows?.addEventListener('focusout', look)
  return () => {
    rows?.removeEventListener('focusout', look)
    before?.focus()
  }
}

import type { View } from 'react-native'

/**
 * Gives the keyboard to the marked row of a list that has opened, else to the first, and tells when it leaves the list.
 * The function that comes back returns it.
 */
export const lendFocus = (list: View | null, onLeave: () => void) => {
  const before = document.activeElement as HTMLElement | null
  const rows = list as unknown as HTMLElement | null
  const findRow = (mark: string) => rows?.querySelector<HTMLElement>(mark)
  const start = findRow('[aria-current="true"]') ?? findRow('[tabindex="0"]')
  start?.focus()

  // Only afterwards is it known where the focus went. It stays when the whole window loses it.
  const look = () =>
    setTimeout(() => rows?.isConnected && !rows.contains(document.activeElement) && onLeave())
  rows?.addEventListener('focusout', look)
  return () => {
    rows?.removeEventListener('focusout', look)
    before?.focus()
  }
}

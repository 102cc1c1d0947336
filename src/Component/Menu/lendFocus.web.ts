import type { View } from 'react-native'

/** Gives the keyboard to the first row of a list that has opened. The function that comes back returns it. */
export const lendFocus = (list: View | null) => {
  const before = document.activeElement as HTMLElement | null
  const rows = list as unknown as HTMLElement | null
  rows?.querySelector<HTMLElement>('[tabindex="0"]')?.focus()
  return () => before?.focus()
}

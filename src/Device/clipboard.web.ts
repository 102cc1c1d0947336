/*
 * Copies text by the browser's Clipboard API, or through a selected field when that fails.
 */
import type { Clipboard } from './contract'
import { rememberForOutside } from './fromOutside'

/** Browsers without a clipboard for this page still copy what is selected. */
const copySelected = (text: string) => {
  const field = document.createElement('textarea')
  field.value = text
  // Transparent rather than `display: none`, because a field that isn't rendered can't be
  // selected.
  field.style.cssText = 'position:fixed;opacity:0'
  document.body.append(field)
  field.select()
  const copied = document.execCommand('copy')
  field.remove()
  if (!copied) throw new Error('This page may not copy')
}

export const clipboard: Clipboard = {
  setText: async text => {
    rememberForOutside('clipboard', text)
    try {
      // Where `navigator.clipboard` is undefined this line throws, so the catch covers that as
      // well as a refusal.
      await navigator.clipboard.writeText(text)
    } catch {
      copySelected(text)
    }
  },
}

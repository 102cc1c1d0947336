import type { Clipboard } from './contract'
import { rememberForOutside } from './fromOutside'

/** Browsers without a clipboard for this page still copy what is selected. */
const copySelected = (text: string) => {
  const field = document.createElement('textarea')
  field.value = text
  field.style.cssText = 'position:fixed;opacity:0'
  document.body.append(field)
  field.select()
  document.execCommand('copy')
  field.remove()
}

export const clipboard: Clipboard = {
  setText: async text => {
    rememberForOutside('clipboard', text)
    try {
      await navigator.clipboard.writeText(text)
    } catch {
      copySelected(text)
    }
  },
}

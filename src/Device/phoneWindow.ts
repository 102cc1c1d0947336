/** Browser only. */
interface PhoneWindow {
  role: 'dialog' | 'alertdialog'
  name: string
  style: string
  content: HTMLElement[]
  /** The back key closes it. */
  onBack: () => void
}

/** Plays a window of the phone or of an outside service, which lies above all that the app draws. Gives its end. */
export const openPhoneWindow = ({ role, name, style, content, onBack }: PhoneWindow) => {
  const dialog = document.createElement('dialog')
  dialog.role = role
  dialog.ariaLabel = name
  dialog.style.cssText = style
  dialog.append(...content)

  /** The key belongs to the window on top: neither a modal below nor the app hears of it. */
  const closeByBackKey = (event: KeyboardEvent) => {
    if (event.key !== 'Escape') return
    event.stopImmediatePropagation()
    onBack()
  }
  document.addEventListener('keyup', closeByBackKey, true)
  // The browser would close it while the key is still going down, and its way up would reach the app.
  dialog.onkeydown = event => {
    if (event.key === 'Escape') event.preventDefault()
  }
  dialog.oncancel = event => {
    event.preventDefault()
    onBack()
  }
  document.body.append(dialog)
  dialog.showModal()

  return () => {
    document.removeEventListener('keyup', closeByBackKey, true)
    dialog.remove()
  }
}

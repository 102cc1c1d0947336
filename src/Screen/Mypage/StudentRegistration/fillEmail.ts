import { toLiteral } from '@/Model/constants/pageScripts'

/**
 * Writes the member's e-mail address into its field of the outside form as soon as that appears, the way typing would,
 * and keeps it from being changed. A field that has it already is left alone: others may be typed into by then.
 */
export const fillEmail = ({ fieldId, email }: { fieldId: string; email: string }) => `{
  const email = ${toLiteral(email)}
  const setValue = Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, 'value').set
  const fill = () => {
    const field = document.getElementById(${toLiteral(fieldId)})
    if (!(field instanceof HTMLInputElement) || (field.readOnly && field.value === email)) return
    const tell = event => field.dispatchEvent(new Event(event, { bubbles: true }))
    field.click()
    field.focus()
    tell('focus')
    tell('click')
    field.blur()
    tell('blur')
    field.removeAttribute('required')
    field.focus()
    setValue.call(field, email)
    tell('input')
    tell('change')
    field.blur()
    if (field.readOnly) return
    field.setAttribute('readonly', '')
    field.setAttribute('unselectable', 'on')
    field.style.userSelect = 'none'
    for (const event of ['keydown', 'keypress', 'paste', 'cut']) {
      field.addEventListener(event, given => given.preventDefault())
    }
  }
  new MutationObserver(fill).observe(document.body, { childList: true, subtree: true })
  fill()
}`

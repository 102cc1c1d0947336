/**
 * Scripts for pages of outside services, which know nothing of the app: each tells it by one word what happened
 * there. They are texts because the phone's engine keeps no source of functions, and blocks because several of them
 * run in one page.
 */

export const post = (message: 'formSubmitted' | 'formClosed' | 'engaging') =>
  `window.ReactNativeWebView.postMessage('${message}')`

/** Runs `check` whenever something appears or disappears inside `element`. */
export const watch = (element: string, check: string) => `{
  const watched = ${element}
  const check = () => {
    ${check}
  }
  if (watched) new MutationObserver(check).observe(watched, { childList: true, subtree: true })
}`

/** Tells that somebody is busy in the page, once they pause for a moment. */
export const engagementScript = `{
  let pause
  const act = () => {
    clearTimeout(pause)
    pause = setTimeout(() => ${post('engaging')}, 300)
  }
  for (const action of ['click', 'keydown', 'scroll', 'touchstart']) {
    document.addEventListener(action, act, { capture: true, passive: true })
  }
}`

export const studentVerificationScript = watch(
  "document.querySelector('section')",
  `if (!document.querySelector('section > form')) ${post('formSubmitted')}
    if (document.querySelector('.tally-page-thank-you')) ${post('formSubmitted')}`,
)

export const fortuneTellingScript = watch(
  "document.querySelector('section')",
  `if (!document.querySelector('section > form')) ${post('formSubmitted')}`,
)

/** A value as a page's script reads it: nothing in it can end the script or run on its own. */
export const toLiteral = (value: unknown) => JSON.stringify(value).replaceAll('<', '\\u003c')

interface FilledFields {
  /** The `id`s of the fields. */
  ids: string[]
  value: string
  /** The attribute that tells which fields are done. */
  mark: string
}

/** Fills fields as soon as they appear, and keeps everybody from changing them. */
export const fillAndLock = ({ ids, value, mark }: FilledFields) => `{
  const ids = ${toLiteral(ids)}
  const mark = ${toLiteral(mark)}
  const setValue = Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, 'value').set
  const swallow = event => {
    event.preventDefault()
    event.stopPropagation()
  }
  const events = ['keydown', 'keyup', 'keypress', 'input', 'change', 'paste', 'cut', 'contextmenu',
    'mousedown', 'mouseup', 'click', 'dblclick', 'focus']
  const isOpen = id => document.getElementById(id)?.hasAttribute(mark) === false
  const fill = () => {
    const open = ids.filter(isOpen)
    for (const id of open) {
      const field = document.getElementById(id)
      field.setAttribute(mark, 'true')
      if (field instanceof HTMLInputElement) setValue.call(field, ${toLiteral(value)})
      field.dispatchEvent(new Event('input', { bubbles: true }))
      field.readOnly = true
      field.disabled = true
      Object.assign(field.style, { userSelect: 'none', background: '#f5f5f5', cursor: 'not-allowed' })
      for (const event of events) field.addEventListener(event, swallow, true)
    }
    if (open.length > 0 && !ids.some(isOpen)) observer.disconnect()
  }
  const observer = new MutationObserver(fill)
  observer.observe(document.body, { childList: true, subtree: true })
}`

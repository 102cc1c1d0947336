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

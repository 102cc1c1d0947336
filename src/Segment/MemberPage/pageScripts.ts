import { toLiteral } from '@/Model/constants/pageScripts'

/** Leaves values in the page, each under its name. */
export const givePage = (values: Record<string, string | boolean>) =>
  Object.entries(values)
    .map(([name, value]) => `window.${name} = ${toLiteral(value)};`)
    .join('\n')

/** Tells the page that its values are there, and the app that the page knows. */
export const announceToken = `(() => {
  const announce = () => {
    const known = { jwt: window.JWT_TOKEN, isApp: window.IS_APP, platform: window.PLATFORM }
    try {
      document.dispatchEvent(new CustomEvent('jwtReceived', { detail: known }))
    } catch (error) {}
    window.ReactNativeWebView.postMessage(JSON.stringify({ type: 'INIT_COMPLETE', ...known }))
  }
  if (document.readyState === 'loading') document.addEventListener('DOMContentLoaded', announce)
  else announce()
})();`

export const pressableSeen = '{"type":"PRESSABLE_SEEN"}'

/** Tells the app once there is something in the page that can be pressed. Styles and scripts may bring it late. */
export const reportPressable = `(() => {
  const kinds = 'a[href], button, input, select, textarea, summary, [role=button], [role=link], [onclick], [tabindex="0"]'
  const isOff = ':disabled, [aria-disabled=true], [type=hidden]'
  const canBePressed = element => {
    const { width, height } = element.getBoundingClientRect()
    return !element.matches(isOff) && width > 0 && height > 0 && getComputedStyle(element).visibility === 'visible'
  }
  const look = () => {
    if (![...document.querySelectorAll(kinds)].some(canBePressed)) return
    clearInterval(looking)
    window.ReactNativeWebView.postMessage('${pressableSeen}')
  }
  const looking = setInterval(look, 200)
  look()
})();`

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

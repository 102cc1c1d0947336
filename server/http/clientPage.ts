/*
 * Builds a web client page from three pieces in a fixed order: the styles, the shared scripts,
 * then the page's own content. The scripts share one global scope, so a script in `content` can
 * use `api`, `explain` or `find` directly, but one that declares such a name again with `const`
 * won't run at all. `api` returns the parsed object of a good reply and throws otherwise; its one
 * timer covers both the request and the reading of the body. The `Trouble` of a 404 has
 * `isRefusal` true, that of a 503 false, and `explain` turns whatever was caught into words for
 * the member.
 */
import { html } from 'hono/html'
import { page } from './page'

/**
 * What `html` returns: text marked as already escaped, or a promise of it. Such a value goes into
 * another `html` template as it is, while a plain string there has its angle brackets and
 * ampersands escaped. That is how `asking` can sit inside `tools`, and how `look`, `tools` and
 * `content` join into one page with their elements intact. A page therefore has to make its
 * `content` with `html`, and this type holds it to that, since a plain `string` doesn't fit. The
 * title of `clientPage` is an ordinary string and carries no such mark.
 */
type Markup = ReturnType<typeof html>

/** In the colours of votes and of the store. A page about projects sets its own. */
const look = html`<style>
  :root { --main: #654cf0; --text: #5a41dc; --pastel: #e3deff; --mild: #f5f3ff; }
  html { background: #eceef3; scroll-padding: 72px 0 180px; -webkit-text-size-adjust: 100%; }
  body { min-height: 100vh; padding: 0 20px 40px; background: #fff; color: #2e313d; word-break: keep-all; overflow-wrap: anywhere; }
  a { color: inherit; text-decoration: none; }
  h1, h2 { color: #14161f; }
  h1 { margin: 0; padding: 18px 0 12px; font-size: 20px; }
  p { color: #4b4f5e; }
  input, select, textarea { width: 100%; min-height: 48px; border-color: #d7d8e0; border-radius: 12px; font-size: 16px; }
  select { padding-right: 36px; appearance: none; background: #fff url("data:image/svg+xml,%3Csvg xmlns='http://www.w3.org/2000/svg' viewBox='0 0 24 24' fill='none' stroke='%23565b6b' stroke-width='2' stroke-linecap='round' stroke-linejoin='round'%3E%3Cpath d='M7 10l5 5 5-5'/%3E%3C/svg%3E") right 10px center / 22px no-repeat; }
  input::placeholder, textarea::placeholder { color: #646979; }
  :focus-visible { outline: 2px solid var(--main); outline-offset: 1px; }
  button, .button { display: block; width: 100%; min-height: 48px; padding: 12px; border: 1px solid var(--main); border-radius: 12px; background: var(--main); color: #fff; font: inherit; font-weight: 600; text-align: center; cursor: pointer; }
  button.quiet, .button.quiet { border-color: #d7d8e0; background: #fff; color: var(--text); }
  button:active, .button:active { opacity: .8; }
  button:disabled { border-color: #e9ebf1; background: #e9ebf1; color: #646979; cursor: default; }
  .spinner, [aria-busy=true]::after { content: ''; display: inline-block; width: 1em; height: 1em; border: 2px solid #d7d8e0; border-top-color: var(--main); border-radius: 50%; animation: turn .8s linear infinite; }
  [aria-busy=true]::after { margin-left: 8px; vertical-align: -2px; }
  @keyframes turn { to { transform: rotate(1turn); } }
  .card { margin: 12px 0; padding: 16px; border-radius: 16px; background: var(--mild); }
  .card p { margin: 0 0 12px; color: #4b4f5e; }
  .error { margin: 0; color: #b4233a; }
  .mild { color: #646979; font-size: 13px; }
  .foot { position: sticky; z-index: 1; bottom: 0; display: grid; gap: 8px; margin: 24px -20px -40px; padding: 12px 20px 20px; background: #fff; }
  [hidden] { display: none !important; }
</style>`

/** Lets a page ask the platform. Whatever goes wrong ends with words for the member, at the latest after 20 seconds. */
export const asking = html`<script>
  /** Its text is for the member. A program's own error has none. */
  class Trouble extends Error {}
  const tryLater = '잠시 후 다시 시도해 주세요.'
  const explain = error => (error instanceof Trouble ? error.message : tryLater)
  const api = async (path, { token, method = 'GET', body } = {}) => {
    const headers = { 'Content-Type': 'application/json', ...(token && { Authorization: 'Bearer ' + token }) }
    const waiting = new AbortController()
    const patience = setTimeout(() => waiting.abort(), 20_000)
    // A page that history brings back would take the answers of its first visit.
    const settings = { method, headers, cache: 'no-store', signal: waiting.signal }
    try {
      const reply = await fetch(path, { ...settings, body: body && JSON.stringify(body) })
      const answer = await reply.json()
      if (reply.ok && Object(answer) === answer) return answer
      const trouble = new Trouble(answer?.customMessage ?? tryLater)
      throw Object.assign(trouble, { isRefusal: reply.status >= 400 && reply.status < 500 })
    } catch (error) {
      if (error instanceof Trouble || error instanceof SyntaxError) throw error
      throw new Trouble(waiting.signal.aborted ? '응답이 늦어지고 있어요. ' + tryLater : '인터넷 연결을 확인하고 다시 시도해 주세요.')
    } finally {
      clearTimeout(patience)
    }
  }
</script>`

/** What each page of the web client can do: talk to the app around it, and ask the platform as the member. */
const tools = html`${asking}<script>
  const tell = text => window.ReactNativeWebView?.postMessage(text)
  const find = selector => document.querySelector(selector)
  /** Names what is sent, so that the platform takes it once however often it arrives. */
  const makeNumber = () => [...crypto.getRandomValues(new Uint8Array(16))].map(byte => byte.toString(16).padStart(2, '0')).join('')
  /** Blanks around a text aren't part of it, and alone they are none. */
  const trimFields = fields => {
    for (const field of fields) {
      if (field.matches('textarea, input:not([type]), [type=text]')) field.value = field.value.trim()
    }
  }
</script>`

/** A page of the platform's web client, which the app shows in a web view. */
export const clientPage = (title: string, content: Markup) => page(title, html`${look}${tools}${content}`)

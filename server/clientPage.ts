import { html } from 'hono/html'
import { page } from './page'

type Markup = ReturnType<typeof html>

const look = html`<style>
  html { background: #f6f6fb; }
  body { min-height: 100vh; padding: 0 20px 40px; background: #fff; word-break: keep-all; overflow-wrap: anywhere; }
  a { color: inherit; text-decoration: none; }
  h1 { margin: 0; padding: 18px 0 12px; font-size: 20px; }
  button, .button { display: block; width: 100%; padding: 14px; border: 1px solid #654cf0; border-radius: 12px; background: #654cf0; color: #fff; font: inherit; font-weight: 600; text-align: center; cursor: pointer; }
  button.quiet, .button.quiet { border-color: #d7d8e0; background: #fff; color: #5a41dc; }
  button:disabled { border-color: #e9ebf1; background: #e9ebf1; color: #646979; cursor: default; }
  .card { margin: 12px 0; padding: 16px; border-radius: 16px; background: #f5f3ff; }
  .card p { margin: 0 0 12px; color: #4b4f5e; }
  .error { color: #b4233a; }
  .mild { color: #646979; font-size: 13px; }
  [hidden] { display: none !important; }
</style>`

/** What each page of the web client can do: talk to the app around it, and ask the platform as the member. */
const tools = html`<script>
  const tell = text => window.ReactNativeWebView?.postMessage(text)
  const find = selector => document.querySelector(selector)
  const api = async (path, { token, method = 'GET', body } = {}) => {
    const headers = { 'Content-Type': 'application/json', ...(token && { Authorization: 'Bearer ' + token }) }
    const reply = await fetch(path, { method, headers, body: body && JSON.stringify(body) }).catch(() => undefined)
    if (!reply) throw new Error('인터넷 연결을 확인하고 다시 시도해 주세요.')
    const answer = await reply.json().catch(() => ({}))
    if (!reply.ok) throw new Error(answer.customMessage ?? '잠시 후 다시 시도해 주세요.')
    return answer
  }
</script>`

/** A page of the platform's web client, which the app shows in a web view. */
export const clientPage = (title: string, content: Markup) => page(title, html`${look}${tools}${content}`)

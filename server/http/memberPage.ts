import { html } from 'hono/html'
import { clientPage } from './clientPage'

type Markup = ReturnType<typeof html>

const look = html`<style>
  :root { --main: #2467ce; --text: #1b58b5; --pastel: #ddebfd; --mild: #f0f6ff; }
  .notice { padding: 22vh 0 0; text-align: center; }
  .notice button { width: auto; min-width: 160px; margin: 24px auto 0; }
</style>`

/** The app tells who the member is after each load, in more than one way. The page's own `begin` runs once. */
const bridge = html`<script>
  let token
  const meet = given => {
    const isFirst = !token
    token = given
    find('#visitor').hidden = Boolean(token)
    find('main').hidden = !token
    if (token && isFirst) begin()
  }
  document.addEventListener('jwtReceived', ({ detail }) => meet(detail.jwt))
  addEventListener('message', ({ data }) => {
    if (typeof data === 'string' && data.startsWith('jwt_')) meet(data.slice(4))
  })
  addEventListener('load', () => {
    if (window.ReactNativeWebView) return
    meet('')
    find('#visitor button').hidden = true
  })
</script>`

/** A page about projects, for a member whom the app names. Anybody else is asked to log in. */
export const memberPage = (title: string, content: Markup) =>
  clientPage(
    title,
    html`${look}${bridge}
      <section id="visitor" class="notice" hidden>
        <h2>로그인이 필요해요</h2>
        <p>톨바네 앱에서 로그인한 뒤 다시 열어 주세요.</p>
        <button class="quiet" onclick="tell('goback_app')">돌아가기</button>
      </section>
      <main hidden>${content}</main>`,
  )

/*
 * Serves the pages under `/web` as HTML: a home page, one page for each entry of `documents`, a
 * few written out here, and an answer for unknown paths. Each page passes the shared styles and
 * its own markup to `clientPage`. Hono tries routes in the order of their registration, so the
 * wildcards have to stay last.
 */
import { Hono } from 'hono'
import { html } from 'hono/html'
import { clientPage } from '../http/clientPage'
import { type Document, documents } from '../sample/documents'
import type { World } from '../world'

/**
 * An `html` template and not a plain string: the other templates would escape a string, and the
 * styles would show up as text.
 */
const look = html`<style>
  body { padding-bottom: 64px; }
  h1 { padding: 28px 0 4px; font-size: 24px; }
  h2 { margin: 32px 0 4px; }
  .lead { margin: 0 0 8px; font-size: 16px; }
  nav { display: grid; margin: 24px 0; }
  nav a { padding: 15px 0; border-top: 1px solid #e9ebf1; color: #14161f; font-weight: 600; }
  .said { width: fit-content; max-width: 80%; margin: 8px 0 8px auto; padding: 10px 14px; border-radius: 16px 16px 4px; background: var(--main); color: #fff; }
</style>`

/**
 * The sections become an array of templates, which the outer one joins. Whatever comes in as a
 * plain string is escaped on the way.
 */
const documentPage = ({ title, lead, sections }: Document) =>
  clientPage(
    title,
    html`${look}<p class="lead">${lead}</p>
      ${sections.map(([heading, text]) => html`<section><h2>${heading}</h2><p>${text}</p></section>`)}`,
  )

/** The platform's public web site. Comes after all other pages, since it answers for what nobody knows there. */
export const webSiteRoutes = (_world: World) => {
  const routes = new Hono()

  routes.get('/web', context =>
    context.html(
      clientPage(
        '톨바네',
        html`${look}<p class="lead">묻고, 답하고, 함께 나누는 곳</p>
          <nav>
            ${Object.entries(documents).map(([path, { title }]) => html`<a href="/web/${path}">${title}</a>`)}
            <a href="/web/quote-inquiry">제휴 / 프로젝트 기획 문의</a>
          </nav>
          <a class="button" href="/">톨바네 열기</a>`,
      ),
    ),
  )

  // The home page takes its links from the same table, so a new entry gets a link and a page
  // together. The routes are made only once, though, when the app is built.
  for (const [path, document] of Object.entries(documents)) {
    routes.get(`/web/${path}`, context => context.html(documentPage(document)))
  }

  // The target lies under `/web-client/`, which the wildcard below also covers, so its page has to
  // be registered before these routes.
  routes.get('/web/products', context => context.redirect('/web-client/store'))

  routes.get('/web/quote-inquiry', context =>
    context.html(
      clientPage(
        '제휴 / 프로젝트 기획 문의',
        html`${look}<p class="lead">어떤 일을 함께하고 싶은지 알려 주세요.</p>
          <section><h2>프로젝트 견적</h2><p>앱의 프로젝트 탭에서 ‘견적 문의하기’를 누르면 담당자에게 바로 전해져요.</p></section>
          <section><h2>제휴 제안</h2><p>제안 내용과 연락받을 곳을 이메일로 보내 주세요.</p></section>
          <a class="button" href="mailto:contact@tolvane.example">contact@tolvane.example</a>`,
      ),
    ),
  )

  // The script cancels the submission and appends the words to the page, so nothing is sent and a
  // reload empties the window. Using `textContent` makes typed markup appear as plain text. The
  // script needs a `find` that looks up a selector, which the browser's own `window.find` doesn't
  // do.
  routes.get('/web/chat', context =>
    context.html(
      clientPage(
        '1:1 고객센터',
        html`${look}<p class="lead">연습용 상담 창이에요. 보낸 말은 이 화면에만 남아요.</p>
          <section aria-live="polite"></section>
          <form class="foot">
            <input aria-label="메시지" placeholder="메시지를 입력해 주세요" required maxlength="500" autocomplete="off" />
            <button>보내기</button>
          </form>
          <script>
            find('form').addEventListener('submit', event => {
              event.preventDefault()
              const said = Object.assign(document.createElement('p'), { className: 'said', textContent: find('input').value })
              find('section').append(said)
              event.target.reset()
            })
          </script>`,
      ),
    ),
  )

  // Only GET is caught here. The page goes out with status 404, so that a program also learns that
  // nothing was found.
  routes.on('GET', ['/web/*', '/web-client/*'], context =>
    context.html(
      clientPage(
        '페이지를 찾을 수 없어요',
        html`${look}<p>주소가 바뀌었거나 사라진 페이지예요.</p><p></p><a class="button quiet" href="/web">톨바네 홈으로</a>`,
      ),
      404,
    ),
  )

  return routes
}

/*
 * Answers five GET routes with complete HTML pages whose behaviour runs in the browser. What
 * visitors type or choose is not sent back: the scripts stop each form's submit and put a closing
 * sentence in its place, so none of these pages changes `world`. Only the list of partners reads
 * `world`, at the time of the request; the quiz takes its questions from a constant. Lists cross
 * from the server into a page's script through `inScript`.
 */
import { Hono } from 'hono'
import { html } from 'hono/html'
import { clientPage } from '../http/clientPage'
import { inScript, page } from '../http/page'
import type { World } from '../world'

/** Pages of outside services that know nothing of the app: a fortune-teller's form, a partner's quiz, the offerwall's help. */

const quizQuestions = [
  { question: '피부가 자주 당기나요?', answers: ['거의 안 그래요', '가끔 그래요', '매일 그래요'] },
  { question: '하루에 물을 얼마나 마시나요?', answers: ['한두 잔', '서너 잔', '다섯 잔 이상'] },
  { question: '주말에는 주로 어디에 있나요?', answers: ['집', '실내 모임', '햇볕 아래'] },
]

/**
 * Two selectors depend on elements that `quizScript` makes later: `.answers` is the class it gives
 * the box of buttons, and `output` is the element that holds the result. An `output` is inline by
 * default, so without `display: block` its top margin would have no effect.
 */
const quizLook = html`<style>
  body { padding: 40px 24px; word-break: keep-all; }
  h1 { margin: 0 0 8px; }
  .answers { display: grid; gap: 10px; margin-top: 24px; }
  .answers button { border-color: #d7d8e0; background: #fff; color: #16171c; text-align: left; }
  output { display: block; margin-top: 24px; font-size: 18px; font-weight: 700; }
</style>`

/**
 * `show` redraws all of `main` for one step, and each answer's button calls it with the next
 * index. The position lives only in those closures and no answer is kept, so the result is the
 * same whatever is chosen. With three questions, indexes 0 to 2 draw "1 / 3" to "3 / 3", and
 * `show(3)` meets the length and draws the result.
 */
const quizScript = html`<script>
  const questions = ${inScript(quizQuestions)}
  const place = document.querySelector('main')
  const make = (name, text) => Object.assign(document.createElement(name), { textContent: text })
  const show = index => {
    if (index === questions.length) {
      const how = make('button', '결과는 이렇게 만들어졌어요')
      how.id = 'results-how-we-get-results-btn'
      place.replaceChildren(make('output', '수분을 챙기면 더 빛날 피부예요!'), make('p', '톨바네에서 더 많은 이야기를 들려주세요.'), how)
      return
    }
    const answers = make('div', '')
    answers.className = 'answers'
    for (const answer of questions[index].answers) {
      const button = make('button', answer)
      button.onclick = () => show(index + 1)
      answers.append(button)
    }
    place.replaceChildren(make('p', index + 1 + ' / ' + questions.length), make('h2', questions[index].question), answers)
  }
  show(0)
</script>`

/**
 * `world` is read inside a handler and not while the routes are built, so an organisation added
 * later is there at the next request.
 */
export const partnerPageRoutes = (world: World) => {
  const routes = new Hono()

  // Without `preventDefault` the browser would load the page anew with the typed values in its
  // address. It checks `required` before it fires `submit`, so the thanks appear only once name
  // and birthday are filled in; time and question may stay empty.
  routes.get('/web/forms/fortune-telling', context =>
    context.html(
      page(
        '사주풀이 신청',
        html`<section>
            <form>
              <p>신청하신 날짜에 맞춰 연락 드릴게요.</p>
              <label>이름 <input name="name" required autocomplete="name" /></label>
              <label>태어난 날 <input name="birthday" type="date" required /></label>
              <label>태어난 시간 <input name="time" type="time" /></label>
              <label>궁금한 이야기 <textarea name="question" rows="4"></textarea></label>
              <button>신청하기</button>
            </form>
          </section>
          <script>
            document.querySelector('form').addEventListener('submit', event => {
              event.preventDefault()
              const thanks = document.createElement('p')
              thanks.textContent = '신청이 완료되었어요.'
              event.target.replaceWith(thanks)
            })
          </script>`,
      ),
    ),
  )

  // The email field is put before the others 300 ms after the script has run, so whatever fills in
  // this form has to wait for `#student-email`. From then on it is required, like name and school,
  // while the photo stays optional.
  routes.get('/web/forms/student-verification', context =>
    context.html(
      page(
        '학생 인증',
        html`<p>학교 이메일이나 학생증으로 학생인지 확인해요. 영업일 기준 하루 안에 알려 드려요.</p>
          <section>
            <form>
              <label>이름 <input name="name" required autocomplete="name" /></label>
              <label>학교 <input name="school" required placeholder="톨바네대학교" /></label>
              <label>학생증 사진 <input name="card" type="file" accept="image/*" /></label>
              <button>인증 신청하기</button>
            </form>
          </section>
          <script>
            const form = document.querySelector('form')
            // The form's service draws this field by itself, a moment after the others.
            setTimeout(() => {
              const label = document.createElement('label')
              label.append('톨바네 계정 이메일 ', Object.assign(document.createElement('input'), { id: 'student-email', type: 'email', name: 'email', required: true }))
              form.prepend(label)
            }, 300)
            form.addEventListener('submit', event => {
              event.preventDefault()
              const thanks = document.createElement('p')
              thanks.textContent = '신청이 완료되었어요.'
              form.replaceWith(thanks)
            })
          </script>`,
      ),
    ),
  )

  // Only the id, the name up to " |" and the description enter the page; the partner's shared
  // `credit` does not. "가나 | 다라" shows as "가나". Which view is drawn follows from the address
  // alone, and an unknown id falls back to the list. `pushState` fires no `popstate`, so a button
  // calls `draw` itself, while the listener covers back and forward.
  routes.get('/web/partnersInApp', context =>
    context.html(
      clientPage(
        '파트너',
        html`<main></main>
          <script>
            const organisations = ${inScript(
              [...world.organisations.values()].map(({ partner }) => ({
                id: partner._id,
                name: partner.name.split(' |')[0],
                description: partner.description || '톨바네와 함께 연구하고 이야기해요.',
              })),
            )}
            const make = (name, text, className = '') =>
              Object.assign(document.createElement(name), { textContent: text, className })
            // The list and each organisation are entries of the page's own history.
            const draw = () => {
              const chosen = organisations.find(({ id }) => id === new URLSearchParams(location.search).get('partner'))
              if (chosen) return find('main').replaceChildren(make('h2', chosen.name), make('p', chosen.description))
              find('main').replaceChildren(
                make('p', '톨바네와 함께하는 단체예요.'),
                ...organisations.map(({ id, name }) => {
                  const button = make('button', name, 'quiet')
                  button.style.marginTop = '10px'
                  button.onclick = () => {
                    history.pushState({}, '', '?partner=' + encodeURIComponent(id))
                    draw()
                  }
                  return button
                }),
              )
            }
            addEventListener('popstate', draw)
            draw()
          </script>`,
      ),
    ),
  )

  // The order matters: the script takes hold of `main` once, as it is parsed, and would find
  // nothing if it stood before that element.
  routes.get('/ko-kr', context =>
    context.html(page('내 피부는 어떤 계절일까?', html`${quizLook}<main></main>${quizScript}`)),
  )

  // The `html` tag escapes `usrkey`, so markup in the query shows as plain text. The inline
  // handler runs only after the required question is filled in.
  routes.get('/offerwall/help.html', context =>
    context.html(
      page(
        '오퍼월 고객센터',
        html`<p>참여하신 광고와 참여한 날짜를 알려 주시면 확인해 드려요.</p>
          <p>회원 번호: ${context.req.query('usrkey') ?? '없음'}</p>
          <form onsubmit="event.preventDefault(); this.replaceWith('문의가 접수되었어요.')">
            <label>문의 내용 <textarea name="question" rows="5" required></textarea></label>
            <button>문의하기</button>
          </form>`,
      ),
    ),
  )

  return routes
}

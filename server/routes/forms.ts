/*
 * Shows survey forms page by page and takes in their answers. Each GET renders one page of a form,
 * or a card saying it is closed or already answered, and the page's script carries the answers
 * forward in sessionStorage until the last page posts them together. Who takes part is not known
 * to the server when it renders: the app tells the script by message, and the script adds those
 * ids to the post. Answers have no names on the way, only positions, so the order of pages and
 * questions is what ties them to their keys.
 */
import { Hono } from 'hono'
import { html } from 'hono/html'
import { asking } from '../http/clientPage'
import {
  idText,
  listOf,
  numeral,
  oneOf,
  optional,
  readBody,
  readQuery,
  text,
  wholeNumber,
} from '../http/input'
import { inScript, page } from '../http/page'
import { refuse } from '../http/refuse'
import { type FormQuestion, type OutsideForm, outsideForms } from '../sample/forms'
import type { World } from '../world'

const look = html`<style>
  body { min-height: 100vh; padding: 0 0 40px; background: #f4f3fb; word-break: keep-all; }
  h1 { margin: 0; padding: 40px 24px 8px; background: #654cf0; color: #fff; font-size: 24px; }
  .intro { margin: 0; padding: 0 24px 48px; background: #654cf0; color: #ddd7ff; }
  progress { position: fixed; z-index: 1; top: 0; left: 0; width: 100%; height: 4px; border: 0; appearance: none; background: #ddd7ff; }
  progress::-webkit-progress-bar { background: #ddd7ff; }
  progress::-webkit-progress-value { background: #ffc84a; }
  main { display: grid; gap: 12px; margin: -28px 16px 0; }
  form { gap: 12px; margin: 0; }
  fieldset, .card { margin: 0; padding: 20px; border: 0; border-radius: 16px; background: #fff; box-shadow: 0 1px 4px #33325a14; }
  legend { float: left; margin-bottom: 12px; padding: 0; font-weight: 700; }
  legend + * { clear: both; }
  fieldset label { display: flex; gap: 10px; align-items: center; padding: 12px 14px; border: 1px solid #e4e3f1; border-radius: 12px; font-weight: 400; cursor: pointer; }
  fieldset label + label { margin-top: 8px; }
  fieldset label:has(:checked) { border-color: #654cf0; background: #f3f0ff; font-weight: 600; }
  fieldset input { accent-color: #654cf0; width: 18px; height: 18px; margin: 0; }
  .voice { display: grid; gap: 12px; }
  .voice audio { width: 100%; }
  .card.result { padding: 48px 24px; text-align: center; }
  .result strong { display: block; font-size: 20px; }
  .result svg { width: 56px; }
  .result button { margin-top: 16px; padding: 12px 24px; }
</style>`

const tick = html`<svg viewBox="0 0 56 56" aria-hidden="true"><circle cx="28" cy="28" r="28" fill="#e6f9f1" /><path d="M17 29l8 8 15-17" fill="none" stroke="#3fa57f" stroke-width="5" stroke-linecap="round" stroke-linejoin="round" /></svg>`

/** What is recorded can be heard, and stays in the page. */
const voiceField = (sentence: string) => html`
  <div class="voice">
    <p>“${sentence}”</p>
    <button type="button" class="quiet">녹음하기</button>
    <output></output>
    <audio controls hidden></audio>
  </div>`

/**
 * The input name is the question's index on its own page, so it starts at 0 again on the next one.
 * That does no harm, as the script gathers checked values by fieldset and not by name; the name
 * only groups radio buttons. Required is left off checkboxes, where it would demand that very box
 * instead of at least one of them.
 */
const fieldsetOf = ({ text: question, options, many, sentence }: FormQuestion, index: number) => html`
  <fieldset>
    <legend>${question}</legend>
    ${sentence && voiceField(sentence)}
    ${options.map(
      option => html`<label>
        <input type="${many ? 'checkbox' : 'radio'}" name="${index}" value="${option}" ${many ? '' : 'required'} />
        ${option}
      </label>`,
    )}
  </fieldset>`

/** What the form's own page does: it keeps the answers between its pages and sends them at the end. */
const behaviour = (
  name: string,
  form: OutsideForm,
  pageNumber: number,
  isChange: boolean,
) => html`${asking}<script>
  const form = document.querySelector('form')
  const isLast = ${inScript(pageNumber === form.pages.length)}
  const kept = 'form-${name}'
  let participant = new URLSearchParams()

  // The app tells who takes part in what: after every load, and when it is asked.
  addEventListener('message', ({ data }) => {
    if (typeof data === 'string' && data.startsWith('researchId_')) {
      participant = new URLSearchParams(data.replace('researchId_', 'researchId=').replace('userId_', 'userId='))
    }
  })
  const tellApp = message => window.ReactNativeWebView?.postMessage(message)

  // Fields for what the app knows already. They come late, as those of real form services do.
  setTimeout(() => {
    const fields = ${inScript([
      { id: form.emailFieldId, label: '연락받을 이메일' },
      ...(form.pushTokenFieldId ? [{ id: form.pushTokenFieldId, label: '기기 확인 번호' }] : []),
    ])}
    for (const { id, label } of isLast ? fields : []) {
      const card = document.createElement('label')
      card.className = 'card'
      const input = document.createElement('input')
      input.id = id
      card.append(label, input)
      form.lastElementChild.before(card)
    }
  }, 300)

  for (const voice of form.querySelectorAll('.voice')) {
    const [button, word, audio] = ['button', 'output', 'audio'].map(part => voice.querySelector(part))
    button.onclick = async () => {
      button.disabled = true
      try {
        const stream = await navigator.mediaDevices.getUserMedia({ audio: true })
        const recorder = new MediaRecorder(stream)
        recorder.ondataavailable = ({ data }) => {
          audio.src = URL.createObjectURL(data)
          audio.hidden = false
          word.value = '녹음했어요. 들어 보고 다시 녹음할 수도 있어요.'
          button.disabled = false
        }
        recorder.start()
        word.value = '녹음하고 있어요…'
        setTimeout(() => {
          recorder.stop()
          for (const track of stream.getTracks()) track.stop()
        }, 4000)
      } catch {
        word.value = '마이크를 켜야 녹음할 수 있어요.'
        button.disabled = false
      }
    }
  }

  const trouble = document.createElement('p')
  trouble.role = 'alert'
  form.onsubmit = async event => {
    event.preventDefault()
    trouble.remove()
    const unheard = form.querySelector('.voice:has(audio[hidden])')
    if (unheard) {
      unheard.querySelector('output').value = '녹음을 먼저 해 주세요.'
      unheard.scrollIntoView({ block: 'center' })
      return
    }
    const before = ${inScript(pageNumber > 1)} ? JSON.parse(sessionStorage.getItem(kept) ?? '[]') : []
    const fieldsets = [...form.querySelectorAll('fieldset')]
    const answers = before.concat(
      fieldsets.map(fieldset => [...fieldset.querySelectorAll(':checked')].map(input => input.value)),
    )
    if (!isLast) {
      sessionStorage.setItem(kept, JSON.stringify(answers))
      location.href = '?page=${pageNumber + 1}'
      return
    }
    const button = form.lastElementChild
    button.disabled = true
    try {
      const body = { ...Object.fromEntries(participant), answers }
      if (participant.get('userId')) await api(location.pathname + '/answers', { method: 'POST', body })
    } catch (error) {
      trouble.textContent = explain(error)
      button.before(trouble)
      button.disabled = false
      return
    }
    sessionStorage.removeItem(kept)
    form.remove()
    document.querySelector('.sent').hidden = false
    if (${inScript(isChange)}) tellApp('responseUpdated')
    else document.querySelector('.sent').classList.add('form-sent')
  }
  tellApp('requestInfo')
</script>`

/** A form service that knows nothing of the app: projects open its forms, and detectors look at what it shows. */
export const formRoutes = (world: World) => {
  const routes = new Hono()

  // Both routes go through this, so an unknown name ends in a 404 before any page or answer is
  // looked at.
  const findForm = (name: string) => outsideForms.get(name) ?? refuse('없는 폼이에요', 404)

  routes.get('/forms/:form', context => {
    const name = context.req.param('form')
    const form = findForm(name)
    // Pages count from 1 and default to the first. The upper bound depends on the form, which is
    // why the form is found first, and it keeps the index into form.pages within the array.
    const { page: number = 1, state } = readQuery(context, {
      page: optional(numeral(wholeNumber({ min: 1, max: form.pages.length }))),
      state: optional(oneOf(['closed', 'answered', 'change'])),
    })
    const top = html`${look}<p class="intro">${form.text}</p>`
    // Closed and answered return early, without the script, so neither can post answers. The style
    // has no rule for form-closed; the class is a mark for whoever inspects the page, so renaming
    // it changes nothing visible but may matter to them.
    if (state === 'closed') {
      return context.html(
        page(
          form.title,
          html`${top}<main><div class="card result form-closed"><strong>마감된 폼이에요</strong><p>더 이상 응답을 받지 않아요.</p></div></main>`,
        ),
      )
    }
    // The small form here has no method or action, so its button loads the same address with
    // state=change as the whole query. That brings the visitor to the branch below.
    if (state === 'answered') {
      return context.html(
        page(
          form.title,
          html`${top}<main><div class="card result">${tick}<strong>이미 응답하셨어요</strong><p>답을 바꾸고 싶다면 고쳐서 다시 보낼 수 있어요.</p>
            <form><input type="hidden" name="state" value="change" /><button>응답 수정하기</button></form></div></main>`,
        ),
      )
    }
    const isChange = state === 'change'
    // A change goes straight to the last page, whatever page the query names. With three pages
    // that is page 3, found at index 2.
    const pageNumber = isChange ? form.pages.length : number
    const questions = form.pages[pageNumber - 1]
    // The script leans on this markup. The button must stay the last child of the form, because
    // late fields are inserted before it and it is disabled while sending. The sent card stands
    // outside the form, which is removed once the answers are through. The script comes last, as
    // it looks for the form as soon as it runs. The bar's max is one more than the number of
    // pages, so page 3 of 3 shows 3 of 4 and is not full before sending.
    return context.html(
      page(
        form.title,
        html`${top}<progress value="${pageNumber}" max="${form.pages.length + 1}"></progress>
          <main>
            <form>
              ${questions.map(fieldsetOf)}
              <button>${pageNumber < form.pages.length ? '다음' : isChange ? '수정한 응답 보내기' : '제출하기'}</button>
            </form>
            <div class="card result sent" hidden>${tick}<strong>응답을 보냈어요</strong><p>소중한 시간을 내어 주셔서 고마워요.</p></div>
          </main>
          ${behaviour(name, form, pageNumber, isChange)}`,
      ),
    )
  })

  /** The answers wait here until the app reports the participation itself. */
  routes.post('/forms/:form/answers', async context => {
    // The pages are joined into one list, so that position 4 here is the same question as position
    // 4 in the posted answers. Reordering questions while someone is filling in the form would
    // shift their answers.
    const questions = findForm(context.req.param('form')).pages.flat()
    // Both ids are demanded, which is why the script posts only when the app has told it a userId.
    // Opened outside the app, the form still thanks the visitor but sends nothing. There may be
    // fewer lists than questions, but not more.
    const { researchId, userId, answers } = await readBody(context, {
      researchId: idText,
      userId: idText,
      answers: listOf(listOf(text({ max: 100 })), { max: questions.length }),
    })
    // Keeps only values that the question really offers, and only for questions with a key. Say
    // three questions have the keys a, none and b, and the answers are [['x'], ['y'], []] with x
    // on offer: the result is [['a', ['x']]]. The second has no key and the third no value. A
    // position missing from the answers counts as empty.
    const given = questions.flatMap(({ key, options }, index): [string, string[]][] => {
      const values = (answers[index] ?? []).filter(answer => options.includes(answer))
      return key && values.length > 0 ? [[key, values]] : []
    })
    // Unknown ids or nothing usable are passed over in silence, and the reply is the same empty
    // object. Answers stored earlier then stay as they were.
    if (given.length > 0 && world.members.has(userId) && world.researches.has(researchId)) {
      // One entry for each member and research, so sending again replaces the earlier answers as a
      // whole instead of merging with them.
      world.formAnswers.set(`${userId}/${researchId}`, new Map(given))
    }
    return context.json({})
  })

  return routes
}

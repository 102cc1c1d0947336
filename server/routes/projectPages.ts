/*
 * Serves the page for registering or editing a project, the page behind a participation link and
 * the form for asking for a quote. The server decides only what the address and `world` tell it,
 * such as whether a project is new; the rest happens in the browser. The markup calls functions
 * like `stepBack`, `saveDraft`, `find` and `tell` by name, so the scripts of the finished page
 * must define them globally.
 */
import { Hono } from 'hono'
import { html } from 'hono/html'
import { idText, optional, readQuery } from '../http/input'
import { memberPage } from '../http/memberPage'
import { projectFormBehaviour } from '../projectForm/behaviour'
import { projectFormLook } from '../projectForm/look'
import { projectSteps } from '../projectForm/steps'
import { charges } from '../rules/charges'
import { isRecruiting } from '../rules/projects'
import type { World } from '../world'
import { participationPage, unknownLinkPage } from './research/participationPage'

const backArrow = html`<svg viewBox="0 0 24 24" aria-hidden="true"><path d="M15 5l-7 7 7 7" fill="none" stroke="#2e313d" stroke-width="2" stroke-linecap="round" stroke-linejoin="round" /></svg>`

/**
 * Only a new project can be kept as a draft, so the button for it and `#unsure` are missing from
 * the page when an existing one is edited. Scripts can't count on finding `#unsure`.
 */
const leaving = (isNew: boolean) => html`<dialog id="leave" aria-labelledby="leaving">
  <h2 id="leaving">${isNew ? '작성 중인 프로젝트가 있어요' : '수정한 내용이 아직 저장되지 않았어요'}</h2>
  ${
    isNew
      ? html`<p>임시 저장하면 다음에 이어서 쓸 수 있어요.</p>
        <p id="unsure" hidden>등록하기에 답이 오지 않았어요. 프로젝트가 이미 등록되었을 수도 있어요.</p>
        <button type="button" onclick="saveDraft()">임시 저장하고 나가기</button>`
      : ''
  }
  <button type="button" class="quiet" onclick="tell('goback_app')">저장하지 않고 나가기</button>
  <button type="button" class="quiet" onclick="find('#leave').close()">계속 작성하기</button>
</dialog>`

/**
 * `novalidate` keeps the browser from checking fields and showing its own messages on submit, so
 * scripts have to do that and write to `.error`. `#next` has no `type` and therefore submits the
 * form, as Enter in a text field does.
 */
const projectForm = (isRecruitingFree: boolean) => html`<form novalidate hidden>
  ${projectSteps}
  <div class="foot">
    ${isRecruitingFree ? html`<p>요청하면 검수와 결제가 끝날 때까지 참여자 모집이 멈춰요</p>` : ''}
    <p class="error" role="alert"></p>
    <div class="cost" aria-live="polite" hidden><span>예상 등록 비용</span><s></s><strong></strong></div>
    <button id="next">다음</button>
  </div>
</form>`

/** The pages on which authors write, change and ask about projects, and on which others take part on a computer. */
export const projectPageRoutes = (world: World) => {
  const routes = new Hono()

  routes.get('/web-client/projects/register', context => {
    // The title, the leave dialog and the script follow from whether an id was given, not from
    // whether it is known. An unknown id still opens the page for editing.
    const { researchId } = readQuery(context, { researchId: optional(idText) })
    const research = world.researches.get(researchId ?? '')
    // Without a project the first comparison fails, so `isRecruiting` is never called with
    // undefined. The notice fits projects without rewards that are running: handing one in again
    // takes back its confirmation and payment.
    const isRecruitingFree = research?.uploadMethod === 'ZERO_REWARD' && isRecruiting(world, research)
    // At first only the bar, the title and the spinner concern the visitor; form, trouble notice
    // and progress are hidden until a script shows them. The `.yes` button in `#free` has no
    // handler in the markup and needs one from a script. The price named there is the constant
    // that `startWithoutReward` books, so both change together.
    return context.html(
      memberPage(
        researchId ? '프로젝트 수정' : '프로젝트 등록',
        html`${projectFormLook}
          <div class="bar">
            <button type="button" aria-label="뒤로" onclick="stepBack()">${backArrow}</button>
            <button type="button" id="save" hidden onclick="saveDraft()">임시 저장</button>
          </div>
          <progress aria-label="진행 단계" value="0" hidden></progress>
          <div id="waiting" class="spinner" role="status" aria-label="불러오는 중"></div>
          <section id="trouble" class="notice" hidden>
            <h2>지금은 열 수 없어요</h2>
            <p></p>
            <button type="button" onclick="begin()">다시 시도</button>
          </section>
          ${projectForm(isRecruitingFree)}
          ${leaving(!researchId)}
          <dialog id="drop" aria-labelledby="dropping">
            <h2 id="dropping">임시 저장한 프로젝트를 삭제할까요?</h2>
            <p>지금까지 쓴 내용이 모두 사라져요.</p>
            <button type="button" onclick="find('#drop').close(), tell('delete_draft')">삭제하기</button>
            <button type="button" class="quiet" onclick="find('#drop').close()">취소</button>
          </dialog>
          <dialog id="free" aria-labelledby="starting">
            <h2 id="starting">${charges.researchWithoutReward} 크레딧으로 등록할까요?</h2>
            <p>보상이 없는 프로젝트는 검수 없이 바로 시작돼요.</p>
            <button type="button" class="yes">등록하기</button>
            <button type="button" class="quiet" onclick="find('#free').close()">취소</button>
          </dialog>
          ${projectFormBehaviour(researchId)}`,
      ),
    )
  })

  routes.get('/web-client/participate/:secret', context => {
    const secret = context.req.param('secret')
    // Two lookups in a row: the secret gives a research id, and the id gives the project. If
    // either fails, the visitor gets the same page with a 404.
    const research = world.researches.get(world.participationLinks.get(secret)?.researchId ?? '')
    return research ? context.html(participationPage(secret, research)) : context.html(unknownLinkPage, 404)
  })

  // This script only defines `begin`; the page around it has to call it and provide `token`.
  // `inquiryId` is made once in `begin`, so a second try after a failure carries the same number
  // as the first. The button stays disabled after success and is freed only on failure, so one
  // visit can't send the inquiry twice. An empty number field is left out of the body, while
  // "1000" goes as the number 1000.
  routes.get('/web-client/quote-inquiry', context =>
    context.html(
      memberPage(
        '견적 문의',
        html`<p>어떤 데이터를 모으고 싶은지 알려 주세요. 담당자가 살펴보고 견적을 보내 드려요.</p>
          <form>
            <label>연락받을 곳 <input name="contact" required maxlength="200" autocomplete="email" placeholder="이메일 또는 전화번호" /></label>
            <label>소속 <input name="organization" maxlength="100" autocomplete="organization" placeholder="없으면 비워 두셔도 돼요" /></label>
            <label>필요한 데이터 수 <input name="goalParticipants" type="number" inputmode="numeric" min="1" max="100000" placeholder="예시) 1000" /></label>
            <label>문의 내용 <textarea name="content" required maxlength="5000" rows="7" placeholder="대상, 일정, 궁금한 점을 자유롭게 적어 주세요."></textarea></label>
            <p class="error" role="alert"></p>
            <button>문의 보내기</button>
          </form>
          <script>
            const begin = () => {
              const form = find('form')
              const button = find('form button')
              const inquiryId = makeNumber()
              form.addEventListener('submit', async event => {
                event.preventDefault()
                trimFields(form.elements)
                if (button.disabled || !form.reportValidity()) return
                button.disabled = button.ariaBusy = true
                find('.error').textContent = ''
                const { goalParticipants, ...given } = Object.fromEntries(new FormData(form))
                const body = { ...given, inquiryId, ...(goalParticipants && { goalParticipants: Number(goalParticipants) }) }
                try {
                  await api('/researches/inquiries', { token, method: 'POST', body })
                  tell('complete_app')
                } catch (error) {
                  find('.error').textContent = explain(error)
                  button.disabled = button.ariaBusy = false
                }
              })
            }
          </script>`,
      ),
    ),
  )

  return routes
}

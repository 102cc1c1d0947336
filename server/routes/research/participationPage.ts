import { html } from 'hono/html'
import type { Research } from '@/Model/research'
import { clientPage } from '../../http/clientPage'
import { inScript } from '../../http/page'

const look = html`<style>
  body { display: flex; flex-direction: column; max-width: none; height: 100vh; padding: 0; }
  h1 { padding: 16px 24px; border-bottom: 1px solid #e9ebf1; font-size: 18px; }
  iframe { flex: 1; width: 100%; border: 0; background: #f4f3fb; }
  .notice { display: grid; gap: 8px; place-content: center; flex: 1; padding: 24px; text-align: center; }
  .notice :is(h2, p) { margin: 0; white-space: pre-line; }
  .notice button { justify-self: center; width: auto; min-width: 160px; margin-top: 16px; }
</style>`

const signsOfLife = 90_000

/** A browser hides the forms of outside services: nobody would learn that the answers were sent. */
const unwatchedFormPage = (title: string) =>
  clientPage(
    title,
    html`${look}<section class="notice"><h2>이 폼은 제출 여부를 확인할 수 없어\n지금은 참여할 수 없어요</h2></section>`,
  )

/** Shows a project's form on a computer and reports it once it was sent, as the app does on a phone. */
const formPage = (secret: string, { title, link }: Research, detector: string) =>
  clientPage(
    title,
    html`${look}
      <section class="notice" role="status">
        <h2>폼을 여는 중이에요</h2>
        <p></p>
        <button class="quiet" hidden>다시 시도</button>
      </section>
      <iframe title="참여 폼" hidden></iframe>
      <script>
        const frame = find('iframe')
        const call = (step, method = 'POST') => api('/researches/mailed/' + ${inScript(secret)} + '/' + step, { method })
        const show = (heading, text = '', retry) => {
          frame.hidden = true
          find('.notice').hidden = false
          find('h2').textContent = heading
          find('.notice p').textContent = text
          find('.notice button').hidden = !retry
          find('.notice button').onclick = retry
        }

        let state = 'OUTSIDE'
        const open = async () => {
          show('폼을 여는 중이에요')
          try {
            await call('trial')
          } catch (error) {
            return show(explain(error), '', open)
          }
          state = 'INSIDE'
          find('.notice').hidden = true
          frame.hidden = false
          frame.src = ${inScript(link)}
        }
        const submit = async () => {
          state = 'SENT'
          show('참여 결과를 보내고 있어요', '잠시만 기다려 주세요.')
          try {
            const { isTooShort, reward } = await call('participate')
            const thanks = reward > 0 ? '감사한 마음을 담아 ' + reward.toLocaleString('ko-KR') + ' 크레딧을 드려요!' : '이제 이 창을 닫아도 돼요.'
            if (isTooShort) show('기준 시간 미달', '프로젝트에 설정된 보상 지급 기준 요건이 충족되지 않아 크레딧이 지급되지 않습니다.')
            else show('참여 완료!', '소중한 답변 감사합니다.\\n' + thanks)
          } catch (error) {
            show('참여 결과를 보내지 못했어요', explain(error), submit)
          }
        }

        frame.onload = () => {
          const hear = word => {
            if (word === 'formSubmitted' && state === 'INSIDE') submit()
          }
          frame.contentWindow.ReactNativeWebView = { postMessage: hear }
          frame.contentWindow.eval(${inScript(detector)})
        }
        addEventListener('beforeunload', event => {
          if (state === 'INSIDE') event.preventDefault()
        })
        setInterval(() => {
          if (state === 'INSIDE') call('trial', 'PATCH').catch(() => {})
        }, ${signsOfLife})
        addEventListener('pagehide', () => {
          if (state === 'INSIDE') navigator.sendBeacon('/researches/mailed/' + ${inScript(secret)} + '/exit-trial')
        })
        open()
      </script>`,
  )

export const participationPage = (secret: string, research: Research) =>
  research.customInjectedJS
    ? formPage(secret, research, research.customInjectedJS)
    : unwatchedFormPage(research.title)

export const unknownLinkPage = clientPage(
  '사용할 수 없는 링크예요',
  html`<p>톨바네 앱의 프로젝트에서 참여 링크를 다시 받아 주세요.</p>`,
)

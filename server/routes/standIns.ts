/** The pages that stand in for the sign-in and payment services; `src/Device/standIns.ts` says what they answer. */
import { createHash, randomUUID } from 'node:crypto'
import { type Context, Hono } from 'hono'
import { html } from 'hono/html'
import { appleCredentialStatePath, type StandInMessage, standInPages } from '@/Device/standIns'
import { oneOf, optional, readForm, readQuery, record, text, wholeNumber } from '../http/input'
import { inScript, page } from '../http/page'
import { refuse } from '../http/refuse'
import { pay } from '../rules/gateway'
import type { World } from '../world'

/** A card of its own, so that nobody takes the page for one of the app. */
const look = html`<style>
  html { min-height: 100%; padding: 10vh 16px 32px; background: #eceaf6; }
  body { max-width: 400px; padding: 28px 24px 20px; border-radius: 24px; background: #fff; box-shadow: 0 8px 32px #33325a1f; word-break: keep-all; }
  h1 { margin: 0 0 4px; }
  h2 { margin: 20px 0 0; }
  form { margin: 24px 0 0; }
  .amount { margin: 0; color: #16171c; font-size: 30px; font-weight: 700; }
</style>`

const answer = (context: Context, message: StandInMessage) =>
  context.html(
    page(
      '앱으로 돌아가는 중이에요',
      html`<script>
        ;(window.opener ?? window.parent).postMessage(${inScript(message)}, location.origin)
        if (window.opener) window.close()
      </script>`,
    ),
  )

const signInPage = (service: string, email: string) =>
  page(
    `${service} 로그인`,
    html`${look}<p>이 컴퓨터 안에서만 쓰는 연습용 로그인이에요. 어떤 이메일이든 쓸 수 있어요.</p>
      <form method="post">
        <label>이메일 <input name="email" type="email" required value="${email}" /></label>
        <button>동의하고 계속하기</button>
        <button class="quiet" name="cancel" value="true" formnovalidate>취소</button>
      </form>`,
  )

/** In a form that the browser reads, too. */
const phoneNumberPattern = String.raw`(01\d)[ \-]?(\d{3,4})[ \-]?(\d{4})`

const signInForm = { email: optional(text({ max: 200 })), cancel: optional(text()) }

/** The request record travels as text, in the page's address and back with its form. */
const requestOf = <Request>(data: string, check: (value: unknown) => Request) => {
  try {
    return check(JSON.parse(data))
  } catch {
    return refuse('결제 서비스에 보낸 정보가 올바르지 않아요')
  }
}
const readPayment = record({
  merchant_uid: text(),
  amount: wholeNumber({ min: 1 }),
  name: text({ min: 0 }),
})

export const standInRoutes = (world: World) => {
  const routes = new Hono()
  const { kakaoAccounts, appleUsers, appleSignIns, certifications } = world.outside

  routes.get(standInPages.kakao, context => context.html(signInPage('카카오', 'kakao@tolvane.example')))
  routes.post(standInPages.kakao, async context => {
    const { email, cancel } = await readForm(context, signInForm)
    if (cancel || !email) return answer(context, { party: 'kakao', canceled: true })
    const accessToken = randomUUID()
    kakaoAccounts.set(accessToken, email)
    return answer(context, { party: 'kakao', accessToken, email })
  })

  routes.get(standInPages.apple, context => context.html(signInPage('Apple', 'apple@tolvane.example')))
  routes.post(standInPages.apple, async context => {
    const { email, cancel } = await readForm(context, signInForm)
    if (cancel || !email) return answer(context, { party: 'apple', canceled: true })
    const userId = `apple-${createHash('sha256').update(email.toLowerCase()).digest('hex').slice(0, 24)}`
    const isFirst = !appleUsers.has(userId)
    appleUsers.set(userId, email)
    const authorizationCode = randomUUID()
    appleSignIns.set(authorizationCode, userId)
    return answer(context, {
      party: 'apple',
      userId,
      ...(isFirst && { email }),
      identityToken: randomUUID(),
      authorizationCode,
    })
  })
  routes.get(appleCredentialStatePath, context => {
    const { userId } = readQuery(context, { userId: text() })
    return context.json({ state: appleUsers.has(userId) ? 'AUTHORIZED' : 'NOT_FOUND' })
  })

  routes.get(standInPages.certification, context =>
    context.html(
      page(
        '본인인증',
        html`${look}<p>연습용 본인인증이에요. 같은 사람으로 다시 인증하면 두 계정이 이어져요.</p>
          <form method="post">
            <label>이름 <input name="name" required value="김톨바" /></label>
            <label>생년월일 <input name="birthday" type="date" required value="1996-05-17" /></label>
            <label>성별
              <select name="gender"><option value="FEMALE">여성</option><option value="MALE">남성</option></select>
            </label>
            <label>휴대폰 번호 <input name="phoneNumber" type="tel" required pattern="${phoneNumberPattern}" value="010-0000-0000" /></label>
            <button name="result" value="SUCCESS">인증하기</button>
            <button class="quiet" name="result" value="FAILURE" formnovalidate>취소</button>
          </form>`,
      ),
    ),
  )
  routes.post(standInPages.certification, async context => {
    const { result } = await readForm(context, { result: oneOf(['SUCCESS', 'FAILURE']) })
    if (result === 'FAILURE') {
      return answer(context, {
        party: 'certification',
        answer: { success: 'false', error_msg: '본인인증을 취소했어요' },
      })
    }
    const { name, birthday, gender, phoneNumber } = await readForm(context, {
      name: text({ max: 50 }),
      birthday: text({ max: 10 }),
      gender: oneOf(['FEMALE', 'MALE']),
      phoneNumber: text({ max: 20 }),
    })
    if (Number.isNaN(Date.parse(birthday))) refuse('생년월일을 확인해 주세요')
    const [, ...parts] =
      new RegExp(`^${phoneNumberPattern}$`).exec(phoneNumber) ?? refuse('휴대폰 번호를 확인해 주세요')
    const imp_uid = `imp_${randomUUID()}`
    const unique_key = createHash('sha256').update(`${name}/${birthday}/${gender}`).digest('hex')
    certifications.set(imp_uid, { unique_key, gender, birthday, phoneNumber: parts.join('-') })
    return answer(context, { party: 'certification', answer: { success: 'true', imp_uid } })
  })

  routes.get(standInPages.payment, context => {
    const { data } = readQuery(context, { data: text() })
    const { amount, name } = requestOf(data, readPayment)
    return context.html(
      page(
        '결제',
        html`${look}<p>연습용 결제예요. 돈은 나가지 않아요.</p>
          <h2>${name}</h2>
          <p class="amount">${amount.toLocaleString()}원</p>
          <form method="post">
            <input type="hidden" name="data" value="${data}" />
            <button name="result" value="PAY">결제하기</button>
            <button class="quiet" name="result" value="WAIT">나중에 입금하기</button>
            <button class="quiet" name="result" value="REFUSE">카드사에서 거절</button>
            <button class="quiet" name="result" value="CANCEL">취소</button>
          </form>`,
      ),
    )
  })
  routes.post(standInPages.payment, async context => {
    const form = await readForm(context, { data: text(), result: oneOf(['PAY', 'WAIT', 'REFUSE', 'CANCEL']) })
    const { merchant_uid, amount } = requestOf(form.data, readPayment)
    if (form.result === 'CANCEL') {
      return answer(context, {
        party: 'payment',
        answer: { success: 'false', merchant_uid, error_msg: '결제를 취소했어요' },
      })
    }
    const status = ({ PAY: 'paid', WAIT: 'ready', REFUSE: 'failed' } as const)[form.result]
    const payment = pay(world, { merchant_uid, amount, status })
    const failure = {
      failed: '카드사에서 결제를 거절했어요',
      cancelled: '결제를 취소하고 금액을 돌려 드렸어요',
      ready: undefined,
      paid: undefined,
    }[payment.status]
    return answer(context, {
      party: 'payment',
      answer: {
        success: `${!failure}`,
        imp_uid: payment.imp_uid,
        merchant_uid,
        ...(failure && { error_msg: failure }),
      },
    })
  })

  return routes
}

/*
 * Sends things that can't be taken back, a logout and gifts of credits, and makes sure that each
 * happens once and in plain sight. Every entry of `questions` brings a member up to the last
 * question, and one shared test body then holds the call and tries to get away. The final test
 * breaks the connection under a gift and looks at what the giver has paid.
 */
import type { Page } from '@playwright/test'
import { expect, letPass, test } from './member'

/**
 * A dialog can repeat the name of the button that opened it. The last match is the one in the
 * dialog, which comes later in the document.
 */
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last().click()

/**
 * Stops right before sending, so that the caller can prepare the network or the platform first.
 * Part of the nickname is enough to find the receiver, who is then picked from the results.
 */
const prepareGift = async (page: Page) => {
  await page.getByLabel('받는 분의 톨바네 닉네임').fill('새벽')
  await page.getByRole('radio', { name: '새벽두시' }).click()
  await press(page, '다음')
  await page.getByLabel('보낼 크레딧').fill('50')
}

/** Up to the last question, whose yes can't be taken back. */
const questions = [
  {
    title: 'a logout',
    as: 'member',
    ask: async (page: Page) => {
      await page.getByRole('button', { name: '로그아웃' }).click()
    },
    screen: 'MypageSettingScreen',
    yes: '예',
    call: 'POST auth/logout',
    question: '로그아웃 하시겠습니까?',
  },
  {
    title: 'a gift to a fellow student',
    as: 'student',
    ask: async (page: Page) => {
      await page.getByLabel('받는 분의 이메일').fill('classmate@tolvane.example')
      await page.keyboard.press('Enter')
      await press(page, '다음')
      await page.getByLabel('보낼 크레딧').fill('50')
      await press(page, '크레딧 선물하기')
      // The answer has the same name as the button just pressed. Without this wait, `press` could
      // hit the one on the page again.
      await expect(page.getByRole('dialog')).toBeVisible()
    },
    screen: 'MypageCreditSendScreen',
    yes: '크레딧 선물하기',
    call: 'POST users/send-credit-univ',
    question: '계정을 한 번 더 확인해주세요!',
  },
  {
    title: 'a gift on a page of its own',
    as: 'member',
    ask: prepareGift,
    screen: 'PartnerCreditSendScreen',
    yes: '크레딧 보내기',
    call: 'POST users/send-credit',
    question: '새벽두시 님에게,',
  },
]

for (const { title, as, screen, ask, yes, call, question } of questions) {
  test(`${title} can't be left while it is on its way`, async ({ page, phone, network }) => {
    const arrive = await network.hold(call)
    await phone.open({ as })
    await expect(page.getByRole('tab', { name: '홈' })).toBeVisible()
    await phone.follow({ screen })
    await ask(page)
    const sent = page.waitForRequest(`**/${call.split(' ')[1]}`)
    await press(page, yes)
    // From here the call is surely on its way, and every attempt to leave falls into that time.
    await sent

    await page.keyboard.press('Escape')
    await phone.pressBack()
    const besideTheCard = { x: 195, y: 8 }
    const arrowInTheHeader = { x: 24, y: 28 }
    // A click beside the card would usually close a dialog, and the arrow would go back a page.
    for (const { x, y } of [besideTheCard, arrowInTheHeader]) await page.mouse.click(x, y)
    // A page that is closing may stay visible for a moment, so the question is looked for after a
    // pause.
    await letPass(page, 500)
    await expect(page.getByText(question)).toBeVisible()
    arrive()
    await expect(page.getByText(question)).toBeHidden()
  })
}

test('a gift whose connection breaks before the answer is paid once', async ({ page, phone, platform }) => {
  const giver = await phone.open({ as: 'member' })
  const before = giver?.user.credit ?? 0
  await expect(page.getByRole('tab', { name: '홈' })).toBeVisible()
  await phone.follow({ screen: 'PartnerCreditSendScreen' })
  await prepareGift(page)
  // The browser sends again only what breaks on a connection that has just served.
  await letPass(page, 0)
  // Has to be arranged after the pause and right before the press, so that it strikes the gift.
  // The path has a leading slash here, unlike in the calls given to `network`.
  platform.breakOff('POST /users/send-credit')
  await press(page, '크레딧 보내기')
  await expect(page.getByText('50 ⓒ 보내기 완료')).toBeVisible()
  // The request may reach the platform twice, but 50 credits leave the account only once.
  expect(giver?.user.credit).toBe(before - 50)
})

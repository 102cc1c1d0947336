import type { Page } from '@playwright/test'
import { expect, test } from './member'
import type { createPhone } from './phone'

type Phone = ReturnType<typeof createPhone>

const [constants, login, initialData] = ['GET constants', 'POST v1/auth/login/jwt', 'GET v1/bootstrap']

/** The community shows its votes, and one of them opens. */
const expectTabsThatWork = async (page: Page, { follow }: Phone) => {
  await expect(page.getByRole('tab', { name: '커뮤니티' })).toBeVisible({ timeout: 25_000 })
  await follow({ screen: 'CommunityLandingScreen' })
  await expect(page.getByText('길에서 만난 고양이, 이름을 지어 주세요')).toBeVisible()
  await follow({ voteId: 'vote-brunch' })
  await expect(page.getByRole('button', { name: '이전 화면' })).toBeVisible()
}

for (const [trouble, answer] of Object.entries({
  'a connection that is cut': undefined,
  'a breakdown': { status: 500, body: '{"customMessage":{}}' },
  'a refusal': { status: 403, body: '{"customMessage":{}}' },
  'a web page': {},
  'half a JSON': { body: '{"votes":[{"_id":"vo' },
  'an empty record': { body: '{}' },
  nothing: { body: 'null' },
})) {
  test(`a start that meets ${trouble} ends on tabs that work`, async ({ page, phone, network }) => {
    await page.clock.install()
    for (const call of [constants, login, initialData]) {
      if (answer) await network.answer(call, answer)
      else await network.cut(call)
      await phone.open({ as: 'member' })
      if (call === initialData) {
        await page.clock.runFor(10_000)
        await page.getByRole('link', { name: '다시 시도' }).click()
      }
      await expectTabsThatWork(page, phone)
    }
  })
}

test('a start without constants and login ends on tabs that work', async ({ page, phone, network }) => {
  for (const call of [constants, login]) await network.hold(call)
  await phone.open({ as: 'member' })
  await expectTabsThatWork(page, phone)
})

test('a start without data can be tried again', async ({ page, phone, network }) => {
  await network.hold(initialData)
  await phone.open({ as: 'member' })
  await page.getByRole('link', { name: '다시 시도' }).click({ timeout: 25_000 })
  await expectTabsThatWork(page, phone)
})

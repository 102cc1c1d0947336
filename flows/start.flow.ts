import type { APIRequestContext, Page } from '@playwright/test'
import { openSession } from '../server/session'
import { expect, test } from './member'

const act = (request: APIRequestContext, action: string, data: object) =>
  request.post(`/operator/${action}`, { data })

const expectTabs = (page: Page) => expect(page.getByRole('tab', { name: '홈' })).toBeVisible()

const seen = (page: Page, party: string) => page.evaluate(name => window.tolvane?.seen?.[name] ?? [], party)

/** Everything but the first visitor's flow begins on a device that knows the app. */
const remember = (page: Page, kept: Record<string, string> = {}) =>
  page.addInitScript(
    entries => {
      for (const [key, value] of Object.entries(entries)) localStorage.setItem(key, value)
    },
    { VISITED: 'true', induce_vote_upload_modal_shown: 'true', ...kept },
  )

for (const title of ['첫 번째 점검', '두 번째 점검']) {
  test(`during maintenance only the platform's own words show, and no key leads past them: ${title}`, async ({
    page,
    request,
  }) => {
    await act(request, 'start-maintenance', { title, content: '곧 돌아올게요' })
    await act(request, 'demand-update', { version: '9.0.0' })
    await remember(page)
    await page.goto('/')
    await expect(page.getByText(title)).toBeVisible()
    await page.keyboard.press('Escape')
    await page.evaluate(() => window.tolvane?.feed?.('openedMessage', { data: { voteId: 'vote-brunch' } }))
    await page.getByText('확인').click()
    expect(await seen(page, 'leftApp')).toHaveLength(1)
    await expect(page.getByText(title)).toBeVisible()

    for (let touch = 0; touch < 7; touch++) await page.getByTestId('logo').click()
    await page.getByTestId('top-band').click({ delay: 700 })
    await expect(page.getByText('앱 점검이 준비되었습니다')).toBeVisible()
    await page.getByText('확인').click()
    await expectTabs(page)
    await expect(page.getByText(title)).toHaveCount(0)
  })
}

test('too old an app tells what is new and leads to the store alone', async ({ page, request }) => {
  await act(request, 'demand-update', { version: '2.2.5', news: '사진 투표\n알림 고르기' })
  await remember(page)
  await page.goto('/')
  await expect(page.getByText('• 알림 고르기')).toBeVisible()
  await page.keyboard.press('Escape')
  await page.getByText('업데이트 하러 가기').click()
  expect(await seen(page, 'openedAddresses')).toHaveLength(1)
  await expect(page.getByText('• 사진 투표')).toBeVisible()
})

test('a first visitor is greeted by one of two pictures, and by neither the next time', async ({ page }) => {
  await page.clock.install()
  await page.goto('/')
  await expect.poll(() => page.evaluate(() => localStorage.getItem('SPLASH_TYPE'))).toMatch(/^[AB]$/)
  await page.clock.runFor(1_500)
  await expectTabs(page)
  expect(JSON.stringify(await seen(page, 'events'))).toMatch(/AUTH_saw_[AB]_type_splash/)
  await page.reload()
  await expectTabs(page)
  expect(await seen(page, 'events')).toEqual([])
})

test('a member is logged in again, also when the constants stay out', async ({ page, request, platform }) => {
  const { world } = platform
  const member = world.membersByEmail.get('member@tolvane.example')
  await remember(page, { JWT: member ? openSession(world, member) : '' })
  await act(request, 'fail-calls', { kind: 'ERROR', calls: 1, path: 'constants' })
  await page.goto('/')
  await page.getByRole('tab', { name: '커뮤니티' }).click()
  await page.getByRole('button', { name: /알림$/ }).click()
  await expect.poll(async () => (await seen(page, 'screenViews')).at(-1)).toBe('MypageNotificationScreen')
})

test('a worthless token costs a word, not the start', async ({ page }) => {
  await remember(page, { JWT: 'worthless' })
  await page.goto('/')
  await expect(page.getByRole('alert')).toContainText('로그인')
  await page.getByRole('tab', { name: '커뮤니티' }).click()
  await page.getByRole('button', { name: /알림$/ }).click()
  await expect(page.getByRole('dialog')).toContainText('로그인')
})

test('a start that fails is tried again, one that hears nothing offers help', async ({ page, request }) => {
  await remember(page)
  await page.clock.install()
  await act(request, 'fail-calls', { kind: 'ERROR', calls: 1, path: 'v1/bootstrap' })
  await page.goto('/')
  await expect(page.getByText('서버 에러입니다.')).toBeVisible()
  await page.clock.runFor(10_000)
  await page.getByRole('link', { name: '다시 시도' }).click()
  await expectTabs(page)

  await act(request, 'fail-calls', { kind: 'SILENCE', calls: 9 })
  await page.reload()
  await expect.poll(() => seen(page, 'inAppMessagesSuppressed')).toHaveLength(1)
  await page.clock.runFor(10_000)
  await page.getByRole('link', { name: '고객 센터 문의하기' }).click()
  expect(await seen(page, 'openedAddresses')).toHaveLength(1)
  await expect(page.getByRole('link', { name: '다시 시도' })).toHaveCount(0)
})

test('a tab leads back to its top, in the newest tabs alone, and a vote back to where the list stood', async ({
  page,
}) => {
  await remember(page)
  await page.goto('/')
  const community = page.getByRole('tab', { name: '커뮤니티' })
  const firstVote = page.getByText('주말 아침, 나를 일으키는 음식은?').last()
  const feed = (data: Record<string, string>) =>
    page.evaluate(given => window.tolvane?.feed?.('openedMessage', { data: given }), data)
  const back = () => page.evaluate(() => window.tolvane?.feed?.('back', undefined))
  const scrollDown = async () => {
    await expect(firstVote).toBeInViewport()
    await page.mouse.move(200, 400)
    await page.mouse.wheel(0, 1_500)
    await expect(firstVote).not.toBeInViewport()
  }

  await community.click()
  await scrollDown()
  await community.click()
  await scrollDown()
  await page.getByRole('tab', { name: '홈' }).click()
  await community.click()
  await scrollDown()

  await feed({ inAppLink: 'GUIDE' })
  await feed({ screen: 'LandingBottomTabNavigator' })
  await community.click()
  await expect(firstVote).toBeInViewport()
  await back()
  await back()
  await back()
  await expect(community).toHaveAttribute('aria-selected', 'true')
  await expect(firstVote).not.toBeInViewport()
  const events = await seen(page, 'events')
  expect(events.filter(event => JSON.stringify(event).includes('goto_comm_lnd'))).toHaveLength(4)
})

test('who is welcomed says what they need, and may think again', async ({ page }) => {
  await remember(page)
  await page.goto('/')
  await expectTabs(page)
  await page.evaluate(() => window.tolvane?.feed?.('openedMessage', { data: { screen: 'WelcomeScreen' } }))
  const reward = page.getByRole('button', { name: '확실한 보상' })
  await reward.dblclick()
  await expect(page.getByText('이메일로 시작하기')).toBeVisible()
  const told = async (party: string) =>
    (await seen(page, party)).filter(event => JSON.stringify(event).includes('WELCOME_select_value_REWARD'))
  expect([await told('events'), await told('attributionEvents')].map(events => events.length)).toEqual([1, 2])

  const back = () => page.evaluate(() => window.tolvane?.feed?.('back', undefined))
  await back()
  await expect(reward).toHaveAttribute('aria-selected', 'false')
  await page.getByRole('button', { name: '일단 둘러볼게요' }).click()
  await expectTabs(page)
  await back()
  await expect(reward).toBeVisible()
})

/*
 * Meets the app with things that can stand in the way of its start, such as maintenance, a
 * demanded update, a failing call or a worthless token, and then checks how tabs and the welcome
 * screen behave. Troubles are set through operate before the app is opened, because it runs into
 * them while starting. What the app did beyond its own page, such as opening addresses or
 * reporting events, is read back with phone.told. Where a wait would be long, the page's clock is
 * installed before loading and run forward by hand.
 */
import type { Page } from '@playwright/test'
import { expect, expectToStandOn, test } from './member'

const expectTabs = (page: Page) => expect(page.getByRole('tab', { name: '홈' })).toBeVisible()

// Two titles, so that a text fixed in the app could not pass for the one the platform sent.
for (const title of ['첫 번째 점검', '두 번째 점검']) {
  test(`during maintenance only the platform's own words show, and no key leads past them: ${title}`, async ({
    page,
    phone,
    operate,
  }) => {
    await operate('start-maintenance', { title, content: '곧 돌아올게요' })
    // Both hindrances are in force at once. The title showing below means that maintenance goes
    // before the demand for an update.
    await operate('demand-update', { version: '9.0.0' })
    await phone.open()
    await expect(page.getByText(title)).toBeVisible()
    // Escape and a followed vote must both leave the notice standing, or there would be no button
    // left to press.
    await page.keyboard.press('Escape')
    await phone.follow({ voteId: 'vote-brunch' })
    await page.getByText('확인').click()
    // The button leaves the app for an empty page, so the app has to be opened anew to see that
    // the notice comes back.
    await page.waitForURL('about:blank')
    await page.goto('/')
    await expect(page.getByText(title)).toBeVisible()

    // Seven touches on the logo and then a long press on the band, in this order, open the way
    // past the notice.
    for (let touch = 0; touch < 7; touch++) await page.getByTestId('logo').click()
    await page.getByTestId('top-band').click({ delay: 700 })
    await expect(page.getByText('앱 점검이 준비되었습니다')).toBeVisible()
    await page.getByText('확인').click()
    await expectTabs(page)
    await expect(page.getByText(title)).toHaveCount(0)
  })
}

test('too old an app tells what is new and leads to the store alone', async ({ page, phone, operate }) => {
  await operate('demand-update', { version: '2.2.5', news: '사진 투표\n알림 고르기' })
  await phone.open()
  await expect(page.getByText('• 알림 고르기')).toBeVisible()
  // The update notice must survive Escape: the next step still presses its button.
  await page.keyboard.press('Escape')
  await page.getByText('업데이트 하러 가기').click()
  expect(await phone.told('openedAddresses')).toHaveLength(1)
  await expect(page.getByText('• 사진 투표')).toBeVisible()
})

test('a first visitor is greeted by one of two pictures, and by neither the next time', async ({
  page,
  phone,
}) => {
  // The clock has to be in place before the page loads, so that the splash's timers run on it and
  // 1,500 ms can pass at once.
  await page.clock.install()
  await page.goto('/')
  await expect.poll(() => page.evaluate(() => localStorage.getItem('SPLASH_TYPE'))).toMatch(/^[AB]$/)
  await page.clock.runFor(1_500)
  await expectTabs(page)
  expect(JSON.stringify(await phone.told('events'))).toMatch(/AUTH_saw_[AB]_type_splash/)
  await page.reload()
  await expectTabs(page)
  // The first load did report a splash event, so an empty list here also shows that the record
  // starts anew with each load.
  expect(await phone.told('events')).toEqual([])
})

test('a member is logged in again, also when the constants stay out', async ({ page, phone, operate }) => {
  await operate('fail-calls', { kind: 'ERROR', calls: 1, path: 'constants' })
  await phone.open({ as: 'member' })
  await page.getByRole('tab', { name: '커뮤니티' }).click()
  await page.getByRole('button', { name: /알림$/ }).click()
  await expectToStandOn(page, 'MypageNotificationVoteScreen')
})

test('a worthless token costs a word, not the start', async ({ page, phone }) => {
  // The bad token must end in a visitor's start: the alert speaks of the login, the tabs work, and
  // the bell asks for a login instead of opening the notifications.
  await phone.open({ kept: { JWT: 'worthless' } })
  await expect(page.getByRole('alert')).toContainText('로그인')
  await page.getByRole('tab', { name: '커뮤니티' }).click()
  await page.getByRole('button', { name: /알림$/ }).click()
  await expect(page.getByRole('dialog')).toContainText('로그인')
})

test('a start that fails is tried again, one that hears nothing offers help', async ({
  page,
  phone,
  operate,
}) => {
  await page.clock.install()
  await operate('fail-calls', { kind: 'ERROR', calls: 1, path: 'v1/bootstrap' })
  await phone.open()
  await expect(page.getByText('서버 에러입니다.')).toBeVisible()
  await page.clock.runFor(10_000)
  await page.getByRole('link', { name: '다시 시도' }).click()
  await expectTabs(page)

  await operate('fail-calls', { kind: 'SILENCE', calls: 9 })
  await page.reload()
  // This is the sign that the reloaded app is running. Time run forward before its timers exist
  // would not count for them.
  await expect.poll(() => phone.told('inAppMessagesSuppressed')).toHaveLength(1)
  await page.clock.runFor(10_000)
  await page.getByRole('link', { name: '고객 센터 문의하기' }).click()
  expect(await phone.told('openedAddresses')).toHaveLength(1)
  await expect(page.getByRole('link', { name: '다시 시도' })).toHaveCount(0)
})

test('a tab leads back to its top, and a vote back to where the list stood', async ({ page, phone }) => {
  await phone.open()
  const community = page.getByRole('tab', { name: '커뮤니티' })
  const firstVote = page.getByText('주말 아침, 나를 일으키는 음식은?').last()
  // Each call first demands the first vote in view, so a second call also proves that pressing the
  // tab brought the list back to its top.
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

  await phone.follow({ voteId: 'vote-quit-or-stay' })
  await expect(page.getByRole('button', { name: '이전 화면' })).toBeVisible()
  await phone.pressBack()
  await expect(community).toHaveAttribute('aria-selected', 'true')
  await expect(firstVote).not.toBeInViewport()
  const events = await phone.told('events')
  // Three presses of the tab make three events. Coming back from the vote must not add a fourth.
  expect(events.filter(event => JSON.stringify(event).includes('goto_comm_lnd'))).toHaveLength(3)
})

test('who is welcomed says what they need, and may think again', async ({ page, phone }) => {
  await phone.open()
  await expectTabs(page)
  await phone.follow({ screen: 'WelcomeScreen' })
  const reward = page.getByRole('button', { name: '확실한 보상' })
  await reward.dblclick()
  await expect(page.getByText('이메일로 시작하기')).toBeVisible()
  const told = async (party: string) =>
    (await phone.told(party)).filter(event => JSON.stringify(event).includes('WELCOME_select_value_REWARD'))
  // The double click counts as one choice: one entry among the events, and two that carry its name
  // among the attribution events.
  expect([await told('events'), await told('attributionEvents')].map(events => events.length)).toEqual([1, 2])

  await phone.pressBack()
  // Its tick is gone.
  await expect(reward.locator('svg')).toHaveCount(0)
  await page.getByRole('button', { name: '일단 둘러볼게요' }).click()
  await expectTabs(page)
})

/*
 * Starts the app against broken answers, silence and spoilt browser storage, and demands each time
 * that it ends on usable tabs. The network helper is told beforehand which call to cut, answer
 * wrongly or hold, then the app is opened or reloaded, and expectTabsThatWork proves the result by
 * opening a vote. Trouble with constants and login must be overcome without help, while trouble
 * with the initial data may cost a press on the retry link. The last two tests change the
 * platform's world directly instead.
 */
import type { Page } from '@playwright/test'
import { expect, test } from './member'
import type { createPhone } from './phone'

type Phone = ReturnType<typeof createPhone>

// Most of these start the app twice.
test.describe.configure({ timeout: 90_000 })

/**
 * Method and path in one string, the form in which the network helper is told of a call.
 */
const [constants, login, initialData] = ['GET constants', 'POST v1/auth/login/jwt', 'GET v1/bootstrap']

/** The community shows its votes, and one of them opens. */
const expectTabsThatWork = async (page: Page, { follow }: Phone) => {
  await expect(page.getByRole('tab', { name: '커뮤니티' })).toBeVisible({ timeout: 25_000 })
  await follow({ screen: 'CommunityLandingScreen' })
  await expect(page.getByText('길에서 만난 고양이, 이름을 지어 주세요').last()).toBeVisible()
  await follow({ voteId: 'vote-brunch' })
  await expect(page.getByRole('button', { name: '이전 화면' })).toBeVisible()
}

// The key completes the test's title. Undefined stands for a cut connection; an empty object is
// still an answer, with neither status nor body given here, since it counts as true where meet
// chooses.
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
    const meet = (call: string) => (answer ? network.answer(call, answer) : network.cut(call))
    // Both must be in place before the app opens, as it makes these calls while starting.
    await Promise.all([meet(constants), meet(login)])
    await phone.open({ as: 'member' })
    await expectTabsThatWork(page, phone)

    // The first start ran on real time. From here the clock is the test's, so the reloaded page
    // can be moved ten seconds on without waiting.
    await page.clock.install()
    await meet(initialData)
    await page.reload()
    await expect(page.getByRole('alert')).toBeVisible()
    await page.clock.runFor(10_000)
    // Nothing is lifted before this press, so the trouble has to be over by itself when the data
    // is asked for again.
    await page.getByRole('link', { name: '다시 시도' }).click()
    await expectTabsThatWork(page, phone)
  })
}

test('a start that hears nothing of constants and login ends on tabs that work', async ({
  page,
  phone,
  network,
}) => {
  // The function that hold returns for letting the answer go is dropped, so these calls stay
  // unanswered and the app has to give up on them.
  for (const call of [constants, login]) await network.hold(call)
  await phone.open({ as: 'member' })
  await expectTabsThatWork(page, phone)
})

test('a start that hears nothing of its data can be tried again', async ({ page, phone, network }) => {
  await network.hold(initialData)
  await phone.open({ as: 'member' })
  // No clock is installed here. The long timeout leaves the app real time to give up.
  await page.getByRole('link', { name: '다시 시도' }).click({ timeout: 25_000 })
  await expectTabsThatWork(page, phone)
})

test('a start on a browser that keeps rubbish, or nothing at all, ends on tabs that work', async ({
  page,
  phone,
}) => {
  // One value breaks off inside its JSON and fails to parse; the other parses, but holds null
  // where an entry belongs.
  await phone.open({
    kept: { 'device-local-notifications': '{"notifications":[{', VOTE_PARTICIPATIONS: '[null]' },
  })
  await expectTabsThatWork(page, phone)
  // An init script takes effect from the next load on, before the page's own scripts. The getter
  // throws on merely touching localStorage, so guarding getItem alone would not be enough.
  await page.addInitScript(() => {
    Object.defineProperty(window, 'localStorage', {
      get: () => {
        throw new DOMException('denied', 'SecurityError')
      },
    })
  })
  await page.reload()
  await expectTabsThatWork(page, phone)
})

test("a caution that lacks its words shows the rest, and one that can't be drawn is left out until it can", async ({
  page,
  phone,
  platform: { world },
}) => {
  // The constants are replaced on the platform, so a new caution reaches the app only with its
  // next start.
  const send = (caution: object) =>
    Object.assign(world.constants, { service: { ...world.constants.service, CAUTION_MODAL: caution } })
  // A caution that has been answered is kept under its own name as the key.
  const isKept = (name: string) => page.evaluate(key => localStorage.getItem(key) !== null, name)
  send({ name: 'short', title: '꼭 확인해 주세요' })
  await phone.open({ as: 'member' })
  await page.getByRole('dialog').getByRole('button', { name: '확인' }).click({ timeout: 25_000 })
  await expectTabsThatWork(page, phone)
  expect(await isKept('short')).toBe(true)

  send({ name: 'broken', contents: '한 줄' })
  // Listening has to begin before the reload, or the message could pass unheard.
  const failure = page.waitForEvent('console', message => message.text().includes('TypeError'))
  await page.reload()
  await failure
  await expectTabsThatWork(page, phone)
  // Had it been kept, the caution would count as seen although nobody could read it.
  expect(await isKept('broken')).toBe(false)
})

test('a community whose first page holds nothing for the member, and whose next one is lost, can be asked again', async ({
  page,
  phone,
  network,
  platform: { world },
}) => {
  world.fixedVotes.length = 0
  // Only vote-earlier-9 stays readable for the member, which is why exactly one share button is
  // expected at the end.
  for (const vote of world.votes.values()) if (vote._id !== 'vote-earlier-9') vote.category = 'SECRET'
  // Two calls are cut, so the first press on the retry button fails as well and the second one
  // brings the vote.
  await network.cut('GET v1/votes', 2)
  await phone.open({ as: 'member' })
  await page.getByRole('tab', { name: '커뮤니티' }).click()
  const again = page.getByRole('button', { name: '다시 시도' })
  const lost = page.waitForEvent('requestfailed', request => request.url().includes('/v1/votes'))
  await again.click()
  await lost
  await again.click()
  await expect(page.getByRole('button', { name: '공유하기' })).toHaveCount(1)
})

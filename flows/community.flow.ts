/*
 * Reads and answers votes in the community as a visitor or a member, and compares the page with
 * the server's world. `openCommunity` prepares the browser's storage and opens the tab; `cardOf`,
 * `scrollTo` and `vote` then work on single cards by their titles. Tests that change the world or
 * hold back answers do so before the page asks for the data.
 */
import type { Locator, Page, Route } from '@playwright/test'
import { openSession } from '../server/rules/session'
import type { World } from '../server/world'
import { expect, letPass, test } from './member'

// Two phones at once take their time on a busy machine.
test.describe.configure({ timeout: 90_000 })

/**
 * Without a world and a name it opens for a visitor. For a member it stores a session made on the
 * server's side, which spares the login, and returns the member for later checks.
 */
const openCommunity = async (page: Page, world?: World, name?: string) => {
  const member = world?.membersByEmail.get(`${name}@tolvane.example`)
  await page.addInitScript(
    token => {
      // Marks both introductions as seen, because they would cover the list. It runs before the
      // app reads its storage.
      localStorage.setItem('SAW_ONBOARDING', 'true')
      localStorage.setItem('induce_vote_upload_modal_shown', 'true')
      if (token) localStorage.setItem('JWT', token)
    },
    world && member ? openSession(world, member) : '',
  )
  await page.goto('/')
  await page.getByRole('tab', { name: '커뮤니티' }).click()
  await expect(page.getByRole('tab', { name: '최신' })).toBeVisible()
  return member
}

/** The card of a vote in the list on show. */
const cardOf = (page: Page, title: string) =>
  page
    .locator('div')
    .filter({ has: page.getByRole('button', { name: title }) })
    .filter({ has: page.getByRole('button', { name: '공유하기' }) })
    .last()

/**
 * The wheel acts on what lies under the pointer, hence the move. Cards further down may not be
 * loaded yet, so it scrolls a step, looks for 200 ms and repeats until the card is visible.
 */
const scrollTo = async (page: Page, title: string, step = 900) => {
  await page.mouse.move(200, 500)
  await expect(async () => {
    await page.mouse.wheel(0, step)
    await expect(cardOf(page, title)).toBeVisible({ timeout: 200 })
  }).toPass()
}

/**
 * Returns the card as a locator, which is searched anew at each use and so also finds it after the
 * list has been drawn again.
 */
const vote = async (page: Page, title: string, option: string) => {
  const card = cardOf(page, title)
  await card.getByText(option, { exact: true }).click()
  await card.getByRole('button', { name: '투표하기' }).click()
  return card
}

/** The counts of all options, and the own choice among them. */
const expectResult = async (card: Locator, chosen: string, options: number) => {
  // There is one percentage per option, so a vote with four options must show exactly four. The
  // own choice is marked by a picture, whose parent element holds the option's text.
  await expect(card.getByText(/^\d+%$/)).toHaveCount(options)
  await expect(card.getByRole('img', { name: '내 선택' }).locator('..')).toContainText(chosen)
}

/**
 * Waits until the dialog is gone, as it would catch the next press.
 */
const closeModal = async (page: Page, name: string) => {
  await page.getByRole('dialog').getByRole('button', { name }).click()
  await expect(page.getByRole('dialog')).toHaveCount(0)
}

test('a visitor votes in every list and sees the counts there, also where the vote stands twice', async ({
  page,
  platform: { world },
}) => {
  await openCommunity(page)
  const brunch = await vote(page, '주말 아침, 나를 일으키는 음식은?', '갓 구운 빵')
  await closeModal(page, '다음에 하기')
  await expectResult(brunch, '갓 구운 빵', 4)
  await expect(brunch.getByText('참여 90')).toBeVisible()
  // The visitor's vote has to be counted on the server as well, among those of non-members.
  expect(world.votes.get('vote-brunch')?.nonMemberParticipantsNum).toBe(16)

  await page.getByRole('tab', { name: 'HOT' }).click()
  const trending = await vote(page, '단톡방에서 마지막 말은 누가 하나요?', '막내')
  await expectResult(trending, '막내', 3)
  await scrollTo(page, '매일 커피를 사다 주는 동료, 그린라이트?')
  const hot = await vote(page, '매일 커피를 사다 주는 동료, 그린라이트?', '그린라이트')
  await expectResult(hot, '그린라이트', 3)

  await page.getByRole('tab', { name: '커뮤니티' }).click()
  await page.getByRole('button', { name: '맨 위로' }).click()
  await page.getByRole('button', { name: '직장인' }).click()
  await expect(page.getByRole('heading', { name: '직장인' })).toBeVisible()
  await scrollTo(page, '단톡방에서 마지막 말은 누가 하나요?')
  // This vote was answered in the HOT list. Its card in the category has to show the result, too,
  // without another vote.
  await expectResult(cardOf(page, '단톡방에서 마지막 말은 누가 하나요?'), '막내', 3)
  await scrollTo(page, '점심은 혼자 먹고 싶다고 말해도 될까요?')
  const office = await vote(page, '점심은 혼자 먹고 싶다고 말해도 될까요?', '솔직하게 말한다')
  await expectResult(office, '솔직하게 말한다', 3)
})

const communityCode = '**/CommunityLandingScreen-*'

/** The community's code waits until the returned function is called. */
const holdCode = async (page: Page) => {
  let arrive = () => {}
  const arrival = new Promise<void>(resolve => {
    arrive = resolve
  })
  await page.route(communityCode, async route => {
    await arrival
    await route.continue()
  })
  return arrive
}

test('who goes to another tab while the community loads stays there, and finds it later', async ({
  page,
  phone,
}) => {
  const arrive = await holdCode(page)
  await phone.open()
  // Tabs of a screen that isn't on show are hidden from the search by role, unless they are asked
  // for.
  const tab = (name: string) => page.getByRole('tab', { name, includeHidden: true })
  const code = page.waitForRequest(communityCode)
  await tab('커뮤니티').click()
  await code
  await tab('프로젝트').click()
  arrive()
  // Attached and not visible: the community has loaded behind the projects. Only then does it mean
  // something that the other tab is still chosen.
  await expect(tab('최신')).toBeAttached()
  await letPass(page, 0)
  await expect(tab('프로젝트')).toHaveAttribute('aria-selected', 'true')

  await tab('커뮤니티').click()
  await tab('HOT').click()
  await expect(page.getByText('지금 떠오르는')).toBeVisible()
})

test("a web page in place of the community's code goes unnoticed at home, and a slow next try shows a wheel", async ({
  page,
  phone,
}) => {
  const arrive = await holdCode(page)
  const answerByPage = (route: Route) => route.fulfill({ body: '<html></html>', contentType: 'text/html' })
  // The route that was added last is asked first, and this one serves a single time. So the first
  // request gets the web page, and the next try falls to the held one above.
  await page.route(communityCode, answerByPage, { times: 1 })
  const ahead = page.waitForResponse(communityCode)
  await phone.open()
  await ahead
  await letPass(page, 500)
  await expect(page.getByRole('tab', { name: '홈' })).toHaveAttribute('aria-selected', 'true')
  // The failed loading ahead concerns nobody yet, so neither an alert nor an error text may appear
  // at home.
  await expect(page.getByRole('alert').or(page.getByText('불러오지 못했어요'))).toHaveCount(0)

  await page.getByRole('tab', { name: '커뮤니티' }).click()
  const wheel = page.getByRole('progressbar', { name: '화면 준비 중' })
  await expect(wheel).toBeInViewport()
  arrive()
  await expect(page.getByRole('tab', { name: '최신' })).toBeVisible()
  await expect(wheel).toHaveCount(0)
})

test('both feeds are read to their ends, and asked for nothing behind them', async ({ page }) => {
  await openCommunity(page)
  await scrollTo(page, '한 달 휴가 vs 매주 금요일 휴무', 5_000)
  await page.getByRole('tab', { name: 'HOT' }).click()
  await scrollTo(page, '친한 동료 결혼식, 축하는 얼마가 적당할까요?', 5_000)
  const last = cardOf(page, '친한 동료 결혼식, 축하는 얼마가 적당할까요?')
  // Scrolls until the last card is in view, then leaves a moment for requests that this may set
  // off.
  const goToEnd = async () => {
    await expect(async () => {
      await page.mouse.wheel(0, 5_000)
      await expect(last).toBeInViewport({ timeout: 200 })
    }).toPass()
    await letPass(page, 100)
  }
  await goToEnd()

  // Collects from here on, when both lists are complete. Going up and down again reaches the end a
  // second time, and no further votes may be asked for.
  const asked: string[] = []
  page.on('request', request => asked.push(request.url()))
  await page.mouse.wheel(0, -3_000)
  await expect(last).not.toBeInViewport()
  await goToEnd()
  expect(asked.filter(url => url.includes('/votes'))).toEqual([])
})

test('a feed looks behind votes that nobody is offered, and says when there are none at all', async ({
  page,
  platform: { world },
}) => {
  world.fixedVotes.length = 0
  // Leaves a single vote that may be shown. Parts of the feed without any card must not be taken
  // for its end, and one share button proves that this one was found.
  for (const vote of world.votes.values()) if (vote._id !== 'vote-earlier-9') vote.category = 'SECRET'
  await openCommunity(page)
  await expect(page.getByRole('button', { name: '공유하기' })).toHaveCount(1)
  await page.getByRole('tab', { name: 'HOT' }).click()
  await expect(page.getByText('아직 게시글이 없어요.')).toBeVisible()
})

test('who changes the category quickly sees only the last one, and may ask again for what failed', async ({
  page,
  network,
}) => {
  await openCommunity(page)
  // Holds the answer for the first category. The second is open when it arrives, and its votes
  // must not be replaced by the late ones.
  const arrive = await network.hold('GET v1/votes')
  await page.getByRole('button', { name: '고민 상담' }).click()
  await page.getByRole('button', { name: '이전 화면' }).click()
  await page.getByRole('button', { name: '그린라이트' }).click()
  await expect(page.getByRole('heading', { name: '그린라이트' })).toBeVisible()
  await expect(cardOf(page, '소개팅 다음 날, 답장은 언제가 좋아요?')).toBeVisible()
  arrive()
  await letPass(page, 0)
  await expect(cardOf(page, '소개팅 다음 날, 답장은 언제가 좋아요?')).toBeVisible()
  await expect(page.getByRole('button', { name: /^퇴사하고 한 달/ })).toHaveCount(0)

  await page.getByRole('button', { name: '이전 화면' }).click()
  // Fails only once, so that the button for another try gets a real answer.
  await page.route('**/v1/votes?category=OFFICE', route => route.abort(), { times: 1 })
  await page.getByRole('button', { name: '직장인' }).click()
  await page.getByRole('button', { name: '다시 시도' }).click()
  await expect(cardOf(page, '회사 책상에 놓을 식물 골라 주세요')).toBeVisible()
})

test("a member's first vote of the day earns its credit", async ({ page, platform: { world } }) => {
  const member = await openCommunity(page, world, 'newcomer')
  // If the member were missing, NaN would let the comparison at the end fail instead of comparing
  // nothing with nothing.
  const credit = member?.user.credit ?? Number.NaN
  await vote(page, '마지막 만두 하나, 누가 먹어야 할까?', '가위바위보')
  await closeModal(page, '다음에 하기')
  expect(member?.user.credit).toBe(credit + 10)
})

test('screening offers the paid result, or asks first who somebody is', async ({
  page,
  browser,
  platform: { world, url },
}) => {
  // Limits the vote to ages up to 39 before any page loads it. A visitor is then asked to log in,
  // and a member who isn't certified to certify.
  Object.assign(world.votes.get('vote-last-dumpling') ?? {}, {
    conditions: { useAgeScreening: true, manuallySelectAge: true, targetMinAge: 0, targetMaxAge: 39 },
  })
  await openCommunity(page)
  await vote(page, '마지막 만두 하나, 누가 먹어야 할까?', '가위바위보')
  await expect(page.getByText('로그인 후 이용할 수 있어요')).toBeVisible()

  const newcomer = await browser.newPage({ baseURL: url })
  await openCommunity(newcomer, world, 'newcomer')
  await vote(newcomer, '마지막 만두 하나, 누가 먹어야 할까?', '가위바위보')
  await expect(
    newcomer
      .getByRole('dialog')
      .getByText(/본인 ?인증/)
      .first(),
  ).toBeVisible()
  await newcomer.keyboard.press('Escape')
  await scrollTo(newcomer, '아침 세안, 물로만 vs 세안제까지')
  const forMen = cardOf(newcomer, '아침 세안, 물로만 vs 세안제까지')
  // This vote isn't answered first: its result is offered for credit instead.
  await forMen.getByRole('button', { name: '결과 확인하기' }).click()
  await expect(newcomer.getByText('투표 결과 조회')).toBeVisible()
})

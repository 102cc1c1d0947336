/*
 * Walks through my page and the screens behind it as a visitor, a member, a newcomer and an
 * author, and checks navigation, long lists, notifications, orders and submissions that were lost.
 * A test opens the app with `phone`, mostly goes to the tab of my page next, and then moves with
 * presses and the back key. The platform runs in the process of the test, so tests read and change
 * its `world` directly and then check that the page catches up, or that the platform has stored
 * what the page sent. Listeners collect requests where it matters how often something is asked
 * for, and `network` makes chosen calls fail.
 */
import type { Page } from '@playwright/test'
import { button, memberOf, press } from './finding'
import { expect, expectToStandOn, letPass, test } from './member'

// Some of these are long walks.
test.describe.configure({ timeout: 90_000 })

const openMypage = (page: Page) => page.getByRole('tab', { name: '마이페이지' }).click()

/**
 * Pairs of a row's name and the screen it opens. These open the same screen for a visitor and for
 * a member, while the rows of forMembers take a visitor to the login.
 */
const forEverybody = [
  ['고객센터', 'MypageInquireScreen'],
  ['파트너', 'MypagePartnerFunctionScreen'],
  ['공지사항', 'MypageNoticeScreen'],
  ['톨바네 정보', 'MypageTolvaneInfoScreen'],
]
const forMembers = [
  ['작성한 글', 'MypageUploadedResearchScreen'],
  ['프로젝트', 'MypageParticipatedResearchScreen'],
  ['커뮤니티', 'MypageParticipatedVoteScreen'],
  ['스크랩', 'MypageScrappedResearchScreen'],
  ['구매 내역', 'MypageCommerceOrderListScreen'],
  ['감정 기록', 'OperationDailyEmotionScreen'],
  ['MY 쿠폰', 'MypageCouponScreen'],
  ['학생', 'MypageStudentFunctionScreen'],
]

test('a visitor finds help and news on my page, and the login behind all that belongs to members', async ({
  page,
  phone,
}) => {
  await phone.open()
  await openMypage(page)
  await expect(page.getByText('0 크레딧')).toBeVisible()
  // Keeps the names of the members' rows but swaps their screens: `스크랩` is expected to open
  // AuthLandingScreen here.
  const rows = [...forEverybody, ...forMembers.map(([name]) => [name, 'AuthLandingScreen'])]
  for (const [name, screen] of rows) {
    await press(page, name)
    await expectToStandOn(page, screen)
    await phone.pressBack()
    // Compares with the latest screen view that the app reported, so the return counts only when
    // the app has reported my page once more.
    await expectToStandOn(page, 'MypageLandingScreen')
  }
  await press(page, '설정')
  await expect(page.getByRole('dialog')).toBeVisible()
  // For a visitor the settings button opens a dialog, not a screen. The first step back must close
  // only that, and the second leaves my page.
  await phone.pressBack()
  await expect(page.getByRole('dialog')).toHaveCount(0)
  await phone.pressBack()
  await expectToStandOn(page, 'HomeLandingScreen')
})

test('every row of my page and of the settings leads a member there and back', async ({ page, phone }) => {
  await phone.open({ as: 'member' })
  await openMypage(page)
  // Needs `from` on top at the start and leaves it on top after each row, so that the next row can
  // be found.
  const visit = async (rows: string[][], from: string) => {
    for (const [name, screen] of rows) {
      await press(page, name)
      await expectToStandOn(page, screen)
      await phone.pressBack()
      await expectToStandOn(page, from)
    }
  }
  await visit([...forMembers, ...forEverybody], 'MypageLandingScreen')

  await press(page, '설정')
  await visit(
    [
      ['본인 인증', 'IamportCertificateScreen'],
      ['비밀번호 변경', 'MypageSettingPasswordChangeScreen'],
      ['닉네임 변경', 'MypageSettingNicknameChangeScreen'],
      ['알림 설정', 'MypageSettingAlarmScreen'],
      ['회원 탈퇴', 'MypageResignScreen'],
    ],
    'MypageSettingScreen',
  )
  // Leaves the settings, because the next row belongs to my page itself.
  await phone.pressBack()

  await press(page, '톨바네 정보')
  for (const [name, words] of [
    ['서비스 이용약관', '제1조 목적'],
    ['개인정보 처리방침', '지우는 때'],
  ]) {
    await press(page, name)
    // The terms stand in a frame within a frame. Words from their text show that the inner
    // document has loaded, which an empty frame would not.
    await expect(page.frameLocator('iframe').frameLocator('iframe').getByText(words)).toBeVisible()
    await phone.pressBack()
    await expectToStandOn(page, 'MypageTolvaneInfoScreen')
  }
})

/** Scrolls on until the list has shown the text. */
const scrollTo = async (page: Page, text: string, step = 3000) => {
  // The wheel acts on what lies under the pointer, so the pointer is first placed over the list.
  await page.mouse.move(200, 500)
  // Each round scrolls one step and gives the text 300 milliseconds to show; a negative step goes
  // up. The text must be there only once, since a check for visibility fails on two matches.
  await expect(async () => {
    await page.mouse.wheel(0, step)
    await expect(page.getByText(text, { exact: true })).toBeVisible({ timeout: 300 })
  }).toPass()
}

test('45 projects come in pages of 20, 20 and 5, each once, also after a page that was cut', async ({
  page,
  phone,
  network,
  platform,
}) => {
  const member = await phone.open({ as: 'member' })
  const ids = member?.activities.researchParticipations.map(({ researchId }) => researchId) ?? []
  const asked: string[][] = []
  // The event comes only for requests that were answered, so the one that is cut doesn't enter the
  // list; otherwise there would be four entries instead of three.
  page.on('requestfinished', request => {
    if (request.url().endsWith('researches/mypage')) asked.push(request.postDataJSON().researchIds)
  })
  await openMypage(page)
  await network.cut('POST researches/mypage')
  await press(page, '프로젝트')
  await press(page, '다시 시도')
  const titleOf = (id = '') => platform.world.researches.get(id)?.title ?? ''
  await expect(page.getByText(titleOf(ids[0]), { exact: true })).toBeVisible()
  await scrollTo(page, titleOf(ids.at(-1)))
  // The 45 ids are asked for as places 0 to 19, 20 to 39 and 40 to 44. Comparing whole lists also
  // rules out an id that is asked for twice or in another order.
  expect(asked).toEqual([ids.slice(0, 20), ids.slice(20, 40), ids.slice(40)])

  // What was loaded is there at the next visit, and nothing is asked for any more.
  await phone.pressBack()
  await press(page, '프로젝트')
  await expect(page.getByText(titleOf(ids[0]), { exact: true })).toBeVisible()
  await scrollTo(page, titleOf(ids.at(-1)))
  expect(asked).toHaveLength(3)
})

test('a list goes on behind deleted projects, and offers no further try where it ends', async ({
  page,
  phone,
  platform,
}) => {
  const member = await phone.open({ as: 'member' })
  const projects = (member?.activities.researchParticipations ?? []).map(({ researchId }) =>
    platform.world.researches.get(researchId),
  )
  // Places 20 to 39 are the whole second page, so that page has nothing to show and the list must
  // still go on to the third. The very last project is deleted too, which makes the last but one
  // the end that can be seen.
  const deleted = [...projects.slice(20, 40), projects.at(-1)]
  for (const project of deleted) Object.assign(project ?? {}, { deleted: true })
  await openMypage(page)
  await press(page, '프로젝트')
  await scrollTo(page, projects.at(-2)?.title ?? '')
  // The absence of a button is true at once, so the app first gets time to offer one by mistake.
  await letPass(page, 300)
  await expect(page.getByText('다시 시도')).toHaveCount(0)

  await phone.pressBack()
  await press(page, '스크랩')
  await expect(page.getByRole('link', { name: '우리 집 냉장고, 얼마나 비우고 사세요?' })).toBeVisible()
  await letPass(page, 300)
  await expect(page.getByText('다시 시도')).toHaveCount(0)
})

test('votes and notifications go on to their ends, and none comes twice', async ({
  page,
  phone,
  platform,
}) => {
  const activities = memberOf(platform.world, 'member').activities
  const votes = activities.voteParticipations.map(({ voteId }) => voteId)
  const notifications = activities.notifications.ETC
  // Numbered titles, from `0번째 소식` on, let the test tell every notification from the others. They
  // are set before the app opens and loads them.
  notifications.forEach((notification, place) => {
    notification.title = `${place}번째 소식`
  })
  await phone.open({ as: 'member' })
  const asked: string[] = []
  page.on('requestfinished', request => {
    if (request.url().endsWith('votes/mypage')) asked.push(...request.postDataJSON().voteIds)
  })
  await openMypage(page)
  await press(page, '커뮤니티')
  await expect.poll(() => asked).toHaveLength(20)
  await page.mouse.move(200, 500)
  await expect(async () => {
    await page.mouse.wheel(0, 3000)
    // The number must be met exactly: if an id were asked for twice, the list would grow past it
    // and no further round could pass. The comparison after the loop then checks the order.
    expect(asked).toHaveLength(votes.length)
  }).toPass()
  expect(asked).toEqual(votes)

  await phone.pressBack()
  // The pattern fits the bell with and without news, as its name is `새 알림` or `알림`.
  await press(page, /알림/)
  const seen = new Set<string>()
  // The titles are gathered over many rounds, because the list need not hold all its rows at once.
  // The steps are small so that no row is passed over, and a title that stays doubled keeps the
  // rounds from passing.
  await expect(async () => {
    const shown = await page.getByText(/^\d+번째 소식$/).allTextContents()
    expect(new Set(shown).size).toBe(shown.length)
    for (const title of shown) seen.add(title)
    await page.mouse.wheel(0, 300)
    expect(seen.size).toBe(notifications.length)
  }).toPass()
})

test('a notice counts as read after two seconds, once, also one that is gone', async ({ page, phone }) => {
  const read: string[] = []
  page.on('request', request => {
    if (request.url().endsWith('notices/view')) read.push(request.postDataJSON().noticeId)
  })
  await phone.open()
  await openMypage(page)
  await press(page, '공지사항')
  const notice = page.getByText('명절 연휴 배송 안내')
  await notice.click()
  await expectToStandOn(page, 'MypageNoticeDetailScreen')
  // Goes back as soon as the notice shows, before two seconds are over. If this short visit
  // counted, the list below would hold the id twice.
  await phone.pressBack()
  await notice.click()
  await expect.poll(() => read).toEqual(['notice-delivery'])
  await phone.follow({ noticeId: 'gone' })
  await expect(page.getByText('삭제된 공지사항입니다.')).toBeVisible()
  // The whole list is compared, so the missing notice must be reported although it has no text,
  // and the first one must not be reported again.
  await expect.poll(() => read).toEqual(['notice-delivery', 'gone'])
})

test('an author reads all own projects, and returns to a list that has its newest state', async ({
  page,
  phone,
}) => {
  const author = await phone.open({ as: 'author' })
  const projects = author?.activities.uploadedResearches ?? []
  await openMypage(page)
  await press(page, '작성한 글')
  await scrollTo(page, projects.at(-1)?.title ?? '')
  // Changed on the platform behind the app's back; the new title can show only if the list is
  // loaded again.
  projects[0].title = '제목을 고쳤어요'
  // The list begins anew when the member comes back to it, and its end is open again.
  await page.getByRole('tab', { name: '투표글' }).click()
  await expect(page.getByText('게시된 글이 없습니다')).toBeVisible()
  await page.getByRole('tab', { name: '프로젝트' }).click()
  // The first project is at the top, so this scrolls upwards in large steps.
  await scrollTo(page, '제목을 고쳤어요', -20_000)
  await scrollTo(page, projects.at(-1)?.title ?? '')
})

test('notifications of every kind open their places, and those that lead nowhere their own text', async ({
  page,
  phone,
}) => {
  const member = await phone.open({ as: 'member' })
  const lists = member?.activities.notifications
  await openMypage(page)
  await press(page, /알림/)
  // Goes back one step only. Where a notification puts more than one screen on the stack, the
  // caller has to take the other steps.
  const follow = async (title: string, screen: string) => {
    await page.getByRole('button', { name: title }).first().click()
    await expectToStandOn(page, screen)
    await phone.pressBack()
  }
  await follow('이번 주 소식', 'MypageNoticeScreen')
  await follow('늘 함께해 주셔서 고마워요', 'MypageNotificationDetailScreen')
  await follow('새 학기 응원 이벤트가 열렸어요', 'MypageNoticeDetailScreen')
  // The notice was opened above the list of notices, so one step back ends there and a second is
  // needed to reach the notifications.
  await expectToStandOn(page, 'MypageNoticeScreen')
  await phone.pressBack()
  await follow('크레딧이 들어왔어요', 'MypageCreditHistoryScreen')
  await expectToStandOn(page, 'MypageNotificationEtcScreen')
  // These are the platform's own records, so they show that opening a notification was reported
  // and not just drawn as read.
  expect(lists?.ETC.slice(0, 2).map(({ checked }) => checked)).toEqual([true, true])

  await page.getByRole('tab', { name: '커뮤니티' }).click()
  await follow('내 투표에 새 댓글이 달렸어요', 'VoteDetailScreen')
  await page.getByRole('tab', { name: '프로젝트' }).click()
  await follow('참여할 수 있는 새 프로젝트', 'ResearchDetailScreen')
  // The id is kept before the deletion, because afterwards another notification moves up to place
  // 0.
  const newest = lists?.RESEARCH[0]._id
  await page.getByRole('button', { name: '알림 지우기' }).first().click()
  await expect.poll(() => lists?.RESEARCH[0]._id).not.toBe(newest)
})

test('news shows by itself on the bell and in the list, and only the bell puts its dot out', async ({
  page,
  phone,
  network,
  operate,
}) => {
  const member = await phone.open({ as: 'newcomer' })
  const send = (category: string, title: string) =>
    operate('send-notification', { email: member?.user.email, category, title })
  const dot = button(page, '새 알림')
  await openMypage(page)
  // The bell must first stand without its dot, so that a dot seen later comes from what is sent
  // now.
  await expect(button(page, '알림')).toBeVisible()
  await send('VOTE', '첫 소식')
  await send('ETC', '둘째 소식')
  // The first return to the app fails to fetch the news and must do so without an alert; the
  // second return gets through and brings the dot.
  await network.cut('GET v1/users/notifications')
  await phone.returnToApp()
  await letPass(page, 300)
  await expect(page.getByRole('alert')).toHaveCount(0)
  await phone.returnToApp()
  await expect(dot).toBeVisible()

  await press(page, '설정')
  await expectToStandOn(page, 'MypageSettingScreen')
  await phone.pressBack()
  const [news] = member?.activities.notifications.VOTE ?? []
  await phone.follow({ voteId: 'vote-brunch', notificationId: news._id })
  await expectToStandOn(page, 'VoteDetailScreen')
  // Opening one piece of news from outside marks that one as read on the platform. The dot has to
  // survive it, as the click on `dot` further down finds the bell only under its name with news.
  await expect.poll(() => news.checked).toBe(true)
  await phone.pressBack()
  await expectToStandOn(page, 'MypageLandingScreen')
  await dot.click()
  await expect(page.getByText('둘째 소식')).toBeVisible()
  await send('ETC', '셋째 소식')
  // The list is already open here, and the message carries no data, so the list must fetch the
  // third piece of news by itself.
  await phone.feed('foregroundMessage', { data: {} })
  await expect(page.getByText('셋째 소식')).toBeVisible()
  await phone.pressBack()
  await send('ETC', '넷째 소식')
  await dot.click()
  await expect(page.getByText('넷째 소식')).toBeVisible()
  await phone.pressBack()
  await expect(button(page, '알림')).toBeVisible()
})

test('the first answer of all stands where the bell leads, and so does a project’s news behind the community’s', async ({
  page,
  phone,
  operate,
}) => {
  const member = await phone.open({ as: 'newcomer' })
  // Sends one piece of news, lets the app hear of it and opens the bell. No tab is pressed after
  // that, so the title is visible only if the bell leads straight to the right list.
  const tell = async (category: string, title: string) => {
    await operate('send-notification', { email: member?.user.email, category, title })
    await phone.feed('foregroundMessage', { data: {} })
    await press(page, '새 알림')
    await expect(page.getByText(title)).toBeVisible()
    await phone.pressBack()
    await expect(button(page, '알림')).toBeVisible()
  }
  await expect(button(page, '알림')).toBeVisible()
  await tell('VOTE', '첫 답글')
  await page.getByRole('tab', { name: '커뮤니티' }).click()
  // The second round starts from the community tab with news of another category, which must be on
  // show just as directly.
  await tell('RESEARCH', '프로젝트 소식')
})

test('two quick taps on a notification’s cross delete one, and a later one the next', async ({
  page,
  phone,
}) => {
  // Installed before the app opens, so that the app's timers and times come from this clock.
  await page.clock.install()
  await phone.open({ as: 'member' })
  await openMypage(page)
  await press(page, /알림/)
  const deletions: string[] = []
  page.on('request', request => {
    if (request.method() === 'DELETE') deletions.push(request.url())
  })
  // Measured once and used for every tap: when a row goes, the next one moves up, and its cross
  // lies under the same point.
  const cross = await page.getByRole('button', { name: '알림 지우기' }).first().boundingBox()
  const tap = async () => {
    await page.mouse.click((cross?.x ?? 0) + 12, (cross?.y ?? 0) + 12)
    // The answer to this call comes after a deletion sent by the tap was recorded, so the count
    // can be checked right away.
    await page.evaluate(() => fetch('/constants'))
  }
  // The clock can only be moved forward, hence a minute ahead. From then on the time stands still
  // except for what runFor adds.
  await page.clock.pauseAt(Date.now() + 60_000)
  await tap()
  await page.clock.runFor(200)
  await tap()
  expect(deletions).toHaveLength(1)
  // The taps fall at 0, 200 and 400 milliseconds. The second is ignored and the third works,
  // although it also follows a tap by only 200, so an ignored tap doesn't prolong the wait.
  await page.clock.runFor(200)
  await tap()
  // Two different addresses mean that the third tap deleted the next notification and not the
  // first one again.
  expect(new Set(deletions).size).toBe(2)
})

test('a notification is deleted while the last one still changes its height', async ({
  page,
  phone,
  platform,
}) => {
  const errors: Error[] = []
  // An uncaught error in the page doesn't fail a Playwright test by itself, so the errors are
  // collected from before the start and compared at the end.
  page.on('pageerror', error => errors.push(error))
  // Shortens the platform's own list in place, so that the first and the last cross below are
  // those of the first and the third row.
  memberOf(platform.world, 'member').activities.notifications.ETC.length = 3
  await phone.open({ as: 'member' })
  await openMypage(page)
  await press(page, /알림/)
  const crosses = button(page, '알림 지우기')
  await expect(crosses).toHaveCount(3)
  await crosses.evaluateAll(([first, , last]: HTMLElement[]) => {
    const row = last.parentElement as HTMLElement
    row.style.height = '150px'
    // Told in the same frame as the list, which answers a moment later.
    new ResizeObserver((_, observer) => {
      // An observer is called again at every change of size; without this, a later change could
      // click a second time.
      observer.disconnect()
      first.click()
    }).observe(row)
  })
  await expect(crosses).toHaveCount(2)
  await letPass(page, 100)
  expect(errors).toEqual([])
})

test('an order tells how far it has come, what was paid and where it goes, once it could be loaded', async ({
  page,
  phone,
  network,
}) => {
  await phone.open({ as: 'member' })
  await openMypage(page)
  // Set before the row is pressed, so that it meets the first request for the orders and the list
  // has to offer another try.
  await network.cut('GET commerce/orders/paid')
  await press(page, '구매 내역')
  await press(page, '다시 시도')
  await page.getByRole('button', { name: '에코백' }).click()
  await expect(page.locator('[aria-current=step]')).toHaveText('배송 중')
  await expect(page.getByText('아침산책님의 배송지')).toBeVisible()
  await expect(page.getByText('배송 요청 사항 | 문 앞에 놓아 주세요')).toBeVisible()
  await expect(page.getByText('18,400원')).toBeVisible()
})

test('whose session has ended is asked to log in again, and then finds the list', async ({
  page,
  phone,
  platform: { world },
}) => {
  const member = await phone.open({ as: 'member' })
  await openMypage(page)
  // My page has loaded the member by now, so the end of the session is first met by the orders.
  await expect(page.getByText('member@tolvane.example')).toBeVisible()
  // Nine characters six times make a name of 54, which serves the check of the layout at the end.
  if (member) member.user.nickname = '이름이아주긴부엉이'.repeat(6)
  // The platform forgets all sessions while the phone still holds its own, so the next call is
  // refused.
  world.tokens.clear()
  await press(page, '구매 내역')
  await expect(page.getByText('로그인이 만료되었어요')).toBeVisible()
  await press(page, '로그인하기')
  await page.getByRole('link', { name: '이미 계정이 있어요 로그인' }).click()
  await page.getByLabel('이메일', { exact: true }).fill('member@tolvane.example')
  await page.getByLabel('비밀번호', { exact: true }).fill('tolvane1234')
  await page.keyboard.press('Enter')
  // The orders must appear right after the login, without another press on their row.
  await expect(page.getByText('무릎 담요').first()).toBeVisible()

  await phone.pressBack()
  const name = await page.getByText(member?.user.nickname ?? '').boundingBox()
  // The long name has to begin within the page and be narrower than it, so it must be shortened or
  // wrapped. A name without a box fails here too.
  expect(name?.x).toBeGreaterThan(0)
  expect(name?.width).toBeLessThan(page.viewportSize()?.width ?? 0)
})

test('the terms say when they can’t be reached, and come at the next try', async ({
  page,
  phone,
  context,
}) => {
  await phone.open()
  await openMypage(page)
  // The screen's own code has come by now.
  await phone.follow({ screen: 'ServiceTermsScreen' })
  // Once the inner frame is there, the code of the screen has been loaded, and the offline try
  // below fails on the terms alone. The last frame belongs to the screen on top.
  await expect(page.frameLocator('iframe').last().locator('iframe')).toBeVisible()
  await phone.pressBack()
  await context.setOffline(true)
  await phone.follow({ screen: 'PrivacyTermsScreen' })
  await expect(page.getByText('불러오지 못했어요')).toBeVisible()
  await context.setOffline(false)
  await press(page, '다시 시도')
  // A frame locator is looked up anew at each use, so it finds the frame that the new try has put
  // in.
  const document = page.frameLocator('iframe').last().frameLocator('iframe')
  await expect(document.getByRole('heading', { name: '개인정보 처리방침' })).toBeVisible()
})

test('a project’s lost submission waits on the phone until the platform takes it, and is paid once', async ({
  page,
  phone,
  network,
  platform,
}) => {
  const research = platform.world.researches.get('project-fridge')
  // Builds an entry in the form in which the phone keeps it. The user's id decides whose it is, as
  // two members share the list here.
  const lost = (userId: string, researchId = 'project-fridge') => ({
    userId,
    researchId,
    title: research?.title,
    credit: research?.credit,
    consumedTime: 240_000,
    createdAt: platform.world.now().toISOString(),
  })
  const others = lost('member-regular')
  // The start sends it by itself, without a word of its failure.
  await network.cut('POST participate', 2)
  // Waiting has to begin before the app opens, because the start itself sends the submission. Two
  // calls are cut: this one and the one of the first tap.
  const start = page.waitForRequest('**/researches/participate')
  const member = await phone.open({
    as: 'member',
    kept: { ERRORED_RESEARCH_PARTICIPATIONS: JSON.stringify([others, lost('member-certified')]) },
  })
  await start
  // Read after the failed call of the start and before any that succeeds, so it is the credit
  // without the payment.
  const before = member?.user.credit ?? 0
  await openMypage(page)
  // The delay keeps the mouse button down for 900 milliseconds. This long press leads to the
  // waiting submissions, whereas a plain press on the row opens the list of projects in the tests
  // above.
  await page.getByRole('button', { name: '프로젝트', exact: true }).click({ delay: 900 })
  const row = page.getByRole('button', { name: research?.title })
  // Uses up the second cut. A failure after a tap is told to the member, unlike the one at the
  // start, and the row stays for another try.
  await row.click()
  await expect(page.getByText('서버 에러입니다. 잠시 후 다시 시도해 주세요.')).toBeVisible()
  await expect(row).toContainText('크레딧 받기')

  // The double click could send the submission twice; the exact credit below shows that it was
  // paid once.
  await row.dblclick()
  await expect(page.getByText('프로젝트 참여 정보가 반영되었습니다.')).toBeVisible()
  await expect(row).toHaveCount(0)
  expect(member?.user.credit).toBe(before + (research?.credit ?? 0))
  const kept = await page.evaluate(() => localStorage.getItem('ERRORED_RESEARCH_PARTICIPATIONS'))
  // Only the member's own entry may go. The one of the other user stays as it was, for a later
  // login on the same phone.
  expect(JSON.parse(kept ?? '')).toEqual([others])
})

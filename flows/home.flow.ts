/*
 * Plays whole visits to the home tab as a visitor, a newcomer, a member and an author, from the
 * start of the app to what the platform has stored at the end. The tests set up the platform's
 * world, the phone's answers and the network before `phone.open`, then act through the page.
 * Member objects taken from the world are live: what the app saves shows up in them, so a test can
 * read the outcome there. `comeAgain` stands for a further visit, which is what brings the next
 * window or fresh data in several tests.
 */
import type { Page } from '@playwright/test'
import type { Notification } from '@/Model/notification'
import { memberOf, press, tab } from './finding'
import { expect, expectToStandOn, letPass, test } from './member'

/**
 * Returns as soon as the question is answered, not when the account is gone; each caller waits
 * afterwards for something that a visitor sees.
 */
const logOut = async (page: Page, phone: { follow: (place: { screen: string }) => Promise<void> }) => {
  await phone.follow({ screen: 'MypageSettingScreen' })
  await press(page, '로그아웃')
  await page.getByRole('dialog').getByRole('button', { name: '예' }).click()
}

/** A busy machine takes its time to start the app. */
const expectHome = (page: Page) => expect(tab(page, '홈')).toBeVisible({ timeout: 20_000 })

/** Away from the home tab and back, as on the next visit. */
const comeAgain = async (page: Page) => {
  await tab(page, '마이페이지').click()
  // Waiting for each screen makes sure that the home tab has really been left before it is entered
  // again, so that it counts as a visit.
  await expectToStandOn(page, 'MypageLandingScreen')
  await tab(page, '홈').click()
  await expectToStandOn(page, 'HomeLandingScreen')
}

test('a visitor records a feeling, signs up with it, and the next account on the phone starts without it', async ({
  page,
  phone,
  platform,
}) => {
  // Two complete sign-ups don't fit well into the usual time; `slow` triples it.
  test.slow()
  // Has to begin where the Kakao button shows. The name becomes the part of the email before the @
  // and is also the key by which the new member is looked up, which happens only after the home
  // tab has come and the sign-up is therefore through.
  const signUp = async (name: string) => {
    await press(page, '카카오로 시작하기')
    const kakao = page.frameLocator('iframe[title="kakao"]')
    await kakao.getByLabel('이메일').fill(`${name}@tolvane.example`)
    await kakao.getByRole('button', { name: '동의하고 계속하기' }).click()
    await press(page, '동의하고 시작하기')
    await press(page, '저장하고 톨바네 시작하기')
    await press(page, '다음에 하기')
    await expectToStandOn(page, 'HomeLandingScreen')
    return memberOf(platform.world, name)
  }
  await phone.open()
  await expectHome(page)
  await expect(page.getByText('지금부터 모을 수 있는 크레딧이 이만큼!')).toBeVisible()
  await press(page, /바로 모으러 가기/)
  // Nothing is chosen yet, so there is nothing to record; the button wakes up with the first
  // feeling.
  await expect(page.getByRole('button', { name: '기록하기' })).toBeDisabled()
  await page.getByRole('checkbox', { name: '기쁨' }).click()
  await press(page, '기록하기')
  await press(page, '1초 만에 시작하기')
  const first = await signUp('first')
  // The feeling was chosen before any account existed, so it must have been kept through the
  // sign-up and handed to the new member: one entry, with JOY for the box that was ticked.
  expect(first?.activities.dailyEmotions).toMatchObject([{ mainEmotion: 'JOY' }])
  // As the page has promised.
  await expect(page.getByRole('button', { name: '내 크레딧 10, 스토어 상품 보기' })).toBeVisible()

  await logOut(page, phone)
  await expectToStandOn(page, 'HomeLandingScreen')
  await expect(page.getByText('지금부터 모을 수 있는 크레딧이 이만큼!')).toBeVisible()
  // This time the way to the sign-up skips the recording, so an entry in the second account could
  // only be a leftover of the first.
  await phone.follow({ screen: 'AuthLandingScreen' })
  const second = await signUp('second')
  expect(second?.activities.dailyEmotions).toEqual([])
})

test('a new member chooses a routine, without an answer first, and finds its cards', async ({
  page,
  phone,
  network,
}) => {
  const member = await phone.open({ as: 'newcomer' })
  await expectHome(page)
  await press(page, '루틴 고르기')
  const sheet = page.getByRole('dialog')
  for (const name of ['운세 보기', '랜덤 투표하기', '감정 기록하기'])
    await sheet.getByRole('checkbox', { name }).click()
  // Makes the first attempt to save fail. The sheet has to stay open with its choices and its
  // button enabled, because the second press below sends them again without ticking anything anew.
  await network.cut('POST operation/daily-content-settings')
  await sheet.getByRole('button', { name: '확인' }).click()
  await expect(sheet.getByRole('button', { name: '확인' })).toBeEnabled()
  await sheet.getByRole('button', { name: '확인' }).click()
  await expect(sheet).toBeHidden()
  await expect(page.getByText(/오늘의 내 운세는\?/)).toBeVisible()
  await expect(page.getByText(/오늘 기분이 어떠신가요\?/)).toBeAttached()
  // A routine that wasn't ticked gets no card.
  await expect(page.getByText(/기상·취침 관리/)).toHaveCount(0)
  // `toEqual` compares the order too: the three contents are stored in the order in which their
  // boxes were ticked.
  expect(member?.activities.dailyContentSetting?.contents).toEqual(['FORTUNE', 'VOTE', 'EMOTION'])
})

test('each thing that is due opens over the home tab, one a visit', async ({ page, phone, platform }) => {
  test.slow()
  const { world } = platform
  const member = memberOf(world, 'member')
  // All that is due has to be in place before the app opens. The spread keeps the other service
  // constants and adds only the notice.
  world.constants.service = {
    ...world.constants.service,
    CAUTION_MODAL: {
      name: 'caution-of-today',
      title: '점검 안내',
      subTitle: '오늘 밤에 잠시 쉬어요',
      contents: ['새벽 2시부터 3시까지'],
      button: { text: '알겠어요' },
      destination: {},
    },
  }
  world.constants.research = { ...world.constants.research, SHOW_HOME_LANDING_WELCOME_PROJECT_MODAL: true }
  // Changes the notification in place, so the member in the world carries the window from then on.
  const announce = (notification: Notification, text: string) => {
    notification.modal = { type: 'IMAGE', imageUrl: '/resources/events/routine.png', button: { text } }
  }
  // The newest two of each kind are unseen.
  announce(member.activities.notifications.VOTE[0], '투표 소식')
  announce(member.activities.notifications.RESEARCH[1], '프로젝트 소식')
  // With no answer stored, the window for the alarm settings becomes due; saving it further down
  // writes an explicit false.
  delete member.notificationSetting.voteRecommend
  await phone.open({
    as: 'member',
    kept: { 'event-routine': '' },
    outside: { notificationPermission: 'denied', exactAlarms: false },
  })
  await expectHome(page)

  const dialog = page.getByRole('dialog')
  // The exact name matters: a short label such as the one for closing could otherwise match longer
  // ones as well.
  const close = (name: string) => dialog.getByRole('button', { name, exact: true }).click()
  await expect(dialog).toContainText('오늘 밤에 잠시 쉬어요')
  await close('알겠어요')
  // The project news comes before the vote news, although they were set up the other way round:
  // the app decides the order. Each takes a visit of its own.
  for (const button of ['프로젝트 소식', '투표 소식']) {
    await comeAgain(page)
    await close(button)
    await expect(dialog).toBeHidden()
  }
  await comeAgain(page)
  await expect(dialog).toContainText('친해지기 3일차')
  // Leaving with the back key counts as having seen the window, since the next visit brings the
  // following one instead.
  await phone.pressBack()
  await expect(dialog).toBeHidden()
  await comeAgain(page)
  // `all()` in the loop below doesn't wait for anything, so this check has to come first; on a
  // window that isn't there yet the loop would find no switches and turn nothing off.
  await expect(dialog).toContainText('톨바네 알림을 맞춤 설정해보세요')
  // Without a wish for alarms nobody asks the phone.
  for (const toggle of await dialog.getByRole('switch').all()) await toggle.click()
  await close('설정 완료')
  // Saving goes on after the press, so the value is polled. False, unlike the missing value
  // before, means that the member has answered.
  await expect.poll(() => member.notificationSetting.voteRecommend).toBe(false)

  const countRequests = async () => (await phone.told('permissionRequests')).length
  expect(await countRequests()).toBe(0)
  await comeAgain(page)
  // The phone began with the permission denied, so this visit goes to the phone's own question. It
  // is the only thing of this visit: no window of the app joins it.
  await expect.poll(countRequests).toBe(1)
  await expect(dialog).toBeHidden()
  // Changes the answer in the running page, as if the member had agreed. The next visit can then
  // go on to the question about exact times, for which `exactAlarms` was set to false at the
  // start.
  await page.evaluate(() => Object.assign(window.tolvane ?? {}, { notificationPermission: 'granted' }))
  await comeAgain(page)
  await expect(dialog).toContainText('설정한 시간에 맞춰 보내드릴까요?')
  await close('괜찮아요')
  // The event was due from the beginning, yet comes last, after all the others have had their
  // visit.
  await comeAgain(page)
  await close('닫기')
  await expect(dialog).toBeHidden()
  // Still the single request from before: neither of the last two visits has asked the phone
  // again.
  expect(await countRequests()).toBe(1)
  // Closing the event has stored a date under its key, and that date lies ahead of now.
  expect(await page.evaluate(() => Date.parse(localStorage['event-routine']) > Date.now())).toBe(true)
})

/** Something happens while the phone still answers whether the event that is due has been seen. */
const happenBeforeEvent = (page: Page, name: 'openedMessage' | 'back', event?: object) =>
  page.addInitScript(
    ([name, event]) => {
      // An init script runs before the scripts of the page, so the app only ever meets the
      // replaced `getItem`. The original is kept to give the real answer.
      const read = Storage.prototype.getItem
      Storage.prototype.getItem = function (key) {
        // Waits for a screen to have been reported; an earlier read of the key passes without the
        // event. From then on the event is fed before the read returns, so it falls exactly
        // between the question and its answer.
        if (key === 'event-routine' && window.tolvane?.seen?.screenViews)
          window.tolvane.feed?.(name, event as never)
        // Called with `this`, because the prototype serves both local and session storage.
        return read.call(this, key)
      }
    },
    [name, event] as const,
  )

test('a message that is pressed in the second in which a window opens leads to its screen, with nothing above', async ({
  page,
  phone,
}) => {
  // Has to stand before `open`: an init script takes effect only with the next page load.
  await happenBeforeEvent(page, 'openedMessage', { data: { screen: 'MypageCreditHistoryScreen' } })
  await phone.open({ as: 'member', kept: { 'event-routine': '' } })
  await expectHome(page)
  await expectToStandOn(page, 'MypageCreditHistoryScreen')
  // A press goes through only if nothing covers the button, so this also shows that no window lies
  // above the screen.
  await press(page, '스토어로 이동하기')
  await expectToStandOn(page, 'StoreLandingScreen')
})

test('nothing opens over the question whether to leave', async ({ page, phone }) => {
  await happenBeforeEvent(page, 'back')
  await phone.open({ as: 'regular', kept: { 'event-routine': '' } })
  await expectHome(page)
  const dialog = page.getByRole('dialog')
  await expect(dialog).toContainText('내일 또 만나요')
  // Gives a late window time to come. The same text before and after the wait shows that the
  // question has kept its place.
  await letPass(page, 300)
  await expect(dialog).toContainText('내일 또 만나요')
  await phone.pressBack()
  // One press of the back key leaves no dialog at all, so nothing was waiting beneath the question
  // either.
  await expect(dialog).toHaveCount(0)
})

/** How far things have moved since the page began, as browsers count it. */
const readShift = (page: Page) =>
  page.evaluate(() => {
    // `buffered` brings in the shifts from before the observer existed, and `takeRecords` fetches
    // them at once, which is why the callback can stay empty. Every shift is added, also those
    // right after a press, so 0.003 and 0.004 give 0.007.
    const observer = new PerformanceObserver(() => {})
    observer.observe({ type: 'layout-shift', buffered: true })
    const shifts = observer.takeRecords() as (PerformanceEntry & { value: number })[]
    return shifts.reduce((total, { value }) => total + value, 0)
  })

test('neither a finished routine nor the project list jumps when the typeface comes late', async ({
  page,
  phone,
  platform: { world },
}) => {
  // Put at the front of the list and dated with the world's own today, so that the app finds the
  // routine finished when it opens.
  const finished = { _id: 'today', dateString: world.today(), consecutiveDays: 1, checked: true }
  memberOf(world, 'member').activities.dailyAccomplishments.unshift(finished)
  // Holds each font file back for a second and a half, so that text appears in a substitute
  // typeface first and any difference in size would show as a shift. The route must be set before
  // the app opens and asks for the fonts.
  await page.route('**/*.woff2', async route => {
    await new Promise(done => setTimeout(done, 1_500))
    await route.continue()
  })
  await phone.open({ as: 'member' })
  await expect(page.getByText('오늘 루틴을 완료했어요👏🏻')).toBeAttached()
  // The swap has to be over before the measuring, or the shift that it may cause would be missed.
  await page.evaluate(() => document.fonts.ready)
  await page.getByRole('tab', { name: '프로젝트' }).click()
  await expect(page.getByText(world.researches.get('project-fridge')?.title ?? '').last()).toBeVisible()
  // Leaves the project list time to settle, so that late movements are counted too.
  await letPass(page, 500)
  expect(await readShift(page)).toBeLessThan(0.005)
})

for (const [who, as] of [
  ['a visitor', ''],
  ['a newcomer', 'newcomer'],
  ['a member', 'member'],
]) {
  test(`the home tab of ${who} comes without a jump`, async ({ page, phone }) => {
    await phone.open({ as })
    await expectHome(page)
    // The last ones to come, and one from under the page.
    await expect(page.getByText('커뮤니티 활동 가이드')).toBeAttached()
    // A trial press does everything but the press: it scrolls to the button and waits until it
    // stands still and is uncovered. The page is therefore at rest when the shifts are read.
    await page.getByRole('button', { name: /^빵굽는사람/ }).click({ trial: true })
    expect(await readShift(page)).toBeLessThan(0.02)
  })
}

// Each row holds the permission at the start, the one after the phone has asked, and how many
// requests the button itself causes. Only a denied permission can still be asked for; a granted or
// blocked one leads to none.
for (const [permission, answer, asked] of [
  ['granted', 'granted', 0],
  ['denied', 'granted', 1],
  ['denied', 'blocked', 1],
  ['blocked', 'blocked', 0],
] as const) {
  test(`the project alarm, with the permission ${permission} and then ${answer}`, async ({
    page,
    phone,
    platform,
  }) => {
    // With every project closed there is none left to join, which is when the home tab offers the
    // alarm for new ones.
    for (const research of platform.world.researches.values()) research.closed = true
    const member = memberOf(platform.world, 'member')
    member.notificationSetting.researchRecommend = false
    await phone.open({ as: 'member', outside: { notificationPermission: permission } })
    await expectHome(page)
    const turnOn = page.getByRole('button', { name: '프로젝트 등록 알림 켜기' })
    await expect(turnOn).toBeVisible()
    const countRequests = async () => (await phone.told('permissionRequests')).length
    // Home asks by itself, once.
    const before = permission === 'denied' ? 1 : 0
    // Has to be settled before the property is replaced below, which takes the requests counted so
    // far as its starting point.
    await expect.poll(countRequests).toBe(before)
    // The phone's own question is answered.
    await page.evaluate(answer => {
      const seen = () => window.tolvane?.seen?.permissionRequests?.length ?? 0
      // Only requests after this moment change the answer. With denied at first, home has already
      // asked once, so `first` is 1; the press makes it 2, and from then on the new answer is
      // given. Where nothing is asked, the known permission stays.
      const first = seen()
      const known = window.tolvane?.notificationPermission
      // Without this the property couldn't be defined a second time, as the blocked rows do
      // further down.
      Object.defineProperty(window.tolvane, 'notificationPermission', {
        configurable: true,
        get: () => (seen() > first ? answer : known),
      })
    }, answer)
    await turnOn.click()
    // The phone won't ask any more, so the app shows an alert of its own. Cancelling leaves the
    // setting off; confirming opens the phone's settings.
    if (answer === 'blocked') {
      const alert = page.getByRole('alertdialog', { name: '알림 설정' })
      await alert.getByRole('button', { name: '취소' }).click()
      expect(member.notificationSetting.researchRecommend).toBe(false)
      await turnOn.click()
      await alert.getByRole('button', { name: '확인' }).click()
      expect(await phone.told('openedSettings')).toEqual(['app'])
      // Stands for the member allowing notifications in the phone's settings.
      await page.evaluate(() =>
        Object.defineProperty(window.tolvane, 'notificationPermission', { value: 'granted' }),
      )
      // The app learns of the change when the home tab is visited again, and finishes turning the
      // alarm on without another press.
      await comeAgain(page)
    }
    await expect(page.getByText('모든 프로젝트에 참여했어요!')).toBeVisible()
    await expect(page.getByRole('button', { name: '프로젝트 등록 시 알려드릴게요' })).toBeDisabled()
    expect(member.notificationSetting).toMatchObject({ appPush: true, researchRecommend: true })
    // For denied and then blocked this is 1 + 1 = 2, although the button was pressed twice: the
    // second press finds the permission blocked and asks nothing.
    expect(await countRequests()).toBe(before + asked)
  })
}

test.describe('in the middle of March 2030', () => {
  // The fixed date makes the names of months and days below predictable: today is the 15th, and
  // the month before has 28 days.
  test.use({ beginsAt: '2030-03-15T12:00' })

  test('the months, one of which doesn’t come at first, and back to the days', async ({
    page,
    phone,
    network,
  }) => {
    // Set before the app opens, so that it meets the first request for the calendar; the button
    // for trying again makes up for it later.
    await network.cut('GET operation/daily-routine-calendar')
    await phone.open({ as: 'member' })
    await expectHome(page)
    await press(page, '달력보기')
    await expect(page.getByText('2030년 3월')).toBeInViewport()
    await page.getByRole('button', { name: '이전 달' }).first().click()
    await expect(page.getByText('2030년 2월')).toBeInViewport()
    await press(page, '다시 시도')
    await expect(page.getByRole('button', { name: '다시 시도' })).toHaveCount(0)
    // The 28th is the last day of February 2030, so its picture shows that the month is filled to
    // the end. March has a 28th too, hence `first`.
    await expect(page.getByRole('img', { name: /^28일, \d+크레딧$/ }).first()).toBeVisible()
    // A narrower window shows the same month, with its Sundays.
    await page.setViewportSize({ width: 350, height: 844 })
    // 3 February 2030 is a Sunday. A ratio of 1 wants its whole cell inside the 350 pixels; a
    // scroll position left over from the wider window could cut it off.
    await expect(page.getByRole('img', { name: /^3일/ }).first()).toBeInViewport({ ratio: 1 })
    await expect(page.getByText('2030년 2월')).toBeInViewport()
    await press(page, '달력보기')
    await expect(page.getByRole('img', { name: /^오늘 15일/ }).first()).toBeInViewport()
  })
})

test('a draft that is given up on a slow network opens nothing over what the member does by then', async ({
  page,
  phone,
  network,
}) => {
  // Keeps the deletion on its way until `arrive` is called, so that the member can leave in the
  // meantime.
  const arrive = await network.hold('DELETE researches/drafts')
  await phone.open({ as: 'author' })
  await expectHome(page)
  await press(page, '등록을 진행하던 프로젝트가 있어요!')
  await press(page, '새로 등록하기')
  // While the draft is being deleted it can't be continued.
  await expect(page.getByRole('button', { name: '이어하기' })).toBeDisabled()
  await tab(page, '마이페이지').click()
  await expectToStandOn(page, 'MypageLandingScreen')
  arrive()
  // The answer has come now. Normally it leads on to the upload screen; the half second gives the
  // app the chance to do so wrongly here.
  await letPass(page, 500)
  await expectToStandOn(page, 'MypageLandingScreen')
  await tab(page, '홈').click()
  // The deletion itself has still taken effect.
  await expect(page.getByText('등록을 진행하던 프로젝트가 있어요!')).toHaveCount(0)
})

test('who has left a vote within a second isn’t invited to the routine over the next screen', async ({
  page,
  phone,
}) => {
  await phone.open({ as: 'newcomer' })
  await expectHome(page)
  await phone.follow({ voteId: 'vote-brunch' })
  await page.getByRole('checkbox', { name: '갓 구운 빵' }).click()
  await press(page, '투표하기')
  // The vote has to be counted before the member leaves, or no invitation would be on its way.
  await expect(page.getByRole('button', { name: '투표하기' })).toHaveCount(0)
  await phone.follow({ screen: 'GuideScreen' })
  await expectToStandOn(page, 'GuideScreen')
  // Longer than the second after which the invitation would open, counted from a point when the
  // next screen already stands.
  await letPass(page, 1_500)
  await expect(page.getByRole('dialog')).toHaveCount(0)
})

test.describe('on a Monday morning', () => {
  test.use({ beginsAt: '2030-03-04T10:00' })

  test('an author whose app stands open hears that the inspection is over, and that the deadline has come', async ({
    page,
    phone,
    clock,
    platform,
  }) => {
    const author = memberOf(platform.world, 'author')
    const inspected = platform.world.researches.get('author-inspection')!
    const running = platform.world.researches.get('author-running')!
    // A draft would take the place of the inspection on the home tab, so it goes first.
    delete author.activities.researchDraft
    author.activities.uploadedResearches.unshift(inspected)
    await phone.open({ as: 'author' })
    await expect(page.getByText(/검수가 진행되고 있어요/)).toBeVisible({ timeout: 20_000 })
    const { _id, title } = inspected
    // The world and the author's list hold the same object, so changing it in place changes both.
    // It takes over everything from the running project but keeps its own id and title, and its
    // deadline lies half an hour after the start.
    Object.assign(inspected, { ...running, _id, title, deadline: new Date('2030-03-04T10:30').toISOString() })
    await clock.set('2030-03-04T10:12')
    await comeAgain(page)
    await expect(page.getByText('데이터를 수집하고 있어요')).toBeVisible()
    await clock.set('2030-03-04T10:29:30')
    // 10:29:30 and 90 seconds make 10:31, a minute past the deadline. No visit lies in between, so
    // the open screen has to notice by itself.
    await clock.pass(90_000)
    await expect(page.getByText('게시 기간이 마감되었어요')).toBeVisible()
  })
})

test('an author gives up a draft and sees the last project under inspection; the next member on the phone sees neither', async ({
  page,
  phone,
  platform,
}) => {
  test.slow()
  const author = memberOf(platform.world, 'author')
  const inspected = platform.world.researches.get('author-inspection')!
  // Present from the start, but the draft is what the home tab shows until it is given up.
  author.activities.uploadedResearches.unshift(inspected)
  await phone.open({ as: 'author' })
  await expectHome(page)
  await press(page, '등록을 진행하던 프로젝트가 있어요!')
  await press(page, '새로 등록하기')
  await expectToStandOn(page, 'ResearchUploadScreen')
  expect(author.activities.researchDraft).toBeUndefined()
  await phone.pressBack()
  await expectToStandOn(page, 'HomeLandingScreen')
  // A locator searches anew at each use, so the same one serves to find the bar now and to show
  // its absence later.
  const bar = page.getByRole('link', { name: /검수가 진행되고 있어요/ })
  await expect(bar).toContainText(inspected.title)

  await logOut(page, phone)
  await expect(page.getByText('지금부터 모을 수 있는 크레딧이 이만큼!')).toBeVisible()
  await expect(bar).toHaveCount(0)
  // The page isn't loaded again between the two accounts, so whatever the app still held in memory
  // would come to light.
  await phone.follow({ screen: 'LoginScreen' })
  await page.getByLabel('이메일', { exact: true }).fill('regular@tolvane.example')
  await page.getByLabel('비밀번호', { exact: true }).fill('tolvane1234')
  await page.keyboard.press('Enter')
  // The regular member's own content must be there first; before that, a missing bar would prove
  // nothing.
  await expect(page.getByText('6일 연속 참여🔥')).toBeVisible()
  await expect(bar).toHaveCount(0)
})

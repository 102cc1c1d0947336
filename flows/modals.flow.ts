/*
 * Drives the page `/kit/modals`, where a button named after each modal type opens that modal, and
 * checks how modals are left, where their buttons lead and what gets reported. Two tables generate
 * most of the tests; the longer tests after them delay, refuse or fail calls while a modal is
 * open. Every test calls openGallery before it presses anything, because recording has to begin
 * before the page loads. Where a test looks at reports, it reads them through the function that
 * openGallery returns, a text of all requests so far plus the current state of the page.
 */
import type { Page } from '@playwright/test'
import { memberOf, modalOf, press } from './finding'
import { expect, letPass, test } from './member'

/**
 * It opens every app-wide modal above the app's own stack, and says which screen is on top there.
 * The result gives what the app has told the platform and everybody else since, and what the device keeps.
 */
const openGallery = async (page: Page) => {
  // One line for each request, such as `GET /constants null`, since a request without a body has
  // null for its data. The list is never emptied, so a fragment that was found once stays found
  // for the rest of the test.
  const requests: string[] = []
  page.on('request', request =>
    requests.push(`${request.method()} ${new URL(request.url()).pathname} ${request.postData()}`),
  )
  // Init scripts run before the page's own scripts at every load, so this must come before goto. A
  // press that would open another window then gets null, as from a blocked popup, and the test
  // stays on its one page.
  await page.addInitScript(() => {
    window.open = () => null
  })
  await page.goto('/kit/modals')
  await expectScreen(page, 'GuideScreen')
  // Each call reads the page anew, which lets expect.poll wait for late entries. Stored values are
  // strings, so a flag reads `"sample-caution":"true"`, while JSON inside a stored value comes out
  // with escaped quotes. Where both sources have a key of the same name, the one in localStorage
  // wins.
  return async () =>
    requests.join('\n') +
    (await page.evaluate(() => JSON.stringify({ ...window.tolvane?.seen, ...localStorage })))
}

/**
 * A string given to toHaveText must match the whole text, parameters included: `AuthLandingScreen`
 * and `AuthLandingScreen {}` are different results in the table below.
 */
const expectScreen = (page: Page, screen: string) => expect(page.getByRole('status')).toHaveText(screen)
/**
 * The point lies four pixels below the top edge of the page, so it counts as outside only for
 * modals that leave this strip free.
 */
const pressOutside = (page: Page) => page.mouse.click(195, 4)

/**
 * Takes the way through the login modal, so no other modal may be open at the start. It returns
 * only when the gallery is on top again and its buttons can be pressed.
 */
const logIn = async (page: Page, member: string) => {
  await press(page, 'REQUIRE_LOGIN')
  await press(page, '로그인하러 가기')
  await page.getByRole('link', { name: '이미 계정이 있어요 로그인' }).click()
  // Without `exact`, a label that merely contains the word would match as well, and fill fails on
  // more than one match.
  await page.getByLabel('이메일', { exact: true }).fill(`${member}@tolvane.example`)
  await page.getByLabel('비밀번호', { exact: true }).fill('tolvane1234')
  await page.keyboard.press('Enter')
  await expectScreen(page, 'GuideScreen')
}

/**
 * The keys are the buttons of the gallery, the values a text that must show in the opened modal. A
 * string may be part of a longer text; a pattern stands where the text varies, as with the date of
 * the fortune.
 */
const texts = {
  'with a window of their own': {
    COMPLETE_CERTIFICATE: '본인인증 완료!',
    'COMPLETE_CERTIFICATE credit after the routine': '본인인증 완료!',
    CHECK_SEVEN_DAY_ACCOMPLISHMENT_CREDIT: '1,234이 당첨되었어요!',
    DAILY_CONTENT_SETTING: '매일하고 싶은 루틴 3개 골라주세요',
    INDUCE_DAILY_CONTENT: '20크레딧을 더 받을 수 있어요',
    INDUCE_DAILY_FORTUNE_AFTER_SIGNUP: /^\d+월 \d+일 오늘의 운세는\?$/,
    INDUCE_VOTE_UPLOAD: '이제 AI에게 물어보세요',
    PERSONAL_ALARM_SETTING: '매일 오전 오늘의 운세 알림 받기',
    REMIND_PERMISSION: '설정한 시간에 맞춰 보내드릴까요?',
    REQUIRE_LOGIN: '로그인 후 이용할 수 있어요',
    REQUIRE_CERTIFICATE: '지금 본인인증하고',
    REQUIRE_SLEEP_TIME: '목표 시간 설정이 필요해요',
    'TODAY_WELCOME_PROJECT day 3': '친해지기 3일차',
  },
  "on the host's ground": {
    EVENT: '더 알아보기',
    CAUTION: '꼭 확인해 주세요',
    NOTIFICATION: '확인',
    INDUCE_UPDATE: '업데이트 항목',
    SHARE: 'by. 배고픈부엉이',
    USER_REPORT: '어떤 이유로 신고하시나요?',
    INDUCE_LOGIN_BY_VOTE_CREDIT: '10 크레딧을 받을 수 있어요',
    INDUCE_LOGIN_BY_DAILY_EMOTION: '로그인하고 크레딧 받으러 가볼까요?',
    INSUFFICIENT_PARTICIPANTS: '👤 앗, 아직 참여자 수가 부족해요!',
    CONFIRM_PAY_CREDIT_FOR_VOTE_RESULT: /100크레딧을 지불하고 \[점심으로 뭐가 좋을까요\?\] 투표 결과를/,
    PAY_CREDIT_FOR_VOTE_STATISTICS: '100크레딧이',
  },
}

for (const [kind, textsOfKind] of Object.entries(texts)) {
  test(`modals ${kind} go with the back key and a tap outside, but an event and a notification stay`, async ({
    page,
  }) => {
    await openGallery(page)
    const modal = modalOf(page)
    for (const [type, text] of Object.entries(textsOfKind)) {
      // Every type is opened twice, once for each way to leave: the 13 types of the first group
      // make 26 openings in one test.
      for (const leave of [() => page.keyboard.press('Escape'), () => pressOutside(page)]) {
        await press(page, type)
        // A trial click waits until the text is visible, at rest and not covered, but doesn't
        // click. The way out is thus tried only on a modal that has finished coming in.
        await modal.getByText(text).click({ trial: true })
        await leave()
        // This press also proves that the two stay: had Escape or the tap closed the modal, its
        // close button would be gone.
        if (['EVENT', 'NOTIFICATION'].includes(type)) await press(page, '닫기')
        // The type goes into the failure message, as the title of the test names only the group.
        // The next opening also needs this modal out of the way.
        await expect(modal, type).toBeHidden()
      }
    }
  })
}

const notices = 'MypageNoticeScreen'
/**
 * A row with exactly this screen makes the test log in first. The same button without a login has
 * its own row, which ends at AuthLandingScreen.
 */
const certification = 'IamportCertificateScreen {"callbackType":"CERTIFICATE","popWhenCanceled":2}'
const thirdProject = 'ResearchDetailScreen {"researchId":"65b000000000000000000003"}'

// A row holds the gallery button, the button in the modal, the screen that must then be on top
// and, for some, a fragment that must be recorded. The first three form the title of the test, and
// Playwright refuses equal titles in a file, so rows can't differ in the fragment alone.
for (const [type, button, screen, told = ''] of [
  ['COMPLETE_CERTIFICATE credit', '30을 바로 받아보세요!', 'HomeDailyContentScreen {"page":"FORTUNE"}'],
  ['INDUCE_DAILY_CONTENT', '20크레딧 바로 받기', 'HomeDailyContentScreen {"page":"FORTUNE"}'],
  ['INDUCE_DAILY_CONTENT after fortune', '20크레딧 바로 받기', 'HomeDailyContentScreen {"page":"VOTE"}'],
  [
    'INDUCE_DAILY_CONTENT after fortune and vote',
    '10크레딧 바로 받기',
    'HomeDailyContentScreen {"page":"EMOTION"}',
  ],
  ['REQUIRE_SLEEP_TIME', '목표 설정하고 10 받기', 'HomeDailyContentScreen {"page":"SLEEP"}'],
  ['INDUCE_VOTE_UPLOAD', '작성하러 가기', 'AuthLandingScreen'],
  ['REMIND_PERMISSION', '네, 보내주세요', 'GuideScreen', '"exactAlarms"'],
  ['REMIND_PERMISSION', '괜찮아요', 'GuideScreen', '"saw-remind-permission-modal":"true"'],
  ['REQUIRE_LOGIN', '로그인하러 가기', 'AuthLandingScreen', '"try_login_through_VOTE_STAT"'],
  ['REQUIRE_LOGIN', '다음에 하기', 'GuideScreen', '"try_VOTE_STAT_without_login"'],
  ['REQUIRE_LOGIN project', '로그인하러 가기', 'AuthLandingScreen {"popWhenCanceled":2}'],
  ['REQUIRE_LOGIN project', '다음에 하기', 'HomeLandingScreen'],
  ['REQUIRE_LOGIN project', '닫기', 'GuideScreen'],
  [
    'REQUIRE_CERTIFICATE vote',
    '본인인증하고 300크레딧 받기',
    certification,
    '"try_cert_through_VOTE_PARTICIPATE"',
  ],
  ['REQUIRE_CERTIFICATE vote', '본인인증하고 300크레딧 받기', 'AuthLandingScreen'],
  ['TODAY_WELCOME_PROJECT day 3', '답변하고 300 받기', thirdProject, '{"index":"2"}'],
  ['EVENT', '참여하러 가기', notices, '"show_event_sample"'],
  ['EVENT', '다시 보지 않기', 'GuideScreen', '"sample":"21'],
  [
    'EVENT full',
    '이벤트 자세히 보기',
    notices,
    'POST /events/conversion {"eventId":"","eventName":"sample"}',
  ],
  ['CAUTION', '자세히 보기', notices, '"sample-caution":"true"'],
  ['NOTIFICATION', '확인', notices],
  ['INDUCE_UPDATE', '업데이트 하러 가기', 'GuideScreen', '"openedAddresses"'],
  ['SHARE project', '로그인하고 추천인 닉네임 받기', 'AuthLandingScreen {}'],
  ['INDUCE_LOGIN_BY_VOTE_CREDIT', '로그인 하기', 'AuthLandingScreen {}'],
  ['INDUCE_LOGIN_BY_DAILY_EMOTION', '로그인 하기', 'AuthLandingScreen {}', '"DAILY_EMOTION_login"'],
  ['INDUCE_LOGIN_BY_DAILY_EMOTION', '다음에 하기', 'GuideScreen', '"DAILY_EMOTION_dismiss_login"'],
] as const) {
  test(`${type}: "${button}" leads to ${screen}`, async ({ page }) => {
    const getTold = await openGallery(page)
    // Only members certify.
    if (screen === certification) await logIn(page, 'newcomer')
    await press(page, type)
    await press(page, button)
    // The screen may greet with a modal of its own.
    await expect(modalOf(page).getByRole('button', { name: button, exact: true })).toBeHidden()
    // For rows that stay on GuideScreen this is true even before the press; there the hidden
    // button and the recorded fragment carry the proof.
    await expectScreen(page, screen)
    await expect.poll(getTold).toContain(told)
  })
}

// The six shares run one after the other on the same record, so each fragment must be specific to
// its row. The quotes help: `"참여하기"` with its opening quote isn't found within `"투표 참여하기"`.
test('a project and a vote leave through Kakao, as a link and through the share sheet, and each is counted', async ({
  page,
}) => {
  const getTold = await openGallery(page)
  for (const [type, button, ...told] of [
    [
      'SHARE project',
      '카카오톡',
      '"참여하기"',
      '"researchId":"project-fridge","kakao":true',
      '/researches/kakao-share',
    ],
    [
      'SHARE project',
      '링크 복사',
      '프로젝트 링크가 복사되었습니다!',
      '"researchId":"project-fridge","oneLink":true',
    ],
    ['SHARE project', '더보기', '"share_research"', '[대학생의 아침 식사 습관을 알아보는 설문]'],
    ['SHARE', '카카오톡', '"투표 참여하기"', '"voteId":"vote-brunch","kakao":true', '/votes/kakao-share'],
    [
      'SHARE',
      '링크 복사',
      '"share_sample"',
      '"voteId":"vote-brunch","oneLink":true',
      '/votes/dynamic-link-share',
    ],
    ['SHARE', '더보기', '"share_vote"', '[점심으로 뭐가 좋을까요?]'],
  ]) {
    await press(page, type)
    await press(page, button)
    await expect(modalOf(page)).toBeHidden()
    for (const each of told) {
      // The final exclamation mark decides where to look: `프로젝트 링크가 복사되었습니다!` is a message on the
      // page, `/votes/kakao-share` a path in the record.
      if (each.endsWith('!')) await expect(page.getByText(each)).toBeVisible()
      else await expect.poll(getTold).toContain(each)
    }
  }
})

test('a share that fails says so, and the member can try again', async ({ page }) => {
  const getTold = await openGallery(page)
  await page.evaluate(() => {
    // The older way to copy has to fail too, or a fallback to it could let the share succeed.
    document.execCommand = () => {
      throw new Error('Not allowed')
    }
    // The copy stays pending until the test dispatches `refuse`, which gives it time to look at
    // the busy button before the failure.
    navigator.clipboard.writeText = () =>
      new Promise((_, refuse) => window.addEventListener('refuse', refuse, { once: true }))
  })
  await press(page, 'INSUFFICIENT_PARTICIPANTS')
  await press(page, '투표글 공유하러 가기')
  const copy = page.getByRole('button', { name: '링크 복사' })
  await copy.dblclick()
  await expect(copy).toHaveAttribute('aria-busy', 'true')
  // The second click of the double click must not start another share while the first is pending,
  // so the link is recorded once. Without a match the result is null, which fails as well.
  expect((await getTold()).match(/deep_link_value/g)).toHaveLength(1)

  await page.evaluate(() => window.dispatchEvent(new Event('refuse')))
  await expect(page.getByText('공유하지 못했습니다.')).toBeVisible()
  await page.evaluate(() => {
    navigator.clipboard.writeText = async () => {}
  })
  // The same button is still there after the failure. This time writeText resolves, while
  // execCommand goes on throwing.
  await copy.click()
  await expect(page.getByText('투표 링크가 복사되었습니다!')).toBeVisible()
  await expect(modalOf(page)).toBeHidden()
})

test('what takes the place of a modal stays whole when the answer to the first one comes', async ({
  page,
}) => {
  await openGallery(page)
  await logIn(page, 'student')
  // Does nothing until the route handler has caught the report and put its resolver here, so it
  // may be called only after the request was seen.
  let answer = () => {}
  await page.route('**/users/report', async route => {
    await new Promise<void>(resolve => {
      answer = resolve
    })
    await route.continue()
  })
  await press(page, 'USER_REPORT')
  await modalOf(page).getByText('기타', { exact: true }).click()
  await modalOf(page).getByLabel('기타 신고 사유').fill('광고만 올려요')
  // Waiting begins before the press, since a request that goes out earlier would be missed.
  const asked = page.waitForRequest('**/users/report')
  await press(page, '신고하기')
  await asked
  await page.keyboard.press('Escape')
  await expect(modalOf(page)).toBeHidden()
  await press(page, 'SHARE')
  const sheet = modalOf(page).getByText('by. 배고픈부엉이')
  await expect(sheet).toBeVisible()
  const handled = page.waitForResponse('**/users/report')
  answer()
  await handled
  // Code that closes whatever modal is open when the report is answered, and not just its own,
  // would take the share sheet away here.
  await expect(sheet).toBeVisible()
})

test('nothing closes the question about a result while it is paid, and everything closes the next modal', async ({
  page,
  network,
}) => {
  const arrive = await network.hold('POST votes/show-result')
  await openGallery(page)
  await logIn(page, 'student')
  await press(page, 'CONFIRM_PAY_CREDIT_FOR_VOTE_RESULT')
  const asked = page.waitForRequest('**/votes/show-result')
  await press(page, '확인하기')
  await asked
  await page.keyboard.press('Escape')
  await pressOutside(page)
  await expect(modalOf(page).getByRole('button', { name: '취소' })).toBeDisabled()
  // A check for visibility passes at once, even if the modal were about to close. Half a second
  // lets a late effect of Escape or of the tap show first.
  await letPass(page, 500)
  await expect(modalOf(page)).toBeVisible()
  arrive()
  await expect(modalOf(page)).toBeHidden()

  // The lock must end with the payment: the next modal closes at a tap outside again.
  await press(page, 'USER_REPORT')
  await expect(modalOf(page)).toBeVisible()
  await pressOutside(page)
  await expect(modalOf(page)).toBeHidden()
})

test('a member whose request fails keeps what they chose, and sends it again', async ({
  page,
  request,
  platform,
}) => {
  const getTold = await openGallery(page)
  await logIn(page, 'student')
  const modal = modalOf(page)
  for (const [type, choices, button, path] of [
    ['CONFIRM_PAY_CREDIT_FOR_VOTE_RESULT', [], '확인하기', 'votes/show-result'],
    ['USER_REPORT', ['기타'], '신고하기', 'users/report'],
    [
      'DAILY_CONTENT_SETTING',
      ['기상·취침 관리', '운세 보기', '감정 기록하기'],
      '확인',
      'daily-content-settings',
    ],
    ['PAY_CREDIT_FOR_VOTE_STATISTICS', [], '100크레딧 사용하고 결과보기', 'votes/stat'],
  ] as const) {
    await press(page, type)
    for (const choice of choices) await modal.getByText(choice, { exact: true }).click()
    if (type === 'USER_REPORT') await modal.getByLabel('기타 신고 사유').fill('광고만 올려요')
    // Just one call fails, so the first press of the button meets the error and the second goes
    // through. Nothing is chosen or filled in between, which shows that the modal kept it.
    await request.post('/operator/fail-calls', { data: { kind: 'ERROR', calls: 1, path } })
    await press(page, button)
    await expect(page.getByText('서버 에러입니다.')).toBeVisible()
    await press(page, button)
    // Saving this setting leaves a further question open, which has to be put off before the next
    // row can start.
    if (type === 'DAILY_CONTENT_SETTING') await press(page, '다음에 하기')
    await expect(modal).toBeHidden()
  }
  await expectScreen(
    page,
    'VoteStatisticsScreen {"voteId":"vote-brunch","options":[{"content":"국밥"},{"content":"샐러드"}]}',
  )

  // A dot matches no line break, so both names must stand in the one line of page state, the
  // update before the payment.
  expect(await getTold()).toMatch(/HOMELND_update_daily_content_setting.*goto_vote_analysis_by_pay/)
  const { activities } = memberOf(platform.world, 'student')
  // Arrays must have equal lengths in toMatchObject, so one entry each means that the failed
  // attempts left nothing behind. The contents follow the order of the choices above.
  expect(activities).toMatchObject({
    voteParticipations: [{ voteId: 'vote-brunch' }],
    voteStatTickets: [{ voteId: 'vote-brunch' }],
    dailyContentSetting: { contents: ['SLEEP', 'FORTUNE', 'EMOTION'] },
  })
  expect(platform.world.reports).toMatchObject([
    { about: '회원 member-author voteId vote-brunch', reason: '광고만 올려요' },
  ])
})

test('alarms: all of them at one press, or those that are switched on', async ({ page, platform }) => {
  // Has to precede openGallery, as an init script takes effect only at the next load. With the
  // permission denied, the app has a reason to ask for it.
  await page.addInitScript(() => {
    window.tolvane = { notificationPermission: 'denied' }
  })
  const getTold = await openGallery(page)
  await logIn(page, 'newcomer')
  // A click flips a switch, so this switches off only what was on when the modal opened.
  const switchOff = async (...alarms: string[]) => {
    await press(page, 'PERSONAL_ALARM_SETTING')
    for (const alarm of alarms) await page.getByRole('switch', { name: alarm }).click()
  }
  const settingOf = () => memberOf(platform.world, 'newcomer').notificationSetting
  const everyAlarm = (isOn: boolean) => ({
    researchRecommend: isOn,
    dailyFortuneRemind: isOn,
    voteRecommend: isOn,
    dailyEmotionRemind: isOn,
  })

  await switchOff('프로젝트 추천', '오늘의 운세', 'HOT투표', '오늘의 감정')
  await press(page, '설정 완료')
  await expect.poll(settingOf).toMatchObject(everyAlarm(false))
  // With every alarm off there is nothing to ask a permission for. The saved setting is awaited
  // first, so that the request would have had its chance.
  expect(await getTold()).not.toContain('permissionRequests')
  await switchOff('HOT투표')
  // Overrides the switch flipped just before: all four come out on, and now the permission is
  // asked for.
  await press(page, '모두 받기')
  await expect.poll(settingOf).toMatchObject(everyAlarm(true))
  await expect.poll(getTold).toContain('permissionRequests')
})

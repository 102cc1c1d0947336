/*
 * Follows what the app offers from day to day, mostly for credit: a mood diary, a lucky draw, an
 * advertisement, attendance with a fortune, and a partner's quiz. Where credit is paid, a test
 * notes the amount beforehand and then checks that double clicks, lost answers and second tries
 * have paid it once. Screens are mostly reached by following a link into the running app. Tests
 * that depend on the date set their own beginning with `beginsAt`.
 */
import { button, memberOf, press } from './finding'
import { expect, expectToStandOn, test } from './member'

test.describe('in the middle of March 2030', () => {
  // The months and days named below are counted from this date; with another beginning the buttons
  // would bear other names.
  test.use({ beginsAt: '2030-03-15T10:00' })

  test('the diary: three months back and forth, a day that has passed, and today, also without a picture', async ({
    page,
    phone,
    network,
    platform,
  }) => {
    // Triples the time the test may take.
    test.slow()
    const { user, activities } = memberOf(platform.world, 'member')
    const before = user.credit
    // The list grows in place, so its length is noted before anything is written.
    const records = activities.dailyEmotions.length
    await phone.open({ as: 'member' })
    await expectToStandOn(page, 'HomeLandingScreen')
    await phone.follow({ screen: 'OperationDailyEmotionScreen' })
    for (const month of ['2월', '1월']) {
      await press(page, '이전 달')
      // Waits for the month to turn before the next press, so that no press falls on a calendar
      // still changing.
      await expect(page.getByRole('heading', { name: month, exact: true })).toBeVisible()
    }
    // The space at the end asks for a name that goes on after the date, as that of a day with a
    // record does. Today's button is still plain '3월 15일' further down.
    await press(page, /^1월 15일 /)
    const card = page.getByRole('dialog', { name: '감정 기록' })
    await expect(card).toContainText('2030.1.15 화요일')
    await phone.pressBack()
    await expect(card).toBeHidden()
    for (const month of ['2월', '3월']) {
      await press(page, '다음 달')
      await expect(page.getByRole('heading', { name: month, exact: true })).toBeVisible()
    }

    // One picture of the card fails again and again. Choosing and saving have to work without it.
    await network.cut('GET daily-emotions/FEAR.png', 5)
    await press(page, '3월 15일')
    await card.getByRole('radio', { name: '기쁨' }).click()
    await network.loseAnswer('POST operation/daily-emotions')
    await card.getByRole('button', { name: '감정 기록하기' }).click()
    // After the lost answer the button must come back, or the member couldn't try again.
    await expect(card.getByRole('button', { name: '감정 기록하기' })).toBeEnabled()
    await card.getByRole('button', { name: '감정 기록하기' }).dblclick()
    await expect(card).toBeHidden()
    await expect(button(page, '3월 15일 기쁨')).toBeVisible()
    // The day was sent once without an answer and then by a double click. It still makes one
    // record and 10 credit.
    expect(activities.dailyEmotions).toHaveLength(records + 1)
    expect(user.credit).toBe(before + 10)
    await phone.pressBack()
    await expect(
      button(page, `내 크레딧 ${(before + 10).toLocaleString('ko-KR')}, 스토어 상품 보기`),
    ).toBeVisible()
  })
})

test('a lucky draw pays once, and the credit history knows of it', async ({ page, phone, platform }) => {
  const { user, activities } = memberOf(platform.world, 'regular')
  const before = user.credit
  await phone.open({ as: 'regular' })
  await expectToStandOn(page, 'HomeLandingScreen')
  await phone.follow({ screen: 'OperationLuckyDrawScreen' })
  await button(page, '카드 3').dblclick()
  await expect(page.getByText('축하드려요!')).toBeVisible()
  // The prize isn't fixed, so it is read from the newest movement. That exists once the
  // congratulation is on the screen, not earlier.
  const [{ scale, reason }] = activities.creditHistories
  await expect(page.getByText(`${reason}에 당첨됐어요.`)).toBeVisible()
  expect(user.credit).toBe(before + scale)
  await press(page, '확인')
  await expectToStandOn(page, 'MypageCreditHistoryScreen')
  const balance = page.getByText(`${(before + scale).toLocaleString('ko-KR')} C`, { exact: true })
  await expect(balance.first()).toBeVisible()

  // A second draw on the same day, with another card, is refused and leaves the credit as it was.
  await phone.follow({ screen: 'OperationLuckyDrawScreen' })
  await press(page, '카드 1')
  await expect(page.getByText('오늘은 이미 뽑았어요. 내일 다시 만나요')).toBeVisible()
  expect(user.credit).toBe(before + scale)
})

test('an advertisement, from the list to its credit, past a check and a page that didn’t come', async ({
  page,
  phone,
  network,
  context,
  platform,
}) => {
  test.slow()
  const { user } = memberOf(platform.world, 'member')
  const before = user.credit
  await phone.open({ as: 'member' })
  await page.getByRole('tab', { name: '프로젝트' }).click()
  // Two faults for two retries: the first '다시 시도' brings the page, the second repeats the check
  // whether the member may take part.
  await network.cut('GET pincrux/offerwall-walk-with-me')
  await network.cut('POST pincrux/participate/check')
  await page.getByRole('link', { name: /같이걷기 앱 설치하고/ }).click()
  await press(page, '다시 시도')
  await expect(page.getByText('812 명이 프로젝트에 참여했어요')).toBeVisible()
  await press(page, '다시 시도')
  // Begins to listen before the press. The advertiser's page could otherwise open unnoticed, and
  // the wait would run out.
  const advertiser = context.waitForEvent('page')
  await press(page, '프로젝트 참여하기')

  const mission = await advertiser
  // Asked too early, before the mission is done, it pays nothing yet and tells the member to
  // finish first.
  await press(page, '참여 완료 확인하기')
  await expect(page.getByText('참여 완료 후 확인해주세요.')).toBeVisible()
  await press(mission, '미션 완료하기')
  await expect(mission.getByText('미션을 마쳤어요.')).toBeVisible()
  await press(page, '참여 완료 확인하기')
  await expect(page.getByText('500 크레딧이 지급되었어요!')).toBeVisible()
  await page.getByRole('dialog').getByRole('button', { name: '확인' }).click()
  await expect(button(page, '이미 참여한 프로젝트입니다.')).toBeDisabled()
  expect(user.credit).toBe(before + 500)
})

test.describe('ten minutes before the day ends', () => {
  test.use({ beginsAt: '2030-03-04T06:50' })

  test('a member attends, whose fortune comes at the second try, asks a fortune-teller for more, and attends anew at seven', async ({
    page,
    phone,
    network,
    clock,
    platform,
  }) => {
    const { user } = memberOf(platform.world, 'student')
    const before = user.credit
    await phone.open({ as: 'student' })
    await expectToStandOn(page, 'HomeLandingScreen')
    // The first request for the fortune fails. Attendance and its 10 credit must stand all the
    // same, and the fortune has to come with a later request.
    await network.cut('GET daily-contents/fortunes')
    await phone.follow({ screen: 'OperationDailyContentScreen' })
    await button(page, '출석하기').dblclick()
    await expect(page.getByText(/^출석 완료!/)).toBeVisible()
    await expect(page.getByText('2003년생')).toBeVisible()
    expect(user.credit).toBe(before + 10)

    await press(page, '나만의 사주풀이 신청하기')
    const form = page.frameLocator('iframe[title="웹 페이지"]')
    await form.getByLabel('이름').fill('한빛')
    await form.getByLabel('태어난 날').fill('2003-09-01')
    await form.getByRole('button', { name: '신청하기' }).click()
    await expect(page.getByText(/^출석 완료!/)).toBeVisible()
    // Once the application is sent, the web page is gone and the attendance screen is back.
    await expect(form.locator('body')).toHaveCount(0)

    await clock.set('2030-03-04T06:59:50')
    // Ten seconds before seven plus seventy seconds is one minute past. The new day has to open
    // attendance again on the screen that is still showing, for another 10 credit.
    await clock.pass(70_000)
    await press(page, '출석하기')
    await expect(page.getByText(/^출석 완료!/)).toBeVisible()
    expect(user.credit).toBe(before + 20)
  })
})

test('a partner’s quiz lets a visitor go when it doesn’t come, and leads to the sign-up when it is done', async ({
  page,
  phone,
  network,
}) => {
  await phone.open()
  await expectToStandOn(page, 'HomeLandingScreen')
  // The quiz itself doesn't load. A visitor must be able to go back home and not be stuck on the
  // error.
  await network.cut('GET ko-kr')
  await phone.follow({ screen: 'HolmarOnboardingScreen' })
  await expect(button(page, '다시 시도')).toBeVisible()
  await phone.pressBack()
  await expectToStandOn(page, 'HomeLandingScreen')

  await phone.follow({ screen: 'HolmarOnboardingScreen' })
  const quiz = page.frameLocator('iframe[title="웹 페이지"]')
  await quiz.getByRole('button', { name: '가끔 그래요' }).click()
  // Going back in the middle doesn't leave the quiz; the remaining answers are given in the same
  // frame.
  await phone.pressBack()
  await quiz.getByRole('button', { name: '서너 잔' }).click()
  await quiz.getByRole('button', { name: '햇볕 아래' }).click()
  await press(page, '가입하러 가기')
  await expectToStandOn(page, 'AuthLandingScreen')
})

/*
 * Walks members and visitors through the daily routine in a browser: times, getting up, fortune,
 * vote, feeling, going to bed, and the gift of a seventh day. What a test needs in
 * `platform.world` is mostly written there before `phone.open`, so that the app finds it at its
 * start. Then the test presses its way through the pages and compares both the screen and the
 * world's own records with what should have come of it. `clock` moves the time, and `network`
 * makes a named call fail, wait or lose its answer, which has to be arranged before the press that
 * sends it.
 */
import type { Page } from '@playwright/test'
import { button, memberOf, press } from './finding'
import { expect, expectToStandOn, letPass, test } from './member'

/** The cards of what is still to be done come first. */
const openNextContent = (page: Page) =>
  button(page, /^참여하고/)
    .first()
    .click()
/** A double tap whose second touch falls on what has just taken the button's place, and shows `next`. */
const tapTwice = (page: Page, name: string, next: string) =>
  button(page, name).evaluate((element, next) => {
    // The place is measured once, before the first tap. By the second tap this button may be gone
    // from the page, and its own rectangle would then say nothing of where the finger was.
    const { left, top, width, height } = element.getBoundingClientRect()
    const tap = () => {
      const touched = document.elementFromPoint(left + width / 2, top + height / 2)
      // The point mostly hits a text or an icon inside the button, so the tap climbs to the
      // nearest button around it. If none is there, the tap falls into the void without an error.
      touched?.closest<HTMLElement>('[role=button]')?.click()
    }
    return new Promise<void>(done => {
      // The observer has to be in place before the first tap, or a page that changes at once would
      // go unnoticed and the promise would never settle.
      new MutationObserver((_, observer) => {
        if (!document.body.textContent.includes(next)) return
        // Disconnecting comes first, because the second tap may change the page as well and would
        // otherwise call for a third.
        observer.disconnect()
        tap()
        done()
      }).observe(document.body, { childList: true, subtree: true })
      tap()
    })
  }, next)
/** The home tab says how much the member has. */
const expectBalance = (page: Page, credit: number) =>
  expect(button(page, `내 크레딧 ${credit.toLocaleString('ko-KR')}, 스토어 상품 보기`)).toBeVisible()

test.describe('from Monday morning on', () => {
  test.use({ beginsAt: '2030-03-04T07:30' })

  test('a member sets the times, gets up in time, reads the fortune, records a feeling, and goes to bed late', async ({
    page,
    phone,
    clock,
    network,
    platform,
  }) => {
    test.slow()
    const { user, activities } = memberOf(platform.world, 'student')
    // The balance is taken before the app opens. All later sums build on it, so they don't depend
    // on how much the student starts with.
    const before = user.credit
    await phone.open({ as: 'student' })
    await press(page, '루틴 고르기')
    for (const name of ['기상·취침 관리', '운세 보기', '감정 기록하기'])
      await page.getByRole('checkbox', { name }).click()
    await press(page, '확인')
    await press(page, '목표 설정하고 10 받기')

    // Up at eight, to bed at eleven.
    const hour = page.getByRole('spinbutton', { name: '시', exact: true })
    // The wheel starts at seven in the morning, and one step down makes it eight.
    await hour.press('ArrowDown')
    await press(page, '다음')
    await expect(page.getByText('목표 취침 시각도 알려주세요')).toBeVisible()
    // Bedtime starts at midnight. One step up gives eleven in the morning, three hours after eight
    // and so less than the four that are asked for. The half of the day is then switched, and
    // eleven at night passes.
    await hour.press('ArrowUp')
    await press(page, '다음')
    await expect(page.getByText('기상 시간으로부터 최소 4시간 이상으로 설정해 주세요')).toBeVisible()
    await page.getByRole('spinbutton', { name: '오전 오후' }).press('ArrowDown')
    // The button that finishes the setting comes up after this one. The second touch must not
    // press it: the next steps still have to find it there and meet the failure first.
    await tapTwice(page, '다음', '목표 설정 완료')
    await network.cut('PATCH operation/daily-content-settings')
    await press(page, '목표 설정 완료')
    // An enabled button shows that the failed attempt is over. Pressing again before that could
    // fall on a button that is still busy.
    await expect(button(page, '목표 설정 완료')).toBeEnabled()
    await press(page, '목표 설정 완료')
    await expect(page.getByRole('dialog')).toContainText('10 크레딧을 드려요')
    await page.getByRole('dialog').getByRole('button', { name: '확인' }).click()
    // Times are kept as minutes after midnight: 480 for eight in the morning, 1380 for eleven at
    // night.
    expect(activities.dailyContentSetting).toMatchObject({ wakeupTime: 8 * 60, sleepTime: 23 * 60 })

    // Four minutes after the goal of eight o'clock still counts as getting up in time, here for 6
    // credits.
    await clock.set('2030-03-04T08:04')
    await page.getByRole('radio', { name: /기상 시간/ }).click()
    await network.cut('POST operation/daily-sleeps')
    await press(page, '기록하기')
    await expect(button(page, '기록하기')).toBeEnabled()
    // Both clicks of the double click may reach the app, yet the 6 credits are to come once. The
    // balance further down would show a second payment.
    await button(page, '기록하기').dblclick()
    await expect(page.getByText(/6크레딧을 받았어요/)).toBeVisible()

    await press(page, '10 더 받기')
    await expect(page.getByText('2003년생')).toBeVisible()
    await press(page, '10 더 받기')
    const joy = page.getByRole('radio', { name: '기쁨' })
    await joy.click()
    await network.cut('POST operation/daily-emotions')
    await press(page, '기록하기')
    await expect(button(page, '기록하기')).toBeEnabled()
    // The failed save must leave the choice alone, since the next press records it without
    // choosing again.
    await expect(joy).toBeChecked()
    await press(page, '기록하기')
    await expect(button(page, '수정하기')).toBeVisible()
    // Getting up was enough for now: nobody is kept.
    await press(page, '닫기')
    // 10 for the times, 6 for getting up, 10 for the fortune and 10 for the feeling make 36 so
    // far.
    await expectBalance(page, before + 10 + 6 + 10 + 10)

    // By the calendar it is Tuesday, but the routine's day goes on through the night. What is
    // recorded now still completes the fourth of March, as the last line of the test checks.
    await clock.set('2030-03-05T00:20')
    await openNextContent(page)
    await page.getByRole('radio', { name: /취침 시간/ }).click()
    await press(page, '기록하기')
    await press(page, '완료')
    await expect(page.getByText('이렇게 7일 연속 참여하면')).toBeVisible()
    await press(page, '오늘의 루틴 완료')
    await expect(page.getByText('오늘 루틴을 완료했어요👏🏻')).toBeVisible()
    // The late bedtime adds 5 to the 36 of the morning.
    await expectBalance(page, before + 41)
    // The screen could have counted by itself, so the world's own balance is compared too.
    expect(user.credit).toBe(before + 41)
    expect(activities.dailyAccomplishments).toMatchObject([{ dateString: '2030-03-04', checked: true }])
  })

  test('who gets up before seven is led past the times in the morning, and let go once all else is done', async ({
    page,
    phone,
    platform,
  }) => {
    const { activities } = memberOf(platform.world, 'newcomer')
    // The setting is written straight into the world before the app opens, so the test can skip
    // choosing a routine. The goal of half past six has already gone by at 07:30, when this day
    // begins.
    activities.dailyContentSetting = {
      contents: ['SLEEP', 'FORTUNE', 'EMOTION'],
      wakeupTime: 6 * 60 + 30,
      sleepTime: 23 * 60,
    }
    await phone.open({ as: 'newcomer' })
    await openNextContent(page)
    await press(page, '닫기')
    await press(page, '30크레딧 바로 받기')
    const card = page.getByRole('radio', { name: '말띠 (午)' })
    // The cards have to be there before the page is closed, or the press could still fall on the
    // page before.
    await expect(card).toBeVisible()
    // Here the fortune can be read: the member stays.
    await press(page, '닫기')
    await press(page, '30크레딧 바로 받기')
    await card.click()
    await press(page, '확인')
    await press(page, '10 더 받기')
    await page.getByRole('radio', { name: '기쁨' }).click()
    await press(page, '기록하기')
    await expect(button(page, '수정하기')).toBeVisible()
    await press(page, '닫기')
    // Going to bed is still open, but it can't be done in the morning. Closing therefore leads
    // home and not to another part.
    await expectToStandOn(page, 'HomeLandingScreen')
  })

  test('who has done all but going to bed is let go, and led there from an hour before', async ({
    page,
    phone,
    clock,
    platform,
  }) => {
    const { activities } = memberOf(platform.world, 'newcomer')
    const dateString = '2030-03-04'
    const contents = ['SLEEP', 'FORTUNE', 'EMOTION'] as const
    activities.dailyContentSetting = { contents: [...contents], wakeupTime: 8 * 60, sleepTime: 23 * 60 }
    // The fortune and the feeling are seeded as done on the same day as the clock's. That leaves
    // the two halves of the sleep part.
    activities.dailyContentParticipations = [{ date: dateString, birthYear: 1990 }]
    activities.dailyEmotions = [{ _id: 'joy', dateString, mainEmotion: 'JOY' }]
    await phone.open({ as: 'newcomer' })
    await openNextContent(page)
    // It is 07:30 and the goal is eight, so getting up can be recorded half an hour early.
    await page.getByRole('radio', { name: /기상 시간/ }).click()
    await press(page, '기록하기')
    await press(page, '확인')
    await expectToStandOn(page, 'HomeLandingScreen')

    await phone.follow({ inAppLink: 'FORTUNE' })
    // The page has to stand before the clock jumps, because the test is about a page that was
    // opened in the morning and is pressed in the evening.
    await expect(button(page, '확인')).toBeVisible()
    // The goal of 23:00 less one hour is 22:00, the very first moment at which the way leads to
    // bedtime.
    await clock.set('2030-03-04T22:00')
    await press(page, '10 더 받기')
    await expect(page.getByRole('radio', { name: /취침 시간/ })).toBeVisible()
  })
})

/** A pressed message starts the app. */
const startAt = (inAppLink: string) => ({ initialMessage: { data: { inAppLink } } })

/**
 * Works from the page that offers a login and ends with Enter, without waiting for what comes
 * next. The caller has to wait for a sign of the new member. The accounts used here share one
 * password.
 */
const logIn = async (page: Page, name: string) => {
  await press(page, '이미 계정이 있어요 로그인')
  await page.getByLabel('이메일', { exact: true }).fill(`${name}@tolvane.example`)
  await page.getByLabel('비밀번호', { exact: true }).fill('tolvane1234')
  await page.keyboard.press('Enter')
}

test('a visitor picks a card where the app begins, signs up with a certification, and reads its fortune', async ({
  page,
  phone,
  platform,
}) => {
  test.slow()
  await phone.open({ kept: { 'event-routine': '' } })
  await press(page, '오늘의 루틴 시작하기')
  const card = page.getByRole('radio', { name: '말띠 (午)' })
  await card.click()
  // A visitor's double click must lead to one invitation to log in, which the next step answers.
  await button(page, '확인').dblclick()
  await press(page, '로그인하러 가기')
  await press(page, '카카오로 시작하기')
  // The sign-in page stands in a frame of its own, and a locator of the outer page doesn't look
  // into frames. The certification below is reached in the same way.
  const kakao = page.frameLocator('iframe[title="kakao"]')
  await kakao.getByLabel('이메일').fill('horse@tolvane.example')
  await press(kakao, '동의하고 계속하기')
  await press(page, '동의하고 시작하기')
  await press(page, '저장하고 톨바네 시작하기')
  await press(page, '본인인증하고 300크레딧 받기')
  await press(page.frameLocator('iframe[title="certification"]'), '인증하기')
  await press(page.getByRole('dialog'), '닫기')

  // The certification has told the birthday: the card counts all the same.
  await expect(card).toBeChecked()
  await press(page, '확인')
  // 2026 is a year of the horse, 36 years or three rounds of twelve after 1990. The year shown and
  // stored therefore goes with the card that was picked before there was an account.
  await expect(page.getByText('2026년생')).toBeVisible()
  const { activities } = memberOf(platform.world, 'horse')
  expect(activities.dailyContentParticipations).toMatchObject([{ birthYear: 2026 }])
})

test('who picks a card and logs in finds the fortune that they have read today', async ({ page, phone }) => {
  await phone.open({ outside: startAt('FORTUNE') })
  await page.getByRole('radio', { name: '말띠 (午)' }).click()
  await press(page, '확인')
  await press(page, '로그인하러 가기')
  await logIn(page, 'regular')
  // 1994 comes four years after the horse year 1990, so it can't stem from the card just picked.
  // The fortune already read today wins over the visitor's choice.
  await expect(page.getByText('1994년생')).toBeVisible()
})

test('a fortune that comes late counts for nobody who has logged in meanwhile', async ({
  page,
  phone,
  network,
  platform,
}) => {
  // The app starts right on the fortune and asks for it at once, so the call must be held before
  // it opens. `arrive` lets the answer through later.
  const arrive = await network.hold('GET daily-contents/fortunes')
  await phone.open({ as: 'member', outside: startAt('FORTUNE') })
  await expect(page.getByText('오늘의 운세를 가져오고 있어요')).toBeVisible()
  await phone.follow({ screen: 'AuthLandingScreen' })
  await logIn(page, 'student')
  // Being home shows that the login is complete. Only then is the answer let go, so that it meets
  // another member than the one who asked.
  await expectToStandOn(page, 'HomeLandingScreen')
  arrive()
  // Nothing on the screen tells that the late answer was dropped. Half a second gives a wrong
  // record the time to appear, or the empty list would prove little.
  await letPass(page, 500)
  expect(memberOf(platform.world, 'student').activities.dailyContentParticipations).toEqual([])
})

test('a feeling and the times of a visitor wait for the login, and the page of the times stays', async ({
  page,
  phone,
  platform,
}) => {
  await phone.open({ outside: startAt('EMOTION') })
  const joy = page.getByRole('radio', { name: '기쁨' })
  await joy.click()
  await press(page, '기록하기')
  await press(page, '다음에 하기')
  // Putting off the login must not cost the choice.
  await expect(joy).toBeChecked()

  await phone.follow({ inAppLink: 'SLEEP' })
  await press(page, '다음')
  await expect(page.getByText('목표 취침 시각도 알려주세요')).toBeVisible()
  await press(page, '다음')
  await press(page, '목표 설정 완료')
  await press(page, '로그인하러 가기')
  await logIn(page, 'regular')
  // The login leads back to the times as they were set, and they are saved by pressing once more.
  await press(page, '목표 설정 완료')
  await press(page.getByRole('dialog').filter({ hasText: '10 크레딧을 드려요' }), '확인')
  // The page could be there for a moment and then be replaced by a late move elsewhere, so it is
  // looked at after a pause.
  await letPass(page, 300)
  await expect(page.getByRole('radio', { name: /기상 시간/ })).toBeVisible()
  const { activities } = memberOf(platform.world, 'regular')
  // Neither wheel was touched, so the starting values are saved: 420 minutes for seven in the
  // morning and 0 for midnight. A zero is a real bedtime here and must not be taken for a missing
  // one.
  expect(activities.dailyContentSetting).toMatchObject({ wakeupTime: 7 * 60, sleepTime: 0 })
})

test('who sets the times before choosing a routine is still offered one, and it keeps them', async ({
  page,
  phone,
  platform,
}) => {
  await phone.open({ as: 'newcomer', outside: startAt('SLEEP') })
  await press(page, '다음')
  await expect(page.getByText('목표 취침 시각도 알려주세요')).toBeVisible()
  await press(page, '다음')
  await press(page, '목표 설정 완료')
  await press(page.getByRole('dialog').filter({ hasText: '10 크레딧을 드려요' }), '확인')
  await press(page, '닫기')
  await press(page, '루틴 고르기')
  for (const name of ['기상·취침 관리', '운세 보기', '감정 기록하기'])
    await page.getByRole('checkbox', { name }).click()
  await press(page, '확인')
  await expect(page.getByText('잊지 않게 알림 드릴게요!')).toBeVisible()
  const { activities } = memberOf(platform.world, 'newcomer')
  // Choosing the contents saves the same setting again. The 420 and the 0 from before must still
  // be in it.
  expect(activities.dailyContentSetting).toMatchObject({ wakeupTime: 7 * 60, sleepTime: 0 })
})

test('a day on which every answer gets lost once is finished all the same, and each part is paid once', async ({
  page,
  phone,
  network,
  platform,
}) => {
  test.slow()
  const { user, activities } = memberOf(platform.world, 'newcomer')
  activities.dailyContentSetting = { contents: ['FORTUNE', 'VOTE', 'EMOTION'] }
  await phone.open({ as: 'newcomer' })
  await openNextContent(page)
  await page.getByRole('radio', { name: '말띠 (午)' }).click()
  // The two failures differ. A cut call fails outright, while a lost answer leaves the app unsure
  // whether the reading was recorded.
  await network.cut('GET daily-contents/fortunes')
  await network.loseAnswer('POST operation/daily-fortunes')
  // The first round fails at fetching the fortune, the second at hearing that it was recorded. The
  // third press, after the loop, gets through.
  for (const _ of ['no fortune', 'no answer']) {
    await press(page, '확인')
    await expect(button(page, '확인')).toBeEnabled()
  }
  await press(page, '확인')
  await expect(page.getByText('1990년생')).toBeVisible()

  await press(page, '10 더 받기')
  // Some votes take one answer and some take several, so the options are either radios or
  // checkboxes.
  const titles = page.getByRole('radio').or(page.getByRole('checkbox'))
  const first = await titles.first().getAttribute('aria-label')
  await press(page, '다른 투표로 진행할게요')
  // Waiting for another label makes sure that the new vote is there. Otherwise the click could
  // choose an option of the one being replaced.
  await expect(titles.first()).not.toHaveAttribute('aria-label', first ?? '')
  await titles.first().click()
  await network.loseAnswer('POST votes/participate')
  await press(page, '투표하기')
  await expect(button(page, '투표하기')).toBeEnabled()
  // Pressing again repeats a vote that may have been counted already, and it has to end like a
  // first one.
  await press(page, '투표하기')
  await expect(button(page, '댓글도 확인하러 가기')).toBeVisible()

  await press(page, '10 더 받기')
  await page.getByRole('radio', { name: '사랑' }).click()
  await network.loseAnswer('POST operation/daily-emotions')
  // This call reports the finished day and follows the last part. Its failure must not undo the
  // recorded feeling.
  await network.cut('POST operation/daily-accomplishments')
  await press(page, '기록하기')
  await expect(button(page, '기록하기')).toBeEnabled()
  await press(page, '기록하기')
  // The finished day itself wasn't heard of: the home tab tells it again.
  await expect(button(page, '수정하기')).toBeVisible()
  await press(page, '닫기')
  await expect(page.getByText('1일 연속 참여🔥')).toBeVisible()
  await expectBalance(page, 30)
  await press(page, '다시 확인하기')
  await press(page, '완료')
  await expect(page.getByText('이렇게 7일 연속 참여하면')).toBeVisible()
  await press(page, '오늘의 루틴 완료')
  await expect(page.getByText('1일 연속 참여🔥')).toBeVisible()
  // Three parts at 10 credits make 30. The repeated fortune, vote and feeling have added nothing,
  // nor has the second look at the finished day.
  expect(user.credit).toBe(30)
  expect(activities.dailyAccomplishments).toMatchObject([{ consecutiveDays: 1, checked: true }])
})

test('a routine that is changed to what is done already finishes the day', async ({
  page,
  phone,
  platform,
}) => {
  const { activities } = memberOf(platform.world, 'regular')
  // Of the seventh day only going to bed is left.
  const voted = { _id: 'voted', voteId: 'vote-brunch', selectedOptionIndexes: [0] }
  // The vote goes to the front of the list and bears the world's present time, so that it counts
  // as one of today.
  activities.voteParticipations.unshift({ ...voted, createdAt: platform.world.now().toISOString() })
  activities.dailyContentSetting = { contents: ['SLEEP', 'FORTUNE', 'EMOTION'] }
  await phone.open({ as: 'regular' })
  await press(page, '루틴 수정하기')
  const sheet = page.getByRole('dialog')
  for (const name of ['운세 보기', '랜덤 투표하기', '감정 기록하기'])
    await sheet.getByRole('checkbox', { name }).click()
  await sheet.getByRole('button', { name: '확인' }).click()
  await expect(page.getByText('7일 차 랜덤 선물이 도착했어요!')).toBeVisible()
  // No part is answered in this test, so saving the routine is what completes the day. `checked`
  // stays false until the gift is taken.
  expect(activities.dailyAccomplishments[0]).toMatchObject({ consecutiveDays: 7, checked: false })
})

test('votes that were deleted meanwhile give way to the next one, and the last to a word', async ({
  page,
  phone,
  platform,
}) => {
  const { votes } = platform.world
  // Two votes stay on offer: one to be found deleted, and one to take its place and be found
  // deleted as well.
  for (const vote of votes.values())
    if (!['vote-brunch', 'vote-quit-or-stay'].includes(vote._id)) vote.category = 'ADULT'
  await phone.open({ as: 'regular' })
  await openNextContent(page)
  const options = page.getByRole('radio').or(page.getByRole('checkbox'))
  const first = await options.first().getAttribute('aria-label')
  // The votes vanish after the page has fetched them. It still shows the first and learns of the
  // loss only on sending an answer.
  votes.clear()
  await options.first().click()
  await press(page, '투표하기')
  await expect(page.getByText('삭제된 투표입니다.')).toBeVisible()
  await expect(options.first()).not.toHaveAttribute('aria-label', first ?? '')
  // The option chosen for the deleted vote must not carry over to the next one, so there is
  // nothing to send yet.
  await expect(button(page, '투표하기')).toBeDisabled()
  await options.first().click()
  await press(page, '투표하기')
  await expect(page.getByText('지금은 보여 드릴 투표가 없어요')).toBeVisible()
})

test.describe('half an hour before midnight', () => {
  test.use({ beginsAt: '2030-03-04T23:30' })

  test('a seventh day that the app never heard of brings its gift in the morning, above the new cards, and then an older one', async ({
    page,
    phone,
    network,
    clock,
    platform,
  }) => {
    test.slow()
    const { user, activities } = memberOf(platform.world, 'regular')
    const before = user.credit
    const older = { _id: 'older', dateString: '2030-02-20', consecutiveDays: 7, checked: false, credit: 700 }
    // The list runs from the newest to the oldest, so the older gift goes to the end and the first
    // entry stays that of the present run.
    activities.dailyAccomplishments.push(older)
    // With 99 failures the report stays cut however often the app tries again during this test.
    await network.cut('POST operation/daily-accomplishments', 99)
    await phone.open({ as: 'regular' })
    await openNextContent(page)
    await page.getByRole('radio').or(page.getByRole('checkbox')).first().click()
    await press(page, '투표하기')
    await expect(button(page, '댓글도 확인하러 가기')).toBeVisible()
    await phone.pressBack()

    await clock.set('2030-03-05T08:00')
    await clock.pass(70_000)
    // Leaving the home tab and coming back gives it the occasion to look at the day afresh.
    await page.getByRole('tab', { name: '마이페이지' }).click()
    await page.getByRole('tab', { name: '홈' }).click()
    await expect(page.getByText('7일 연속 참여🔥')).toBeVisible()
    await expect(page.getByText(/3월 5일\s오늘의 내 운세는\?/)).toBeVisible()
    // The amount of the gift isn't fixed, so it is read from the world and then looked for on the
    // screen.
    const [{ credit: gift = 0 }] = activities.dailyAccomplishments
    // The order matters: the gift of the day before comes first, the 700 credits of February after
    // it.
    for (const credit of [gift, older.credit]) {
      await press(page, '랜덤 선물 받기')
      await expect(page.getByText('을 받았어요!').locator('..')).toContainText(`${credit}`)
      await press(page, '확인')
    }
    // 10 for the vote, the new gift and the older 700 are added to the balance from before.
    await expectBalance(page, before + 10 + gift + older.credit)
    await expect(button(page, '랜덤 선물 받기')).toHaveCount(0)
    expect(user.credit).toBe(before + 10 + gift + older.credit)
  })
})

test.describe('ten minutes before the day ends', () => {
  test.use({ beginsAt: '2030-03-04T06:50' })

  test('the seventh day brings a gift in place of the cards; at seven they begin anew under the open page', async ({
    page,
    phone,
    network,
    clock,
    platform,
  }) => {
    const { user, activities } = memberOf(platform.world, 'regular')
    const before = user.credit
    await phone.open({ as: 'regular' })
    await clock.set('2030-03-04T06:57')
    await openNextContent(page)
    // At 06:57 on the fourth the routine's day is still the third, because it changes at seven and
    // not at midnight.
    await expect(page.getByRole('heading', { name: '3월 3일 · 오늘의 투표' })).toBeVisible()
    await page.getByRole('radio').or(page.getByRole('checkbox')).first().click()
    await button(page, '투표하기').dblclick()
    // Nothing is left to do after this vote, so the button says that the day is done and offers no
    // next part.
    await expect(button(page, '완료')).toBeVisible()
    await phone.pressBack()

    await expect(page.getByText('7일 차 랜덤 선물이 도착했어요!')).toBeVisible()
    await expect(button(page, '내 기록 보기')).toHaveCount(0)
    // Taking the gift fails once. The retry must open the same gift and pay it a single time, as
    // the sum below shows.
    await network.cut('PATCH operation/daily-accomplishments')
    await press(page, '랜덤 선물 받기')
    await expect(page.getByText('랜덤 선물을 받지 못했어요')).toBeVisible()
    await press(page, '다시 시도')
    await expect(page.getByText('7일 연속 참여 완료')).toBeVisible()
    const [{ credit: gift = 0, dateString }] = activities.dailyAccomplishments
    expect(dateString).toBe('2030-03-03')
    expect(gift).toBeGreaterThanOrEqual(300)
    await expect(page.getByText('을 받았어요!').locator('..')).toContainText(`${gift}`)
    await press(page, '오늘의 루틴 완료')
    await expect(page.getByText('오늘 루틴을 완료했어요👏🏻')).toBeVisible()
    await expectBalance(page, before + 10 + gift)
    expect(user.credit).toBe(before + 10 + gift)

    await clock.set('2030-03-04T06:59:50')
    // Ten seconds before seven plus 70 seconds is 07:01, so the day changes while the home tab
    // stays open. Nothing is pressed in between: the tab has to notice by itself.
    await clock.pass(70_000)
    await expect(page.getByText(/3월 4일\s오늘의 내 운세는\?/)).toBeVisible()
    await expect(page.getByText('오늘 루틴을 완료했어요👏🏻')).toHaveCount(0)
    await expect(page.getByText('7일 연속 참여🔥')).toBeVisible()
  })

  test('yesterday’s vote isn’t offered again when the page stands open at seven', async ({
    page,
    phone,
    clock,
    platform,
  }) => {
    // The last one that can be answered.
    for (const vote of platform.world.votes.values()) if (vote._id !== 'vote-brunch') vote.category = 'ADULT'
    await phone.open({ as: 'regular' })
    await openNextContent(page)
    await page.getByRole('checkbox', { name: '갓 구운 빵' }).click()
    await press(page, '투표하기')
    await expect(button(page, '완료')).toBeVisible()
    await clock.set('2030-03-04T06:59:50')
    // The clock goes from 06:59:50 to 07:01 under the open vote page. A new day asks for a new
    // vote, but the only one on offer was answered yesterday.
    await clock.pass(70_000)
    await expect(page.getByText('지금은 보여 드릴 투표가 없어요')).toBeVisible()
    await expect(button(page, '투표하기')).toHaveCount(0)
    // The way leads past it.
    await press(page, '10 더 받기')
    await expect(page.getByText('1994년생')).toBeVisible()
  })
})

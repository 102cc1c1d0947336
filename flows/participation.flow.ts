/*
 * Plays whole participations against a platform whose state the tests can read, from opening a
 * project through the outside form to the credit. Tests mostly start from a pressed message, go
 * through the form with one shared helper, and then compare the member's credit and participations
 * in the world with values noted beforehand. Troubles on the network are set up just before the
 * step that should meet them, since they wait for the next matching call. Much of this guards one
 * rule: a participation is credited once, however often its report is sent, lost or repeated.
 */
import type { Page } from '@playwright/test'
import type { Member } from '../server/world'
import { memberOf, modalOf, press, tab } from './finding'
import { expect, expectToStandOn, letPass, test } from './member'

/** A pressed message about a project starts the app. */
const openAt = (researchId: string) => ({ initialMessage: { data: { researchId } } })

/**
 * The frame is looked up anew at each use, so this means whichever iframe is last in the page at
 * that moment.
 */
const formOf = (page: Page) => page.frameLocator('iframe').last()

/** Takes the first answer to each question of the outside form, or the one that `choose` names, and sends it. */
const answerForm = async (page: Page, choose: string[] = []) => {
  const form = formOf(page)
  const next = form.getByRole('button', { name: /^(다음|제출하기)$/ })
  await expect(next).toBeVisible()
  // The cover takes every press as long as it is there.
  await expect(page.getByText('외부 폼으로 이동 중입니다.')).toBeHidden()
  // Each round answers one page of the form. The wait for the button comes first because listing
  // the questions doesn't wait: on a page still loading it would find none and move on without
  // answers.
  for (;;) {
    await expect(next).toBeVisible()
    for (const question of await form.getByRole('group').all()) {
      // The pattern must match the whole label, apart from space around it. With nothing chosen it
      // would match blank labels, hence the check of the length below. For example, with 서울특별시
      // chosen, a question that offers it gets that answer, and the others get their first one.
      const wanted = question
        .locator('label')
        .filter({ hasText: new RegExp(`^\\s*(${choose.join('|')})\\s*$`) })
      await (choose.length > 0 && (await wanted.count()) > 0 ? wanted : question.locator('label'))
        .first()
        .click()
    }
    // The text is read before the click, since afterwards the same locator may find the button of
    // the next page.
    const isLast = (await next.textContent()) === '제출하기'
    // A handle stays with this very button, while the locator would find its successor. Its
    // disappearance is the sign that the page has turned, and without that wait the same page
    // could be answered twice.
    const leaving = isLast ? undefined : next.elementHandle()
    await next.click()
    if (isLast) return
    // A failed wait is swallowed, because the old page may be torn down under it. The loop then
    // waits for the next button anyway.
    await (await leaving)?.waitForElementState('hidden').catch(() => {})
  }
}

/**
 * No member and no participation both give an empty list, so a test can compare lengths without
 * checking first.
 */
const participationsIn = (member: Member | undefined, researchId: string) =>
  member?.activities.researchParticipations.filter(each => each.researchId === researchId) ?? []

test('a visitor finds a project, opens it, answers its form and is thanked', async ({
  page,
  phone,
  platform,
}) => {
  const fridge = platform.world.researches.get('project-fridge')
  // The count is noted before anything happens, so the last line can tell one participation from
  // the two that a double press might make.
  const before = fridge?.nonMemberParticipantsNum ?? 0
  await phone.open()
  await tab(page, '프로젝트').click()
  await page.getByRole('link', { name: '우리 집 냉장고, 얼마나 비우고 사세요?' }).click()
  await modalOf(page).getByRole('button', { name: '다음에 하기' }).click()
  await expect(modalOf(page)).toBeHidden()
  await page.getByRole('button', { name: '참여하기' }).dblclick()
  await answerForm(page)
  await expect(modalOf(page).getByText('예비 톨바너님의 마이데이터가 쌓였어요!')).toBeVisible()
  await modalOf(page).getByRole('button', { name: '확인' }).click()
  await expect(page.getByRole('button', { name: '참여 완료! 친구에게 공유해보세요' })).toBeVisible()
  expect(fridge?.nonMemberParticipantsNum).toBe(before + 1)
})

const logIn = async (page: Page, name: string) => {
  await page.getByLabel('이메일', { exact: true }).fill(`${name}@tolvane.example`)
  await page.getByLabel('비밀번호', { exact: true }).fill('tolvane1234')
  await page.keyboard.press('Enter')
}

test('through login and certification to the question, into the form, and to the credit', async ({
  page,
  phone,
  platform,
}) => {
  // This triples the time limit, as the way through login, certification and form is long.
  test.slow()
  const { world } = platform
  const newcomer = memberOf(world, 'newcomer')
  await phone.open({ outside: openAt('project-glasses') })
  await press(page, '로그인하러 가기')
  await press(page, '이미 계정이 있어요 로그인')
  await logIn(page, 'newcomer')
  await press(page, '본인인증하고 300크레딧 받기')
  await page.frameLocator('iframe[title="certification"]').getByRole('button', { name: '인증하기' }).click()

  // The day's welcome project is offered first.
  await page.getByRole('dialog', { name: '톨바네와 친해지기' }).getByRole('button', { name: '닫기' }).click()
  const question = page.getByRole('dialog', { name: '참여 조건 질문' })
  await question.getByRole('radio', { name: '매일 써요' }).click()
  await question.getByRole('button', { name: '확인' }).click()
  await expect(question).toBeHidden()
  // Noted after the certification, whose button promises 300 credits of its own. Taken any
  // earlier, the difference would not be the project's credit alone.
  const before = newcomer.user.credit
  await press(page, '참여하기')
  await answerForm(page)
  await expect(modalOf(page).getByText('참여 완료!')).toBeVisible()
  const { credit = 0 } = world.researches.get('project-glasses') ?? {}
  expect(newcomer.user.credit).toBe(before + credit)
  expect(participationsIn(newcomer, 'project-glasses')).toHaveLength(1)
})

test('a project without rewards cautions before it asks, and a double press answers nothing', async ({
  page,
  phone,
  platform,
}) => {
  // The sample project is changed in the world before the app opens, so the app gets it without
  // rewards from the start.
  Object.assign(platform.world.researches.get('project-glasses') ?? {}, { uploadMethod: 'ZERO_REWARD' })
  await phone.open({ as: 'regular', outside: openAt('project-glasses') })
  await modalOf(page).getByRole('button', { name: '확인했습니다' }).dblclick()
  const question = page.getByRole('dialog', { name: '참여 조건 질문' })
  const confirm = question.getByRole('button', { name: '확인' })
  // The second press of the double one may land where the question has just appeared. A disabled
  // button shows that it has chosen no answer.
  await expect(confirm).toBeDisabled()
  await question.getByRole('radio', { name: '매일 써요' }).click()
  await confirm.click()
  await expect(page.getByRole('button', { name: '참여하기' })).toBeVisible()
})

test('a new member answers the first welcome project, and is known to the next ones', async ({
  page,
  phone,
  platform,
}) => {
  const member = await phone.open({ as: 'newcomer' })
  await tab(page, '프로젝트').click()
  // The project and its credit come from the constants the platform serves, so the test follows
  // them when they change.
  const [first] = platform.world.constants.research?.WELCOME_PROJECT_INFOS ?? []
  await page.getByRole('link', { name: first.question }).click()
  await press(page, '참여하기')
  await answerForm(page, ['서울특별시'])
  await expectToStandOn(page, 'ResearchCompleteWelcomeProjectScreen')
  await expect(page.getByText(/우리가 더 친해졌어요!/)).toBeVisible()
  expect(member?.user.credit).toBe(first.credit)
  // The answer given in the form must end up as a property of the member, which is what later
  // projects can go by.
  expect(member?.activities.advancedProperties).toMatchObject([{ key: '거주 지역', values: ['서울특별시'] }])
})

test('a project that records the voice begins only with the microphone', async ({ page, phone }) => {
  // Sets how the phone will answer about the microphone, then walks up to the point where the app
  // needs it. The answer has to be in place before the last press.
  const askFor = async (microphonePermission: 'denied' | 'blocked' | 'granted') => {
    await page.evaluate(
      answer => Object.assign(window.tolvane ?? {}, { microphonePermission: answer }),
      microphonePermission,
    )
    await press(page, '참여하기')
    await modalOf(page).getByRole('button', { name: '시작할게요' }).click()
  }
  await phone.open({ as: 'regular', outside: openAt('project-sleep-voice') })
  await askFor('denied')
  await expect(modalOf(page)).toBeHidden()
  expect(await phone.told('permissionRequests')).toEqual(['microphone'])
  await askFor('blocked')
  await expect(modalOf(page)).toBeHidden()
  // Still a single request: once the microphone is blocked, asking again is skipped and the
  // settings are opened instead. The refusal before it led there too, which makes two entries.
  expect(await phone.told('permissionRequests')).toEqual(['microphone'])
  expect(await phone.told('openedSettings')).toEqual(['app', 'app'])
  await askFor('granted')
  await expect(formOf(page).getByText('아래 문장을 소리 내어 읽고 녹음해 주세요.')).toBeVisible()
})

test('a place waits for a member who is asked or answers, and for nobody who left, however they did', async ({
  page,
  phone,
  network,
  platform: { world },
}) => {
  test.slow()
  const researchId = 'project-sleep-voice'
  const member = await phone.open({
    as: 'regular',
    outside: { ...openAt(researchId), microphonePermission: 'granted' },
  })
  // A place counts as held when at least one attempt of this member has been heard from; no
  // attempts at all count as not held. It is polled because the app tells the platform in its own
  // time, after the screen has changed.
  const expectPlace = (isHeld: boolean) =>
    expect
      .poll(() => {
        const attempts = world.researchTrials.get(researchId)?.get(member?.user._id ?? '') ?? []
        return attempts.some(({ heardAt }) => heardAt)
      })
      .toBe(isHeld)
  await press(page, '참여하기')
  await expect(modalOf(page).getByRole('button', { name: '시작할게요' })).toBeVisible()
  await expectPlace(true)
  await phone.pressBack()
  await expectPlace(false)

  await press(page, '참여하기')
  await modalOf(page).getByRole('button', { name: '시작할게요' }).click()
  await expect(formOf(page).getByText('아래 문장을 소리 내어 읽고 녹음해 주세요.')).toBeVisible()
  await expectPlace(true)
  // The cover takes presses as long as it is there, so leaving has to wait until it is gone.
  await expect(page.getByText('외부 폼으로 이동 중입니다.')).toBeHidden()
  await press(page, '이전 화면')
  await press(page, '그만두기')
  await expectPlace(false)

  // The platform records the attempt before its answer is held back. The place is therefore taken
  // while the app doesn't know it yet, and the member leaves in that gap.
  const arrive = await network.hold('POST researches/trial')
  await press(page, '참여하기')
  await expectPlace(true)
  await phone.pressBack()
  await expectToStandOn(page, 'HomeLandingScreen')
  // The answer reaches an app that already stands on the home screen. It still has to give the
  // place back, or nobody else could have it until it lapses.
  arrive()
  await expectPlace(false)
})

test('who takes part on a computer, by the link in the mail, is paid once, and the app knows', async ({
  page,
  phone,
  network,
  platform: { world },
}) => {
  const researchId = 'project-desktop-game'
  const member = await phone.open({ as: 'regular', outside: openAt(researchId) })
  const before = member?.user.credit ?? 0
  await press(page, '참여 링크 받기')
  await press(page, '링크 받기')
  await expect(page.getByText(/참여 링크를 보냈어요/)).toBeVisible()

  const computer = await page.context().newPage()
  // The mail consists of the link alone, so its content serves as the address. The new page shares
  // the browser context, and so the network troubles apply to it as well.
  await computer.goto(world.mails[0].content)
  // The platform credits the participation, but the page sees a failure and offers another try.
  // That second report must not add to the 600 credits.
  await network.loseAnswer('POST participate')
  await answerForm(computer)
  await press(computer, '다시 시도')
  await expect(computer.getByText('참여 완료!')).toBeVisible()
  expect(member?.user.credit).toBe(before + 600)
  await computer.reload()
  await expect(computer.getByText('이미 참여한 프로젝트예요')).toBeVisible()
  expect(participationsIn(member, researchId)).toHaveLength(1)

  // Asking for the link after taking part must be turned down before a mail goes out, so the
  // number of mails may not move.
  const mails = world.mails.length
  await press(page, '참여 링크 받기')
  await press(page, '링크 받기')
  await expect(page.getByText('이미 참여한 프로젝트예요')).toBeVisible()
  expect(world.mails).toHaveLength(mails)
  await page.reload()
  await expect(page.getByRole('button', { name: '참여 완료! 친구에게 공유해보세요' })).toBeVisible()
})

test('the answer to a participation is lost: the credit is safe, and comes once', async ({
  page,
  phone,
  platform,
  network,
}) => {
  const member = await phone.open({ as: 'regular', outside: openAt('project-fridge') })
  const before = member?.user.credit ?? 0
  const { credit = 0, title = '' } = platform.world.researches.get('project-fridge') ?? {}
  await press(page, '참여하기')
  // This report never reaches the platform, so no participation exists yet and the app has to keep
  // it for later.
  await network.cut('POST researches/participate')
  await answerForm(page)
  await expect(modalOf(page).getByText('(걱정마세요, 크레딧은 안전해요!)')).toBeVisible()
  await modalOf(page).getByRole('button', { name: '확인' }).click()
  expect(participationsIn(member, 'project-fridge')).toEqual([])

  const kept = page.getByRole('button', { name: title })
  // Now the report is taken and credited, yet the app is told nothing and shows an error. The
  // third sending makes the entry go away, with the credit still given once.
  await network.loseAnswer('POST researches/participate')
  await kept.click()
  await expect(page.getByText('서버 에러입니다. 잠시 후 다시 시도해 주세요.')).toBeVisible()
  await kept.click()
  await expect(kept).toBeHidden()
  expect(member?.user.credit).toBe(before + credit)
  expect(participationsIn(member, 'project-fridge')).toHaveLength(1)
})

test('what the platform didn’t take is sent again when the member comes back to the app, but never into an open form', async ({
  page,
  phone,
  platform,
  network,
}) => {
  const member = await phone.open({ as: 'regular', outside: openAt('project-fridge') })
  const before = member?.user.credit ?? 0
  const { credit = 0 } = platform.world.researches.get('project-fridge') ?? {}
  const sent: string[] = []
  // Requests are counted as they leave, so one that is cut on its way counts too. That makes the
  // first failed report number one.
  page.on('request', request => {
    if (request.url().endsWith('/researches/participate')) sent.push(request.method())
  })
  await press(page, '참여하기')
  await network.cut('POST researches/participate')
  await answerForm(page)
  await expect(modalOf(page).getByText('(걱정마세요, 크레딧은 안전해요!)')).toBeVisible()
  await phone.returnToApp()
  // Half a second gives an unwanted report time to show itself. Without the pause the count would
  // pass before the app had a chance to send.
  await letPass(page, 500)
  expect(sent).toHaveLength(1)

  await modalOf(page).getByRole('button', { name: '확인' }).click()
  await expectToStandOn(page, 'MypageErroredParticipationScreen')
  // Two returns in quick succession must share one report, and the third, after it has succeeded,
  // must send nothing. Together with the failed one that gives two.
  await phone.returnToApp()
  await phone.returnToApp()
  await expect(page.getByText(/프로젝트 참여 정보가 반영되었습니다/)).toBeVisible()
  await phone.returnToApp()
  await letPass(page, 500)
  expect(sent).toHaveLength(2)
  expect(member?.user.credit).toBe(before + credit)
})

test('the session ends while a member answers a form: the credit waits until they are logged in again', async ({
  page,
  phone,
  platform,
  network,
}) => {
  test.slow()
  const { world } = platform
  const member = await phone.open({ as: 'regular', outside: openAt('project-fridge') })
  const before = member?.user.credit ?? 0
  const { credit = 0, title = '' } = world.researches.get('project-fridge') ?? {}
  await press(page, '참여하기')
  await expect(formOf(page).getByRole('button', { name: '다음' })).toBeVisible()
  // Throwing away the tokens ends the session on the platform while the app still believes in it,
  // so the report is what finds out.
  world.tokens.clear()
  await answerForm(page)
  await expect(page.getByText('로그인이 만료되었어요. 다시 로그인해 주세요')).toBeVisible()
  await modalOf(page).getByRole('button', { name: '확인' }).click()

  const kept = page.getByRole('button', { name: title })
  // Both statuses refuse the report for now, not for good. The entry has to survive each of them,
  // as the next round presses it again and the login later sends it.
  for (const status of [408, 429]) {
    const customMessage = `지금은 바빠요 (${status})`
    await network.answer('POST researches/participate', { status, body: JSON.stringify({ customMessage }) })
    await kept.click()
    await expect(page.getByText(customMessage)).toBeVisible()
  }
  // Nobody presses the entry this time: the login itself must set off the report.
  await phone.follow({ screen: 'LoginScreen' })
  await logIn(page, 'regular')
  await expect(page.getByText(/프로젝트 참여 정보가 반영되었습니다/)).toBeVisible()
  await expectToStandOn(page, 'ResearchDetailScreen')
  expect(member?.user.credit).toBe(before + credit)
  await phone.follow({ screen: 'MypageErroredParticipationScreen' })
  await expectToStandOn(page, 'MypageErroredParticipationScreen')
  await expect(kept).toBeHidden()
})

test('what a member took part in is told to nobody who logs in meanwhile', async ({
  page,
  phone,
  network,
}) => {
  test.slow()
  const member = await phone.open({ as: 'regular', outside: openAt('project-fridge') })
  await press(page, '참여하기')
  // The platform takes the participation for the first member at once, and the answer is kept back
  // until someone else has logged in.
  const arrive = await network.hold('POST researches/participate')
  await answerForm(page)
  await expect(modalOf(page).getByText(/서버 반영 중입니다/)).toBeVisible()
  await phone.follow({ screen: 'LoginScreen' })
  // It makes room for the login, and keeps the focus until it is gone.
  await expect(modalOf(page)).toBeHidden()
  await logIn(page, 'member')
  await expectToStandOn(page, 'HomeLandingScreen')
  // The wait is set up before the answer is let go, since a response that came earlier would not
  // be noticed.
  const late = page.waitForResponse('**/researches/participate')
  arrive()
  await (await late).finished()
  // A count of zero is true at once, so the app first gets time to show what it shouldn't.
  await letPass(page, 500)
  await expect(page.getByText('참여 완료!')).toHaveCount(0)
  await expect(page.locator('iframe')).toHaveCount(0)
  await phone.follow({ researchId: 'project-fridge' })
  // The button is still on offer, so the second member isn't taken for someone who has answered
  // already.
  await expect(page.getByRole('button', { name: '참여하기' })).toBeVisible()
  expect(participationsIn(member, 'project-fridge')).toHaveLength(1)
})

test('a member closes the app while the answers are being reported: the next start reports them', async ({
  page,
  phone,
  platform,
}) => {
  const member = await phone.open({ as: 'regular', outside: openAt('project-fridge') })
  const { credit = 0 } = platform.world.researches.get('project-fridge') ?? {}
  const before = member?.user.credit ?? 0
  await press(page, '참여하기')
  // Still on its way when the app is closed.
  await page.route('**/researches/participate', () => {}, { times: 1 })
  await answerForm(page)
  await expect(modalOf(page).getByText(/서버 반영 중입니다/)).toBeVisible()
  // A reload loses all that the page held in memory, so the report can come only from what was
  // kept beyond it. The route above swallows a single call, which lets this second one through.
  await page.reload()
  await expect(page.getByText(/프로젝트 참여 정보가 반영되었습니다/)).toBeVisible()
  await expect(page.getByRole('button', { name: '참여 완료! 친구에게 공유해보세요' })).toBeVisible()
  expect(member?.user.credit).toBe(before + credit)
})

test.describe('on a clock of its own', () => {
  // The clock is moved by hand here, so minutes of idling cost no real time.
  test.use({ beginsAt: '2030-03-04T12:00' })

  test('whoever is idle for too long is offered more time, and then the participation ends, told once', async ({
    page,
    phone,
    platform,
    clock,
  }) => {
    const ends: string[] = []
    page.on('request', request => {
      if (request.url().endsWith('/researches/exceed-max-time')) ends.push(request.url())
    })
    const member = await phone.open({ as: 'regular', outside: openAt('project-fridge') })
    await press(page, '참여하기')
    await expect(formOf(page).getByRole('button', { name: '다음' })).toBeVisible()
    const { maxLeaveTime } = platform.world.researches.get('project-fridge') ?? { maxLeaveTime: 0 }
    const offer = page.getByRole('dialog', { name: '참여 시간 연장' })
    await clock.pass(2_000)
    // One second more than the allowed leave brings up the offer. Extending starts the measure
    // afresh, which is why the same stretch has to pass again before the second offer.
    await clock.pass(maxLeaveTime + 1_000)
    await expect(offer).toBeVisible()
    await offer.getByRole('button', { name: '연장하기' }).click()
    await expect(offer).toBeHidden()
    await clock.pass(maxLeaveTime + 1_000)
    await expect(offer).toBeVisible()
    // An offer that nobody answers runs out within these twelve seconds and ends the
    // participation. The thirty after it would reveal a second report.
    await clock.pass(12_000)
    await expect(page.getByRole('dialog', { name: '기준 시간 초과' })).toBeVisible()
    await clock.pass(30_000)
    expect(ends).toHaveLength(1)
    expect(participationsIn(member, 'project-fridge')).toMatchObject([{ invalid: true }])
    await modalOf(page).getByRole('button').click()
    await press(page, '무효 처리 사유 확인하기')
    await expect(modalOf(page).getByText('참여 시간이 지나 종료되었어요')).toBeVisible()
    await press(page, '올바른 참여 방법 보기')
    await expect(page.getByText('올바른 프로젝트 참여 방법')).toBeVisible()
  })
})

test('a welcome project that never came is asked for again, and so is its form', async ({
  page,
  phone,
  network,
}) => {
  test.slow()
  await phone.open({ as: 'member', outside: openAt('project-cat-toys') })
  const start = page.getByRole('button', { name: /^답변하고 Ⓒ/ })
  await expect(start).toBeVisible()
  // Two troubles lie in wait, each for one call: the project fails first, then its form. Hence two
  // presses on the button that tries again.
  await network.cut('GET researches/65b000000000000000000003')
  await network.answer('GET forms/welcome-3', { status: 503 })
  await start.click()
  await press(page, '다시 시도')
  await expect(page.frameLocator('iframe').getByText('login')).toBeAttached()
  await press(page, '다시 시도')
  await answerForm(page)
  // Nobody is kept until this call gives up.
  await page.route('**/users/advanced-properties', () => {})
  await modalOf(page).getByRole('button', { name: '확인' }).click()
  await expect(page.getByText('참여 완료!')).toBeHidden()
})

/*
 * Walks through the life of an account in the browser: signing up, logging in, resetting a
 * password and deleting the account, by e-mail, Kakao or Apple. A walk usually starts from a vote
 * opened by a push message, with the landing or the login laid over it, so that its end shows
 * whether the app found its way back. Helpers press through the pages and the services' frames,
 * while the tests break the connection at chosen calls. What the server has kept is read straight
 * from `platform.world`, because a message on the page doesn't prove it.
 */
import type { Page } from '@playwright/test'
import { button, memberOf, press, tab } from './finding'
import { expect, expectToStandOn, letPass, test } from './member'

// Some of these are long walks.
test.describe.configure({ timeout: 90_000 })

/**
 * Goes into the page as its push token and into a participation that is posted from outside the
 * page. The posted data has nothing else in common with the visitor.
 */
const phone = 'phone-of-a-visitor'

/** A visitor has a vote before them. */
const openVote = async (page: Page) => {
  // Has to come before `goto`, since it runs ahead of the app's own scripts. The function is sent
  // to the page as text and can't see this module's constants, so the token is handed over as an
  // argument.
  await page.addInitScript(pushToken => {
    window.tolvane = { pushToken, initialMessage: { data: { voteId: 'vote-brunch' } } }
  }, phone)
  await page.goto('/')
  await expectToStandOn(page, 'VoteDetailScreen')
}

/**
 * Lays the landing over the vote by a message to the running app instead of a new address. The
 * vote stays below, and a finished sign-up is expected to return to it.
 */
const openLanding = async (page: Page) => {
  await openVote(page)
  // Both `?.` let this pass silently when the app isn't listening. The wait for the landing's text
  // below is what notices it.
  await page.evaluate(() =>
    window.tolvane?.feed?.('openedMessage', { data: { screen: 'AuthLandingScreen' } }),
  )
  await expect(page.getByText('이메일로 시작하기')).toBeVisible()
}

/**
 * Goes on from the landing, so the vote is still at the bottom here, too.
 */
const openLogin = async (page: Page) => {
  await openLanding(page)
  await press(page, '이미 계정이 있어요 로그인')
}

/** The page on which Kakao or Apple asks who it is. */
const signInAs = async (page: Page, service: 'kakao' | 'apple', email: string) => {
  // The service's page lies in a frame that carries its name as title. Locators of the page itself
  // don't look into frames.
  const outside = page.frameLocator(`iframe[title="${service}"]`)
  await outside.getByLabel('이메일').fill(email)
  await outside.getByRole('button', { name: '동의하고 계속하기' }).click()
}

/**
 * `button` is the name of the button in the frame, '인증하기' to go through with it or '취소' to close
 * it. Inside here it hides the imported helper of the same name.
 */
const certify = (page: Page, button: string) =>
  page.frameLocator('iframe[title="certification"]').getByRole('button', { name: button }).click()

test('a visitor votes and joins a project, signs up, and finds both in the account', async ({
  page,
  request,
  platform,
}) => {
  await openVote(page)
  const participation = { researchId: 'project-fridge', consumedTime: 60_000, fcmToken: phone }
  // Takes part in the project before there is an account. Only the sign-up that follows can bring
  // this into the member's activities, which the end of the test looks at.
  await request.post('/researches/participate/public', { data: participation })
  await page.getByRole('checkbox', { name: '갓 구운 빵' }).click()
  await press(page, '투표하기')
  await press(page, '로그인 하기')

  await press(page, '이메일로 시작하기')
  await press(page, '동의하고 시작하기')
  // `keyboard.type` writes to whatever has the focus, so the focus is awaited first. The line
  // break at the end of the typed text presses Enter and sends the form.
  await expect(page.getByLabel('이메일 주소')).toBeFocused()
  await page.keyboard.type('member@tolvane.example\n')
  await expect(page.getByText('이미 가입한 이메일이에요')).toBeVisible()
  // Mistyped: the arrow leads back to the address.
  await page.getByLabel('이메일 주소').fill('visiter@tolvane.example')
  await press(page, '인증번호 받기')
  const firstBox = page.getByLabel('인증번호 1번째 자리')
  await expect(firstBox).toBeFocused()
  // The second press of a double click must not lead a page further back. The address that is
  // still in its field shows that it didn't.
  await button(page, '이전 화면').dblclick()
  await expect(page.getByLabel('이메일 주소')).toHaveValue('visiter@tolvane.example')
  await page.getByLabel('이메일 주소').fill('visitor@tolvane.example')
  await button(page, '인증번호 받기').dblclick()

  await expect(firstBox).toBeFocused()
  // One mail went to the mistyped address and one to the right one: the double click on the button
  // asked for a single code. The double click below adds one more, which makes three.
  expect(platform.world.mails).toHaveLength(2)
  await button(page, '인증번호 다시 받기').dblclick()
  await expect(page.getByText('인증 번호가 재전송 되었습니다.')).toBeVisible()
  expect(platform.world.mails).toHaveLength(3)
  await firstBox.focus()
  const code = platform.world.mails[0].content
  // The wrong code must differ from the right one even by chance: for '000000' it becomes
  // '111111', for all others '000000'. It is typed key by key, so the boxes have to hand on the
  // focus themselves.
  await page.keyboard.type(code === '000000' ? '111111' : '000000')
  await expect(page.getByText('인증번호가 올바르지 않습니다')).toBeVisible()
  await firstBox.focus()
  // Puts in the whole code at once, without key presses, as pasting does. The first box has to
  // spread it over the others.
  await page.keyboard.insertText(code)

  await expect(page.getByLabel('비밀번호', { exact: true })).toBeFocused()
  // Five characters are too few. The three blanks typed below make them eight, just enough, and
  // they reach the field only if the refusal leaves the focus there.
  await page.keyboard.type('short\n')
  await expect(page.getByText('8자 이상의 비밀번호를 입력해 주세요.')).toBeVisible()
  // Blanks count. Who presses twice goes one step on, not past the question for a nickname.
  await page.keyboard.type('   ')
  await button(page, '다음').dblclick()
  const nickname = page.getByLabel('닉네임', { exact: true })
  // The field gets a nickname by itself. Filling it before that has come could let the late value
  // overwrite the typed one.
  await expect(nickname).not.toHaveValue('')
  await nickname.fill('아침산책')
  await expect(page.getByText('이미 사용 중인 닉네임입니다')).toBeVisible()
  await nickname.fill('저녁 산책')
  // Saves only when nothing is loading any more. The nickname was typed with a blank, and the
  // account is expected to hold it without: '저녁 산책' becomes '저녁산책'.
  await expect(page.getByRole('progressbar')).toHaveCount(0)
  await press(page, '저장하고 톨바네 시작하기')
  await press(page, '다음에 하기')

  await expectToStandOn(page, 'VoteDetailScreen')
  const { user, activities } = memberOf(platform.world, 'visitor')
  expect(user.nickname).toBe('저녁산책')
  // The vote and the project were both answered before the account existed, so they can be here
  // only if the sign-up took them over.
  expect(activities.voteParticipations).toMatchObject([{ voteId: 'vote-brunch' }])
  expect(activities.researchParticipations).toMatchObject([{ researchId: 'project-fridge' }])
})

// Three tries from the same landing: each failure has to leave the button for Kakao usable for the
// next one.
test('Kakao: closed, an account that may not be used, a new one; then a certification whose answer is lost', async ({
  page,
  network,
  platform,
}) => {
  const email = 'kakao-friend@tolvane.example'
  await openLanding(page)
  await press(page, '카카오로 시작하기')
  await page.frameLocator('iframe[title="kakao"]').getByRole('button', { name: '취소' }).click()
  await expect(page.getByText('카카오톡 계정 연결에 실패했습니다.')).toBeVisible()
  await press(page, '카카오로 시작하기')
  // This address already belongs to an account with a password, so Kakao may neither log in to it
  // nor open a second one.
  await signInAs(page, 'kakao', 'member@tolvane.example')
  await expect(page.getByText('이미 이메일 계정으로 가입한 이메일이에요')).toBeVisible()

  await press(page, '카카오로 시작하기')
  await signInAs(page, 'kakao', email)
  await press(page, '동의하고 시작하기')
  await press(page, '저장하고 톨바네 시작하기')
  await press(page, '본인인증하고 300크레딧 받기')
  // Set before the certification is sent. The server does its work and only the answer goes
  // missing, which is why the 300 credits are looked for in the world and not on the page.
  await network.loseAnswer('POST certificate/danal')
  await certify(page, '인증하기')
  await expectToStandOn(page, 'VoteDetailScreen')
  expect(memberOf(platform.world, 'kakao-friend').user).toMatchObject({ accountType: 'KAKAO', credit: 300 })
})

test('Apple without an e-mail: the new member closes the certification, and logs in on another phone', async ({
  page,
  browser,
  platform,
}) => {
  const email = 'apple-friend@tolvane.example'
  await openLanding(page)
  // Apple tells the address only at the first of these.
  await press(page, 'Apple로 시작하기')
  await signInAs(page, 'apple', email)
  await press(page, '동의하고 시작하기')
  // Leaves before the account is made, though Apple has already told the address. The next sign-in
  // comes without it, and the app has to ask for it in a field.
  await press(page, '이전 화면')
  await press(page, 'Apple로 시작하기')
  await signInAs(page, 'apple', email)
  await press(page, '동의하고 시작하기')
  await page.getByLabel('이메일 주소').fill(email)
  await press(page, '다음')
  await press(page, '저장하고 톨바네 시작하기')
  await press(page, '본인인증하고 300크레딧 받기')
  await certify(page, '취소')
  await expect(page.getByText('본인 인증에 실패했습니다.')).toBeVisible()
  // The account was made before the certification, so closing that costs only the credit: the
  // member still gets back to the vote.
  await expectToStandOn(page, 'VoteDetailScreen')

  // A page made by the browser gets a context of its own, with none of the first one's storage.
  // Only the Apple account connects the two phones.
  const otherPhone = await browser.newPage({ baseURL: platform.url })
  await openLogin(otherPhone)
  await press(otherPhone, 'Apple로 로그인')
  await signInAs(otherPhone, 'apple', email)
  await expect(otherPhone.getByText('애플 간편 로그인 되었습니다.')).toBeVisible()
  await expectToStandOn(otherPhone, 'HomeLandingScreen')
})

test('from the login to the sign-up: a dead connection costs nothing, a refused certification leads back', async ({
  page,
  context,
  request,
}) => {
  // The login is the way in here, but Kakao names an address without an account, so the app goes
  // on to the terms of a sign-up.
  await openLogin(page)
  await press(page, '카카오로 로그인')
  await signInAs(page, 'kakao', 'unlucky@tolvane.example')
  await button(page, '동의하고 시작하기').dblclick()
  // Cut only now, with all pages of the sign-up behind. After the failure the same button is
  // pressed again and nothing is filled in anew.
  await context.setOffline(true)
  await press(page, '저장하고 톨바네 시작하기')
  await expect(page.getByText('회원가입에 실패했습니다')).toBeVisible()
  await context.setOffline(false)
  await press(page, '저장하고 톨바네 시작하기')
  // Lets just the next call of the certification fail, so it must be set before `certify`. The
  // account already exists by then.
  await request.post('/operator/fail-calls', { data: { kind: 'ERROR', calls: 1, path: 'certificate/danal' } })
  await press(page, '본인인증하고 300크레딧 받기')
  await certify(page, '인증하기')
  await expect(page.getByText('서버 에러입니다.')).toBeVisible()
  await expectToStandOn(page, 'VoteDetailScreen')
})

test('who can’t reach the certification gets back to the app', async ({ page, phone, network }) => {
  await phone.open({ as: 'newcomer' })
  await expect(tab(page, '홈')).toBeVisible()
  await phone.follow({ screen: 'MypageSettingScreen' })
  await network.cut('GET certification')
  await press(page, '본인 인증')
  // The frame loads after the click has returned, so its address is polled. Chromium shows its own
  // error page there, which can't help anybody back to the app.
  await expect.poll(() => page.frames().at(-1)?.url()).toContain('chrome-error')
  await phone.pressBack()
  await expect(button(page, '본인 인증')).toBeVisible()
})

test('a member with a Kakao account logs in and begins on fresh tabs', async ({ page }) => {
  await openLogin(page)
  await press(page, '카카오로 로그인')
  await signInAs(page, 'kakao', 'kakao@tolvane.example')
  await expect(page.getByText('카카오 간편 로그인 되었습니다.')).toBeVisible()
  // Ends at home although a vote lay below the login. A login by e-mail, as in the next test,
  // returns to the vote.
  await expectToStandOn(page, 'HomeLandingScreen')
})

test('a login: without a connection, with a wrong password, and then back to the vote', async ({
  page,
  context,
}) => {
  await openLogin(page)
  // The blank behind the address is meant: the login has to succeed with it. Enter then moves on
  // to the password, which is typed without looking for its field.
  await page.getByLabel('이메일', { exact: true }).fill('newcomer@tolvane.example ')
  await page.keyboard.press('Enter')
  await page.keyboard.type('tolvane123')
  await context.setOffline(true)
  await press(page, '로그인')
  await expect(page.getByText('로그인에 실패하였습니다')).toBeVisible()
  await context.setOffline(false)
  await press(page, '로그인')
  await expect(page.getByText('비밀번호가 올바르지 않아요')).toBeVisible()
  await page.getByLabel('비밀번호', { exact: true }).focus()
  // Focus alone doesn't promise where the cursor stands. At the end, the added '4' turns
  // 'tolvane123' into the right 'tolvane1234', and the line break sends it.
  await page.keyboard.press('End')
  await page.keyboard.type('4\n')
  await expectToStandOn(page, 'VoteDetailScreen')
})

test('logins that were given up, by Kakao and by e-mail, take over nobody who has got in since', async ({
  page,
  phone,
  network,
}) => {
  const logIn = async (name: string) => {
    await page.getByLabel('이메일', { exact: true }).fill(`${name}@tolvane.example`)
    await page.getByLabel('비밀번호', { exact: true }).fill('tolvane1234')
    await press(page, '로그인')
  }
  // Starts a login, leaves it while its answer is held back, and returns the function that lets
  // the answer come. It ends on an open login page, ready for the next try.
  const giveUp = async (call: string, start: () => Promise<void>) => {
    const arrive = await network.hold(call)
    const asked = page.waitForRequest(`**/${call.split(' ')[1]}*`)
    await start()
    await asked
    await phone.pressBack()
    await phone.follow({ screen: 'AuthLandingScreen' })
    await press(page, '이미 계정이 있어요 로그인')
    return arrive
  }
  await openLogin(page)
  // The elements are awaited one after the other, so the second login starts only when the first
  // was given up.
  const late = [
    await giveUp('GET users/kakao', async () => {
      await press(page, '카카오로 로그인')
      await signInAs(page, 'kakao', 'kakao@tolvane.example')
    }),
    await giveUp('POST v1/auth/login', () => logIn('member')),
  ]
  await logIn('regular')
  await expectToStandOn(page, 'VoteDetailScreen')
  const comment = page.getByRole('textbox').first()
  // A draft that a late login would destroy: if one of the answers took over the session or
  // changed the screen, the text would be gone.
  await comment.fill('저는 국밥이요')
  for (const arrive of late) arrive()
  // Nothing visible is expected to happen, so there is nothing to wait for but time in which the
  // late answers could do harm.
  await letPass(page, 1_000)
  await expect(comment).toHaveValue('저는 국밥이요')
  await phone.follow({ screen: 'MypageSettingScreen' })
  await expect(page.getByText('regular@tolvane.example')).toBeVisible()
})

test('a forgotten password, reset by an answer that is lost, and then two accounts of one person', async ({
  page,
  network,
  platform,
}) => {
  await openLogin(page)
  await press(page, '비밀번호 찾기')
  await page.getByLabel('이메일', { exact: true }).fill('linked@tolvane.example')
  await button(page, '이메일로 인증번호 보내기').dblclick()
  await expect(page.getByLabel('인증번호 입력')).toBeFocused()
  expect(platform.world.mails).toHaveLength(1)
  await page.keyboard.insertText(platform.world.mails[0].content)
  await press(page, '인증')
  await expect(page.getByLabel('재설정 비밀번호', { exact: true })).toBeFocused()
  // The blanks at both ends belong to the password, and the login below uses it with them. The
  // line break moves on to the field that repeats it.
  await page.keyboard.type(' brand new \n brand new ')
  await network.loseAnswer('POST password/reset')
  await press(page, '완료')
  await expect(page.getByText('비밀번호 재설정에 실패')).toBeVisible()
  // The first try has already changed the password on the server, so the same code must be good
  // for a second one.
  await press(page, '완료')
  await expect(page.getByText('비밀번호 재설정이 완료되었습니다.')).toBeVisible()

  // Kept to show that the question about the two accounts opens without changing the address.
  const address = page.url()
  await page.getByLabel('이메일', { exact: true }).fill('linked@tolvane.example')
  await page.getByLabel('비밀번호', { exact: true }).fill(' brand new ')
  await press(page, '로그인')
  await page.getByRole('radio', { name: 'linked-old@tolvane.example' }).click()
  expect(page.url()).toBe(address)
  await press(page, '통합 요청하기')
  await expect(page.getByText('선택하신 계정으로 로그인해주시기 바랍니다.')).toBeVisible()
  await expectToStandOn(page, 'HomeLandingScreen')
  expect(memberOf(platform.world, 'linked').user.credit).toBe(0)
})

/** With the last question before them. An account of Kakao or Apple has no password here. */
const askToDelete = async (page: Page, password?: string) => {
  // Stops before the last confirmation. The callers press that themselves, after they have
  // prepared how the deletion is answered.
  await page.getByRole('checkbox').click()
  await press(page, '다음')
  await page.getByRole('radio').first().click()
  if (password) await page.getByLabel('비밀번호', { exact: true }).fill(password)
  await press(page, '탈퇴하기')
  await expect(page.getByText('탈퇴하시겠어요?')).toBeVisible()
}

test('an Apple account is deleted once Apple has asked, and not when a web page answers', async ({
  page,
  phone,
  network,
  platform: { world },
}) => {
  const email = 'apple-friend@tolvane.example'
  await openLanding(page)
  await press(page, 'Apple로 시작하기')
  await signInAs(page, 'apple', email)
  await press(page, '동의하고 시작하기')
  await press(page, '저장하고 톨바네 시작하기')
  await press(page, '다음에 하기')
  await expectToStandOn(page, 'VoteDetailScreen')

  await phone.follow({ screen: 'MypageResignScreen' })
  await askToDelete(page)
  // Gives the next deletion a web page for an answer. That must not count as success: the member
  // has to be still there, and the question open for a second try.
  await network.answer('DELETE users')
  await press(page, '네, 탈퇴합니다')
  await signInAs(page, 'apple', email)
  await expect(page.getByText('회원 탈퇴에 실패했습니다')).toBeVisible()
  expect(world.membersByEmail.has(email)).toBe(true)
  await press(page, '네, 탈퇴합니다')
  // Each try needs Apple's consent again; the one given for the failed try isn't used up for this.
  await signInAs(page, 'apple', email)
  await expect(page.getByText('탈퇴가 완료되었어요.')).toBeVisible()
  expect(world.membersByEmail.has(email)).toBe(false)
})

test('who logs in over a member meets none of their screens, and a late answer to them changes nothing', async ({
  page,
  phone,
  network,
  platform: { world },
}) => {
  const former = await phone.open({ as: 'member' })
  await expect(page.getByRole('tab', { name: '홈' })).toBeVisible()
  // Logs in over whatever is open, without logging out first. The former member's screens are
  // still below at that moment.
  const logIn = async (name: string) => {
    await phone.follow({ screen: 'AuthLandingScreen' })
    await expect(page.getByRole('dialog')).toHaveCount(0)
    await press(page, '이미 계정이 있어요 로그인')
    await page.getByLabel('이메일', { exact: true }).fill(`${name}@tolvane.example`)
    // The deletion page below has a password field of the same name, so the last one is taken,
    // that of the login.
    await page.getByLabel('비밀번호', { exact: true }).last().fill('tolvane1234')
    await press(page, '로그인')
  }
  await phone.follow({ screen: 'MypageResignScreen' })
  await askToDelete(page, 'tolvane1234')
  // The same member may go on.
  await logIn('member')
  await expectToStandOn(page, 'MypageResignScreen')
  await expect(page.getByText('탈퇴하시겠어요?')).toBeVisible()

  // Holds the former member's deletion while somebody else logs in. The listener for its answer
  // has to stand before `arrive` is called.
  const arrive = await network.hold('DELETE users')
  await press(page, '네, 탈퇴합니다')
  await logIn('regular')
  await expectToStandOn(page, 'HomeLandingScreen')
  await expect(page.getByText('탈퇴하시겠어요?')).toHaveCount(0)
  const late = page.waitForResponse(response => response.request().method() === 'DELETE')
  arrive()
  await late
  // The deletion did take place for the former member. The page of the new one must show no trace
  // of it.
  expect(world.members.has(former?.user._id ?? '')).toBe(false)
  await page.getByRole('tab', { name: '마이페이지' }).click()
  await expect(page.getByText('regular@tolvane.example')).toBeVisible()
})

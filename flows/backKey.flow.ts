/*
 * Checks that going back takes one step at a time, whether by the browser's history, Escape or the
 * phone's key. The steps lie in the app's own screens and in pages within frames, which share one
 * history with it. Each test opens a few layers, goes back through them and looks at what is left:
 * the text written so far, and no step that would do nothing.
 */
import type { Page } from '@playwright/test'
import { button, modalOf, press, tab } from './finding'
import { expect, expectToStandOn, test } from './member'

/** The browser's own button. `page.goBack` would wait for the page, where a frame's may come. */
const goBack = (page: Page) => page.evaluate(() => history.back())

/** The browser closes a calendar or a list of its own: the page hears only how the key comes up. */
const closeList = (page: Page) => page.keyboard.up('Escape')

/**
 * Takes the last frame in the page. A locator searches anew at each use, so it can be made before
 * the frame is there.
 */
const formOf = (page: Page) => page.frameLocator('iframe').last()

test('a half-written vote outlives the browser’s "back", Escape in its fields, and a reload', async ({
  page,
  phone,
}) => {
  await phone.open({ as: 'member' })
  // Nobody clicks here: keys are a touch, too.
  await tab(page, '커뮤니티').press('Enter')
  await button(page, '글쓰기').press('Enter')
  const title = page.getByRole('textbox', { name: '제목' })
  await title.fill('비 오는 날엔')
  const question = modalOf(page).getByText('게시글 작성을 취소하시겠습니까?')
  // The first "back" opens the question and the second closes it. Another round shows that this
  // can be repeated without using up the history.
  for (let round = 0; round < 2; round++) {
    await goBack(page)
    await expect(question).toBeVisible()
    await goBack(page)
    await expect(question).toBeHidden()
  }

  await title.press('End')
  const keyboard = await page.context().newCDPSession(page)
  // Starts a character in an input method, as for Korean, and leaves it unfinished. Playwright's
  // keyboard can't do this, hence the direct session with the browser.
  await keyboard.send('Input.imeSetComposition', { text: '뭐', selectionStart: 1, selectionEnd: 1 })
  const key = { key: 'Escape', code: 'Escape' }
  // Browsers report 229 for a key that the input method takes for itself. Such an Escape belongs
  // to the unfinished character and must leave the field focused; the release below carries
  // Escape's own 27.
  await keyboard.send('Input.dispatchKeyEvent', { ...key, type: 'rawKeyDown', windowsVirtualKeyCode: 229 })
  await keyboard.send('Input.dispatchKeyEvent', { ...key, type: 'keyUp', windowsVirtualKeyCode: 27 })
  await expect(title).toBeFocused()
  await keyboard.send('Input.insertText', { text: '뭐' })
  await page.keyboard.press('Escape')
  await expect(title).not.toBeFocused()
  // The first real Escape only left the field. A release without a press must do nothing, and only
  // the next full press asks the question.
  await closeList(page)
  await expect(question).toBeHidden()
  await page.keyboard.press('Escape')
  await expect(question).toBeVisible()

  const asked = page.waitForEvent('dialog')
  await page.evaluate(() => {
    // The timer lets `evaluate` return before the reload starts. Otherwise it would be caught up
    // in the page's leaving.
    setTimeout(() => location.reload())
  })
  const dialog = await asked
  expect(dialog.type()).toBe('beforeunload')
  // Dismissing means to stay. The title is compared by its beginning only, as the character from
  // the input method stands behind it.
  await dialog.dismiss()
  await expect(title).toHaveValue(/^비 오는 날엔/)
})

test('in a form of its own page "back" and Escape go through its steps, and leave it with every word', async ({
  page,
  phone,
}) => {
  await phone.open({ as: 'regular' })
  await tab(page, '프로젝트').click()
  await button(page, '등록하기').click()
  await modalOf(page).getByText('시작하기', { exact: true }).click()
  const form = formOf(page)
  await form.getByRole('radio', { name: /^Pro/ }).check()
  await press(form, '다음')
  const list = form.getByLabel('프로젝트 유형')
  await list.selectOption('SURVEY')
  await list.focus()
  // Had the release counted as "back", the form would have left this step, and the title wouldn't
  // follow after '다음'.
  await closeList(page)
  await press(form, '다음')
  const title = form.getByLabel('프로젝트 제목')
  await title.fill('저녁 산책길')
  // In a field Escape first gives up the focus and keeps the page. The second one goes a step
  // back, to the list.
  await page.keyboard.press('Escape')
  await expect(title).not.toBeFocused()
  await expect(title).toBeVisible()
  await page.keyboard.press('Escape')
  await expect(list).toBeVisible()
  await goBack(page)
  await expect(form.getByRole('radio', { name: /^Pro/ })).toBeVisible()
  await goBack(page)
  await expect(form.getByRole('dialog').getByText('작성 중인 프로젝트가 있어요')).toBeVisible()
  // At the first step "back" opens the form's question, and once more closes it. Two steps forward
  // then have to find the title as it was written.
  await goBack(page)
  await expect(form.getByRole('dialog')).toBeHidden()
  await press(form, '다음')
  await press(form, '다음')
  await expect(title).toHaveValue('저녁 산책길')
})

test('a form that closes at its second page leaves no dead step behind', async ({ page, phone }) => {
  await phone.open()
  await tab(page, '프로젝트').click()
  await page.getByRole('link', { name: '우리 집 냉장고, 얼마나 비우고 사세요?' }).click()
  await press(modalOf(page), '다음에 하기')
  await press(page, '참여하기')
  const form = formOf(page)
  const progress = form.getByRole('progressbar')
  // Fills the form's first page and waits for the second. It starts by expecting page 1, so the
  // second call also proves that "back" returned there.
  const answer = async () => {
    await expect(progress).toHaveJSProperty('value', 1)
    // The cover takes every press as long as it is there.
    await expect(page.getByText('외부 폼으로 이동 중입니다.')).toBeHidden()
    // `all` takes what is there at the moment and doesn't wait, so the checks above have to come
    // first.
    for (const question of await form.getByRole('group').all())
      await question.locator('label').first().click()
    await press(form, '다음')
    await expect(progress).toHaveJSProperty('value', 2)
  }
  await answer()
  await goBack(page)
  await answer()
  await press(page, '이전 화면')
  await press(modalOf(page), '그만두기')
  await expectToStandOn(page, 'ResearchDetailScreen')
  // The form was closed at its second page. If one of its steps were left in the history, this
  // would stay on the project and not reach the list.
  await goBack(page)
  await expectToStandOn(page, 'ResearchLandingScreen')
})

test('a sign-in window hears Escape, leaves no dead step behind, and "back" at home leads out of the app', async ({
  page,
  phone,
}) => {
  await phone.open()
  await expect(tab(page, '홈')).toBeVisible()
  await phone.follow({ screen: 'AuthLandingScreen' })
  const service = page.getByRole('dialog', { name: 'kakao' })
  const signIn = page.getByRole('button', { name: /^카카오/ })
  await signIn.click()
  // The first Escape leaves the field inside the frame, and only the second closes the window.
  await formOf(page).getByLabel('이메일').press('Escape')
  await expect(formOf(page).getByLabel('이메일')).not.toBeFocused()
  await page.keyboard.press('Escape')
  await expect(service).toBeHidden()
  await signIn.click()
  await press(formOf(page), '동의하고 계속하기')
  await expect(service).toBeHidden()
  await expectToStandOn(page, 'HomeLandingScreen')
  await goBack(page)
  await expect(button(page, '톨바네 종료하기')).toBeVisible()
  await press(page, '톨바네 종료하기')
  // The blank page is what the tab showed before the app was opened.
  await page.waitForURL('about:blank')
})

test('the store stays where it was below a login, and is left page by page, also without the browser’s help', async ({
  page,
  phone,
}) => {
  // Not every Safari tells of its history.
  await page.addInitScript(() => Object.defineProperty(window, 'navigation', { value: undefined }))
  // Opened only after the history interface was taken away, so the app starts without it.
  await phone.open()
  await tab(page, '스토어').click()
  const store = formOf(page)
  await store.getByRole('link', { name: '아메리카노' }).click()
  await press(store, '구매하기')
  await press(store, '로그인하기')
  await expectToStandOn(page, 'AuthLandingScreen')
  await goBack(page)
  await expectToStandOn(page, 'StoreLandingScreen')
  // The store's frame has to survive the login above it: reloaded, it would have lost the page for
  // paying. From there each press goes one page back, to the product, the list and then home.
  await expect(store.getByText('결제할 크레딧')).toBeVisible()
  await phone.pressBack()
  await expect(store.getByRole('link', { name: '구매하기' })).toBeVisible()
  await phone.pressBack()
  await expect(store.getByRole('link', { name: '치즈버거 세트' })).toBeVisible()
  await phone.pressBack()
  await expectToStandOn(page, 'HomeLandingScreen')
})

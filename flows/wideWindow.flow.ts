/*
 * Uses the app as a reader at a desk does, with mouse, wheel and keys in a window far wider than
 * the app's column. The helpers check that a thing is whole within the column, drag with the
 * mouse, and press a key until the page has moved. The tests use them to tell a drag from a press,
 * to send wheel and keys to whatever is on top, and to keep sizes bound to the column and not to
 * the window. Some end by checking that nothing was opened, chosen or selected on the way.
 */
import type { Locator, Page } from '@playwright/test'
import { button, modalOf, press, scrollTo, tab } from './finding'
import { expect, expectToStandOn, letPass, test } from './member'

// An ordinary browser with a mouse. The app stands in a column in its middle.
test.use({ viewport: { width: 1280, height: 1000 }, deviceScaleFactor: 1, hasTouch: false, isMobile: false })

/** It isn't cut off, and doesn't stand out of the column. */
const expectWhole = async (thing: Locator) => {
  // The whole area has to be in sight. Nothing is scrolled for it, so a caller must bring the
  // thing into view first.
  await expect(thing).toBeInViewport({ ratio: 1 })
  expect((await thing.boundingBox())?.width).toBeLessThanOrEqual(430)
}

/** Presses the mouse on something, moves it, and lets go. */
const pull = async (page: Page, thing: Locator, sideways: number, down = 0) => {
  // Hovering scrolls the thing into view if need be and puts the mouse on its middle. The box is
  // measured only afterwards, because the scrolling may have moved it.
  await thing.hover()
  const { x, y, width, height } = (await thing.boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 }
  await page.mouse.down()
  // The target is reckoned from the middle, where the button went down. Four steps give the app
  // moves to follow, where a single one would be a jump.
  await page.mouse.move(x + width / 2 + sideways, y + height / 2 + down, { steps: 4 })
  await page.mouse.up()
}

/** A key moves the page on, away from its start. The page may still grow. */
const readOn = async (page: Page, key: string, start: Locator) => {
  // Without this a start that was never in sight would count as moved away from.
  await expect(start).toBeInViewport()
  // Presses the key again, without a pause, as long as the start stays in sight. A press that
  // comes before the page is long enough to scroll has no effect, so one alone might not do.
  await expect(async () => {
    await page.keyboard.press(key)
    await expect(start).not.toBeInViewport({ timeout: 200 })
  }).toPass({ intervals: [0] })
}

test('rows follow the mouse and open nothing by that, and a hand that trembles still presses', async ({
  page,
  phone,
}) => {
  await page.emulateMedia({ reducedMotion: 'reduce' })
  await phone.open({ as: 'member' })
  // What comes last above the cards moves them down. It is a button only once it has its room.
  await expect(button(page, /일주일 동안 모았어요!/)).toBeVisible()
  const coins = button(page, /^참여하고/).locator('svg')
  // Seven pixels sideways already count as a pull, so letting go must not open the card. The two
  // long pulls after it bring the third card wholly into the column.
  await pull(page, coins.first(), -7)
  await pull(page, coins.first(), -330)
  await pull(page, coins.nth(1), -330)
  await expectWhole(button(page, /^참여하고/).nth(2))
  // Only the home screen has been reported so far, which proves that none of the three pulls
  // opened a card.
  expect(await phone.told('screenViews')).toEqual(['HomeLandingScreen'])
  // 3 pixels sideways and 4 down make a way of 5, little enough to count as a press and open the
  // card.
  await pull(page, coins.nth(2), -3, 4)
  await expectToStandOn(page, 'HomeDailyContentScreen')
})

test('the pictures of a vote turn by arrow key and by mouse, and the focus finds its way back', async ({
  page,
  phone,
}) => {
  await phone.open({ as: 'member' })
  await expect(tab(page, '홈')).toBeVisible()
  await phone.follow({ voteId: 'vote-trip-photos' })
  // Pressing Enter through the locator also gives the button the focus, and that is where the
  // focus must return once the pictures are closed.
  await button(page, '사진 1').press('Enter')
  const count = (place: string) => modalOf(page).getByText(place)
  await expectWhole(count('1 / 3'))
  await page.keyboard.press('ArrowRight')
  await expectWhole(count('2 / 3'))
  // The picture is reached from the counter, by way of the element around it, so the one dragged
  // belongs to the place shown.
  await pull(page, count('2 / 3').locator('..').locator('img'), -100)
  await expectWhole(count('3 / 3'))
  await page.keyboard.press('Escape')
  await expect(button(page, '사진 1')).toBeFocused()
})

test('a pull at the top of a list asks for what is new, and chooses nothing below the mouse', async ({
  page,
  phone,
}) => {
  await phone.open({ as: 'member' })
  await tab(page, '커뮤니티').click()
  const option = page.getByText('갓 구운 빵', { exact: true }).first()
  await expect(option).toBeVisible()
  // Begun before the pull, as the request may go out while the mouse is still moving.
  const reload = page.waitForRequest(/\/votes$/)
  // Both pulls begin on an option of a vote. Neither the short nor the long one may tick it when
  // the mouse is let go.
  await pull(page, option, 0, 30)
  await pull(page, option, 0, 180)
  await reload
  await expect(page.getByRole('checkbox', { checked: true })).toHaveCount(0)
  // Dragging over text normally selects it, and a pull must not.
  expect(await page.evaluate(() => String(getSelection()))).toBe('')
})

test('beside the column the wheel moves what is in sight, and a press closes what lies above it', async ({
  page,
  phone,
}) => {
  await phone.open()
  await tab(page, '프로젝트').click()
  const first = page.getByRole('link', { name: '어느 지역에 살고 있나요?' })
  await expect(first).toBeInViewport()
  // A column at most 430 wide in the middle of 1280 reaches from 425 to 855. So both 100 and 1200,
  // used further down, lie beside it.
  await page.mouse.move(100, 400)
  await page.mouse.wheel(0, 700)
  await expect(first).not.toBeInViewport()

  // The floating buttons make way for the wheel, and come back once the list rests.
  await letPass(page, 1_500)
  await press(page, '등록하기')
  // A trial click presses nothing, but waits until the button could be pressed, so the dialog is
  // there and at rest before the wheel turns.
  await button(page, '로그인하러 가기').click({ trial: true })
  await page.mouse.move(100, 400)
  // The same way back as the list was moved before. If the wheel reached the list below the
  // dialog, the first project would come into sight again, which is checked once the dialog is
  // closed.
  await page.mouse.wheel(0, -700)
  await page.mouse.dblclick(100, 400)
  await expect(modalOf(page)).toBeHidden()
  await expect(first).not.toBeInViewport()

  await tab(page, '스토어').click()
  // The store is a page in a frame. A wheel turned outside the column has to move that page too.
  const product = page.frameLocator('iframe').getByRole('link').first()
  await expect(product).toBeInViewport()
  await page.mouse.move(1200, 400)
  await page.mouse.wheel(0, 700)
  await expect(product).not.toBeInViewport()

  await phone.follow({ voteId: 'vote-trip-photos' })
  await press(page, '메뉴')
  await expect(page.getByRole('menu')).toBeVisible()
  await page.mouse.click(1200, 400)
  await expect(page.getByRole('menu')).toBeHidden()
  // The press beside the column closes the menu and no more: the vote below it stays open.
  await expectToStandOn(page, 'VoteDetailScreen')
})

test('keys move what is in sight, whatever was pressed last, and press a tab that has the focus', async ({
  page,
  phone,
}) => {
  await phone.open({ as: 'member' })
  await readOn(page, 'Space', page.getByText('내 일주일 누적 크레딧'))

  // Gives the tab the focus and presses it by key. Here Space has to open the tab, where just
  // before it scrolled the page.
  await tab(page, '커뮤니티').press('Space')
  const card = button(page, /^길에서 만난 고양이/)
  await card.click()
  const title = page.getByRole('heading', { name: /^길에서 만난 고양이/ })
  await readOn(page, 'PageDown', title)
  await page.keyboard.press('Escape')
  // The card is still where it was pressed, so the PageDown went to the vote on top and not to the
  // list beneath.
  await expect(card).toBeInViewport()

  await tab(page, '스토어').click()
  const product = page.frameLocator('iframe').getByRole('link').first()
  // The last click was on a tab outside the frame, and yet the key must move the page within it.
  await readOn(page, 'End', product)
  // Now the keys are the frame's, until nobody sees it any more.
  await product.click()
  await phone.follow({ voteId: 'vote-name-cat' })
  await readOn(page, 'PageDown', title)
})

test('a wheel follows the mouse, and settles once it is let go', async ({ page, phone }) => {
  await phone.open({ as: 'member' })
  await expect(tab(page, '홈')).toBeVisible()
  await phone.follow({ inAppLink: 'SLEEP' })
  await press(page, /^목표 시간 변경하기/)
  await press(page, '시간 변경하기')
  const hour = page.getByRole('spinbutton', { name: '시', exact: true })
  await expect(hour).toHaveAttribute('aria-valuetext', '7')
  // 88 pixels upwards take the wheel from 7 to 9, which comes to 44 pixels an hour.
  await pull(page, hour, 0, -88)
  await expect(hour).toHaveAttribute('aria-valuetext', '9')
  expect(await page.evaluate(() => String(getSelection()))).toBe('')
})

test('what is drawn by the width of the screen keeps to the column', async ({ page, phone }) => {
  await phone.open({ as: 'member' })
  await expect(tab(page, '홈')).toBeVisible()

  await phone.follow({ screen: 'GuideScreen' })
  await press(page, '다음')
  // Finds what is moved sideways by its own style. A shift reckoned from the window's 1280 pixels
  // would carry it out of sight.
  await expect(page.locator('[style*=translateX]')).toBeInViewport()

  await phone.follow({ screen: 'OperationDailyContentScreen' })
  await press(page, '출석하기')
  await expectWhole(button(page, '나만의 사주풀이 신청하기'))

  await phone.follow({ voteId: 'vote-trip-photos' })
  await press(page, /상세 보기/)
  await expectWhole(page.getByText(/^\d+명 \(/).first())

  await phone.follow({ researchId: 'project-fridge' })
  await press(page, '참여하기')
  // Takes the last frame in the page, as earlier screens may have left theirs in place.
  const form = page.frameLocator('iframe').last()
  await expect(button(form, '다음')).toBeVisible()
  // Sends the message from within the frame, as a finished form would, without filling in its
  // questions. The app answers it with the dialog checked below.
  await form.locator('body').evaluate('window.ReactNativeWebView.postMessage("formSubmitted")')
  await expectWhole(modalOf(page).getByRole('button', { name: '배너' }))
})

test('cards, banners and pictures fit a window that was narrowed', async ({ page, phone }) => {
  await phone.open({ as: 'member' })
  const card = button(page, /^참여하고/).first()
  await expectWhole(card)
  // The window shrinks while the app is running, so a width measured once at the start would no
  // longer fit. At 300 the edge of the window is the tighter limit, not the 430.
  await page.setViewportSize({ width: 300, height: 1000 })
  await expectWhole(card)

  await tab(page, '커뮤니티').click()
  const banner = button(page, '배너').first()
  await scrollTo(page, banner)
  // Scrolls on if a part of the banner is still cut off, since expectWhole does no scrolling
  // itself.
  await banner.scrollIntoViewIfNeeded()
  await expectWhole(banner)

  await phone.follow({ voteId: 'vote-trip-photos' })
  await press(page, '사진 1')
  await expectWhole(modalOf(page).getByRole('img').first())
})

test.describe('in a low window', () => {
  // Replaces only the viewport. The mouse and the other settings from the top of the file still
  // hold.
  test.use({ viewport: { width: 1280, height: 500 } })

  test('the terms, a page within a page, are read on by key', async ({ page, phone }) => {
    await phone.open()
    await expect(tab(page, '홈')).toBeVisible()
    await phone.follow({ screen: 'ServiceTermsScreen' })
    // The text lies two frames deep, while the keys are pressed on the outer page.
    const start = page.frameLocator('iframe').frameLocator('iframe').getByText('제1조 목적')
    await readOn(page, 'PageDown', start)
  })

  test('the card of an event is there as a whole, with its ways past it', async ({
    page,
    phone,
    platform,
  }) => {
    const [event] = platform.world.events
    await phone.open({ kept: { [event.name]: '' } })
    const card = modalOf(page)
    // The window is only 500 high, and each of the three buttons must be in sight without
    // scrolling, or a reader might find no way past the card.
    for (const name of ['이벤트 자세히 보기', '다시 보지 않기', /^닫기/])
      await expectWhole(button(card, name))
  })
})

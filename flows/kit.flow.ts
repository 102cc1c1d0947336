/*
 * Tries the building blocks of the app on a page of their own, with real presses, keys and
 * measured positions. Each test begins with `openKit` and opens what it needs by the button that
 * carries its name. Where timing matters, the page's clock is installed before the page loads and
 * moved by hand; elsewhere checks wait or poll until an animation is over. The phone's keyboard
 * and back key are fed in through `window.tolvane`.
 */
import type { Locator, Page } from '@playwright/test'
import { press } from './finding'
import { expect, test } from './member'

/** The page of the kit. The platform of a flow hands the app out at its root alone. */
const openKit = async (page: Page) => {
  // Answers the address of the kit with what the root returns, while the browser keeps `/kit` as
  // its address. Must be in place before `goto`.
  await page.route('**/kit', async route => {
    const root = new URL('/', route.request().url()).href
    await route.fulfill({ response: await route.fetch({ url: root }) })
  })
  await page.goto('/kit')
  await expect(page.getByRole('heading', { name: '톨바네 키트' })).toBeVisible()
}

/**
 * The top left corner, which the windows and menus here leave free.
 */
const pressOutside = (page: Page) => page.mouse.click(4, 4)
const keyboard = (page: Page, height: number) =>
  page.evaluate(height => window.tolvane?.feed?.('keyboard', { height }), height)

/**
 * Turns position and size into edges: x 10 and width 100 give left 10 and right 110. An invisible
 * element has no box, and throwing then is clearer than comparing against nothing.
 */
const frameOf = async (thing: Locator) => {
  const box = await thing.boundingBox()
  if (!box) throw new Error('It has no place on the screen')
  return { left: box.x, right: box.x + box.width, top: box.y, bottom: box.y + box.height }
}

test('every modal stays for a tap inside it and goes with the back key or a tap outside', async ({
  page,
}) => {
  await page.clock.install()
  await openKit(page)
  for (const [name, text] of [
    ['StandardModal', '이어서 진행할까요?'],
    ['FreeStyleModal', '프로젝트 유형'],
    ['StandardPopup', /그만두시겠습니까/],
    ['AnimatedModal', /참여 기록/],
    ['AnimatedPopup', /참여 기록/],
    ['TitleContentModal', '프로젝트를 삭제할까요?'],
  ] as const) {
    const modal = page.getByRole('dialog')
    // Each modal is opened twice, once for each way to leave it.
    for (const leave of [() => page.keyboard.press('Escape'), () => pressOutside(page)]) {
      await press(page, name)
      // The clock is installed, so 600 milliseconds are run by hand to bring the opening to its
      // end; the same goes for the closing below.
      await page.clock.runFor(600)
      await modal.getByText(text).click()
      await expect(modal).toBeVisible()
      await leave()
      await page.clock.runFor(600)
      // The name is the message of the check, so a failure tells which of the six it was.
      await expect(modal, name).toBeHidden()
    }
  }
})

test('a forced modal goes only with its buttons, and a tap on what lies right on the ground closes it', async ({
  page,
}) => {
  await openKit(page)
  const modal = page.getByRole('dialog')

  await press(page, 'StandardModal, force, buttonVertical')
  await modal.getByText('내일도 잊지 않도록').click()
  await page.keyboard.press('Escape')
  await pressOutside(page)
  await expect(modal.getByRole('button', { name: '닫기' })).toHaveCount(0)
  // This press also shows that the key and the tap before it have changed nothing: with the modal
  // gone there would be no button to press.
  await modal.getByRole('button', { name: '나중에' }).click()
  await expect(modal).toBeHidden()

  await press(page, 'BlankModal')
  // The text has no box of its own around it, so a tap on it counts as one on the ground.
  await modal.getByText('바로 놓인 글').click()
  await expect(modal).toBeHidden()
})

test('a field in a sheet stands above the keyboard, and bottom buttons make room for it', async ({
  page,
}) => {
  await openKit(page)
  const bottomButton = page.getByRole('button', { name: '프로젝트 참여하기' })
  await expect(bottomButton).toBeVisible()

  await press(page, 'FreeStyleModal')
  const field = page.getByPlaceholder('다른 유형을 알려 주세요')
  await field.fill('관찰')
  await keyboard(page, 300)
  // A keyboard of 300 in a window 844 high leaves 544, and the field has to end above that. It is
  // polled because the sheet moves there gradually.
  await expect.poll(async () => (await frameOf(field)).bottom).toBeLessThan(844 - 300)
  await field.press('Enter')
  await expect(field).toHaveValue('관찰')
  await expect(bottomButton).toHaveCount(0)

  await keyboard(page, 0)
  // Without the keyboard the field returns to the lowest 100 pixels, that is below 744.
  await expect.poll(async () => (await frameOf(field)).bottom).toBeGreaterThan(844 - 100)
  await page.keyboard.press('Escape')
  await expect(bottomButton).toBeVisible()
})

test('a toast shows above the open modal, and a new one takes its place at once', async ({ page }) => {
  await openKit(page)
  const toast = page.getByRole('alert')

  await press(page, '모달 위 알림')
  // Looked at from within the page: on a busy machine the toast is gone before a question from outside arrives.
  const shown = await page.getByRole('button', { name: '링크 복사', exact: true }).evaluate(async button => {
    // Bounds the search to ten seconds. If no uncovered toast appears, the function ends without a
    // value and the comparison below fails.
    const end = performance.now() + 10_000
    ;(button as HTMLElement).click()
    while (performance.now() < end) {
      await new Promise(requestAnimationFrame)
      const element = document.querySelector<HTMLElement>('[role=alert]')
      if (!element) continue
      // Presses pass through it; made to take them, it shows that nothing lies over it.
      element.style.setProperty('pointer-events', 'auto', 'important')
      const { x, y, width, height } = element.getBoundingClientRect()
      // Asks what lies topmost at the middle of the toast. A child of the toast counts as well,
      // since the point usually hits its text.
      if (element.contains(document.elementFromPoint(x + width / 2, y + height / 2)))
        return element.textContent
    }
  })
  expect(shown).toBe('링크를 복사했어요')

  // It hears no key while it still fades in.
  await expect(page.getByRole('dialog')).toBeVisible()
  await page.keyboard.press('Escape')
  await expect(page.getByRole('dialog')).toBeHidden()
  await press(page, '짧은 알림')
  await press(page, '푸시 알림')
  // Pressed straight after each other, the two don't pile up: the later one replaces the earlier.
  // The last check waits until it leaves by itself.
  await expect(toast).toHaveCount(1)
  await expect(toast).toContainText('내 투표에 새 댓글이 달렸어요')
  await expect(toast).toHaveCount(0)
})

test('menus and lists open whole at the edge of the screen', async ({ page }) => {
  await openKit(page)
  const menu = page.getByRole('menu')
  const openAtFoot = async (trigger: Locator) => {
    // Brings the trigger to the lower edge, where a menu has no room beneath it. A ratio of 1 then
    // wants every part of it on the screen.
    await trigger.evaluate(element => element.scrollIntoView({ block: 'end' }))
    await trigger.click()
    await expect(menu).toBeInViewport({ ratio: 1 })
  }

  const trigger = page.getByRole('button', { name: '오른쪽 메뉴' })
  await openAtFoot(trigger)
  await page.getByRole('menuitem', { name: '삭제하기' }).click()
  await expect(page.getByText('고른 것: 삭제하기')).toBeVisible()
  for (const leave of [
    () => pressOutside(page),
    () => page.evaluate(() => window.tolvane?.feed?.('back', undefined)),
  ]) {
    await openAtFoot(trigger)
    await leave()
    await expect(menu).toHaveCount(0)
  }

  const dropdown = page.getByRole('button', { name: '건의 유형을 선택해주세요' })
  await openAtFoot(dropdown)
  await page.getByRole('menuitem', { name: '학술' }).click()
  await expect(page.getByText('고른 것: 학술')).toBeVisible()
  // The choice has replaced the prompt as the name of the button, so the old name finds nothing.
  await expect(dropdown).toHaveCount(0)

  await press(page, '최소 나이 40')
  // The list has to open at the value already chosen, or 40 would lie out of sight.
  await expect(page.getByRole('menuitem', { name: '40', exact: true })).toBeInViewport()
})

test('banners move on from where they last did by themselves, whatever a member swipes', async ({ page }) => {
  await page.clock.install()
  await openKit(page)
  // Stops the clock half a second ahead, since it can't be paused in the past. From here time
  // passes only through `runFor`, so no banner moves unasked.
  await page.clock.pauseAt((await page.evaluate(() => Date.now())) + 500)
  const banners = page.getByRole('button', { name: '배너' })
  await banners.first().scrollIntoViewIfNeeded()
  const expectShown = (place: number) => expect(banners.nth(place)).toBeInViewport({ ratio: 0.95 })

  // Three banners with three seconds each: the second, the third, then round to the first.
  for (const place of [1, 2, 0]) {
    await page.clock.runFor(3000)
    await expectShown(place)
  }
  await banners.first().hover()
  await page.mouse.wheel(2000, 0)
  await expectShown(2)
  await page.clock.runFor(3000)
  // The swipe went to the third banner, but by themselves they had last shown the first. The next
  // is therefore the second, not the first again.
  await expectShown(1)
  await page.clock.runFor(200)
  // The number shown counts from one, so place 1 reads as 2.
  await expect(page.getByText('2 / 3')).toBeVisible()
})

test.describe('in a wide window', () => {
  test.use({ viewport: { width: 1000, height: 800 } })

  test('modals, toasts and menus stay in the column of the app', async ({ page }) => {
    await openKit(page)
    const expectInColumn = async (thing: Locator) => {
      const column = await frameOf(page.locator('body'))
      // The window is 1000 wide and the body only 430, so anything laid out against the window
      // would stick out of the column.
      expect(column.right - column.left).toBe(430)
      const { left, right } = await frameOf(thing)
      expect(left).toBeGreaterThanOrEqual(column.left)
      expect(right).toBeLessThanOrEqual(column.right)
    }

    await press(page, '오른쪽 메뉴')
    await expectInColumn(page.getByRole('menu'))
    await page.keyboard.press('Escape')

    await press(page, '모달 위 알림')
    await press(page, '링크 복사')
    await expectInColumn(page.getByRole('alert'))
    await expectInColumn(page.getByRole('dialog'))
  })
})

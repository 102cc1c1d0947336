/*
 * Drives the app's navigation in a real browser and checks that screens stack up and come off one
 * at a time. Before each test the phone is opened and the home tab awaited, so that links and
 * presses meet a running app. The tests act through the page or through links followed by the
 * phone, then compare what is visible with the screen views and events that the app has told the
 * phone. Those logs grow in order, which is why their last entries are compared.
 */
import { expect, test } from './member'

test.beforeEach(async ({ page, phone }) => {
  await phone.open()
  await expect(page.getByRole('tab', { name: '홈' })).toBeVisible()
})

test('links open screens without their records: each says so, and two quick presses leave only one', async ({
  page,
  phone,
}) => {
  const address = page.url()
  const screens = ['MultiAccountScreen', 'CommunityCategoryScreen', 'VoteDetailScreen']
  for (const screen of screens) await phone.follow({ screen })
  await expect.poll(() => phone.told('screenViews')).toEqual(['HomeLandingScreen', ...screens])
  // What lies below is there for nobody, screen readers included.
  await expect(page.getByRole('button', { name: '돌아가기' })).toHaveCount(1)
  await expect(page.getByRole('tab')).toHaveCount(0)
  // Three screens were opened, yet the address and the two history entries stay as they were: the
  // stack lives in the app, not in the browser's history.
  expect([page.url(), await page.evaluate(() => history.length)]).toEqual([address, 2])

  // The double press must take off the vote screen alone, so that Escape takes off the category
  // and the first screen remains. Were both presses counted, Escape would already lead home and
  // the last two views would differ.
  await page.getByRole('button', { name: '돌아가기' }).dblclick()
  await page.keyboard.press('Escape')
  await expect(page.getByText('보여 드릴 내용이 없어요')).toBeVisible()
  expect((await phone.told('screenViews')).slice(-2)).toEqual([
    'CommunityCategoryScreen',
    'MultiAccountScreen',
  ])
  await page.getByRole('button', { name: '돌아가기' }).click()
  await expect(page.getByRole('tab', { name: '홈' })).toBeVisible()
})

test('two quick taps beside a sheet close it, and open nothing that lies below, nor does one while it slides in', async ({
  page,
  phone,
}) => {
  await page.getByRole('tab', { name: '프로젝트' }).click()
  const register = page.getByRole('button', { name: '등록하기' })
  await register.click()
  // A trial waits until the sheet stands still.
  await page.getByRole('button', { name: '로그인하러 가기' }).click({ trial: true })
  await page.mouse.dblclick(200, 280)
  await expect(page.getByRole('dialog')).toBeHidden()

  await register.evaluate(async button => {
    // The element is picked before the sheet opens, because afterwards the same point would hit
    // what the sheet lays over the screen.
    const below = document.elementFromPoint(200, 280) as HTMLElement
    button.dispatchEvent(new MouseEvent('click', { bubbles: true, cancelable: true }))
    while (!document.querySelector('[aria-modal]')) await new Promise(requestAnimationFrame)
    // Clicking from inside the page meets the first frame in which the sheet exists. A mouse
    // driven from the test would arrive later, perhaps when the slide is over.
    below.click()
  })
  await page.getByRole('button', { name: '로그인하러 가기' }).click({ trial: true })
  await page.keyboard.press('Escape')
  await expect(page.getByRole('dialog')).toBeHidden()
  await expect(page.getByRole('tab', { name: '프로젝트' })).toBeVisible()
  expect((await phone.told('screenViews')).at(-1)).toBe('ResearchLandingScreen')
})

test('a menu goes with its screen when a message leads elsewhere', async ({ page, phone }) => {
  await phone.follow({ voteId: 'vote-trip-photos' })
  await page.getByRole('button', { name: '메뉴', exact: true }).click()
  const menu = page.getByRole('menu')
  await expect(menu).toBeVisible()
  await phone.follow({ screen: 'MultiAccountScreen' })
  await expect(menu).toBeHidden()
})

test('every press on a tab is logged, a view only when the tab changes, and the back key leads home', async ({
  page,
  phone,
}) => {
  const store = page.getByRole('tab', { name: '스토어' })
  await store.click()
  await store.click()
  await page.keyboard.press('Escape')
  await expect(page.getByRole('tab', { name: '홈' })).toHaveAttribute('aria-selected', 'true')
  // With home already chosen, the back key has nowhere to go: the tab stays and no further view is
  // logged.
  await page.keyboard.press('Escape')
  await expect(page.getByRole('tab', { name: '홈' })).toHaveAttribute('aria-selected', 'true')
  expect((await phone.told('events')).slice(-2)).toEqual([{ name: 'goto_store' }, { name: 'goto_store' }])
  expect(await phone.told('screenViews')).toEqual([
    'HomeLandingScreen',
    'StoreLandingScreen',
    'HomeLandingScreen',
  ])
})

test('by keyboard the way back ends where it began, or beside what is gone', async ({ page, platform }) => {
  const hotVote = page.getByRole('link', { name: /^#/ }).first()
  await hotVote.press('Enter')
  await page.getByRole('button', { name: '이전 화면' }).press('Enter')
  await expect(hotVote).toBeFocused()

  await page.getByRole('tab', { name: '커뮤니티' }).click()
  const cat = page.getByRole('button', { name: /^길에서 만난 고양이/ })
  const goThereAndBack = async (wayBack: string) => {
    await cat.press('Enter')
    await page.getByRole('button', { name: wayBack }).press('Enter')
  }
  await goThereAndBack('이전 화면')
  await expect(cat).toBeFocused()

  // The vote is deleted on the platform while the list still shows it, so the next visit finds
  // nothing and the list drops it on return. Focus then needs a neighbour to land on.
  Object.assign(platform.world.votes.get('vote-name-cat') ?? {}, { deleted: true })
  await goThereAndBack('돌아가기')
  await expect(cat).toHaveCount(0)
  await expect(page.getByRole('button', { name: /^마지막 만두/ })).toBeFocused()
})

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
  expect([page.url(), await page.evaluate(() => history.length)]).toEqual([address, 2])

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

test('every press on a tab is logged, a view only when the tab changes, and the back key leads home', async ({
  page,
  phone,
}) => {
  const store = page.getByRole('tab', { name: '스토어' })
  await store.click()
  await store.click()
  await page.keyboard.press('Escape')
  await expect(page.getByRole('tab', { name: '홈' })).toHaveAttribute('aria-selected', 'true')
  await page.keyboard.press('Escape')
  await expect(page.getByRole('tab', { name: '홈' })).toHaveAttribute('aria-selected', 'true')
  expect((await phone.told('events')).slice(-2)).toEqual([{ name: 'goto_store' }, { name: 'goto_store' }])
  expect(await phone.told('screenViews')).toEqual([
    'HomeLandingScreen',
    'StoreLandingScreen',
    'HomeLandingScreen',
  ])
})

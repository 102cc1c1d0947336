import type { Page } from '@playwright/test'
import { expect, test } from './member'

test.beforeEach(async ({ page }) => {
  await page.addInitScript(() => {
    localStorage.setItem('VISITED', 'true')
    localStorage.setItem('induce_vote_upload_modal_shown', 'true')
  })
  await page.goto('/')
  await expect(page.getByRole('tab', { name: '홈' })).toBeVisible()
})

const follow = (page: Page, data: Record<string, string>) =>
  page.evaluate(given => window.tolvane?.feed?.('openedMessage', { data: given }), data)
const seen = (page: Page, party: string) => page.evaluate(name => window.tolvane?.seen?.[name] ?? [], party)

test('links open screens without their records: each says so, and two quick presses leave only one', async ({
  page,
}) => {
  const address = page.url()
  const screens = ['MultiAccountScreen', 'CommunityCategoryScreen', 'VoteDetailScreen']
  for (const screen of screens) await follow(page, { screen })
  await expect.poll(() => seen(page, 'screenViews')).toEqual(['HomeLandingScreen', ...screens])
  // What lies below is there for nobody, screen readers included.
  await expect(page.getByRole('button', { name: '돌아가기' })).toHaveCount(1)
  await expect(page.getByRole('tab')).toHaveCount(0)
  expect([page.url(), await page.evaluate(() => history.length)]).toEqual([address, 2])

  await page.getByRole('button', { name: '돌아가기' }).dblclick()
  await page.keyboard.press('Escape')
  await expect(page.getByText('보여 드릴 내용이 없어요')).toBeVisible()
  expect((await seen(page, 'screenViews')).slice(-2)).toEqual([
    'CommunityCategoryScreen',
    'MultiAccountScreen',
  ])
  await page.getByRole('button', { name: '돌아가기' }).click()
  await expect(page.getByRole('tab', { name: '홈' })).toBeVisible()
})

test('every press on a tab is logged, a view only when the tab changes, and the back key leads home', async ({
  page,
}) => {
  const store = page.getByRole('tab', { name: '스토어' })
  await store.click()
  await store.click()
  await page.keyboard.press('Escape')
  await expect(page.getByRole('tab', { name: '홈' })).toHaveAttribute('aria-selected', 'true')
  await page.keyboard.press('Escape')
  await expect(page.getByRole('tab', { name: '홈' })).toHaveAttribute('aria-selected', 'true')
  expect((await seen(page, 'events')).slice(-2)).toEqual([{ name: 'goto_store' }, { name: 'goto_store' }])
  expect(await seen(page, 'screenViews')).toEqual([
    'HomeLandingScreen',
    'StoreLandingScreen',
    'HomeLandingScreen',
  ])
})

import type { Browser, Page } from '@playwright/test'
import { openSession } from '../server/session'
import type { World } from '../server/world'
import { expect, test } from './member'

/** Somebody presses a message about the vote while the app is closed. */
const openApp = async (page: Page, world: World, name: string, voteId: string) => {
  const member = world.membersByEmail.get(`${name}@tolvane.example`)
  if (!member) throw new Error(`There is no sample member ${name}`)
  await page.addInitScript(
    ([token, vote]) => {
      localStorage.setItem('JWT', token)
      localStorage.setItem('SAW_ONBOARDING', 'true')
      window.tolvane = { initialMessage: { data: { voteId: vote } } }
    },
    [openSession(world, member), voteId],
  )
  await page.goto('/')
  return member
}

const openVote = (page: Page, voteId: string) =>
  page.evaluate(vote => window.tolvane?.feed?.('openedMessage', { data: { voteId: vote } }), voteId)

const goBack = (page: Page) => page.getByRole('button', { name: '이전 화면' }).click()

const write = async (page: Page, text: string) => {
  await page.getByLabel('댓글', { exact: true }).fill(text)
  await page.getByRole('button', { name: '댓글 등록' }).click()
}

/** The innermost box that holds a comment's text and its controls. */
const commentOf = (page: Page, text: string) =>
  page
    .locator('div')
    .filter({ hasText: text })
    .filter({ has: page.getByRole('button', { name: /^좋아요/ }) })
    .last()

const openMenuOf = async (page: Page, text: string, item: string) => {
  await commentOf(page, text).getByRole('button', { name: '댓글 메뉴' }).click()
  await page.getByRole('menuitem', { name: item, exact: true }).click()
}

test('a comment written in the middle of 45 stands last, and once, when all have been read', async ({
  page,
  platform,
}) => {
  await openApp(page, platform.world, 'newcomer', 'vote-one-thing')
  await expect(page.getByText('버스 기사님이 기다려 주셨어요')).toBeAttached()
  await write(page, '저는 이 화면이 고마워요')
  await expect(page.getByText('저는 이 화면이 고마워요')).toBeInViewport()

  const last = page.getByText('이 투표를 올려 준 분께 고마워요')
  await page.mouse.move(200, 400)
  await expect(async () => {
    await page.mouse.wheel(0, 1_500)
    await expect(last).toBeInViewport({ timeout: 300 })
  }).toPass()
  const own = page.getByText('저는 이 화면이 고마워요')
  await expect(own).toHaveCount(1)
  const [lastBox, ownBox] = [await last.boundingBox(), await own.boundingBox()]
  expect(ownBox?.y).toBeGreaterThan(lastBox?.y ?? Number.POSITIVE_INFINITY)
})

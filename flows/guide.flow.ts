/*
 * Goes through the guide forwards, back and to its end in one page, telling by headings and texts
 * where it stands, since the same button leads from step to step.
 */
import { expect, test } from './member'

test('a visitor tours the app to its end, a step back included, and it is remembered', async ({
  page,
  phone,
}) => {
  await phone.open()
  await expect(page.getByRole('tab', { name: '홈' })).toBeVisible()
  await phone.follow({ screen: 'GuideScreen' })
  const next = page.getByRole('button', { name: '다음', exact: true })
  await expect(page.getByText('톨바네에 오신 것을 환영해요!')).toBeVisible()
  await next.click()
  await expect(page.getByRole('heading', { name: /프로젝트에 참여하고/ })).toBeVisible()
  await phone.pressBack()
  await expect(page.getByText('톨바네에 오신 것을 환영해요!')).toBeVisible()

  // The back key has led to the first page again, so all ten presses count from there; one too few
  // and the start button wouldn't show.
  for (let step = 0; step < 10; step += 1) await next.click()
  const start = page.getByRole('button', { name: '톨바네 시작하기' })
  await expect(start).toBeVisible()
  await page.getByRole('button', { name: '이전 화면' }).click()
  await expect(page.getByText('파트너', { exact: true })).toBeVisible()
  await next.click()
  await expect(page.getByRole('link', { name: '바로 회원가입하기' })).toBeVisible()
  await start.click()
  await expect(page.getByRole('tab', { name: '홈' })).toBeVisible()
  expect(await page.evaluate(() => localStorage.getItem('SAW_GUIDE'))).toBe('true')

  // The stored mark doesn't stop the guide from opening when it is asked for by name.
  await phone.follow({ screen: 'GuideScreen' })
  await expect(page.getByText('톨바네에 오신 것을 환영해요!')).toBeVisible()
})

import { test } from './member'

test('looks', async ({ page }) => {
  test.setTimeout(120_000)
  page.on('console', m => ['error', 'warning'].includes(m.type()) && console.log(m.text().slice(0, 300)))
  page.on('pageerror', e => console.log('PAGEERROR', e.message))
  const t0 = Date.now()
  await page.goto('/kit/modals')
  await page.getByRole('button', { name: 'SHARE', exact: true }).waitFor()
  console.log('load', Date.now() - t0)
  const names = (await page.getByRole('button').allInnerTexts()).filter(n => /^[A-Z_]{5}/.test(n))
  for (const name of names) {
    const t = Date.now()
    await page.getByRole('button', { name, exact: true }).click()
    await page.getByRole('dialog').waitFor()
    await page.waitForTimeout(name === 'EVENT' ? 1800 : 450)
    await page.screenshot({ path: `test-results/${name.replaceAll(' ', '-')}.png` })
    await page.keyboard.press('Escape')
    await page.waitForTimeout(100)
    if (await page.getByRole('dialog').isVisible()) {
      await page.getByText(/^닫기/).last().click()
    }
    console.log(name, Date.now() - t)
  }
})

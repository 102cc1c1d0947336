import { expect, test } from './member'

for (const title of ['첫 번째 점검 안내', '두 번째 점검 안내']) {
  test(`the app starts on a platform of its own and says what that one answers: ${title}`, async ({
    page,
    request,
  }) => {
    await request.post('/operator/start-maintenance', { data: { title, content: '곧 다시 만나요.' } })
    await page.goto('/')
    await expect(page.getByText(title)).toBeVisible()
  })
}

import { expect, test } from './member'

for (const news of ['첫 번째 소식', '두 번째 소식']) {
  test(`the first screen shows what its own platform answers: ${news}`, async ({ page, request }) => {
    await request.post('/operator/publish-notice', { data: { title: news } })
    await page.goto('/')
    await expect(page.getByText(news)).toBeVisible()
  })
}

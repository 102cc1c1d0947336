import { expect, test } from 'vitest'
import { callPlatform } from './http/caller'
import { sampleConstants } from './sample/constants'

test('every page that the constants name is there, and no other', async () => {
  const { call } = callPlatform()
  const named = JSON.stringify(sampleConstants(new Date())).matchAll(/https:\/\/here\.invalid(\/web[^"]*)/g)
  const paths = new Set([...named].map(([, path]) => path))
  expect(paths.size).toBeGreaterThan(12)
  for (const path of paths) expect([path, (await call(`GET ${path}`)).status]).toEqual([path, 200])
  for (const path of ['/web/nowhere', '/web-client/projects']) {
    const { status, reply } = await call(`GET ${path}`)
    expect([status, reply]).toEqual([404, expect.stringContaining('페이지를 찾을 수 없어요')])
  }
})

test('a project that is sent again, since the answer was lost, is registered and charged once', async () => {
  const { call, member } = callPlatform()
  const author = member('author')
  const { credit } = author.user
  const count = author.activities.uploadedResearches.length
  const body = {
    registrationId: 'first',
    title: '산책하기 좋은 시간은?',
    content: '하루 중 언제 걷는지 알려 주세요.',
    type: 'SURVEY',
    originalLink: 'https://form.example/walk',
    uploadMethod: 'ZERO_REWARD',
    estimatedTime: 3,
    deadline: new Date(Date.now() + 6 * 24 * 3_600_000).toISOString(),
  }
  const send = async (as: string, registrationId: string, since = {}) =>
    (await call('POST /v2/researches', { as, body: { ...body, ...since, registrationId } })).reply.newResearch

  const first = await send('author', 'first')
  const deadline = new Date(Date.now() + 9 * 24 * 3_600_000).toISOString()
  const since = { title: '걷기 좋은 시간은?', deadline, estimatedTime: 5 }
  // How it pays is settled.
  const again = await send('author', 'first', { ...since, uploadMethod: 'PAYMENT', goalParticipants: 50 })
  expect(again).toMatchObject({
    ...since,
    _id: first._id,
    uploadMethod: 'ZERO_REWARD',
    credit: 0,
    paid: true,
  })
  expect([author.activities.uploadedResearches.length - count, credit - author.user.credit]).toEqual([1, 100])

  // Who has taken part did so under the project's conditions.
  const participation = { researchId: first._id, consumedTime: 60_000, fcmToken: 'visitor-who-walks' }
  expect((await call('POST /researches/participate/public', { body: participation })).status).toBe(200)
  const late = await send('author', 'first', { title: '걷는 시간', estimatedTime: 9 })
  expect(late).toMatchObject({ title: '걷는 시간', deadline, estimatedTime: 5 })

  expect((await send('author', 'second'))._id).not.toBe(first._id)
  expect((await send('member', 'first'))._id).not.toBe(first._id)
})

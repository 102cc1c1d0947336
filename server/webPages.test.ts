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
  const send = async (as: string, registrationId: string) =>
    (await call('POST /v2/researches', { as, body: { ...body, registrationId } })).reply.newResearch?._id

  const first = await send('author', 'first')
  expect(await send('author', 'first')).toBe(first)
  expect([author.activities.uploadedResearches.length - count, credit - author.user.credit]).toEqual([1, 100])
  expect(await send('author', 'second')).not.toBe(first)
  expect(await send('member', 'first')).not.toBe(first)
})

/*
 * Checks the platform from outside: its web pages, the answers to wrong requests and the repeated
 * registration of a project. Tests reach it through callPlatform, either with call, which yields
 * status and reply, or with app.request where the Accept header matters. The last test also reads
 * the member records directly, to see what the calls changed.
 */
import { expect, test, vi } from 'vitest'
import { callPlatform } from './http/caller'
import { sampleConstants } from './sample/constants'

test('every page that the constants name is there, and no other', async () => {
  const { call } = callPlatform()
  const named = JSON.stringify(sampleConstants(new Date())).matchAll(/https:\/\/here\.invalid(\/web[^"]*)/g)
  const paths = new Set([...named].map(([, path]) => path))
  // Guards the loop below, which would pass without checking anything if the pattern stopped
  // matching.
  expect(paths.size).toBeGreaterThan(12)
  // The path stands on both sides so that a failure shows which page it was.
  for (const path of paths) expect([path, (await call(`GET ${path}`)).status]).toEqual([path, 200])
  for (const path of ['/web/nowhere', '/web-client/projects']) {
    const { status, reply } = await call(`GET ${path}`)
    expect([status, reply]).toEqual([404, expect.stringContaining('페이지를 찾을 수 없어요')])
  }
})

/**
 * A URLSearchParams body brings its own form content type, so the Accept header can be set later
 * without naming it.
 */
const form = (body: Record<string, string>) => ({ method: 'POST', body: new URLSearchParams(body) })

test.each<[string, string, RequestInit, number, string]>([
  ['a form that does not exist', '/forms/none', {}, 404, '없는 폼이에요'],
  ['a product that does not exist', '/web-client/store/products/none', {}, 404, '상품을 찾을 수 없어요'],
  [
    'a wrong entry of an operator',
    '/operator/return-research',
    form({ researchId: 'none', reason: '제목' }),
    404,
    '삭제된 프로젝트입니다',
  ],
  [
    'a wrong entry at the certification',
    '/stand-in/certification',
    form({ result: 'SUCCESS', name: '김톨바', birthday: '1996-05-17', gender: 'FEMALE', phoneNumber: '1' }),
    400,
    '휴대폰 번호를 확인해 주세요',
  ],
])('%s is told on a page with a way back, and to a call as data', async (_, path, init, status, words) => {
  const { app } = callPlatform()
  // Sends the same request under another Accept header, the only thing that differs between page
  // and data.
  const ask = async (accept: string) => {
    const response = await app.request(path, { ...init, headers: { Accept: accept } })
    return [response.status, await response.text()] as const
  }
  const [pageStatus, page] = await ask('text/html,application/xhtml+xml,*/*;q=0.8')
  expect(pageStatus).toBe(status)
  expect(page).toContain(`<h1>${words}</h1>`)
  expect(page).toContain('돌아가기</button>')
  const [callStatus, data] = await ask('application/json')
  expect([callStatus, JSON.parse(data)]).toEqual([status, { customMessage: words }])
})

test.each(['text/html', 'application/json'])(
  'a fault of the platform itself is logged, and tells nothing of its inside to who asks for %s',
  async accept => {
    const { app, world } = callPlatform()
    const fault = new TypeError('a secret place')
    const log = vi.spyOn(console, 'error').mockImplementation(() => {})
    // Makes the product route fail with an error that no route expects; its message holds the word
    // that must not reach the answer.
    vi.spyOn(world.products, 'get').mockImplementation(() => {
      throw fault
    })
    const response = await app.request('/web-client/store/products/any', { headers: { Accept: accept } })
    // Exactly one log call with the fault as its only argument.
    expect([response.status, log.mock.calls]).toEqual([500, [[fault]]])
    expect(await response.text()).not.toContain('secret')
    log.mockRestore()
  },
)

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
  // The number given as an argument is spread last, so it wins over the one in body; since
  // replaces single fields of the first request.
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
  // credit was copied as a number before the first call, while author.user is read now, so the
  // difference of 100 covers both sends.
  expect([author.activities.uploadedResearches.length - count, credit - author.user.credit]).toEqual([1, 100])

  // Who has taken part did so under the project's conditions.
  const participation = { researchId: first._id, consumedTime: 60_000, fcmToken: 'visitor-who-walks' }
  expect((await call('POST /researches/participate/public', { body: participation })).status).toBe(200)
  // This request carries the first deadline again, six days ahead, and 9 minutes. The reply keeps
  // nine days and 5 minutes, so after a participation only the title still changes.
  const late = await send('author', 'first', { title: '걷는 시간', estimatedTime: 9 })
  expect(late).toMatchObject({ title: '걷는 시간', deadline, estimatedTime: 5 })

  // A registration is known by author and number together: another number, or the same one from
  // another member, makes a new project.
  expect((await send('author', 'second'))._id).not.toBe(first._id)
  expect((await send('member', 'first'))._id).not.toBe(first._id)
})

/*
 * Tests the platform as a whole, mostly through HTTP calls: how fast it starts, whether its
 * pictures exist, what it refuses, who reaches the operators' page and how it treats staged
 * failures and repeated calls. Most tests build a platform with `callPlatform`, send requests and
 * then look at the replies or straight into `world`. The tests of repeated calls share
 * `prepareGift`, where the giver's lost credits show how often a gift was carried out.
 */
import { expect, onTestFinished, test, vi } from 'vitest'
import { callPlatform } from './http/caller'
import { createPlatform } from './platform'
import { hashPassword } from './rules/passwords'
import { openSession } from './rules/session'

test('a platform with its sample life is ready before five passwords are hashed', async () => {
  /** Of the quickest run: the machine may be busy with something else. */
  const measure = async (action: () => unknown) => {
    const times: number[] = []
    while (times.length < 5) {
      const start = performance.now()
      await action()
      times.push(performance.now() - start)
    }
    return Math.min(...times)
  }
  const creating = await measure(() => createPlatform({ now: () => new Date() }))
  // The limit is counted in hashes instead of milliseconds, so a slow machine slows both sides
  // alike. Hashing more than five passwords in a row while creating the platform would break it.
  expect(creating).toBeLessThan(5 * (await measure(() => hashPassword('tolvane1234'))))
})

test('every picture that the sample life names is there', async () => {
  const { app, call } = callPlatform()
  const replies = await Promise.all([
    call('GET /constants'),
    call('GET /v1/bootstrap'),
    call('GET /commerce/orders/paid', { as: 'member' }),
    call('GET /users', { as: 'member' }),
  ])
  // The replies are searched as JSON text, where an address ends at the next quotation mark.
  // `match` gives null when it finds nothing.
  const addresses = JSON.stringify(replies).match(/http:\/\/localhost\/resources\/[^"]+/g) ?? []
  const missing: string[] = []
  for (const address of new Set(addresses)) {
    if ((await app.request(address)).status !== 200) missing.push(address)
  }
  // Without this, replies that name no pictures would pass, as nothing could be missing.
  expect(addresses.length).toBeGreaterThan(20)
  expect(missing).toEqual([])
})

const asMember = { as: 'member' }

// The type of the options is taken from `call` itself, so the rows follow its signature.
// 'neighbour-1' can receive gifts, as `prepareGift` shows, so the rows with odd amounts are
// refused for the amount and not for the receiver.
test.each<[string, string, Parameters<ReturnType<typeof callPlatform>['call']>[1]]>([
  ['a visitor', 'GET /users', {}],
  ['an unknown token', 'GET /users', { token: 'made-up' }],
  ['a body that is no JSON record', 'PATCH /users/nickname', { ...asMember, body: 'text' }],
  ['a wrong type', 'PATCH /users/block', { ...asMember, body: { blockedUserId: { $ne: '' } } }],
  [
    'a text that is too long',
    'POST /users/report',
    { ...asMember, body: { targetUserId: 'a', reason: 'a'.repeat(9999) } },
  ],
  [
    'a negative gift',
    'POST /users/send-credit',
    { ...asMember, body: { recieverId: 'neighbour-1', amount: -50 } },
  ],
  [
    'half a credit',
    'POST /users/send-credit',
    { ...asMember, body: { recieverId: 'neighbour-1', amount: 0.5 } },
  ],
  [
    'a gift above the balance',
    'POST /users/send-credit',
    { ...asMember, body: { recieverId: 'neighbour-1', amount: 1e9 } },
  ],
  [
    'a gift to a stranger',
    'POST /users/send-credit',
    { ...asMember, body: { recieverId: 'member-author', amount: 1 } },
  ],
  [
    'a gift to a student who is not verified',
    'POST /users/send-credit-univ',
    { as: 'student', body: { receiverId: 'member-applicant', amount: 1 } },
  ],
  ['an account of somebody else', 'PATCH /users/choose-account/member-author', { as: 'linked' }],
  ['the name behind an anonymous text', 'GET /users/author?authorId=neighbour-1', asMember],
  [
    "somebody else's notification",
    'PATCH /users/notifications/check',
    { as: 'author', body: { notificationId: 'notification-ETC-1' } },
  ],
  ['a nickname that is taken', 'PATCH /users/nickname', { ...asMember, body: { nickname: '첫걸음' } }],
  [
    'an invented certification',
    'POST /v1/auth/certificate/danal',
    { as: 'newcomer', body: { imp_uid: 'imp_1' } },
  ],
  [
    'a sign-up without a mailed code',
    'POST /v1/users',
    {
      body: {
        accountType: 'EMAIL',
        email: 'a@b.c',
        password: 'abcd1234',
        nickname: '새이름',
        authCode: '000000',
      },
    },
  ],
  [
    'a Kakao login with a made-up token',
    'POST /auth/kakao-login',
    { body: { email: 'kakao@tolvane.example', kakaoAccessToken: 'x' } },
  ],
])('%s is refused with a text, and nothing changes', async (_, request, options) => {
  const { call, world } = callPlatform()
  // Text keeps the state of this moment, whereas the member objects could change under the
  // comparison. Organisations are blanked and take no part in it.
  const state = () =>
    JSON.stringify([...world.members.values()].map(member => ({ ...member, organisations: [] })))
  const before = state()
  const { status, reply } = await call(request, options)
  expect(status).toBeGreaterThanOrEqual(400)
  // An error that merely crashes into a 500 doesn't count as a refusal.
  expect(status).toBeLessThan(500)
  // The reply must hold at least one Korean syllable, since this text is meant for the app's user.
  expect(reply.customMessage).toMatch(/[가-힣]/)
  expect(state()).toBe(before)
})

test("the operators' page answers this machine only", async () => {
  const { app } = callPlatform()
  // The third argument stands for the Node server's connection, so a test can choose the caller's
  // address without a network.
  const statusFor = async (remoteAddress: string, path: string, init?: RequestInit) =>
    (await app.request(path, init, { incoming: { socket: { remoteAddress } } })).status
  const headers = { 'Content-Type': 'application/json' }
  const notice = { method: 'POST', headers, body: JSON.stringify({ title: '소식' }) }
  expect(await statusFor('127.0.0.1', '/operator')).toBe(200)
  expect(await statusFor('192.168.0.7', '/operator')).toBe(403)
  expect(await statusFor('192.168.0.7', '/operator/publish-notice', notice)).toBe(403)
  // The same distant address reaches the app's own calls, so only the operators' part is closed to
  // it.
  expect(await statusFor('192.168.0.7', '/v1/bootstrap')).toBe(200)

  // Nor do pages of others in a browser on this machine reach it, not even by a name that leads here.
  const press = { ...notice, headers: { ...headers, Origin: 'http://elsewhere.example' } }
  expect(await statusFor('127.0.0.1', '/operator/publish-notice', press)).toBe(403)
  // Here the host and the `Origin` agree, so comparing the two wouldn't be enough; the name itself
  // has to be refused.
  expect(await statusFor('127.0.0.1', 'http://elsewhere.example/operator/publish-notice', press)).toBe(403)
  // A plain page view carries no `Origin` at all, and the foreign host alone must lead to the
  // refusal.
  expect(await statusFor('127.0.0.1', 'http://elsewhere.example/operator')).toBe(403)
})

test('the next calls fail as the operator wants, then all is well again', async () => {
  const { call } = callPlatform()
  // `path` matches a part of the address. The call to 'constants' therefore succeeds and uses up
  // none of the two failures, which hit the first and third call; the fourth is well again.
  await call('POST /operator/fail-calls', { body: { kind: 'ERROR', calls: 2, path: 'users/nickname' } })
  const statuses = []
  for (const path of [
    'users/nickname/random',
    'constants',
    'users/nickname/random',
    'users/nickname/random',
  ]) {
    statuses.push((await call(`GET /${path}`)).status)
  }
  expect(statuses).toEqual([500, 200, 500, 200])
})

/** A member gives 50 credits, and each of the calls bears the same number. */
const prepareGift = () => {
  const platform = callPlatform()
  const giver = platform.member('member')
  const before = giver.user.credit
  // Every call opens a further session of the same member, so tokens differ while the balance is
  // shared.
  const openAnother = () => openSession(platform.world, giver)
  const token = openAnother()
  const body = { recieverId: 'neighbour-1', amount: 50 }
  return {
    ...platform,
    openAnother,
    token,
    give: (session = token) =>
      platform.call('POST /users/send-credit', { token: session, number: 'a', body }),
    // 50 means that the gift was made once, 100 that it was made twice.
    given: () => before - giver.user.credit,
  }
}

test('what is sent again because a connection broke is done once, and answered like the first', async () => {
  const { app, call, openAnother, token, give, given } = prepareGift()
  // The headers promise 9 bytes, but the stream fails at the first read. `duplex` is required for
  // a request whose body is a stream.
  const broken = {
    method: 'POST',
    headers: { Authorization: `Bearer ${token}`, 'Content-Length': '9', 'Idempotency-Key': 'a' },
    body: new ReadableStream({ pull: body => body.error(new Error('The connection broke')) }),
    duplex: 'half',
  }
  // This broken call bears the same token and key as the gifts below. It must not be remembered as
  // their answer, or no credits would move.
  await app.request('/users/send-credit', broken)
  // Both run at once, so the second may arrive before the first has its answer, and still only one
  // gift may be made.
  await Promise.all([give(), give()])
  expect(given()).toBe(50)
  // The same number under another session is a different call, so the gift is made again.
  await give(openAnother())
  expect(given()).toBe(100)

  const body = { email: 'member@tolvane.example', password: 'tolvane1234' }
  const logIn = () => call('POST /v1/auth/login', { number: 'a', body })
  const [first, second] = await Promise.all([logIn(), logIn()])
  // Two equal failures would satisfy the comparison below, so the first login has to have
  // succeeded.
  expect(first.reply.jwt).toBeTruthy()
  // Logins carry no token, yet the repeat gets the very same `jwt` and not a second session.
  expect(second).toEqual(first)
})

test('a call is remembered for as long as the app may wait for its answer', async () => {
  // Has to come before the first gift, so that the timer which forgets the call is a fake one.
  // Only `setTimeout` is replaced; dates and promises run as usual.
  const timers = vi.useFakeTimers({ toFake: ['setTimeout'] })
  // Gives the real timers back even if a check fails.
  onTestFinished(() => void vi.useRealTimers())
  const { give, given } = prepareGift()
  await give()
  // At 179,999 milliseconds the repeat is still recognised. One more reaches 180,000 and the gift
  // is made anew, so the repeat in between didn't extend the time.
  timers.advanceTimersByTime(180_000 - 1)
  await give()
  expect(given()).toBe(50)
  timers.advanceTimersByTime(1)
  await give()
  expect(given()).toBe(100)
})

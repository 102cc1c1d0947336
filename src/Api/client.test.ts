/*
 * Sends real HTTP requests from the API client to a small server on this machine, and checks what
 * the wrappers around each call make of the reply. The path of a request chooses that reply: a
 * status, a raw body, silence or a fixed record. A test then compares two things, the value that
 * the wrapped call gives and the toast left in the store. Server, client, toast store and the list
 * of authorizations are shared by the tests, so a hook empties the list, the toast and the token
 * before each one.
 */
import type { AddressInfo } from 'node:net'
import { serve } from '@hono/node-server'
import { Hono } from 'hono'
import { cors } from 'hono/cors'
import { afterAll, beforeAll, beforeEach, expect, test } from 'vitest'
import { useToastStore } from '@/Helper/toast'
import { BlankUserActivities, BlankUserNotice, BlankUserProperty, BlankUserRelation } from '@/Model/user'
import {
  accepted,
  askForMember,
  forMember,
  having,
  listed,
  notEmpty,
  orDeleted,
  orNotNow,
  orServerError,
  quiet,
  quietCommand,
  reported,
  reportedCommand,
  sparse,
  unlessFound,
  wording,
  yesOrNo,
} from './answer'
import { axiosLoginWithEmailPassword, axiosLoginWithJWT } from './auth'
import { axiosLoadInitialData } from './bootstrap'
import { askForToken, client, getUrlQueryString, path } from './client'
import { axiosCreateExchange, axiosCreateResearchOrder } from './payments'
import { axiosGetResearchById, axiosParticipateResearch } from './researches'

/** Answers as the path says, and remembers who was answered. */
const authorizations: (string | undefined)[] = []
/**
 * The order of registration counts: the first route that answers wins. `cors()` stands before the
 * recorder and answers preflights itself, so they leave no entry in `authorizations`.
 */
const platform = new Hono()
platform.use(cors())
platform.use(async (context, next) => {
  await next()
  // Not for silence: such a request may arrive as late as in the next test.
  authorizations.push(context.req.header('Authorization'))
})
// Without a text the parameter is undefined and JSON drops the field: `fail/403` answers `{}`, and
// the caller's own message has to step in.
platform.all('/fail/:status/:text?', context =>
  Response.json(
    { customMessage: context.req.param('text') },
    { status: Number(context.req.param('status')) },
  ),
)
// Has to stand before `/researches/:id`, which would otherwise answer 404 for this project too.
platform.get('/researches/running', context => context.json({ _id: 'running' }))
platform.get('/researches/:id', () =>
  Response.json({ customMessage: '삭제된 프로젝트예요' }, { status: 404 }),
)
platform.get('/votes/:voteId/comments', context =>
  context.json({ voteId: context.req.param('voteId'), query: context.req.query() }),
)
platform.get('/strange', () => Response.json({ customMessage: { ko: '점검' } }, { status: 400 }))
// The promise stays pending, so a request ends here through its own timeout. Give one with each
// call.
platform.get('/silence', () => new Promise<Response>(() => {}))
platform.get('/empty', () => new Response(null))
// Sends the path segment back as the raw body, so a test can choose the exact text that the client
// has to parse.
platform.all('/answer/:body', context => new Response(context.req.param('body')))
// Mixes the two ways of having nothing: `userProperty` is null, `userNotice` and `userRelation`
// are missing. `notifications` has one of its lists, which shows that blanks are filled in further
// down as well.
platform.post('/v1/auth/login', context =>
  context.json({
    jwt: 'new',
    userInfo: {
      user: { _id: 'member', unique_key: null },
      userProperty: null,
      userNotificationSetting: { appPush: false },
    },
    userActivities: { notifications: { VOTE: [{ _id: 'message', image: null }] }, dailyContentSetting: null },
    belongedPartnerInfos: null,
  }),
)
platform.get('/v1/bootstrap', context =>
  context.json({
    researches: null,
    votes: [{ embeddedYoutubeUrl: null, options: [null, 'a'] }],
    banners: null,
  }),
)
platform.post('/payments/exchange', context => context.json({ errorMessage: '품절된 상품이에요' }))
platform.post('/payments/order', context => context.json({ newOrder: { _id: 'order' } }))
/** Answers with the title. */
platform.post('/v1/researches/participate', async context => new Response((await context.req.json()).title))
// Takes whatever no route above has answered, so it must stay last.
platform.all('*', context => context.json({ name: '톨바네' }))

let server: ReturnType<typeof serve>

beforeAll(async () => {
  await new Promise<void>(resolve => {
    // Port 0 lets the system pick a free one. It is known once the server listens, hence the
    // promise around the callback before the address is read.
    server = serve({ fetch: platform.fetch, hostname: '127.0.0.1', port: 0 }, () => resolve())
  })
  client.defaults.baseURL = `http://127.0.0.1:${(server.address() as AddressInfo).port}`
})
afterAll(() => {
  server.close()
})

beforeEach(() => {
  // Emptied in place, since the recorder above holds this same array.
  authorizations.length = 0
  useToastStore.setState({ toast: null })
  askForToken(() => '')
})

const shownText = () => useToastStore.getState().toast?.text1
/**
 * A matcher, not a string: compare it with `toEqual`, because `toBe` would test for identity and
 * fail.
 */
const serverErrorText = expect.stringMatching(/^서버 에러입니다/)

test.each([
  ['a refusal with a text of its own', 'fail/400/잔액이 부족해요', '잔액이 부족해요'],
  ['a refusal without one', 'fail/403', '기본 문구'],
  ['a breakdown, whatever its text says', 'fail/503/점검 중', serverErrorText],
])('%s reaches the member', async (_, address, text) => {
  // `encodeURI` leaves the slashes alone, so status and text remain two segments of the path.
  expect(await reported(sparse(client.get(encodeURI(address))), '기본 문구')).toBeNull()
  expect(shownText()).toEqual(text)
})

test('a text that is none is left out', async () => {
  await reported(sparse(client.get('strange')), '기본 문구')
  expect(shownText()).toBe('기본 문구')
})

test('without any text a failure still says something', async () => {
  await reported(sparse(client.get('fail/400')))
  expect(shownText()).toBeTruthy()
})

// The silent calls come first, since the check for no toast holds only until `reportedCommand`
// shows one. For `answer/null`, `listed` turns the null into an empty list before it checks the
// body.
test('quiet calls give the reply or null, commands true or false, and an empty reply is no failure', async () => {
  expect(await quiet(sparse(client.get('anything')))).toEqual({ name: '톨바네' })
  expect(await quiet(sparse(client.get('fail/500')))).toBeNull()
  expect(await quiet(listed(client.get<unknown[]>('answer/null')))).toEqual([])
  expect(await quietCommand(client.get('empty'))).toBe(true)
  expect(await quietCommand(client.get('fail/400'))).toBe(false)
  expect(shownText()).toBeUndefined()
  expect(await reportedCommand(client.delete('fail/400'), '삭제 실패')).toBe(false)
  expect(shownText()).toBe('삭제 실패')
})

// `orDeleted` and `orServerError` sit inside `reported` and turn the failure into a value, so no
// failure is left to tell. A 400 is an answer, so `orServerError` throws it on and the toast
// appears.
test('what is gone or could not be taken gives its word without a toast', async () => {
  expect(await reported(orDeleted(sparse(client.get('fail/404'))))).toBe('DELETED')
  expect(await reported(orServerError(accepted(client.post('fail/502'))))).toBe('SERVER_ERROR')
  expect(shownText()).toBeUndefined()
  expect(await reported(orServerError(accepted(client.post('fail/400'))))).toBeNull()
  expect(shownText()).toBeTruthy()
})

test('a deleted project is told to the member first', async () => {
  expect(await axiosGetResearchById('1')).toBe('DELETED')
  expect(shownText()).toBe('삭제된 프로젝트예요')
})

// A timeout carries no status. `orDeleted` looks for 404 and throws it on, while `isUnanswered`
// counts a missing status as 500, which gives "SERVER_ERROR".
test('no answer in time is neither a deleted thing nor a lost submission', async () => {
  const silence = () => sparse(client.get('silence', { timeout: 50 }))
  expect(await reported(orDeleted(silence()), '기본 문구')).toBeNull()
  expect(shownText()).toBe('기본 문구')
  expect(await reported(orServerError(silence()))).toBe('SERVER_ERROR')
})

test('every request asks for the token anew, a token of its own wins, a visitor sends none', async () => {
  let token = ''
  askForToken(() => token)
  await client.get('1')
  token = 'first'
  await client.get('2')
  token = 'second'
  await client.get('3')
  // The catch-all answers this login without a `jwt`, so it fails. That doesn't matter here: the
  // header was recorded all the same.
  await axiosLoginWithJWT('kept on the device')
  expect(authorizations).toEqual([undefined, 'Bearer first', 'Bearer second', 'Bearer kept on the device'])
})

test('a member who has nothing yet can log in, whether the platform says so with null or with nothing', async () => {
  // Nulls are dropped first, then lists and records are filled in. Plain values aren't, so
  // `userNotificationSetting` stays at `appPush` alone, and `unique_key` is gone from the user.
  expect(await axiosLoginWithEmailPassword({ email: '', password: '' })).toEqual({
    jwt: 'new',
    userInfo: {
      user: { _id: 'member' },
      userNotice: BlankUserNotice,
      userNotificationSetting: { appPush: false },
      // Whoever has none counts as a visitor.
      userProperty: { ...BlankUserProperty, _id: 'member' },
      userRelation: BlankUserRelation,
    },
    userActivities: {
      ...BlankUserActivities,
      notifications: { RESEARCH: [], VOTE: [{ _id: 'message' }], ETC: [] },
    },
    belongedPartnerInfos: [],
  })
})

test('the app starts with its projects and votes alone, and null is an empty list or no value', async () => {
  const data = await axiosLoadInitialData()
  expect(data).toMatchObject({ researches: [], votes: [{ options: [null, 'a'] }], banners: [], hotVotes: [] })
  // Needs a check of its own, since `toMatchObject` overlooks surplus fields. The null within
  // `options` stays because only fields of records are dropped, not items of lists.
  expect(data?.votes[0]).not.toHaveProperty('embeddedYoutubeUrl')
})

test('after a 408 it may have been done: it is looked for, and may be sent again', async () => {
  const fail = (status: number) => accepted(client.post(`fail/${status}`))
  const found = await unlessFound(fail(408), async wasRefused => (wasRefused ? null : 'there'))
  expect(found.data).toBe('there')
  // 408 belongs to both groups, so the nesting decides: `orNotNow` is inside and catches it first.
  // The other way round the result would be "SERVER_ERROR".
  expect(await reported(orServerError(orNotNow(fail(408))))).toBe('NOT_NOW')
  // Whoever can't tell doesn't say that it failed.
  expect(await reported(unlessFound(fail(500), async () => 'NOBODY_KNOWS'))).toBeNull()
  expect(shownText()).toMatch(/^처리 결과를 확인하지 못했습니다/)
})

// The last column lists the `wasRefused` values that the look-up receives: `[true]` is one call
// after a refusal, `[]` means that it wasn't called. 401 and 429 are neither a refusal nor a
// missing answer, so `unlessFound` throws them on before it looks.
test.each([
  ['the server has refused', 'fail/400', [true]],
  ['the server broke down', 'fail/500', [false]],
  ['the server gave up waiting', 'fail/408', [false]],
  ['nothing came back', 'silence', [false]],
  ['the session has ended', 'fail/401', []],
  ['the server is busy', 'fail/429', []],
])('whether it was done all the same is asked, or not, after %s', async (_, address, asked) => {
  const wereRefused: boolean[] = []
  const call = accepted(client.get(address, { timeout: 200 }))
  const found = unlessFound(call, async wasRefused => {
    wereRefused.push(wasRefused)
    return null
  })
  expect(await reported(found, '기본 문구')).toBeNull()
  // Any text will do, since it differs by row: a 500 shows the server error text, silence the
  // fallback given here.
  expect([wereRefused, shownText()]).toEqual([asked, expect.any(String)])
})

/**
 * An empty body can't be a path segment: the route wouldn't match and the catch-all would answer
 * with a record. So it goes to `empty`.
 */
const answer = <Body>(body: string) => client.get<Body>((body && path`answer/${body}`) || 'empty')

// The last column must keep the order of `bodies` below, as the filtered list is compared item by
// item. With `a[]`, `{"a":null}` passes because the null becomes an empty list, but `{}` doesn't:
// a missing list isn't added.
test.each([
  ['a list', (body: string) => listed(answer<unknown[]>(body)), ['[]', '[{}]', 'null']],
  ['a record with a field', (body: string) => having(answer<{ a: number }>(body), 'a'), ['{"a":1}']],
  [
    'a record with a list',
    (body: string) => having(answer<{ a: number[] }>(body), 'a[]'),
    ['{"a":[]}', '{"a":null}'],
  ],
  [
    'a record with a field that may be null',
    (body: string) => having(answer<{ a?: number }>(body), 'a?'),
    ['{"a":1}', '{"a":null}'],
  ],
  [
    'a record that may lack every field',
    (body: string) => sparse(answer(body)),
    ['{"a":1}', '{"a":[]}', '{"a":null}', '{}'],
  ],
  ['a text', (body: string) => wording(answer(body)), ['"톨바네"', '톨바네']],
  ['yes or no', (body: string) => yesOrNo(answer(body)), ['false']],
  [
    'anything at all',
    (body: string) => notEmpty(answer(body)),
    ['{"a":1}', '{"a":[]}', '{"a":null}', '{}', '[]', '[{}]', '"톨바네"', '톨바네'],
  ],
  [
    'nothing but a word of success',
    (body: string) => accepted(answer(body)),
    ['{"a":1}', '{"a":[]}', '{"a":null}', '{}', '[]', '[{}]', '"톨바네"', '톨바네', 'false', 'null', ''],
  ],
])('where %s is awaited, everything else counts as no answer', async (_, ask, good) => {
  const records = ['{"a":1}', '{"a":[]}', '{"a":null}', '{}']
  const bodies = [...records, '[]', '[{}]', '"톨바네"', '톨바네', 'false', 'null', '', '\n<!doctype html>']
  // A body that doesn't fit throws an error without a status, which `orServerError` turns into its
  // word. Comparing with that word, not testing for truth, lets a body of `false` count as taken.
  const taken = await Promise.all(
    bodies.map(async body => (await reported(orServerError(ask(body)))) !== 'SERVER_ERROR'),
  )
  expect(bodies.filter((_, place) => taken[place])).toEqual(good)
  expect(await reported(ask('<!doctype html>'), '기본 문구')).toBeNull()
  expect(shownText()).toBe('기본 문구')
})

test('an answer for somebody else is none, and nobody hears of it', async () => {
  let member = 'first'
  askForMember(() => member)
  const others = () => {
    const calls = [
      reported(forMember(sparse(client.get('anything')))),
      reported(sparse(forMember(client.get('fail/400')))),
    ]
    const commands = [
      reportedCommand(forMember(client.post('anything'))),
      quietCommand(forMember(client.post('1'))),
    ]
    return Promise.all([
      ...calls,
      ...commands,
      reported(orServerError(forMember(sparse(client.get('fail/500'))))),
    ])
  }
  // Not awaited yet: the wrappers note the member while they are being called, here "first". The
  // switch on the next line therefore comes before any answer.
  const answers = others()
  member = 'second'
  // In the last call `Unwanted` replaces the 500, and `isUnanswered` excludes it, so the result is
  // null instead of "SERVER_ERROR".
  expect(await answers).toEqual([null, null, false, false, null])
  expect(shownText()).toBeUndefined()
  // Now the member stays "second" throughout, so the same calls give their usual results. The 400
  // shows a toast this time, which is why the check for none comes before.
  expect(await others()).toEqual([{ name: '톨바네' }, null, true, true, 'SERVER_ERROR'])
})

const hardText = '한글 /?&+=%#"'

// The server decodes once and still sees `%2E%2E`, so the percent signs were escaped too. A plain
// `%2E%2E` counts as `..` when an address is resolved.
test('values arrive unchanged in paths and queries', async () => {
  const query = getUrlQueryString({ code: hardText, none: undefined })
  const { unread } = await client.get(`${path`/votes/${hardText}/comments`}${query}`)
  expect(unread).toEqual({ voteId: hardText, query: { code: hardText } })
  // An address would climb over these instead of asking for them.
  expect((await client.get(path`votes/${'..'}/comments`)).unread).toMatchObject({ voteId: '%2E%2E' })
})

// Undefined is left out, but null is written as the word "null". A list becomes one value joined
// by commas, not a repeated name.
test.each([
  [undefined, ''],
  [{}, ''],
  [{ pulledupAt: undefined }, ''],
  [{ ongoing: true, ids: ['a', 'b'], none: null, count: 3 }, '?ongoing=true&ids=a%2Cb&none=null&count=3'],
])('the query of %j is "%s"', (query, text) => {
  expect(getUrlQueryString(query)).toBe(text)
})

test('an exchange that the server refuses within a success is no purchase', async () => {
  const request = { productId: '1', address: '', addressDetail: '', zoneCode: '' }
  expect(await axiosCreateExchange(request)).toBeNull()
  expect(shownText()).toBe('품절된 상품이에요')
})

test('nobody goes on to the gateway with an order that has no sum', async () => {
  const order = { amount: 1_100, creditAmount: 0, researchBillId: 'bill', researchId: 'running' }
  expect(await axiosCreateResearchOrder(order, async () => null)).toBeNull()
})

const gone = { newResearchParticipations: [] }

// The title is what the server sends back as its reply, and the id decides whether the project can
// still be found. The same `{}` thus means a vanished project in one row and a submission to keep
// in the next. A web page proves nothing, even for a deleted project.
test.each([
  ['{"updatedResearch":null}', 'running', gone],
  ['{}', 'deleted', gone],
  // Kept on the device, and sent again.
  ['{}', 'running', 'SERVER_ERROR'],
  ['<html></html>', 'deleted', 'SERVER_ERROR'],
])('a form is answered by %s, and its project is %s', async (title, researchId, outcome) => {
  const submission = { researchId, title, credit: 100, consumedTime: 60_000 }
  expect(await axiosParticipateResearch(submission)).toEqual(outcome)
  expect(shownText()).toBeUndefined()
})

/*
 * Puts the routes under three kinds of strain: lists read page by page to their end, a list among
 * 10,000 votes, and requests with wrong bodies or addresses. Every test starts its own platform,
 * so what one changes doesn't reach the next. The route tests take their requests from
 * `app.routes`, which means a newly added route is covered without being named here.
 */
import { expect, test } from 'vitest'
import { BlankVote } from '@/Model/vote'
import { callPlatform } from './http/caller'

type Row = Record<string, string>

// Each row holds a name, a path, the query parameter of the cursor, the field of the last row that
// fills it and, where the reply wraps its rows, the property that holds them.
test.each<[string, string, string, string, string?]>([
  ['votes', '/v1/votes', 'voteId', '_id'],
  ['votes of one category', '/v1/votes?category=FOOD', 'voteId', '_id'],
  ['hot votes', '/votes/hot', 'beenHotAt', 'beenHotAt', 'hotVotes'],
  ['comments', '/v1/votes/vote-one-thing/comments', 'commentId', '_id', 'comments'],
  ['finished projects', '/researches/finished', 'pulledupAt', 'pulledupAt'],
  ['projects of one type', '/researches?type=SURVEY', 'pulledupAt', 'pulledupAt'],
  ['a shared account', '/partners/creditHistories?partnerId=partner-lab', 'creditHistoryId', '_id'],
])('%s can be read to their end, none of them twice', async (_, path, query, field, list) => {
  const { call } = callPlatform()
  const read: string[] = []
  let cursor = ''
  for (;;) {
    // The first round has an empty cursor and adds nothing. Later ones join with `&` if the path
    // already has a query, as `?type=SURVEY` does, and with `?` otherwise.
    const { reply } = await call(`GET ${path}${cursor && (path.includes('?') ? '&' : '?')}${cursor}`, {
      as: 'member',
    })
    const rows: Row[] = list ? reply[list] : reply
    if (rows.length === 0) break
    read.push(...rows.map(({ _id }) => _id))
    cursor = `${query}=${encodeURIComponent(rows[rows.length - 1][field])}`
  }
  // Without a minimum, a list that came back empty at once would pass the check for duplicates.
  expect(read.length).toBeGreaterThan(7)
  expect(new Set(read).size).toBe(read.length)
})

test('among 10,000 votes a list looks at few more than it shows', async () => {
  const { call, world } = callPlatform()
  let looks = 0
  for (let minute = 0; minute < 10_000; minute += 1) {
    const time = new Date(Date.now() - minute * 60_000).toISOString()
    // Counts every read of a getter below, so `looks` measures how many votes a route inspects,
    // whatever the machine's speed.
    const seen = <Value>(value: Value) => {
      looks += 1
      return value
    }
    world.addVote({
      ...BlankVote,
      _id: `vote-${minute}`,
      category: 'FOOD',
      get createdAt() {
        return seen(time)
      },
      get pulledupAt() {
        return seen(time)
      },
      get hidden() {
        return seen(false)
      },
    })
  }
  // A cursor halfway down: a search from the top would have to pass about 5,000 votes first.
  const middle = 'voteId=vote-5000'
  const paths = ['/v1/bootstrap', `/v1/votes?${middle}`, `/v1/votes?category=FOOD&${middle}`, '/votes/hot']
  for (const path of paths) {
    // Adding the votes and earlier paths may have read the getters too; only this call should
    // count.
    looks = 0
    expect((await call(`GET ${path}`)).status).toBe(200)
    expect(looks, path).toBeLessThan(400)
  }
})

/** Names that exist with everything else wrong: too long, below 0, of the wrong type, somebody else's. */
const halfRight = {
  researchId: 'project-fridge',
  researchBillId: 'author-unpaid-bill',
  voteId: 'vote-last-dumpling',
  commentId: 'vote-last-dumpling-comment-1',
  targetCommentId: 'vote-last-dumpling-comment-1',
  partnerId: 'partner-startup',
  productId: 'product-movie',
  selectedOptionIndexes: [-1],
  content: 'a'.repeat(20_000),
  reason: 5,
  credit: -5,
  amount: -5,
  creditAmount: -5,
  goalParticipants: 1e99,
  deadline: 'soon',
  dailyContentSetting: { contents: ['EVERYTHING'] },
  dailyEmotionId: 'emotion-1',
  mainEmotion: {},
}
const wrongType = Object.fromEntries(Object.keys(halfRight).map(field => [field, { $gt: '' }]))

test('wrong bodies crash no route, and what is refused changes nothing', async () => {
  const { app, call, world } = callPlatform()
  // Serialised, so that two moments can be compared as texts. Members go in without their
  // organisations, whose credit histories are compared separately.
  const state = () =>
    JSON.stringify([
      [...world.members.values()].map(member => ({ ...member, organisations: [] })),
      [...world.votes.values(), ...world.researches.values(), ...world.bills.values()],
      [...world.organisations.values()].map(({ creditHistories }) => creditHistories),
    ])
  const requests = app.routes
    .filter(({ method, path }) => /POST|PATCH|DELETE/.test(method) && !path.startsWith('/operator'))
    .map(({ method, path }) => `${method} ${path.replace(/:\w+/g, 'vote-last-dumpling')}`)
  expect(requests.length).toBeGreaterThan(100)

  let before = state()
  // The set drops repeats, since several handlers can be registered for one method and path.
  for (const request of new Set(requests)) {
    for (const body of [undefined, wrongType, halfRight]) {
      const { status, reply } = await call(request, { as: 'classmate', body })
      const after = state()
      expect(status, `${request} ${JSON.stringify(body)?.slice(0, 40)}`).toBeLessThan(500)
      if (status >= 400) {
        expect(reply.customMessage, request).toMatch(/[가-힣]/)
        expect(after === before, `${request} changed something`).toBe(true)
      }
      // An accepted request may change things, so its result becomes the state that the next
      // refusal must leave alone.
      before = after
    }
  }
}, 60_000)

test('no address crashes the platform, however it is written', async () => {
  const { app } = callPlatform()
  const paths = app.routes.filter(({ method }) => method === 'GET').map(({ path }) => path)
  const query = new URLSearchParams(Object.entries(halfRight).map(([field, value]) => [field, `${value}`]))
  for (const path of new Set(paths)) {
    // The last escape is cut short, so decoding it as a URI component throws.
    const address = path.replace(/:\w+|\*/g, '%E0%A4%A')
    expect((await app.request(`${address}?${query}`)).status, address).toBeLessThan(500)
  }
})

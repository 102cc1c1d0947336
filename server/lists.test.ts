import { expect, test } from 'vitest'
import { callPlatform } from './caller'

type Row = Record<string, string>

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
    const { reply } = await call(`GET ${path}${cursor && (path.includes('?') ? '&' : '?')}${cursor}`, {
      as: 'member',
    })
    const rows: Row[] = list ? reply[list] : reply
    if (rows.length === 0) break
    read.push(...rows.map(({ _id }) => _id))
    cursor = `${query}=${encodeURIComponent(rows[rows.length - 1][field])}`
  }
  expect(read.length).toBeGreaterThan(7)
  expect(new Set(read).size).toBe(read.length)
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
  for (const request of new Set(requests)) {
    for (const body of [undefined, wrongType, halfRight]) {
      const { status, reply } = await call(request, { as: 'classmate', body })
      const after = state()
      expect(status, `${request} ${JSON.stringify(body)?.slice(0, 40)}`).toBeLessThan(500)
      if (status >= 400) {
        expect(reply.customMessage, request).toMatch(/[가-힣]/)
        expect(after === before, `${request} changed something`).toBe(true)
      }
      before = after
    }
  }
})

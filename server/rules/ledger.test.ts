/*
 * Checks that credits add up: each balance must follow from the entries of its history, whatever
 * is called at once. The first test mixes transfers, purchases, earnings and calls bound to fail,
 * then recounts each ledger from its oldest entry. The other two spend a balance down to 0 and
 * page through a history to its end.
 */
import { expect, test } from 'vitest'
import { callPlatform } from '../http/caller'

test('200 mixed calls at once leave every balance equal to the sum of its ledger, and lose no credit', async () => {
  const { call, world, member } = callPlatform()
  const everybody = [...world.members.values()]
  const shared = world.organisations.get('partner-lab')?.partner
  const booked = () => everybody.flatMap(({ activities }) => activities.creditHistories)
  /** Gifts and shared accounts only move credits; everything else comes from the platform or goes to it. */
  const onlyMoved = () => {
    // Transfers between members and with the shared account are left out, since both sides of them
    // are within the sum below.
    const outside = booked().filter(({ type }) => type !== 'ETC' && !type.startsWith('PARTNER_CREDIT'))
    const balance = everybody.reduce((sum, { user }) => sum + user.credit, shared?.credit ?? 0)
    // Takes back what came in and adds what went out, so the result must stay the same. A fortune,
    // for example, raises the balances by 10 and is subtracted again as an income of 10.
    return outside.reduce((sum, { isIncome, scale }) => sum - (isIncome ? scale : -scale), balance)
  }
  const before = onlyMoved()

  const as = 'member'
  const partnerId = 'partner-lab'
  const researchId = 'author-unpaid'
  // Id and amount come from the newest bill itself, so that the payment fits it. If there were no
  // bill, the test would stop here with an error.
  const [{ _id: researchBillId, creditPaymentAmount: credit, reason }] = world.bills.get(researchId) ?? []
  const calls: [string, string, object][] = [
    ['POST /users/send-credit', as, { recieverId: 'neighbour-1', amount: 170 }],
    ['POST /users/send-credit', 'neighbour-1', { recieverId: member(as).user._id, amount: 70 }],
    ['POST /users/send-credit', as, { recieverId: 'neighbour-1', amount: 1_000_000 }],
    ['PATCH /partners/deposit-credit', as, { partnerId, credit: 90 }],
    ['PATCH /partners/withdraw-credit', 'neighbour-2', { partnerId, credit: 400 }],
    ['POST /payments/exchange', as, { productId: 'product-coffee' }],
    ['POST /commerce/orders', as, { orderNo: 'made-by-the-page', productId: 'product-icecream' }],
    ['PATCH /researches/credit-pay', 'author', { researchId, researchBillId, credit }],
    ['POST /users/coupon', as, { couponCode: 'TOLVANECOFFEE100' }],
    ['POST /operation/daily-fortunes', as, { birthYear: 1996 }],
    ['POST /votes/participate', as, { voteId: 'vote-last-dumpling', selectedOptionIndexes: [0] }],
    ['POST /v1/researches/participate', as, { researchId: 'project-fridge', consumedTime: 60_000 }],
  ]
  const replies = await Promise.all(
    Array.from({ length: 200 }, (_, index) => {
      // Twelve calls taken in turn: 200 makes 16 rounds and 8 more, so the first eight are sent 17
      // times and the rest 16 times.
      const [request, caller, body] = calls[index % calls.length]
      return call(request, { as: caller, body })
    }),
  )

  const statuses = new Set(replies.map(({ status }) => status))
  // Refusals have to occur, and nothing else may: a 500 from any call fails the test here.
  expect([...statuses].sort()).toEqual([200, 400])
  expect(onlyMoved()).toBe(before)
  expect(shared?.credit).toBe(world.organisations.get(partnerId)?.creditHistories[0].balance)
  // Each of these was asked for 16 or 17 times, but may be booked only once. Inside the filter,
  // `reason` is that of the entry and not the bill's.
  for (const once of ['쿠폰 등록', '우리 집 냉장고, 얼마나 비우고 사세요?', '싱글 아이스크림', reason]) {
    expect(booked().filter(({ reason }) => reason === once)).toHaveLength(1)
  }
  for (const { user, activities } of everybody) {
    const { creditHistories } = activities
    let balance = 0
    // Histories are newest first, and `reverse` works in place, so a copy is turned round.
    // Starting from 0 means that the entries must explain the whole balance, also what a member
    // had before the calls.
    for (const entry of [...creditHistories].reverse()) {
      balance += entry.isIncome ? entry.scale : -entry.scale
      expect(entry.balance).toBe(balance)
      expect(balance).toBeGreaterThanOrEqual(0)
    }
    expect(user.credit).toBe(balance)
    // The history is paged by time: two entries of one moment would hide one another.
    expect(new Set(creditHistories.map(({ createdAt }) => createdAt)).size).toBe(creditHistories.length)
  }
})

test('a member can spend the last credit, and not one more', async () => {
  const { call, member } = callPlatform()
  const { user } = member('member')
  const send = (amount: number) =>
    call('POST /users/send-credit', { as: 'member', body: { recieverId: 'neighbour-1', amount } })
  expect((await send(user.credit + 1)).status).toBe(400)
  // Sends the balance as it stands after the refusal, so the refused call must not have taken
  // anything.
  expect((await send(user.credit)).status).toBe(200)
  expect(user.credit).toBe(0)
})

test('the credit history can be read to its end; its first page holds a month with its whole grid', async () => {
  const { call, member } = callPlatform()
  const read: string[] = []
  let cursor = ''
  for (;;) {
    const { reply } = await call(`GET /users/credit-histories${cursor}`, { as: 'member' })
    // True for the first page only, as nothing has been read yet.
    if (read.length === 0) {
      const days = (Date.now() - Date.parse(reply.creditHistories.at(-1).createdAt)) / (24 * 3_600_000)
      expect(days).toBeGreaterThanOrEqual(37)
    }
    if (reply.creditHistories.length === 0) break
    read.push(...reply.creditHistories.map(({ _id }: { _id: string }) => _id))
    // The oldest entry of this page is where the next one goes on. The time is encoded because it
    // stands in a query.
    cursor = `?createdAt=${encodeURIComponent(reply.creditHistories.at(-1).createdAt)}`
  }
  // Compares ids in order, so an entry skipped or repeated between two pages would show.
  expect(read).toEqual(member('member').activities.creditHistories.map(({ _id }) => _id))
})

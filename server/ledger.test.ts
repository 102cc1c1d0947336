/*
 * Checks the credit ledger from outside, through calls to a platform of its own per test, and then
 * compares the replies with the state in `world`. The first test mixes transfers, coupons and
 * impossible amounts; the second follows the history's `createdAt` cursor until a page comes back
 * empty.
 */
import { expect, test } from 'vitest'
import { callPlatform } from './caller'

test('200 mixed calls at once leave every balance equal to the sum of its ledger, and lose no credit', async () => {
  const { call, world, member } = callPlatform()
  const [sender, colleague] = [member('member'), member('neighbour-1')]
  const everybody = [...world.members.values()]
  const total = () => everybody.reduce((sum, { user }) => sum + user.credit, 0)
  const before = total()

  // Each branch gets 50 of the 200 calls. The gifts run from 100 to 296, the last branch asks for
  // more than the sender can have.
  const replies = await Promise.all(
    Array.from({ length: 200 }, (_, index) => {
      const gift = { recieverId: colleague.user._id, amount: 100 + index }
      const answer = { recieverId: sender.user._id, amount: 70 }
      if (index % 4 === 0) return call('POST /users/send-credit', { as: 'member', body: gift })
      if (index % 4 === 1) return call('POST /users/send-credit', { as: 'neighbour-1', body: answer })
      if (index % 4 === 2) {
        return call('POST /users/coupon', { as: 'member', body: { couponCode: 'TOLVANECOFFEE100' } })
      }
      return call('POST /users/send-credit', { as: 'member', body: { ...gift, amount: 1_000_000 } })
    }),
  )

  const statuses = new Set(replies.map(({ status }) => status))
  expect([...statuses].sort()).toEqual([200, 400])
  // Transfers only move credit between members, so the whole sum grows by one coupon of 100,
  // though 50 calls tried to redeem it.
  expect(total()).toBe(before + 100)
  for (const { user, activities } of everybody) {
    const { creditHistories } = activities
    let balance = 0
    // Histories are kept newest first; reversed, they replay from 0, and each entry must state the
    // balance right after it.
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

test('the credit history can be read to its end, page by page', async () => {
  const { call, member } = callPlatform()
  const read: string[] = []
  let cursor = ''
  for (;;) {
    const { reply } = await call(`GET /users/credit-histories${cursor}`, { as: 'member' })
    if (reply.creditHistories.length === 0) break
    read.push(...reply.creditHistories.map(({ _id }: { _id: string }) => _id))
    // The last entry's time leads to the next page.
    cursor = `?createdAt=${encodeURIComponent(reply.creditHistories.at(-1).createdAt)}`
  }
  expect(read).toEqual(member('member').activities.creditHistories.map(({ _id }) => _id))
})

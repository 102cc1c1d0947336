/*
 * Checks that credit a member gives away moves only once, even when answers are lost, late or
 * refused. `give` yields true for a plain answer, an object with the movement's `scale` when the
 * gift was found in the history, and null when it failed or its outcome stayed unknown. The tests
 * steer the platform's answers path by path and then compare the giver's balance, which starts at
 * 300.
 */
import { expect, onTestFinished, test, vi } from 'vitest'
import { client } from '@/Api/client'
import { axiosSendCreditToUnivStudent } from '@/Api/users'
import { useToastStore } from '@/Helper/toast'
import { shownText, startPlatform } from '@/Store/testPlatform'
import { createCreditMovement, lookingAfterwards } from './creditMovement'

const platform = startPlatform()
const history = 'GET users/credit-histories'
const gift = 'POST users/send-credit-univ'

const startGiving = async () => {
  await platform.logIn('student')
  // This is the platform's own record, so `giver.credit` tells what really moved, not what the app
  // believes.
  const { user: giver } = platform.member('student')
  const spend = createCreditMovement({ isIncome: false })
  const receiverId = platform.member('classmate').user._id
  const give = (amount: number) =>
    spend(amount, find => axiosSendCreditToUnivStudent({ amount, receiverId }, find))
  return { giver, give }
}

test('credit whose answer was lost is found in the history, and an equal amount after it is one of its own', async () => {
  const { giver, give } = await startGiving()
  expect(await give(50)).toBe(true)
  platform.loseAnswer(gift)
  // The platform took this gift although its answer was lost: 300 - 50 - 50 leaves the 200 found
  // here.
  expect(await give(50)).toMatchObject({ scale: 50, balance: 200 })
  expect(await give(50)).toBe(true)
  expect(giver.credit).toBe(150)
})

/** From the first answer on the platform answers nothing, for one time or for good. */
const cutOff = async (
  giving: Promise<unknown>,
  before: ReturnType<typeof platform.slowDown>,
  looks: number,
) => {
  // The history is asked before the gift is sent. Waiting for that request lets it keep its
  // answer, while the gift's answer and the next `looks` history calls are lost.
  await before.asked
  platform.loseAnswer(gift)
  platform.operate('fail-calls', { kind: 'ERROR', calls: looks, path: 'users/credit-histories' })
  before.deliver()
  return giving
}

const hurry = (changes: Partial<typeof lookingAfterwards>) => {
  // A copy, because the shared object itself is changed below. A second call in one test copies
  // the first call's values, so the undoing has to run last first to end at the usual ones.
  const usual = { ...lookingAfterwards }
  Object.assign(lookingAfterwards, changes)
  onTestFinished(() => {
    Object.assign(lookingAfterwards, usual)
  })
}

test('a connection that comes back within seconds tells what became of the credit', async () => {
  const { giver, give } = await startGiving()
  hurry({ pause: 20 })
  const before = platform.slowDown(history)
  expect(await cutOff(give(50), before, 2)).toMatchObject({ scale: 50 })
  expect([giver.credit, shownText()]).toEqual([250, undefined])
})

test('credit that a slow platform takes after the app gave up waiting is found, and never told as failed', async () => {
  const { giver, give } = await startGiving()
  const { timeout } = client.defaults
  onTestFinished(() => {
    client.defaults.timeout = timeout
  })
  /** The app has given up waiting, and has looked in vain. */
  const giveInVain = async () => {
    platform.operate('fail-calls', { kind: 'SILENCE', calls: 1, path: 'send-credit-univ' })
    const before = platform.slowDown(history)
    const giving = give(50)
    await before.asked
    // Lowered only once the first history request is out, so that the short wait applies to the
    // gift and the looks after it.
    client.defaults.timeout = 200
    before.deliver()
    const looks = platform.countRequests(history)
    // More than one further request means that at least one look after the gift has already ended
    // without finding it.
    await vi.waitFor(() => expect(platform.countRequests(history)).toBeGreaterThan(looks + 1), 10_000)
    client.defaults.timeout = timeout
    // Wrapped in an object, because an async function that returned the bare promise would make
    // its caller wait for the gift's outcome.
    return { giving }
  }

  hurry({ pause: 50, total: 1_500 })
  expect(await (await giveInVain()).giving).toBeNull()
  expect(useToastStore.getState().toast).toMatchObject({
    text1: expect.stringMatching(/^처리 결과를 확인하지 못했습니다/),
    visibilityTime: 5_000,
  })

  hurry({ total: 20_000 })
  const { giving } = await giveInVain()
  // Plays the platform taking the silent gift late. It bypasses `give`, so the search that is
  // still running has to find it; `total` was raised to leave time for that.
  await client.post('users/send-credit-univ', {
    amount: 50,
    receiverId: platform.member('classmate').user._id,
  })
  expect(await giving).toMatchObject({ scale: 50 })
  expect([giver.credit, shownText()]).toEqual([250, undefined])
})

test.each([
  ['a spending', {}],
  ['one with a minus', { scale: -50 }],
  ['one without a direction', { isIncome: undefined }],
])('credit that may have gone is found at the next press, whatever is typed: %s', async (_, given) => {
  const { giver, give } = await startGiving()
  hurry({ pause: 20, total: 100 })
  const before = platform.slowDown(history)
  // 100 failing calls are far more than fit into 100 ms with pauses of 20, so the search ends
  // without an answer.
  expect(await cutOff(give(50), before, 100)).toBeNull()
  expect(shownText()).toMatch(/^처리 결과를 확인하지 못했습니다/)
  Object.assign(platform.member('student').activities.creditHistories[0], given)
  platform.operate('end-failures')

  // The press for 30 reports the earlier 50 and sends nothing, hence 250; only the next press
  // moves the 30, down to 220.
  expect(await give(30)).toMatchObject({ scale: 50 })
  expect(giver.credit).toBe(250)
  expect(await give(30)).toBe(true)
  expect(giver.credit).toBe(220)
})

test('credit that never went can be sent again, and a refusal is an answer', async () => {
  const { giver, give } = await startGiving()
  platform.operate('fail-calls', { kind: 'ERROR', calls: 1, path: 'send-credit-univ' })
  expect(await give(50)).toBeNull()
  expect(giver.credit).toBe(300)
  expect(await give(50)).toBe(true)
  expect(giver.credit).toBe(250)

  const looks = platform.countRequests(history)
  expect(await give(999)).toBeNull()
  // The one request is the look before sending. A refusal settles the matter, so no search follows
  // it.
  expect(platform.countRequests(history)).toBe(looks + 1)

  // Without the history nobody could tell afterwards.
  platform.loseAnswer(history)
  expect(await give(50)).toBeNull()
  expect(giver.credit).toBe(250)
})

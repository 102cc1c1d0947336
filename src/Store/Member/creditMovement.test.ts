import { expect, test } from 'vitest'
import { axiosSendCreditToUnivStudent } from '@/Api/users'
import { shownText, startPlatform } from '@/Store/testPlatform'
import { createCreditMovement } from './creditMovement'

const platform = startPlatform()
const history = 'GET users/credit-histories'
const gift = 'POST users/send-credit-univ'

const startGiving = async () => {
  await platform.logIn('student')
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
  expect(await give(50)).toMatchObject({ found: { scale: 50, balance: 200 } })
  expect(await give(50)).toBe(true)
  expect(giver.credit).toBe(150)
})

test('while nobody knows whether credit has gone, the next press finds it, whatever amount was typed meanwhile', async () => {
  const { giver, give } = await startGiving()
  const before = platform.slowDown(history)
  const giving = give(50)
  await before.asked
  platform.loseAnswer(gift)
  platform.loseAnswer(history)
  before.deliver()
  expect(await giving).toBeNull()
  expect(shownText()).toBe('크레딧 선물하기에 실패했습니다')

  expect(await give(30)).toMatchObject({ found: { scale: 50 } })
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
  expect(platform.countRequests(history)).toBe(looks + 1)

  // Without the history nobody could tell afterwards.
  platform.loseAnswer(history)
  expect(await give(50)).toBeNull()
  expect(giver.credit).toBe(250)
})

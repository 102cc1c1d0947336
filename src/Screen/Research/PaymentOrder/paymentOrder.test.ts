/*
 * Checks that a credit payment with a lost answer is neither charged twice nor reported wrongly.
 * The order's store runs without its screen against a simulated platform, and a spy stands in for
 * navigation. Each test opens a payable order, cuts off the answer, then compares messages, opened
 * screens and the platform's own records.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { client } from '@/Api/client'
import { appNavigation } from '@/Navigation/navigation'
import { shownText, startPlatform } from '@/Store/testPlatform'
import { createPaymentOrder } from './paymentOrder'

const platform = startPlatform()
const PAY = 'PATCH researches/credit-pay'

beforeEach(async () => {
  await platform.logIn('author')
})

/** The order of a project that waits for its payment, ready to be paid with credits alone. */
const openOrder = async () => {
  const research = platform.world.researches.get('author-unpaid')
  if (!research) throw new Error('The sample project is gone')
  const opened = vi.fn()
  // One spy serves both calls, since finish picks navigate or replace by the route beneath.
  const order = createPaymentOrder({
    research: structuredClone(research),
    navigation: { ...appNavigation, navigate: opened, replace: opened },
    isStillOnTop: () => true,
  })
  // The bill must arrive first, because its limit is the amount typed below.
  await order.getState().comeIntoView()
  order.setState({ agreeServiceUse: true, agreeOrderCondition: true })
  order.getState().setCreditAmount(`${order.getState().bill.creditPaymentAmount}`)
  return {
    press: order.getState().onPressBottomButton,
    opened,
    price: order.getState().bill.creditPaymentAmount,
  }
}

/** The platform takes the money, but nobody hears of it in time. */
const loseAnswer = async (press: () => Promise<unknown>) => {
  const answer = platform.slowDown(PAY)
  // Must be set before the press, as the request takes its timeout when it starts. It is restored
  // once the request is out, so the lookup that follows has time to answer.
  client.defaults.timeout = 400
  const pressed = press()
  await answer.asked
  client.defaults.timeout = 20_000
  await pressed
}

test('a payment whose answer got lost is told as made, and costs the author once', async () => {
  const { press, opened, price } = await openOrder()
  const balance = platform.member('author').user.credit
  // Two presses at once must still lead to one charge and one opened screen.
  await loseAnswer(() => Promise.all([press(), press()]))
  expect(opened).toHaveBeenCalledExactlyOnceWith(
    'PaymentSucceedScreen',
    expect.objectContaining({ pay_method: 'credit', price: 0 }),
  )
  expect(shownText()).toBe('결제에 성공하였습니다.')
  expect(platform.member('author').user.credit).toBe(balance - price)
})

test('while nobody can tell whether it was made, it is neither told as failed nor made again', async () => {
  const { press, opened } = await openOrder()
  // Fails just the first lookup, so after the lost answer the outcome stays unknown.
  platform.operate('fail-calls', { kind: 'ERROR', calls: 1, path: 'v1/researches/bill' })
  await loseAnswer(press)
  expect(shownText()).toContain('아직 확인되지 않았습니다')
  expect(opened).not.toHaveBeenCalled()
  // Something was sent already, so this press looks for the paid bill first, finds it and finishes
  // without a second payment request.
  await press()
  expect(opened).toHaveBeenCalledOnce()
  expect(platform.countRequests(PAY)).toBe(1)
})

import { expect, test } from 'vitest'
import type { Research } from '@/Model/research'
import { callPlatform } from './caller'

const registration = {
  title: '산책하기 좋은 시간은?',
  content: '하루 중 언제 걷는지 알려 주세요.',
  type: 'SURVEY',
  originalLink: 'https://form.example/walk',
  uploadMethod: 'PAYMENT',
  goalParticipants: 2,
  estimatedTime: 3,
  deadline: new Date(Date.now() + 6 * 24 * 3_600_000).toISOString(),
}

type Platform = ReturnType<typeof callPlatform>

const register = async ({ call }: Platform, more = {}) =>
  (await call('POST /v2/researches', { as: 'author', body: { ...registration, ...more } })).reply
    .newResearch as Research

const openTitles = async ({ call }: Platform) =>
  (await call('GET /researches?ongoing=true')).reply.map(({ title }: Research) => title)

/** Pays as the gateway's page does, after the app has ordered. */
const pay = async (platform: Platform, researchId: string, creditAmount = 0) => {
  const { call, world } = platform
  const { bill } = (
    await call(`GET /v1/researches/bill?researchId=${researchId}&paid=false`, { as: 'author' })
  ).reply
  const withoutVAT = bill.finalPriceWithoutVAT - creditAmount
  const body = {
    researchId,
    researchBillId: bill._id,
    creditAmount,
    amount: withoutVAT + Math.floor(withoutVAT / 10),
  }
  const cheaper = await call('POST /payments/order', { as: 'author', body: { ...body, amount: 100 } })
  expect(cheaper.status).toBe(400)
  const { newOrder } = (await call('POST /payments/order', { as: 'author', body })).reply
  const payment = {
    imp_uid: 'imp_1',
    merchant_uid: newOrder._id,
    amount: newOrder.amount,
    status: 'paid' as const,
  }
  world.outside.payments.set(payment.imp_uid, payment)
  world.outside.onPayment(payment)
  return (await call('GET /iamport/payments?imp_uid=imp_1', { as: 'author' })).reply
}

test('a project recruits once it is inspected and paid, rewards its participants, and fills up', async () => {
  const platform = callPlatform()
  const { call, member } = platform
  const { _id: researchId } = await register(platform)
  const participate = (as: string, more = {}) =>
    call('POST /v1/researches/participate', { as, body: { researchId, consumedTime: 60_000, ...more } })

  expect((await participate('student')).status).toBe(400)
  await call('POST /operator/confirm-research', { body: { researchId } })
  expect(await openTitles(platform)).not.toContain(registration.title)
  const credit = member('author').user.credit
  expect(await pay(platform, researchId, 500)).toMatchObject({ status: 'paid' })
  expect((await openTitles(platform))[0]).toBe(registration.title)
  expect(member('author').user.credit).toBe(credit - 500)

  const before = member('student').user.credit
  const { reply } = await participate('student')
  expect(reply.updatedResearch.participantsNum).toBe(1)
  expect(reply.newResearchParticipations).toHaveLength(1)
  expect(member('student').user.credit).toBe(before + 300)
  const statuses = [await participate('student'), await participate('classmate'), await participate('member')]
  expect(statuses.map(({ status }) => status)).toEqual([400, 200, 400])

  // More participants are bought, and the project is open again.
  const extension = { researchId, uploadMethod: 'PAYMENT', credit: 300, goalParticipants: 10, create: true }
  const body = { ...extension, deadline: registration.deadline }
  await call('POST /researches/extending-bill', { as: 'author', body })
  await pay(platform, researchId)
  expect((await participate('member')).reply.updatedResearch.goalParticipants).toBe(12)

  await call('PATCH /researches/close', { as: 'author', body: { researchId } })
  expect(await openTitles(platform)).not.toContain(registration.title)
  expect((await call('GET /researches/finished')).reply[0]._id).toBe(researchId)
  expect((await call(`DELETE /researches/${researchId}`, { as: 'author' })).status).toBe(400)
})

test('a project without rewards costs credits and opens at once', async () => {
  const platform = callPlatform()
  const credit = platform.member('author').user.credit
  const research = await register(platform, { uploadMethod: 'ZERO_REWARD', goalParticipants: 0 })
  expect(research).toMatchObject({ confirmed: true, paid: true, credit: 0 })
  expect(research).not.toHaveProperty('goalParticipants')
  expect((await openTitles(platform))[0]).toBe(registration.title)
  expect(platform.member('author').user.credit).toBe(credit - 100)
})

test('who was too quick isn’t paid, and who was caught by a deletion is', async () => {
  const { call, member, world } = callPlatform()
  const participate = (researchId: string, consumedTime: number) =>
    call('POST /v1/researches/participate', { as: 'author', body: { researchId, consumedTime } })
  const credit = member('author').user.credit

  expect((await participate('project-banking-app', 3_000)).status).toBe(200)
  expect(member('author').user.credit).toBe(credit)

  const gone = world.researches.get('project-fridge')
  if (gone) gone.deleted = true
  const { reply } = await participate('project-fridge', 60_000)
  expect(reply).not.toHaveProperty('updatedResearch')
  expect(member('author').user.credit).toBe(credit + 300)
  expect((await participate('project-fridge', 60_000)).status).toBe(400)
  expect((await call('GET /researches/project-fridge')).status).toBe(404)
})

test('the answers of a welcome project open what is screened on them', async () => {
  const { call } = callPlatform()
  const participate = (researchId: string) =>
    call('POST /v1/researches/participate', { as: 'newcomer', body: { researchId, consumedTime: 30_000 } })
  const [pets, toys] = ['65b000000000000000000005', 'project-cat-toys']
  const answer = (pet: string) => {
    const body = { researchId: pets, userId: 'member-newcomer', answers: [[pet], ['고양이']] }
    return call('POST /forms/welcome-5/answers', { body })
  }

  expect((await participate(toys)).status).toBe(400)
  await answer('아니요, 키우지 않아요')
  await answer('네, 키우고 있어요')
  await participate(pets)
  expect((await participate(toys)).status).toBe(200)
  const { advancedProperties } = (await call('GET /users/advanced-properties', { as: 'newcomer' })).reply
  expect(advancedProperties).toContainEqual(
    expect.objectContaining({ key: '반려동물 종류', values: ['고양이'] }),
  )
})

test('no bill leads around the inspection', async () => {
  const platform = callPlatform()
  const { call } = platform
  const as = 'author'
  const { _id: researchId } = await register(platform)
  const extension = { researchId, uploadMethod: 'PAYMENT', credit: 0, goalParticipants: 10, create: true }
  const extend = () =>
    call('POST /researches/extending-bill', {
      as,
      body: { ...extension, deadline: registration.deadline },
    })
  expect((await extend()).status).toBe(400)

  await call('POST /operator/confirm-research', { body: { researchId } })
  await pay(platform, researchId)
  const { _id: researchBillId, finalPrice: amount } = (await extend()).reply.bill
  // It goes back to the inspection, where its author may change everything.
  const change = { ...extension, uploadMethod: 'PAYMENT_PUBLISH', deadline: registration.deadline }
  await call('PATCH /v3/researches/extend-with-other-method', { as, body: change })
  const order = { researchId, researchBillId, amount, creditAmount: 0 }
  expect((await call('POST /payments/order', { as, body: order })).status).toBe(400)
})

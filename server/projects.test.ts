/*
 * Runs whole stories against the server's routes: a project is registered, inspected, paid for,
 * taken part in, extended and closed. Every test makes its own platform with `callPlatform` and
 * sends requests through `call`, where `as` names the member who asks; the operator's requests go
 * without it. `register` and `pay` bring a project to the state a test needs, in the order
 * register, confirm, pay. `world` and `member` show what is stored, and some tests change `world`
 * directly to reach a state quickly. Two tests also hand in a clock, to let days pass.
 */
import { expect, test } from 'vitest'
import { welcomeProjects } from '@/Model/constants/welcomeProjects'
import type { Research } from '@/Model/research'
import { callPlatform } from './http/caller'
import { pay as payAtGateway } from './rules/gateway'

/**
 * Complete enough to be accepted as it is; tests spread their changes over it. The goal of 2 is
 * small, so that two participants fill the project. The deadline lies six days after the moment
 * this module loads.
 */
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

/**
 * Derived from the caller, so the helpers below follow it when it changes.
 */
type Platform = ReturnType<typeof callPlatform>

/**
 * `more` is spread last and so wins over the defaults. The status isn't checked, so this is for
 * registrations that are expected to succeed; refusals are tested with `call` directly.
 */
const register = async ({ call }: Platform, more = {}) =>
  (await call('POST /v2/researches', { as: 'author', body: { ...registration, ...more } })).reply
    .newResearch as Research

/**
 * Keeps the order of the reply, since some tests look at the first title to see that a project has
 * come out on top.
 */
const openTitles = async ({ call }: Platform) =>
  (await call('GET /researches?ongoing=true')).reply.map(({ title }: Research) => title)

/** Pays as the gateway's page does, after the app has ordered. */
const pay = async (platform: Platform, researchId: string, creditAmount = 0) => {
  const { call, world } = platform
  // The bill is fetched anew on each call, so the same helper pays for a registration and, later,
  // for an extension.
  const { bill } = (
    await call(`GET /v1/researches/bill?researchId=${researchId}&paid=false`, { as: 'author' })
  ).reply
  // Credits come off before the tax, and a tenth is then added with its fraction dropped. A price
  // of 9,000 with 500 credits gives 8,500 + 850 = 9,350.
  const withoutVAT = bill.finalPriceWithoutVAT - creditAmount
  const body = {
    researchId,
    researchBillId: bill._id,
    creditAmount,
    amount: withoutVAT + Math.floor(withoutVAT / 10),
  }
  // An order that names another amount than the bill has to be refused. Standing here, this is
  // checked with every payment made through the helper, and it also shows that a refused order
  // doesn't block the right one.
  const cheaper = await call('POST /payments/order', { as: 'author', body: { ...body, amount: 100 } })
  expect(cheaper.status).toBe(400)
  const { newOrder } = (await call('POST /payments/order', { as: 'author', body })).reply
  // The gateway gets the id and amount of the order that the server made, not the sum worked out
  // above.
  const { imp_uid } = payAtGateway(world, {
    merchant_uid: newOrder._id,
    amount: newOrder.amount,
    status: 'paid',
  })
  // The id from the gateway is handed back to the server here; tests expect `status: 'paid'` in
  // the reply.
  return (await call(`GET /iamport/payments?imp_uid=${imp_uid}`, { as: 'author' })).reply
}

test('a project recruits once it is inspected and paid, rewards its participants, and fills up', async () => {
  const platform = callPlatform()
  const { call, member } = platform
  const { _id: researchId } = await register(platform)
  const participate = (as: string, more = {}) =>
    call('POST /v1/researches/participate', { as, body: { researchId, consumedTime: 60_000, ...more } })

  // Nobody can take part before the inspection.
  expect((await participate('student')).status).toBe(400)
  await call('POST /operator/confirm-research', { body: { researchId } })
  // Approval alone isn't enough: the project is listed only once it is paid as well.
  expect(await openTitles(platform)).not.toContain(registration.title)
  // A whole form that was opened before the inspection asks for another one, until the project is paid.
  const edit = (more = {}) =>
    call(`PATCH /v2/researches/${researchId}`, { as: 'author', body: { ...registration, ...more } })
  // Both rounds need an approved project to start from, so it is confirmed again at the end of
  // each. The last confirmation is also what allows the payment below.
  for (const body of [{}, { reupload: true }]) {
    expect((await edit(body)).reply.updatedResearch).toMatchObject({ confirmed: false, onInspection: true })
    await call('POST /operator/confirm-research', { body: { researchId } })
  }
  const credit = member('author').user.credit
  // Part of the price is paid with 500 credits, which must be gone from the author's account
  // afterwards.
  expect(await pay(platform, researchId, 500)).toMatchObject({ status: 'paid' })
  expect((await openTitles(platform))[0]).toBe(registration.title)
  expect(member('author').user.credit).toBe(credit - 500)
  // The same edit that was accepted before the payment is refused after it.
  expect((await edit()).status).toBe(400)

  const before = member('student').user.credit
  const { reply } = await participate('student')
  expect(reply.updatedResearch.participantsNum).toBe(1)
  expect(reply.newResearchParticipations).toHaveLength(1)
  expect(member('student').user.credit).toBe(before + 300)
  // The calls run one after the other. The student has already taken part, the classmate takes the
  // second and last place of the goal of 2, and the member finds the project full.
  const statuses = [await participate('student'), await participate('classmate'), await participate('member')]
  expect(statuses.map(({ status }) => status)).toEqual([400, 200, 400])

  // More participants are bought, and the project is open again.
  const extension = { researchId, uploadMethod: 'PAYMENT', credit: 300, goalParticipants: 10, create: true }
  // With an unchanged reward method the extension can be paid right away, with no confirmation in
  // between.
  const body = { ...extension, deadline: registration.deadline }
  await call('POST /researches/extending-bill', { as: 'author', body })
  await pay(platform, researchId)
  // The bought 10 are added to the first 2, so the member who was refused above now gets in.
  expect((await participate('member')).reply.updatedResearch.goalParticipants).toBe(12)

  await call('PATCH /researches/close', { as: 'author', body: { researchId } })
  expect(await openTitles(platform)).not.toContain(registration.title)
  expect((await call('GET /researches/finished')).reply[0]._id).toBe(researchId)
  // Even when it is closed, a project that people took part in can't be deleted by its author.
  expect((await call(`DELETE /researches/${researchId}`, { as: 'author' })).status).toBe(400)
})

test('a project without rewards costs credits and opens at once, for those who say that they meet its condition', async () => {
  const platform = callPlatform()
  const credit = platform.member('author').user.credit
  const condition = { useAdvancedTargeting: true, advancedTarget: '대학생' }
  // A goal of 0 stands for no goal here: the stored project has no `goalParticipants` at all.
  const research = await register(platform, {
    uploadMethod: 'ZERO_REWARD',
    goalParticipants: 0,
    ...condition,
  })
  // No operator and no payment are involved; the 100 credits checked below are the whole price.
  expect(research).toMatchObject({ confirmed: true, paid: true, credit: 0 })
  expect(research).not.toHaveProperty('goalParticipants')
  // The condition gets a key of its own. If it were one that a welcome project asks for, an answer
  // given there would also decide about this project.
  const [{ key }] = research.advancedConditions ?? []
  expect(welcomeProjects.flatMap(({ advancedPropertyKeys }) => advancedPropertyKeys)).not.toContain(key)
  expect((await openTitles(platform))[0]).toBe(registration.title)
  expect(platform.member('author').user.credit).toBe(credit - 100)

  // Saves the answer under the project's key first, because the participation is judged by what is
  // stored for the member.
  const participateAfter = async (answer: string) => {
    const as = 'student'
    const properties = [{ key, values: [answer] }]
    await platform.call('POST /users/advanced-properties', { as, body: { properties } })
    const body = { researchId: research._id, consumedTime: 60_000 }
    return (await platform.call('POST /v1/researches/participate', { as, body })).status
  }
  // The order matters: the refused answer comes first, which shows that it can be replaced and
  // that the failed attempt doesn't use up the student's one participation.
  expect([await participateAfter('아니요'), await participateAfter('네, 맞아요')]).toEqual([400, 200])
})

test('who was too quick isn’t paid, and who was caught by a deletion is', async () => {
  const { call, member, world } = callPlatform()
  const participate = (researchId: string, consumedTime: number) =>
    call('POST /v1/researches/participate', { as: 'author', body: { researchId, consumedTime } })
  const credit = member('author').user.credit

  // Three seconds are accepted as a participation, so the status is 200, but the credit stays as
  // it was.
  expect((await participate('project-banking-app', 3_000)).status).toBe(200)
  expect(member('author').user.credit).toBe(credit)

  // The flag is set directly, as if the project had been deleted while someone was still filling
  // in the form.
  const gone = world.researches.get('project-fridge')
  if (gone) gone.deleted = true
  const { reply } = await participate('project-fridge', 60_000)
  // The reward of 300 still arrives, though the reply carries no project any more. A second try is
  // refused, so the exception can't be used twice, and the project itself is no longer found.
  expect(reply).not.toHaveProperty('updatedResearch')
  expect(member('author').user.credit).toBe(credit + 300)
  expect((await participate('project-fridge', 60_000)).status).toBe(400)
  expect((await call('GET /researches/project-fridge')).status).toBe(404)
})

test('the answers of a welcome project open what is screened on them', async () => {
  const { call } = callPlatform()
  const participate = (researchId: string) =>
    call('POST /v1/researches/participate', { as: 'newcomer', body: { researchId, consumedTime: 30_000 } })
  // The first is the welcome project that asks about pets; the second is open only to those whose
  // answers fit.
  const [pets, toys] = ['65b000000000000000000005', 'project-cat-toys']
  // `answers` holds one list per question, so each answer stands in a list of its own.
  const answer = (pet: string) => {
    const body = { researchId: pets, userId: 'member-newcomer', answers: [[pet], ['고양이']] }
    return call('POST /forms/welcome-5/answers', { body })
  }

  expect((await participate(toys)).status).toBe(400)
  // The later answer has to replace the earlier one. Only after taking part in the welcome project
  // itself is the other project tried again.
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
  // A project that is still being inspected can't be extended.
  expect((await extend()).status).toBe(400)

  await call('POST /operator/confirm-research', { body: { researchId } })
  await pay(platform, researchId)
  // This bill is drawn while the project is paid and running, and it is kept to be used after the
  // change below.
  const { _id: researchBillId, finalPrice: amount } = (await extend()).reply.bill
  // It goes back to the inspection, where its author may change everything.
  const change = { ...extension, uploadMethod: 'PAYMENT_PUBLISH', deadline: registration.deadline }
  await call('PATCH /v3/researches/extend-with-other-method', { as, body: change })
  const order = { researchId, researchBillId, amount, creditAmount: 0 }
  // The id and amount are those the server gave, yet the order is refused, because the project is
  // being inspected again. Otherwise the old bill would open it with contents nobody had looked
  // at.
  expect((await call('POST /payments/order', { as, body: order })).status).toBe(400)
})

/**
 * Later than the six days of `registration`, so it prolongs the projects made from it.
 */
const inTwoWeeks = new Date(Date.now() + 14 * 24 * 3_600_000).toISOString()

test('of two bills only the newer one can be paid, and only once; other money comes back', async () => {
  const { call, member, world } = callPlatform()
  const as = 'author'
  const researchId = 'author-running'
  const extension = { researchId, uploadMethod: 'PAYMENT', credit: 300, deadline: inTwoWeeks, create: true }
  // Draws a bill and orders it without paying. What it returns lets the test decide when the money
  // comes and whether the same bill is ordered again.
  const order = async (goalParticipants: number) => {
    const body = { ...extension, goalParticipants }
    const { _id: researchBillId, finalPrice } = (await call('POST /researches/extending-bill', { as, body }))
      .reply.bill
    const given = { researchId, researchBillId, amount: finalPrice, creditAmount: 0 }
    const { newOrder } = (await call('POST /payments/order', { as, body: given })).reply
    const paid = { merchant_uid: newOrder._id, amount: finalPrice, status: 'paid' as const }
    return { paid, orderAgain: () => call('POST /payments/order', { as, body: given }) }
  }
  // Awaited in turn, so the bill for 20 is surely drawn after the one for 10.
  const [older, newer] = [await order(10), await order(20)]

  expect((await older.orderAgain()).status).toBe(400)
  // The older order was valid when it was made. Money that arrives for it after the newer bill
  // exists is given back.
  expect(payAtGateway(world, older.paid).status).toBe('cancelled')
  const waiting = payAtGateway(world, { ...newer.paid, status: 'ready' })
  // Paying the same order again yields the payment that is already waiting, still `ready`, instead
  // of a second one.
  expect([payAtGateway(world, newer.paid), waiting.status]).toEqual([waiting, 'ready'])
  const settle = () => call('POST /operator/settle-payment', { body: { orderId: newer.paid.merchant_uid } })
  // Settling works once; a repeated click of the operator must not add the participants again.
  expect([(await settle()).status, (await settle()).status]).toEqual([200, 400])

  // `waiting` is the stored payment itself, so the settlement shows in it without another request.
  expect(waiting.status).toBe('paid')
  // Only the newer bill counts: 120 + 20 = 140, without the 10 of the older one.
  expect(world.researches.get(researchId)?.goalParticipants).toBe(120 + 20)
  const lastPaid = `GET /v1/researches/bill?researchId=${researchId}&paid=true&confirmed=true`
  expect((await call(lastPaid, { as })).reply.bill.orderId).toBe(newer.paid.merchant_uid)
  // The whole price was paid in money, so the author's credits are untouched.
  expect(member(as).user.credit).toBe(50_000)
})

// The edited goal of 50 replaces the 30 asked for first. It is added to the 120 already paid for,
// giving 170, or to the 23 who took part where no goal existed, giving 73.
test.each([
  ['what was paid before', 'author-running', 120 + 50],
  ['those who took part, where there was no goal', 'author-free', 23 + 50],
])('an extension that is edited still counts on top of %s', async (_, researchId, goal) => {
  const platform = callPlatform()
  const { call, world } = platform
  const as = 'author'
  const extension = { researchId, uploadMethod: 'MANUAL_REWARD', credit: 200, deadline: inTwoWeeks }
  const body = { ...extension, goalParticipants: 30 }
  await call('PATCH /v3/researches/extend-with-other-method', { as, body })
  // `extension` is spread after `registration`, so its method, reward and deadline win, and the
  // new goal comes last.
  const edit = { ...registration, ...extension, goalParticipants: 50 }
  await call(`PATCH /v2/researches/${researchId}`, { as, body: edit })
  await call('POST /operator/confirm-research', { body: { researchId } })
  expect(await pay(platform, researchId)).toMatchObject({ status: 'paid' })
  expect(world.researches.get(researchId)?.goalParticipants).toBe(goal)
  // The edit goes through the route used for new projects, but its bill must remain one for an
  // extension. The first bill in the list is the latest.
  expect(world.bills.get(researchId)?.[0].type).toBe('EXTEND')
})

test('students get their price once they are verified', async () => {
  const { call } = callPlatform()
  const project = { ...registration, uploadMethod: 'PAYMENT_PUBLISH', goalParticipants: 100 }
  const priceFor = async (as: string) => {
    const body = { ...project, prevDeadline: new Date().toISOString() }
    return (await call('POST /v1/researches/bill', { as, body })).reply.bill.finalPrice
  }
  // Both prices contain the tenth of tax: 9,000 + 900 for the verified student and 15,000 + 1,500
  // for the applicant, who pays the full price until an operator confirms the university.
  expect([await priceFor('student'), await priceFor('applicant')]).toEqual([9_900, 16_500])
  const body = { email: 'applicant@tolvane.example', university: '한빛대학교' }
  await call('POST /operator/verify-student', { body })
  expect(await priceFor('applicant')).toBe(9_900)
})

test('nobody pays for a project whose time has passed', async () => {
  // The platform gets a function rather than a date, so giving `now` a new value later also moves
  // the platform's time.
  let now = new Date()
  const { call } = callPlatform(() => now)
  now = new Date(now.getTime() + 15 * 24 * 3_600_000)
  const body = { researchId: 'author-unpaid', researchBillId: 'author-unpaid-bill', credit: 28_000 }
  // Paying with credits is refused as well, and the message has to name `수정하기`, so that the author
  // learns where to go on.
  const { status, reply } = await call('PATCH /researches/credit-pay', { as: 'author', body })
  expect([status, reply.customMessage]).toEqual([400, expect.stringContaining('수정하기')])
})

test('a submission takes the place of the participation that ended idle', async () => {
  const { call, member } = callPlatform()
  const as = 'newcomer'
  const body = { researchId: 'project-fridge', consumedTime: 60_000 }
  // The idle end leaves a participation behind that is marked as invalid.
  const ended = await call('POST /researches/exceed-max-time', { as, body })
  expect(ended.reply.newResearchParticipation.invalid).toBe(true)
  const submit = () => call('POST /v1/researches/participate', { as, body })
  // That entry doesn't count as having taken part, so the first submission is accepted; the second
  // is refused like any repetition.
  expect([(await submit()).status, (await submit()).status]).toEqual([200, 400])
  // The invalid entry is replaced rather than kept beside the new one, and the reward is paid
  // once.
  expect(member(as).activities.researchParticipations).toHaveLength(1)
  expect(member(as).user.credit).toBe(300)
})

test('an extension pays what was inspected, whatever reward the client names', async () => {
  const platform = callPlatform()
  const { call, world } = platform
  const as = 'author'
  const { _id: researchId } = await register(platform, { uploadMethod: 'MANUAL_REWARD', credit: 100 })
  await call('POST /operator/confirm-research', { body: { researchId } })
  await pay(platform, researchId)
  // The client asks for 90,000 a head, though the project was inspected with 100.
  const wish = { researchId, uploadMethod: 'MANUAL_REWARD', credit: 90_000, deadline: inTwoWeeks }
  const extend = () =>
    call('POST /researches/extending-bill', { as, body: { ...wish, goalParticipants: 5, create: true } })

  // The bill keeps to the inspected reward: 5 participants at 100 make 500.
  expect((await extend()).reply.bill).toMatchObject({ userReceivingCredit: 100, rewardPrice: 500 })
  await call('PATCH /researches/close', { as, body: { researchId } })
  // A closed project is held to the same reward as a running one.
  expect((await extend()).reply.bill).toMatchObject({ userReceivingCredit: 100, rewardPrice: 500 })
  expect(await pay(platform, researchId)).toMatchObject({ status: 'paid' })
  // Two bills were drawn but one was paid, so the goal grows once, from 2 to 7.
  expect(world.researches.get(researchId)).toMatchObject({ credit: 100, goalParticipants: 7 })
})

test.each(['PAYMENT', 'MANUAL_REWARD'])('"%s" needs a goal, but more time alone does not', async method => {
  const platform = callPlatform()
  const { call, world } = platform
  const as = 'author'
  // Like `registration` but with a goal of 0, which these methods don't accept when participants
  // are to be bought.
  const endless = { ...registration, uploadMethod: method, credit: 1_000, goalParticipants: 0 }
  const { _id: researchId } = await register(platform, { uploadMethod: method, credit: 1_000 })
  const running = { ...endless, researchId: 'author-running' }
  // Registering, editing and extending are separate routes, and each of them has to refuse the
  // missing goal.
  const replies = [
    await call('POST /v2/researches', { as, body: endless }),
    await call(`PATCH /v2/researches/${researchId}`, { as, body: endless }),
    await call('PATCH /v3/researches/extend-with-other-method', { as, body: running }),
  ]
  expect(replies.map(({ status }) => status)).toEqual([400, 400, 400])
  // The refused requests must leave nothing behind: the goal stays 2, and the running project
  // stays paid.
  expect(world.researches.get(researchId)?.goalParticipants).toBe(2)
  expect(world.researches.get('author-running')?.paid).toBe(true)

  const asked = { ...endless, prevDeadline: new Date().toISOString() }
  // Merely asking for a price without a goal is allowed, since nothing is stored as a project by
  // it.
  expect((await call('POST /v1/researches/bill', { as, body: asked })).status).toBe(200)
  await call('POST /operator/confirm-research', { body: { researchId } })
  await pay(platform, researchId)
  // Here the goal of 0 means that only time is bought, and the bill carries the 2 participants
  // paid for before.
  const longer = { ...endless, researchId, deadline: inTwoWeeks, create: true }
  const { bill } = (await call('POST /researches/extending-bill', { as, body: longer })).reply
  expect(bill).toMatchObject({ accGoalParticipants: 2, deadline: inTwoWeeks })
})

test.each(['deleted', 'blocked'] as const)(
  'a %s project pays no more members than were paid for',
  async end => {
    const platform = callPlatform()
    const { call, member } = platform
    const { _id: researchId } = await register(platform, { goalParticipants: 1 })
    await call('POST /operator/confirm-research', { body: { researchId } })
    await pay(platform, researchId)
    const research = platform.world.researches.get(researchId)
    // `end` is both the word in the test's name and the field that is set, which is why the list
    // above is `as const`.
    if (research) research[end] = true

    const names = ['student', 'classmate', 'member']
    // Functions rather than values, so that the same figures can be read before and after the
    // participations.
    const credits = () => names.map(name => member(name).user.credit)
    const newsOfAuthor = () => member('author').activities.notifications.RESEARCH.length
    const [before, news] = [credits(), newsOfAuthor()]
    const body = { researchId, consumedTime: 60_000 }
    const replies = []
    // One after the other, not at the same time, so that the student surely takes the single place
    // that was paid for.
    for (const as of names) replies.push(await call('POST /v1/researches/participate', { as, body }))
    expect(replies.map(({ status }) => status)).toEqual([200, 400, 400])
    // Only the first one gets the 300; the others are refused and their credits don't move.
    expect(credits()).toEqual([before[0] + 300, ...before.slice(1)])
    // The author isn't sent news about a project that has ended this way.
    expect(newsOfAuthor()).toBe(news)
  },
)

test('a coupon counts only for what it was made for, in the bill and in the price told before', async () => {
  const platform = callPlatform()
  const { call, world } = platform
  const as = 'author'
  const coupon = (await call('GET /payments/promotion?code=FIRSTPROJECT', { as })).reply
  const { _id: researchId } = await register(platform, { researchCouponId: coupon._id })
  // Edits the project, asks for the price and compares it with the stored bill, so each call
  // checks that both treat the coupon alike. Every change starts from `registration`, so the cases
  // don't add up.
  const rateOf = async (change: object) => {
    const body = { ...registration, ...change }
    await call(`PATCH /v2/researches/${researchId}`, { as, body })
    const asked = { ...body, researchId, prevDeadline: new Date().toISOString() }
    const told = (await call('POST /v1/researches/bill', { as, body: asked })).reply.bill
    const [bill] = world.bills.get(researchId) ?? []
    expect(bill.finalPrice).toBe(told.finalPrice)
    return bill.couponDiscountRate
  }
  // One participant above 100 loses the discount, and so does the change to a reward of 5,000 set
  // by the author. Back at 100 with the first method, the 30% return, so the coupon wasn't lost by
  // the edits in between.
  expect(await rateOf({ goalParticipants: 101 })).toBe(0)
  expect(await rateOf({ uploadMethod: 'MANUAL_REWARD', credit: 5_000 })).toBe(0)
  expect(await rateOf({ goalParticipants: 100 })).toBe(30)

  await call('POST /operator/confirm-research', { body: { researchId } })
  await pay(platform, researchId)
  const extension = { researchId, uploadMethod: 'PAYMENT', credit: 0, goalParticipants: 10 }
  const body = { ...extension, deadline: inTwoWeeks }
  await call('PATCH /v3/researches/extend-with-other-method', { as, body })
  // The coupon was for the first bill. The extension gets no discount, neither when it is asked
  // for nor when it is edited.
  expect(world.bills.get(researchId)?.[0].couponDiscountRate).toBe(0)
  expect(await rateOf({ goalParticipants: 10 })).toBe(0)
})

test('time that is paid is charged once, however often an extension is edited or asked for', async () => {
  let now = new Date()
  const platform = callPlatform(() => now)
  const { call, world } = platform
  const as = 'author'
  // Paid until day 12, while the extension below runs to day 20, so eight days are new.
  const in12Days = new Date(now.getTime() + 12 * 24 * 3_600_000).toISOString()
  const published = { uploadMethod: 'PAYMENT_PUBLISH', goalParticipants: 100 }
  const { _id: researchId } = await register(platform, { ...published, deadline: in12Days })
  await call('POST /operator/confirm-research', { body: { researchId } })
  await pay(platform, researchId)

  const extension = { researchId, uploadMethod: 'PAYMENT', credit: 0, goalParticipants: 10 }
  const in20Days = new Date(now.getTime() + 20 * 24 * 3_600_000).toISOString()
  const body = { ...extension, deadline: in20Days }
  const asked = { ...registration, ...body, prevDeadline: now.toISOString() }
  // Reads the first bill in the list, the one the latest request has left there.
  const lastPrice = () => world.bills.get(researchId)?.[0].finalPrice
  const extend = () => call('PATCH /v3/researches/extend-with-other-method', { as, body })
  await extend()
  const price = lastPrice()
  // Editing, asking for the price and extending again all have to arrive at the price of the first
  // request. If one of them counted from today or from the unpaid deadline, the sums would differ.
  await call(`PATCH /v2/researches/${researchId}`, { as, body: { ...registration, ...body } })
  expect(lastPrice()).toBe(price)
  expect((await call('POST /v1/researches/bill', { as, body: asked })).reply.bill.finalPrice).toBe(price)
  await extend()
  expect(lastPrice()).toBe(price)

  // What was paid has passed: from now on every day counts, and those before cost nothing.
  now = new Date(now.getTime() + 19 * 24 * 3_600_000)
  // On day 19 the paid time has been over since day 12. One day is left until day 20 instead of
  // eight, so the price has to fall.
  await extend()
  expect(lastPrice()).toBeLessThan(price ?? 0)
})

test('whatever an author changes, the platform knows how to watch the form, what to ask and how the project can be extended', async () => {
  const platform = callPlatform()
  const { call } = platform
  // A form under the platform's own address, unlike the link in `registration`.
  const own = { originalLink: 'http://localhost/forms/food' }
  const research = await register(platform, own)
  // Kept as two expectations because they are needed again below, after the project has been
  // changed away and back.
  const [watched, extendable] = [
    { customInjectedJS: expect.stringContaining('formSubmitted') },
    { dataCollectionType: 'DATA_SURVEY' },
  ]
  expect(research).toMatchObject({ ...watched, ...extendable, link: own.originalLink })
  const edit = async (change: object) => {
    // The client sends a script of its own with every edit. It must never be stored: the
    // expectations see either the platform's script or none.
    const body = { ...registration, ...change, customInjectedJS: 'alert(1)' }
    return (await call(`PATCH /v2/researches/${research._id}`, { as: 'author', body })).reply.updatedResearch
  }
  const published = { uploadMethod: 'PAYMENT_PUBLISH' }
  // With the foreign link and another type, both values have to disappear rather than linger from
  // before.
  const foreign = await edit({ ...published, type: 'INTERVIEW' })
  expect([foreign.customInjectedJS, foreign.dataCollectionType]).toEqual([undefined, undefined])
  // Going back to the own form brings both of them back, so they are worked out anew at each edit.
  expect(await edit({ ...published, ...own })).toMatchObject({ ...watched, ...extendable })

  const walkers = { useAdvancedTargeting: true, advancedTarget: '매일 걷는 분' }
  // The question is a fixed sentence with the author's condition on the next line.
  const question = { content: '다음 조건에 해당하시나요?\n매일 걷는 분' }
  expect((await edit(walkers)).advancedConditions).toMatchObject([{ question }])
  // Switching the condition off and emptying its text have the same effect: the question is gone.
  for (const gone of [{ useAdvancedTargeting: false }, { advancedTarget: '' }])
    expect((await edit({ ...walkers, ...gone })).advancedConditions).toBeUndefined()
})

test('who waits for a full project hears once that it recruits again', async () => {
  const platform = callPlatform()
  const { call, member, world } = platform
  const researchId = 'author-running'
  const research = world.researches.get(researchId)
  // Picks out the news about recruiting again by its title, so other news can't disturb the count.
  const newsOf = (name: string) =>
    member(name).activities.notifications.RESEARCH.filter(({ title }) => /다시 참여자를 모집해요/.test(title))
  // Only the student asks to be told; the classmate serves as the comparison and must hear
  // nothing.
  await call('PATCH /researches/waiting', { as: 'student', body: { researchId } })
  const extension = { researchId, uploadMethod: 'PAYMENT', credit: 300, goalParticipants: 10, create: true }
  const extend = async () => {
    const body = { ...extension, deadline: inTwoWeeks }
    await call('POST /researches/extending-bill', { as: 'author', body })
    expect(await pay(platform, researchId)).toMatchObject({ status: 'paid' })
  }
  // Fills the project directly instead of sending a participation for each place.
  if (research) research.participantsNum = research.goalParticipants ?? 0
  await extend()
  // It is recruiting already.
  await extend()
  // The first extension opens a full project and sends the news. The second finds it open and
  // sends none, so the count stays at 1.
  expect([newsOf('student').length, newsOf('classmate').length]).toEqual([1, 0])
})

test('a project that became "Free" without its author hearing of it takes over what was corrected since, for one price', async () => {
  const platform = callPlatform()
  const { call, member } = platform
  const { _id: researchId } = await register(platform)
  const credit = member('author').user.credit
  // Uses the same project id each time, so the second call meets a project that has already become
  // free.
  const send = async (title: string) => {
    const body = { ...registration, researchId, uploadMethod: 'ZERO_REWARD', title }
    return (await call('PATCH /researches/zero-reward', { as: 'author', body })).reply.updatedResearch
  }
  await send('산책 하기 좋은 시간')
  // The second title differs from the first only in its spacing, like a small correction made
  // afterwards.
  const change = { title: '산책하기 좋은 시간', paid: true, uploadMethod: 'ZERO_REWARD' }
  expect(await send(change.title)).toMatchObject(change)
  // 100 credits for two requests: the second one takes over the title but costs nothing.
  expect(member('author').user.credit).toBe(credit - 100)
})

test.each([
  ['whose time is up', 'author-ended'],
  ['that was closed', 'author-closed'],
  ['that is full', 'author-full'],
])('nobody pays to pull up a project %s', async (_, researchId) => {
  const { call, member } = callPlatform()
  const { credit } = member('author').user
  const pullUp = (body: object) => call('PATCH /researches/pullup', { as: 'author', body })
  // The request is refused before anything is charged, so the credit is the same as at the start.
  expect((await pullUp({ researchId })).status).toBe(400)
  expect(member('author').user.credit).toBe(credit)
  // The same request works for a running project, which shows that the refusals come from the
  // state of the project.
  expect((await pullUp({ researchId: 'author-running' })).status).toBe(200)
})

test('who is sent back reads the whole reason; who changes an approved project hands it in when they are ready', async () => {
  const { call, member, world } = callPlatform()
  const as = 'author'
  // Two sentences with quotation marks, so that a reason which is cut short or altered on its way
  // would be noticed.
  const reason = '보기에 "기타"가 없어요. 하나 더 넣어 주세요.'
  await call('POST /operator/return-research', { body: { researchId: 'author-inspection', reason } })
  const research = world.researches.get('author-inspection')
  // The latest news stands first.
  const [news] = member(as).activities.notifications.RESEARCH
  expect(news).toMatchObject({ detail: reason, content: research?.title })

  const researchId = 'author-unpaid'
  const project = world.researches.get(researchId)
  // Looks for the project's id in the form fields of the operator's page, so it checks what the
  // operator really gets to see.
  const isInQueue = async () =>
    (await call('GET /operator')).reply.includes(`name="researchId" value="${researchId}"`)
  // Giving up the approval doesn't put the project in the queue by itself. It can be changed in
  // peace and is inspected only after the author asks for it.
  await call('PATCH /researches/reject-confirm', { as, body: { researchId } })
  // `project` was taken before the request and is the stored object, so the change is visible in
  // it.
  expect(project).toMatchObject({ confirmed: false, onInspection: false, inspectionRequestable: true })
  expect(await isInQueue()).toBe(false)
  await call('POST /researches/request-inspection', { as, body: { researchId } })
  expect(await isInQueue()).toBe(true)
})

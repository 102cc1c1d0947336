import { expect, test } from 'vitest'
import { callPlatform } from './http/caller'

const email = 'visitor@tolvane.example'
const password = 'abcd1234'
/** The app sets its length no limit. */
const nickname = '새로운이웃'.repeat(50)

const signUp = async ({ call, world }: ReturnType<typeof callPlatform>, more = {}) => {
  await call('POST /users/unauthorized', { body: { email } })
  const authCode = world.mails[0].content
  const input = { accountType: 'EMAIL', email, password, nickname, authCode, ...more }
  return call('POST /v1/users', { body: input })
}

test('a visitor signs up with the mailed code, and keeps what the device did before', async () => {
  const platform = callPlatform()
  const { call, world } = platform
  const vote = { _id: 'visit-1', voteId: 'vote', selectedOptionIndexes: [0], createdAt: world.stamp() }
  world.visitorVotes.set(vote._id, vote)

  const { reply } = await signUp(platform, { emotion: 'JOY', voteNonMemberParticipationIds: ['visit-1'] })

  // 10 for the emotion, and 10 for the vote.
  expect(reply.newUserInfo.newUser).toMatchObject({ email, nickname, credit: 20 })
  expect(reply.newDailyEmotion).toMatchObject({ mainEmotion: 'JOY', dateString: world.today() })
  const login = await call('POST /v1/auth/login', { body: { email, password } })
  expect(login.reply.userActivities.voteParticipations).toEqual([{ ...vote, firstParticipationOfDay: true }])
  // Nobody else can take the vote over, nor the address.
  expect(world.visitorVotes.size).toBe(0)
  expect((await call('POST /users/unauthorized', { body: { email } })).status).toBe(400)
})

test.each([
  [['11:00', '10:00', '06:59'], '10:00'],
  [['06:59'], undefined],
])(
  'of the votes that a visitor cast at %j the sign-up pays for the one at %s, and the day pays once',
  async (times, paid) => {
    let now = new Date('2026-03-02T12:00:00')
    const platform = callPlatform(() => now)
    const { call, member, world } = platform
    const at = (time: string) => new Date(`2026-03-02T${time}:00`).toISOString()
    for (const time of times)
      world.visitorVotes.set(time, {
        _id: time,
        voteId: time,
        selectedOptionIndexes: [0],
        createdAt: at(time),
      })
    const { reply } = await signUp(platform, { voteNonMemberParticipationIds: times })
    const { user, activities } = member('visitor')
    const paidVotes = () => activities.voteParticipations.filter(each => each.firstParticipationOfDay)
    expect(paidVotes().map(({ _id }) => _id)).toEqual(paid ? [paid] : [])
    expect(user.credit).toBe(paid ? 10 : 0)

    const vote = (voteId: string) =>
      call('POST /votes/participate', { token: reply.jwt, body: { voteId, selectedOptionIndexes: [0] } })
    expect((await vote('vote-brunch')).status).toBe(200)
    expect(user.credit).toBe(10)
    now = new Date('2026-03-03T07:00:00')
    expect((await vote('vote-lost-wallet')).status).toBe(200)
    expect([user.credit, activities.creditHistories.length]).toEqual([20, 2])
  },
)

test('of what a visitor answered only the welcome project pays the new member, and it pays once', async () => {
  const platform = callPlatform()
  const { call, member, world } = platform
  const [welcome] = world.constants.research?.WELCOME_PROJECT_INFOS ?? []
  const answers = [welcome.researchId, 'project-fridge'].map(researchId => ({
    researchId,
    consumedTime: 60_000,
  }))
  const fcmToken = 'phone'
  for (const body of answers)
    await call('POST /researches/participate/public', { body: { ...body, fcmToken } })
  const { jwt: token, newUserInfo } = (await signUp(platform, { fcmToken })).reply
  expect(newUserInfo.newUser.credit).toBe(welcome.credit)
  for (const body of answers) {
    expect((await call('POST /v1/researches/participate', { token, body })).status).toBe(400)
  }
  expect(member('visitor').user.credit).toBe(welcome.credit)
})

test('two sign-ups at once: only one gets the address', async () => {
  const platform = callPlatform()
  await platform.call('POST /users/unauthorized', { body: { email } })
  const authCode = platform.world.mails[0].content
  const input = { accountType: 'EMAIL', email, password, authCode }
  const replies = await Promise.all(
    ['하나', '둘이'].map(nickname => platform.call('POST /v1/users', { body: { ...input, nickname } })),
  )
  expect(replies.map(({ status }) => status).sort()).toEqual([200, 400])
})

test('a logout ends its own session, a reset password ends them all', async () => {
  const platform = callPlatform()
  const { call, world } = platform
  const first: string = (await signUp(platform)).reply.jwt
  const login = (given: string) => call('POST /v1/auth/login', { body: { email, password: given } })
  const second: string = (await login(password)).reply.jwt
  const statusOf = async (token: string) => (await call('GET /users', { token })).status

  await call('POST /auth/logout', { token: first })
  expect([await statusOf(first), await statusOf(second)]).toEqual([401, 200])
  expect((await call('POST /auth/logout', { token: first })).status).toBe(200)

  await call('POST /auth/password/code', { body: { email } })
  const code = world.mails[0].content
  const newPassword = 'efgh5678'
  const wrong = await call('POST /auth/password/reset', { body: { email, code: `${code}1`, newPassword } })
  expect([wrong.status, await statusOf(second)]).toEqual([400, 200])
  await call('POST /auth/password/code/verify', { body: { email, code } })
  await call('POST /auth/password/reset', { body: { email, code, newPassword } })
  expect([await statusOf(second), (await login(password)).status]).toEqual([401, 400])
  expect((await login(newPassword)).status).toBe(200)
})

test('the first certification pays once a person, and links the accounts of one person', async () => {
  const { call, app, world, member } = callPlatform()
  const certify = async (as: string) => {
    const form = new URLSearchParams({
      name: '김하나',
      birthday: '1999-03-01',
      gender: 'MALE',
      phoneNumber: '010-0000-0000',
      result: 'SUCCESS',
    })
    const page = await (await app.request('/stand-in/certification', { method: 'POST', body: form })).text()
    const imp_uid = page.match(/imp_[\w-]{36}/)?.[0]
    return (await call('POST /v1/auth/certificate/danal', { as, body: { imp_uid } })).reply
  }
  const first = await certify('newcomer')
  expect(first.newCreditHistory).toMatchObject({ type: 'CERTIFICATE_FOR_FIRST_TIME', balance: 300 })
  expect(first.updatedUserProperty).toMatchObject({ gender: 'MALE', birthday: '1999-03-01' })
  expect((await certify('newcomer')).newCreditHistory).toBeUndefined()

  world.setPerson(member('kakao'), undefined)
  const second = await certify('kakao')
  expect(second.newCreditHistory).toBeUndefined()
  expect(second.updatedUser.multiAccountIds).toEqual(['member-newcomer', 'member-kakao'])

  await call('PATCH /users/choose-account/member-kakao', { as: 'newcomer' })
  const { reply } = await call('GET /users/multi-accounts', { as: 'kakao' })
  expect(reply).toMatchObject([{ _id: 'member-kakao', credit: 300 }])
  expect(member('newcomer').user).toMatchObject({ credit: 0, unique_key: undefined })
})

test('a voucher that no phone could receive is refused before it costs anything', async () => {
  const { call, member } = callPlatform()
  const buyer = member('member')
  const before = buyer.user.credit
  const buy = (orderNo: string) =>
    call('POST /commerce/orders', { as: 'member', body: { orderNo, productId: 'product-coffee' } })
  const { phoneNumber } = buyer
  buyer.phoneNumber = ''
  expect((await buy('first')).status).toBe(400)
  expect(buyer.user.credit).toBe(before)
  buyer.phoneNumber = phoneNumber
  expect((await buy('second')).status).toBe(200)
})

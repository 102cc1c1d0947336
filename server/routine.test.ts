/*
 * Plays the daily routine through the platform's own calls: settings, fortune, emotion, sleep,
 * votes and advertisements, with the credits they bring. Most of the tests hand `callPlatform` a
 * clock, because the outcome depends on which side of seven o'clock, or of a chosen time, a call
 * falls. Requests are often sent twice on purpose: the repeat has to find the same record and pay
 * nothing more.
 */
import { expect, test } from 'vitest'
import { callPlatform } from './http/caller'

test('a week of whole days brings a gift, once; a day begins at seven', async () => {
  // One minute before seven, so the first round still belongs to 1 March. The clock function reads
  // this variable at each call, so assigning it moves the platform's time.
  let now = new Date('2026-03-02T06:59:00')
  const { call, member, world } = callPlatform(() => now)
  const as = 'newcomer'
  const { activities, user } = member(as)
  await call('POST /operation/daily-content-settings', { as, body: { contents: ['FORTUNE', 'EMOTION'] } })
  const finish = () => call('POST /operation/daily-accomplishments', { as, body: { signupAt: '' } })

  const days: string[] = []
  for (let day = 0; day < 7; day += 1) {
    // Nothing of the new day is done yet, so the record is refused, also on the days that follow a
    // finished one.
    expect((await finish()).status).toBe(400)
    await call('POST /operation/daily-fortunes', { as, body: { birthYear: 1996 } })
    await call('POST /operation/daily-emotions', { as, body: { mainEmotion: 'JOY' } })
    const { newDailyAccomplishment } = (await finish()).reply
    // Asking again gives the record already made, not a second one.
    expect((await finish()).reply.newDailyAccomplishment).toEqual(newDailyAccomplishment)
    // Moves from 06:59 to 07:00 on 2 March, then a whole day each time, so the seventh round runs
    // on 7 March at 07:00.
    days.push(newDailyAccomplishment.dateString)
    // The second day begins one minute after the first was finished.
    now = new Date(now.getTime() + (day === 0 ? 60_000 : 24 * 3_600_000))
  }

  expect(days.slice(0, 2)).toEqual(['2026-03-01', '2026-03-02'])
  const [last] = activities.dailyAccomplishments
  expect(last.consecutiveDays).toBe(7)
  // Taken after the seven rounds, so the pay for fortunes and emotions is already in it and only
  // the gift can make a difference below.
  const earned = user.credit
  const check = { as, body: { dailyAccomplishmentId: last._id, checked: true } }
  for (const _ of [1, 2]) await call('PATCH /operation/daily-accomplishments', check)
  expect(user.credit).toBe(earned + (last.credit ?? 0))
  // The gift is drawn at random, so no fixed amount can be expected. Without this line the test
  // would also pass if there were no gift, through the `?? 0` above.
  expect(last.credit).toBeGreaterThan(0)
  // The loop moved the clock once more after the seventh round, to 07:00 on 8 March.
  expect(world.today()).toBe('2026-03-08')
})

test('the last part of a routine records the day, a vote too, also without the app asking for it', async () => {
  const { call, member } = callPlatform(() => new Date('2026-03-03T06:59:00'))
  for (const [as, contents, last] of [
    ['newcomer', ['EMOTION', 'VOTE'], 'vote'],
    ['regular', ['VOTE', 'EMOTION'], 'emotion'],
  ] as const) {
    const { activities } = member(as)
    // Sets the routine directly and empties the records, so that the day starts unfinished.
    // Earlier votes stay: if the newcomer had one from this service day, the emotion alone would
    // complete the routine and the first expectation would fail.
    Object.assign(activities, {
      dailyContentSetting: { contents },
      dailyAccomplishments: [],
      dailyEmotions: [],
    })
    const parts = {
      emotion: () => call('POST /operation/daily-emotions', { as, body: { mainEmotion: 'JOY' } }),
      vote: () =>
        call('POST /votes/participate', { as, body: { voteId: 'vote-brunch', selectedOptionIndexes: [0] } }),
    }
    // Does the part that isn't the last one; half a routine must leave no record.
    await parts[last === 'vote' ? 'emotion' : 'vote']()
    expect(activities.dailyAccomplishments).toEqual([])
    await parts[last]()
    // At 06:59 on 3 March the service day is still 2 March. Nobody called `daily-accomplishments`,
    // so the record comes from the last part itself.
    expect(activities.dailyAccomplishments).toMatchObject([{ dateString: '2026-03-02', checked: false }])
  }
})

// Five minutes late or early still pays 6; at six minutes late it is 5.
test.each([
  ['07:05', 6],
  ['07:06', 5],
  ['06:55', 6],
])('getting up at %s for seven brings %i credits', async (time, credit) => {
  const now = new Date(`2026-03-03T${time}:00`)
  const { call, member } = callPlatform(() => now)
  const as = 'newcomer'
  await call('POST /operation/daily-content-settings', { as, body: { contents: ['SLEEP'] } })
  // Minutes since midnight: 420 is 07:00 and 1380 is 23:00.
  const times = { wakeupTime: 420, sleepTime: 1380 }
  await call('PATCH /operation/daily-content-settings', { as, body: { dailyContentSetting: times } })
  const before = member(as).user.credit
  const press = { as, body: { type: 'WAKEUP', calledAt: now.toISOString() } }
  const { reply } = await call('POST /operation/daily-sleeps', press)
  expect(reply.recordResultMessage).toContain(`${credit}크레딧`)
  // The answer may have been lost: who asks again hears of the same record, and isn't paid twice.
  const again = await call('POST /operation/daily-sleeps', press)
  expect(again.reply.newDailySleep).toEqual(reply.newDailySleep)
  expect(member(as).user.credit).toBe(before + credit)
})

test('the sleep of tomorrow counts as now, and is paid once', async () => {
  const now = new Date('2026-03-03T23:00:00')
  const { call, member } = callPlatform(() => now)
  const as = 'newcomer'
  await call('POST /operation/daily-content-settings', { as, body: { contents: ['SLEEP'] } })
  const times = { wakeupTime: 420, sleepTime: 1380 }
  await call('PATCH /operation/daily-content-settings', { as, body: { dailyContentSetting: times } })
  const before = member(as).user.credit
  // Both times lie ahead of the platform's clock: 23:03 on the same evening, and 22:00 on the
  // next.
  for (const minutes of [3, 23 * 60]) {
    const calledAt = new Date(now.getTime() + minutes * 60_000).toISOString()
    await call('POST /operation/daily-sleeps', { as, body: { type: 'SLEEP', calledAt } })
  }
  // One record for two calls, with the platform's own time in place of the times sent.
  expect(member(as).activities.dailySleeps).toEqual([
    { dateString: '2026-03-03', sleepAt: now.toISOString() },
  ])
  expect(member(as).user.credit).toBe(before + 6)
})

test('a fortune and an emotion are paid once a day; the emotion may still change', async () => {
  const { call, member } = callPlatform()
  const as = 'newcomer'
  for (const mainEmotion of ['JOY', 'LOVE']) {
    // The second fortune of the day is answered with 200 as well; that it isn't paid shows only in
    // the balance.
    expect((await call('POST /operation/daily-fortunes', { as, body: { birthYear: 1996 } })).status).toBe(200)
    await call('POST /operation/daily-emotions', { as, body: { mainEmotion } })
  }
  const { activities, user } = member(as)
  expect(activities.dailyEmotions).toMatchObject([{ mainEmotion: 'LOVE' }])
  // 10 for the fortune and 10 for the emotion, on top of a balance that starts at 0.
  expect(user.credit).toBe(20)
})

test('an offerwall advertisement pays once, after the advertiser saw it done', async () => {
  const { app, call, member } = callPlatform()
  const credit = member('member').user.credit
  const given = {
    as: 'member',
    body: { pincruxId: 'offerwall-walk-with-me', appkey: 'walk-with-me', adv_id: '' },
  }
  const isComplete = async () => (await call('PATCH /pincrux/participation/complete/check', given)).reply.code

  const waiting = { as: 'member', body: { appkey: 'weekend-market' } }
  expect((await call('PATCH /pincrux/participation/complete/check', waiting)).reply.code).toBe('55')
  const { code, custom_url } = (await call('POST /pincrux/participate/check', given)).reply
  // Starting the advertisement isn't enough: the check gives the same code as the start until the
  // advertiser confirms.
  expect([code, await isComplete()]).toEqual(['00', '00'])
  // Plays the advertiser's page, which gets its fields in the address and posts them back as a
  // form.
  const ticket = new URL(custom_url).searchParams
  await app.request(custom_url, { method: 'POST', body: ticket })

  // Asked twice, so that a payment made by the check itself would show up as more than 500 below.
  expect([await isComplete(), await isComplete()]).toEqual(['11', '11'])
  expect(member('member').user.credit).toBe(credit + 500)
  expect((await call('POST /pincrux/participate/check', given)).reply.code).toBe('11')
  // Changes one field of the form only. The address still carries the right ticket, so the 403
  // shows that the posted one decides.
  ticket.set('ticket', 'guessed')
  expect((await app.request(custom_url, { method: 'POST', body: ticket })).status).toBe(403)
})

/*
 * Runs the stores against a platform that the tests control: they log members in, change what the
 * server holds, hold back or lose answers, and move the clock. Most of the tests act through the
 * store's own methods and then compare the store, the device's reminders or the number of
 * requests. Several turn on order: an answer is held, something changes meanwhile, and only then
 * is it delivered. Times written without a zone are local, nine hours ahead of UTC, and a service
 * day runs until seven in the morning.
 */
import { expect, test, vi } from 'vitest'
import { localNotifications } from '@/Device/localNotifications'
import { setClock } from '@/Helper/clock'
import { createDailySleepChannels, createDailySleepNotification } from '@/Helper/sleepReminders'
import { getStorage } from '@/Helper/storage'
import type { DailyContentType } from '@/Model/operation'
import { refreshCredit } from '@/Store/Member/creditHistoryStore'
import { useUserStore } from '@/Store/Member/userStore'
import { useResearchStore } from '@/Store/Research/researchStore'
import { useVoteStore } from '@/Store/Vote/voteStore'
import { book } from '../../server/rules/ledger'
import { useAppStore } from './appStore'
import { getDailyContentState, getDailyInvitation } from './dailyContentState'
import { useOperationStore } from './operationStore'
import { restartApp, shownText, startPlatform } from './testPlatform'

const platform = startPlatform()
/**
 * The getter itself, not its result: each `operation()` reads the state of that moment, while a
 * kept result would grow stale.
 */
const operation = useOperationStore.getState

// Events

test('each event greets once a day or never again, and none reaches for what the app keeps', async () => {
  await platform.logIn('member')
  await useAppStore.getState().loadInitialData()
  // A loaded event serves as the pattern, so that the four below differ in name alone.
  const [event] = operation().events
  const named = (name: string) => ({ ...event, name, closed: false, showOnLanding: true })
  useOperationStore.setState({
    events: [named('SAW_GUIDE'), named('saw-welcome-project-2030-03-04'), named('spring'), named('summer')],
  })
  // Gives the name of the event that opened, or false if none was due.
  const greetAt = async (time: string) => {
    setClock(() => new Date(time).getTime())
    return (await operation().checkAndShowAppEventModal()) && operation().appModalEvent.name
  }
  // The first two names belong to keys of the app and are passed over. `spring` is then hidden
  // until 21:00 of the next day, which leaves `summer` a minute later. At 20:59 both are still
  // hidden, and at 21:00 sharp `spring` is due again.
  expect(await greetAt('2030-03-04T21:00')).toBe('spring')
  expect(await greetAt('2030-03-04T21:01')).toBe('summer')
  expect(await greetAt('2030-03-05T20:59')).toBe(false)
  expect(await greetAt('2030-03-05T21:00')).toBe('spring')
  // Hides the event shown last, `spring`, for a hundred years, so only `summer` is left in 2031.
  await operation().onPressCloseEventModalForever()
  expect(await greetAt('2031-01-01T12:00')).toBe('summer')
  expect(await greetAt('2031-01-01T12:01')).toBe(false)
  expect(await getStorage('SAW_GUIDE')).toBeFalsy()
})

// The routine

const today = '2030-03-04'
/**
 * 23:00 UTC of the 3rd is 08:00 of the 4th here, hence the date of the 4th.
 */
const wakeup = { dateString: today, wakeupAt: '2030-03-03T23:00:00.000Z' }
const sleep = { dateString: today, sleepAt: '2030-03-04T11:00:00.000Z' }
const emotion = { _id: '1', dateString: today, mainEmotion: 'JOY' }
/**
 * Deliberately not in the order expected below: what remains is listed in an order of its own,
 * whatever the setting says.
 */
const all: DailyContentType[] = ['EMOTION', 'VOTE', 'FORTUNE', 'SLEEP']

// Each content brings 10, but sleep comes in halves: getting up takes 5 off 40. The bedtime half
// then lets the others go first, so `FORTUNE` is next although `SLEEP` still heads the list.
test.each([
  ['no routine', undefined, { dailyEmotions: [emotion] }, 0, [], undefined],
  ['nothing done', all, {}, 40, ['SLEEP', 'FORTUNE', 'VOTE', 'EMOTION'], 'SLEEP'],
  ['got up', all, { dailySleeps: [wakeup] }, 35, ['SLEEP', 'FORTUNE', 'VOTE', 'EMOTION'], 'FORTUNE'],
  [
    'only bed is left',
    ['SLEEP', 'EMOTION'] as const,
    { dailySleeps: [wakeup], dailyEmotions: [emotion] },
    5,
    ['SLEEP'],
    'SLEEP',
  ],
  ['all done', ['SLEEP'] as const, { dailySleeps: [sleep, wakeup] }, 0, [], undefined],
])('the routine of somebody with %s', (_, contents, records, remainCredit, remainedContents, nextContent) => {
  const dailyContentSetting = contents && { contents: [...contents] }
  useOperationStore.setState({ dailyContentSetting, ...records })
  expect(getDailyContentState()).toMatchObject({ remainCredit, remainedContents })
  expect(getDailyContentState().nextContent).toBe(nextContent)
})

test('reminders of sleep follow the routine, and go with the member', async () => {
  await platform.logIn('newcomer')
  const readReminders = () => localNotifications.getScheduledIds()
  // Sleep is in the routine but has no times yet, so there is nothing to remind of.
  await operation().createDailyContentSetting({ contents: ['SLEEP', 'EMOTION', 'VOTE'] })
  expect(await readReminders()).toEqual([])
  // Minutes of the day: 420 is 07:00 and 1410 is 23:30. The contents aren't sent again; the store
  // merges the change into what it has.
  await operation().updateDailyContentSetting({ dailyContentSetting: { wakeupTime: 420, sleepTime: 1410 } })
  expect(await readReminders()).toHaveLength(2)
  await operation().updateDailyContentSetting({ dailyContentSetting: { contents: ['EMOTION', 'VOTE'] } })
  expect(await readReminders()).toEqual([])
  // The times outlasted the routine without sleep, so naming `SLEEP` again is enough to bring both
  // reminders back.
  await operation().updateDailyContentSetting({ dailyContentSetting: { contents: ['SLEEP', 'VOTE'] } })
  expect(await readReminders()).toHaveLength(2)
  await useUserStore.getState().logout()
  expect(await readReminders()).toEqual([])
})

// Five minutes ahead of the aim: 390 gives 06:25, and 0 wraps round to 23:55. For 07:00 that would
// be 06:55, which is moved to seven.
test.each([
  [6 * 60 + 30, '06:25'],
  // The day before runs until seven: there would be nothing to record.
  [7 * 60, '07:00'],
  [7 * 60 + 6, '07:01'],
  [0, '23:55'],
])('who aims at minute %i of the day is reminded at %s', async (time, reminder) => {
  const schedule = vi.spyOn(localNotifications, 'schedule')
  await createDailySleepNotification({ type: 'WAKEUP', time })
  expect(`${schedule.mock.lastCall?.[0].time}`).toContain(`${reminder}:00`)
})

test("the next member isn't reminded at the last one's hours", async () => {
  // Set on the server's side before the login, which then brings it to the store and sets the
  // reminders.
  platform.member('member').activities.dailyContentSetting = {
    contents: ['SLEEP'],
    wakeupTime: 420,
    sleepTime: 1410,
  }
  // Tries again until the number is right, as the reminders may still be changing when the login
  // returns.
  const expectReminders = (count: number) =>
    vi.waitFor(async () => expect(await localNotifications.getScheduledIds()).toHaveLength(count))
  await platform.logIn('member')
  await expectReminders(2)
  // The session ended without a logout.
  restartApp()
  // Nothing was given up on the way out, so this login has to clear the reminders: a member
  // without a setting cancels what is scheduled.
  await platform.logIn('newcomer')
  await expectReminders(0)
})

test('credit earned while the balance is on its way is in the balance, and so is the gift of a seventh day', async () => {
  await platform.logIn('newcomer')
  // Books on the server alone; the app learns of it when it next asks.
  const earn = (amount: number) =>
    book(platform.world, platform.member('newcomer'), { type: 'PARTICIPATE_EVENT', reason: '', amount })
  const balance = () => useUserStore.getState().user.credit

  const slow = platform.slowDown('GET users/credit-histories')
  earn(10)
  refreshCredit()
  await slow.asked
  earn(20)
  // Asked while the first answer is still held. This second call must not be lost, or the 20
  // booked after the first request would be missing from the 30.
  refreshCredit()
  slow.deliver()
  await platform.calm()
  expect(balance()).toBe(30)

  const gift = { _id: 'day', dateString: '2030-03-04', consecutiveDays: 7, checked: false, credit: 300 }
  platform.member('newcomer').activities.dailyAccomplishments.push(gift)
  // The server books the gift although its reply never arrives, so the balance has to come from
  // asking anew: 30 + 300 = 330.
  platform.loseAnswer('PATCH operation/daily-accomplishments')
  await operation().checkDailyAccomplishmentCredit(gift._id)
  await platform.calm()
  expect(balance()).toBe(330)
})

test.each([
  ['a feeling', () => operation().updateDailyEmotion({ mainEmotion: 'JOY' })],
  [
    'a sleep time',
    () => operation().createDailySleep({ type: 'WAKEUP', calledAt: new Date().toISOString() }),
  ],
])('%s that can’t be recorded, since the session has ended, says so', async (_, record) => {
  await platform.logIn('member')
  // Ends the session on the server only; the app still takes the member for logged in.
  platform.world.tokens.clear()
  await record()
  expect(shownText()).toBe('로그인이 만료되었어요. 다시 로그인해 주세요')
})

const fortune = { date: today, birthYear: 1996 }
const vote = { _id: '1', voteId: '1', selectedOptionIndexes: [0], createdAt: `${today}T12:00:00.000Z` }
// Fortune and vote bring 10 each, and the fortune is proposed first. In the last case both are
// open, but the member has moved on, so no window may appear.
test.each([
  ['nothing else', [], [], {}, { credit: 20, page: 'FORTUNE' }],
  ['the fortune', [fortune], [], {}, { credit: 10, page: 'VOTE' }],
  ['fortune and vote', [fortune], [vote], {}, undefined],
  ['nothing else, and has left the screen', [], [], { isStillOnTop: () => false }, undefined],
])(
  'who records a feeling and has done %s is invited to what is open',
  async (_, fortunes, votes, where, invitation) => {
    await platform.logIn('newcomer')
    // Set after the login, which would replace the participations with the server's.
    useOperationStore.setState({ dailyContentParticipations: fortunes })
    useVoteStore.setState({ voteParticipations: votes })
    await operation().updateDailyEmotion({ mainEmotion: 'JOY', ...where })
    await platform.calm()
    const { appModalVisible, appModalType } = useAppStore.getState()
    expect(appModalVisible && appModalType).toBe(invitation ? 'INDUCE_DAILY_CONTENT' : false)
    if (invitation) expect(getDailyInvitation()).toEqual(invitation)
  },
)

test('an invitation to the routine takes no other window’s place', async () => {
  await platform.logIn('newcomer')
  useAppStore.setState({ appModalVisible: true, appModalType: 'SHARE' })
  await operation().updateDailyEmotion({ mainEmotion: 'JOY' })
  await platform.calm()
  expect(useAppStore.getState().appModalType).toBe('SHARE')
})

const finishedDays = 'GET operation/daily-routine-calendar'

test('an app that stands open hears what others did, every ten minutes, and keeps what changed meanwhile', async () => {
  const uploaded = 'GET researches/uploaded'
  // Stands for home being looked at again at the given time.
  const openAt = (time: string) => {
    setClock(() => new Date(time).getTime())
    operation().refreshNews()
  }
  const author = platform.member('author')
  const { activities } = author
  const isConfirmed = () =>
    useResearchStore.getState().uploadedResearches.find(({ _id }) => _id === 'author-inspection')?.confirmed
  await platform.logIn('author')
  // Less than ten minutes since the login, which counts as having asked.
  openAt('2030-03-04T21:09')
  expect(platform.countRequests(uploaded)).toBe(0)

  platform.operate('confirm-research', { researchId: 'author-inspection' })
  book(platform.world, author, { type: 'PARTICIPATE_EVENT', reason: '', amount: 500 })
  const slow = platform.slowDown(uploaded)
  openAt('2030-03-04T21:10')
  // Nine minutes after the last request, so it adds none: the count below stays at one.
  openAt('2030-03-04T21:19')
  await slow.asked
  // Both deletions happen while the older answer is held. It must bring the confirmation without
  // bringing back the project or the draft.
  useResearchStore.getState().spreadResearchDeleted('author-closed')
  await useResearchStore.getState().deleteResearchDraft()
  slow.deliver()
  await platform.calm()
  expect(platform.countRequests(uploaded)).toBe(1)
  expect(useUserStore.getState().user.credit).toBe(author.user.credit)
  const { uploadedResearches, researchDraft } = useResearchStore.getState()
  expect(isConfirmed()).toBe(true)
  expect(uploadedResearches.map(({ _id }) => _id)).not.toContain('author-closed')
  expect(researchDraft).toBeUndefined()

  // Another phone has finished the day.
  activities.dailyAccomplishments = [{ _id: 'day', dateString: today, consecutiveDays: 7, checked: false }]
  // A new day has begun, so the finished days are asked for as well. Losing that answer doesn't
  // use up the ten minutes: 08:01 asks again and succeeds, 08:02 doesn't ask, which makes two
  // requests.
  platform.loseAnswer(finishedDays)
  openAt('2030-03-05T08:00')
  await platform.calm()
  openAt('2030-03-05T08:01')
  await platform.calm()
  expect(operation().dailyAccomplishments).toEqual(activities.dailyAccomplishments)
  openAt('2030-03-05T08:02')
  await platform.calm()
  expect(platform.countRequests(finishedDays)).toBe(2)
})

test('a failure to hear of finished days that comes late is nothing to the next member', async () => {
  await platform.logIn('regular')
  setClock(() => new Date('2030-03-05T08:00').getTime())
  platform.operate('fail-calls', { kind: 'ERROR', calls: 1, path: 'operation/daily-routine-calendar' })
  const slow = platform.slowDown(finishedDays)
  operation().refreshNews()
  await slow.asked
  await useUserStore.getState().logout()
  await platform.logIn('newcomer')
  // The failure of the former member's request arrives now. Were it to reopen the question in the
  // store, the next `refreshNews` would ask for finished days a second time.
  slow.deliver()
  await platform.calm()
  operation().refreshNews()
  await platform.calm()
  expect(platform.countRequests(finishedDays)).toBe(1)
})

test('each animal has a fortune of its own, which is asked for once a day', async () => {
  await platform.logIn('newcomer')
  // 1987 and 1999 lie twelve years apart and share an animal, so three questions need two
  // requests.
  for (const birthYear of [1990, 1999, 1987]) {
    const fortune = await operation().getTodayFortune(birthYear)
    expect(Object.keys(fortune?.details ?? {})).toContain(`${birthYear}`)
  }
  expect(platform.countRequests('GET daily-contents/fortunes')).toBe(2)
})

test('a finished day is recorded once, whoever asks, and each member has their own', async () => {
  const record = 'POST operation/daily-accomplishments'
  // A routine of one content, already recorded for the day: the day is complete as soon as the
  // member logs in.
  const finishDay = (name: string) => {
    const { activities } = platform.member(name)
    activities.dailyContentSetting = { contents: ['EMOTION'] }
    activities.dailyEmotions = [emotion]
    return activities
  }
  finishDay('regular')
  finishDay('newcomer')
  const { checkDailyAccomplishmentAchieved: check } = operation()
  await platform.logIn('regular')
  platform.loseAnswer(record)
  // Both calls share one request, and with its answer lost neither may report success.
  expect(await Promise.all([check(), check()])).toEqual([false, false])
  expect(platform.countRequests(record)).toBe(1)

  const slow = platform.slowDown(record)
  const answers = Promise.all([check(), check()])
  await slow.asked
  await useUserStore.getState().logout()
  await platform.logIn('newcomer')
  // The former member's request is still under way, yet it mustn't stand in for this one's.
  expect(await check()).toBe(true)
  slow.deliver()
  await answers
  // A single entry: the late answer of the former member has added nothing.
  expect(operation().dailyAccomplishments).toMatchObject([{ dateString: today, consecutiveDays: 1 }])
  expect(await check()).toBe(false)
  // The lost one, the held one and the newcomer's; the last check found the day recorded and sent
  // nothing.
  expect(platform.countRequests(record)).toBe(3)
})

test.each([
  ['some minutes ahead', '2030-03-05T07:02'],
  ['a day ahead', '2030-03-06T06:58'],
])('a phone whose clock is %s records sleep for the day that it is, and once', async (_, calledAt) => {
  // It is 06:58 on the 5th, so the 4th still runs. Only `calledAt` is ahead, and taken at its word
  // it would fall on a later day.
  setClock(() => new Date('2030-03-05T06:58').getTime())
  const { user, activities } = platform.member('newcomer')
  activities.dailyContentSetting = { contents: ['SLEEP'], wakeupTime: 420, sleepTime: 1410 }
  await platform.logIn('newcomer')
  const getUp = (time: string) =>
    operation().createDailySleep({ type: 'WAKEUP', calledAt: new Date(time).toISOString() })
  await getUp(calledAt)
  await getUp('2030-03-05T06:58')
  // The time kept is 06:58, the moment of the call, not the phone's. The second call adds neither
  // a record nor credit.
  expect(activities.dailySleeps).toEqual([{ dateString: today, wakeupAt: '2030-03-04T21:58:00.000Z' }])
  expect(user.credit).toBe(6)
})

test('a phone that lacks one of the channels for reminders gets it', async () => {
  // With one channel there already, a check for just any channel would leave `sleep` missing.
  await localNotifications.createChannel({ id: 'wakeup', name: 'wakeup-channel' })
  await createDailySleepChannels()
  expect((await localNotifications.getChannelIds()).sort()).toEqual(['sleep', 'wakeup'])
})

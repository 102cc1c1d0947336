/*
 * Runs the real stores against a simulated platform and checks what becomes of personal data when
 * people come, go and follow one another on one device. Many tests take the same steps: slowDown
 * holds back a request, `asked` tells that it is under way, something changes meanwhile, `deliver`
 * lets the answer in, and calm waits for what is still going on. readPersonalState takes the
 * snapshots by which two situations are compared.
 */
import { expect, test, vi } from 'vitest'
import { axiosCreateExchange } from '@/Api/payments'
import { hasNewNotification } from '@/Component/Notification/hasNewNotification'
import { now } from '@/Helper/clock'
import { changeStoredList, getStorage, setStorage } from '@/Helper/storage'
import type { VoteParticipation } from '@/Model/vote'
import { useAppStore } from '@/Store/appStore'
import { useOperationStore } from '@/Store/operationStore'
import { useResearchDetailScreenStore } from '@/Store/Research/researchDetailScreenStore'
import { useResearchStore } from '@/Store/Research/researchStore'
import { restartApp, shownText, startPlatform } from '@/Store/testPlatform'
import { useVoteStore } from '@/Store/Vote/voteStore'
import { openSession } from '../../../server/rules/session'
import { useAdvancedPropertyStore } from './advancedPropertyStore'
import { useBenefitStore } from './benefitStore'
import { getMyPaidCommerceOrders, useCommerceStore } from './commerceStore'
import { refreshCredit, useCreditHistoryStore } from './creditHistoryStore'
import { useExchangeStore } from './exchangeStore'
import { useNotificationStore } from './notificationStore'
import { useUserStore } from './userStore'

const platform = startPlatform()

/**
 * Short names for getState, to be called anew at each use: a state that was taken before an action
 * would still show the old values.
 */
const user = useUserStore.getState
const votes = useVoteStore.getState
const researches = useResearchStore.getState
const routine = useOperationStore.getState

/** A vote and a project that are open to everybody, as the app gets them at its start. */
const loadFeed = async () => {
  await useAppStore.getState().loadInitialData()
  const vote = votes().votes.find(({ _id }) => _id === 'vote-brunch')
  const research = researches().researches.find(({ _id }) => _id === 'project-fridge')
  // Stops with a clear message when the sample data no longer holds these two, and narrows both
  // types for the callers.
  if (!vote || !research) throw new Error('The sample life has changed')
  return { vote, research }
}

/**
 * The account that signUp makes. The accounts that `credentials` names have another password.
 */
const email = 'visitor@tolvane.example'
const password = 'abcd1234'

const credentials = (name: string) => ({ email: `${name}@tolvane.example`, password: 'tolvane1234' })

/**
 * Puts a code for the address into the world first, one that neither expires nor has failed
 * attempts, so the sign-up can prove itself. `proof` is spread last and can replace any of the
 * defaults: with another authCode the app sends that one while the world still expects 012345.
 */
const signUp = (proof: Partial<Parameters<ReturnType<typeof user>['signup']>[0]> = {}) => {
  const code = { code: '012345', expiresAt: Number.POSITIVE_INFINITY, failures: 0 }
  platform.world.codes.set(`SIGNUP:${email}`, code)
  const account = { email, nickname: '새로운이웃', nicknameChangable: false }
  return user().signup({ accountType: 'EMAIL', password, authCode: code.code, ...account, ...proof })
}

test.each([
  ['', () => {}],
  // An automatic login that fails leaves a visitor for whom nobody has read back what the device keeps.
  [' after a start that forgot them', restartApp],
])('a visitor votes and joins a project, signs up%s, and finds both in the account', async (_, start) => {
  // Both records are made before start(), which in the second case restarts the app. The sign-up
  // then has to find them in what the device keeps, not in the memory of the stores.
  const { vote, research } = await loadFeed()
  await votes().participateVote({ vote, selectedOptionIndexes: [0] })
  expect(await researches().participateResearch(research, 60_000)).toBe('NONMEMBER_SUCCESS')
  start()
  expect(await signUp()).toBe(true)

  // Called twice, right after the sign-up and again after a logout and a login. The lists are
  // empty in between, so the second time the records must have come from the account.
  const expectBoth = () => {
    expect(votes().voteParticipations).toMatchObject([{ voteId: vote._id }])
    expect(researches().researchParticipations).toMatchObject([{ researchId: research._id }])
    // My page fills its lists itself, from the first page on.
    expect([votes().participatedVotes, researches().participatedResearches]).toEqual([[], []])
  }
  expectBoth()
  await user().logout()
  expect([votes().voteParticipations, researches().researchParticipations]).toEqual([[], []])
  expect(await user().emailLogin({ email, password })).toEqual({ success: true })
  expectBoth()
})

test('a vote of the visitor that has no id stands in the way of no sign-up', async () => {
  const { vote } = await loadFeed()
  await votes().participateVote({ vote, selectedOptionIndexes: [0] })
  // Takes the _id off the stored vote, so the sign-up meets a record that it cannot tell by its
  // id.
  await changeStoredList('VOTE_PARTICIPATIONS', ([{ _id, ...kept }]) => [kept as VoteParticipation])
  expect(await signUp()).toBe(true)
})

test("a member's day: a vote, the routine, the credits for it, and good night", async () => {
  const { vote } = await loadFeed()
  await platform.logIn('newcomer')
  // An earlier test's visitor may have been asked to log in just now.
  useAppStore.getState().setAppModalVisible(false)
  await routine().createDailyContentSetting({ contents: ['VOTE', 'FORTUNE', 'EMOTION'] })

  // Two of the three chosen contents are still open after the vote, so the day is not accomplished
  // yet. The fortune and the emotion below complete it.
  const reply = await votes().participateVote({ vote, selectedOptionIndexes: [1] })
  expect(reply).toMatchObject({ dailyAccomplishAchieved: false })
  await platform.calm()
  expect(user().user.credit).toBe(10)
  expect(votes().todayFirstParticipatedVote?._id).toBe(vote._id)
  // The invitation to the daily content comes with a delay, so the test waits for it, for up to
  // two seconds.
  await vi.waitFor(() => expect(useAppStore.getState().appModalType).toBe('INDUCE_DAILY_CONTENT'), 2_000)

  await routine().participateDailyContent({ birthYear: 1996 })
  const onDailyAccomplishment = vi.fn()
  await routine().updateDailyEmotion({ mainEmotion: 'JOY', onDailyAccomplishment })
  await platform.calm()
  expect(onDailyAccomplishment).toHaveBeenCalledOnce()
  expect(routine().getUserDidTodayAccomplishment()).toBe(true)
  // The vote brought 10, and the rest of the routine raises the credit by 20 more.
  expect(user().user.credit).toBe(30)
  expect(useCreditHistoryStore.getState().creditHistories).toHaveLength(3)

  await user().logout()
  expect([user().isLoggedIn(), user().jwt, await getStorage('JWT')]).toEqual([false, '', ''])
})

test('credit earned while the account was on its way stays on show', async () => {
  const { vote } = await loadFeed()
  await platform.logIn('newcomer')
  // The account is asked for before the vote pays and answered after it. That late answer must not
  // take the 10 off the screen again.
  const account = platform.slowDown('GET users')
  const refreshing = user().refreshUserInfo()
  await account.asked
  await votes().participateVote({ vote, selectedOptionIndexes: [1] })
  await vi.waitFor(() => expect(user().user.credit).toBe(10))
  account.deliver()
  await refreshing
  expect(user().user.credit).toBe(10)
})

test('credit earned while an older page of the history was on its way stands on top of it', async () => {
  const { vote } = await loadFeed()
  const { activities } = platform.member('member')
  // Empties the member's votes, so that the vote below counts as a new one and earns credit.
  activities.voteParticipations = []
  await platform.logIn('member')
  const history = useCreditHistoryStore.getState
  // The same request is held back twice: the first hold catches the scrolling, the second the
  // refresh that the vote sets off.
  const older = platform.slowDown('GET users/credit-histories')
  const newest = platform.slowDown('GET users/credit-histories')
  const scrolling = history().getOlderCreditHistories()
  await older.asked
  await votes().participateVote({ vote, selectedOptionIndexes: [1] })
  await newest.asked
  // The older page comes in while the newest entries are still on their way, so the two answers
  // have to be joined in the right order.
  older.deliver()
  await scrolling
  newest.deliver()
  await platform.calm()
  // One more page is loaded after both answers, because a wrong starting point would show itself
  // only there, as a gap or a repeated entry.
  await history().getOlderCreditHistories()
  // The list has no gap.
  const { creditHistories } = history()
  // Comparing with the beginning of the server's own list finds gaps, repeats and a wrong order
  // alike.
  expect(creditHistories).toEqual(activities.creditHistories.slice(0, creditHistories.length))
})

test('a phone whose push service gives no token lets its member in', async () => {
  window.tolvane = { pushToken: 'failure' }
  await platform.logIn('member')
  expect(user().isLoggedIn()).toBe(true)
})

/** All that the app knows of a person, without what the platform draws anew each time. */
const readPersonalState = () => {
  // The way through JSON leaves out functions and whatever is undefined, so the actions of the
  // stores and the fields blanked here play no part in a comparison.
  const stores = {
    user: user(),
    // How votes and projects changed is no secret, and outlasts the member who changed them.
    votes: { ...votes(), changedVotes: undefined },
    researches: { ...researches(), changedResearch: undefined, changedResearches: undefined },
    routine: routine(),
    answers: useAdvancedPropertyStore.getState(),
    benefits: useBenefitStore.getState(),
    credits: useCreditHistoryStore.getState(),
    notifications: useNotificationStore.getState(),
    exchanges: useExchangeStore.getState(),
    orders: useCommerceStore.getState(),
  }
  // Removes ids of 24 or more hexadecimal digits and the milliseconds of times, which differ from
  // run to run: '10:20:30.456Z' becomes '10:20:30'. Parsing the text again also gives a copy that
  // later changes in the stores cannot touch.
  const text = JSON.stringify(stores).replace(/\b[0-9a-f]{24,}\b|\.\d{3}Z/g, '')
  return JSON.parse(text)
}

/**
 * Ways to fill the device with personal data. The first entry calls the second and adds a logout,
 * so these two cases differ in that step alone.
 */
const leaveTraces = {
  'a member': async () => {
    await leaveTraces['a member who is still logged in']()
    await user().logout()
  },
  'a member who is still logged in': async () => {
    const { products, votes: allVotes, researches: allResearches } = platform.world
    const [vote, other] = [allVotes.get('vote-brunch')!, allVotes.get('vote-name-cat')!]
    const research = allResearches.get('project-fridge')!
    // Looks for a product that is not delivered and not sold out, since the exchange below is made
    // with a blank address.
    const coupon = [...products.values()].find(
      ({ isDelivery, status }) => !isDelivery && status !== 'SOLD_OUT',
    )!
    // Set in the world before the login, so that the member arrives with enough credit for the
    // exchange.
    platform.member('member').user.credit = 100_000
    await platform.logIn('member')
    await votes().participateVote({ vote, selectedOptionIndexes: [0] })
    await votes().toggleVoteScrap(other._id)
    await votes().viewVote(other._id)
    await votes().issueVoteStatTicket({ voteId: other._id, voteTitle: other.title })
    await researches().participateResearch(research, 60_000)
    await researches().startWaitingResearch(research._id)
    researches().appendResearchView({ researchId: research._id })
    researches().appendResearchDraft()
    await routine().getTodayFortune(1996)
    await routine().createDailySleep({ type: 'SLEEP', calledAt: now().toISOString() })
    // This call goes to the API directly and not through the store, which is why the store has to
    // be refreshed afterwards to hold the exchange.
    await axiosCreateExchange({ productId: coupon._id, address: '', addressDetail: '', zoneCode: '' })
    await useExchangeStore.getState().refreshExchanges()
    await getMyPaidCommerceOrders()
  },
  'a visitor': async () => {
    const vote = platform.world.votes.get('vote-brunch')!
    const research = platform.world.researches.get('project-fridge')!
    await votes().participateVote({ vote, selectedOptionIndexes: [0] })
    await researches().participateResearch(research, 60_000)
    researches().appendMypageResearches({ target: 'PARTICIPATE', researches: [research] })
  },
}

// `as const` keeps the names in the second column literal, so that they can serve as keys of
// leaveTraces.
test.each([
  ['logs in', 'a member', () => platform.logIn('newcomer')],
  ['signs up', 'a member', () => signUp()],
  ['logs in', 'a member who is still logged in', () => platform.logIn('newcomer')],
  ['signs up', 'a member who is still logged in', () => signUp()],
  ['logs in', 'a visitor', () => platform.logIn('newcomer')],
] as const)('who %s finds nothing that %s left on the device', async (_, former, arrive) => {
  // The arrival is played twice: first on a fresh device, which gives the measure, then after
  // startAnew on a device that the former person has used. Whatever differs in the second snapshot
  // was left behind by that person.
  await arrive()
  const onNewDevice = readPersonalState()
  await platform.startAnew()
  await leaveTraces[former]()
  await platform.calm()
  await arrive()
  expect(readPersonalState()).toEqual(onNewDevice)
})

test('a visitor sees nothing that a member left on the device', async () => {
  // The measure here is a device on which nobody has logged in.
  const onNewDevice = readPersonalState()
  await leaveTraces['a member']()
  await platform.calm()
  // Inside this test these names hide the getters of the same name and hold plain data from the
  // snapshot.
  const { votes, researches } = onNewDevice
  // expect.anything() matches whatever is neither null nor undefined, so the three parts marked
  // with it may differ but must be there. Everything else has to equal the state of a fresh
  // device.
  expect(readPersonalState()).toEqual({
    ...onNewDevice,
    // No screen shows a visitor these.
    exchanges: expect.anything(),
    votes: { ...votes, voteViews: expect.anything() },
    researches: { ...researches, researchViews: expect.anything() },
  })
})

/**
 * The alarm topics that the device was given last, or undefined if it has been given none.
 */
const readTopics = () => window.tolvane?.seen?.topics?.at(-1)

/** Requests whose answer belongs to the member who asked, and what sends them. */
const askForOwnData: [request: string, ask: () => Promise<unknown>][] = [
  ['GET users', () => user().refreshUserInfo()],
  ['GET users/advanced-properties', () => user().refreshAdvancedProperties()],
  ['GET users/credit-histories', refreshCredit],
  ['GET users/credit-histories', () => useCreditHistoryStore.getState().getOlderCreditHistories()],
  ['GET commerce/orders/paid', getMyPaidCommerceOrders],
  ['GET researches/uploaded', () => researches().getAllUploadedResearches()],
  ['GET v1/users/notifications', () => useNotificationStore.getState().refreshNotifications({ force: true })],
  ['GET v1/users/notifications', () => useNotificationStore.getState().getOlderNotifications('VOTE')],
  ['GET daily-contents/fortunes', () => routine().getTodayFortune(1996)],
  ['PATCH users/notifications/setting', () => user().setUserNotificationSetting({ appPush: false })],
  ['PATCH votes/view', () => votes().viewVote('vote-brunch')],
  ['PATCH votes/scrap', () => votes().toggleVoteScrap('vote-brunch')],
  ['PATCH users/block', () => user().blockUser('neighbour-1')],
  ['PATCH researches/waiting', () => researches().startWaitingResearch('project-fridge')],
  [
    'POST votes/participate',
    () => {
      // Looked up when the request is sent and not when the table is built, so the vote comes from
      // the world as it is at that moment.
      const vote = platform.world.votes.get('vote-brunch')!
      return votes().participateVote({ vote, selectedOptionIndexes: [0] })
    },
  ],
  [
    'POST v1/researches/participate',
    () => researches().participateResearch(platform.world.researches.get('project-fridge')!, 60_000),
  ],
  [
    'POST users/advanced-properties',
    () => {
      const answers = { researchId: 'project-fridge', properties: [{ key: '학력', values: ['대학교 졸업'] }] }
      return useAdvancedPropertyStore.getState().updateAdvancedProperty(answers)
    },
  ],
  [
    'PATCH researches/view',
    async () => {
      // The detail store acts on the project that setScreenInfo names, so the screen has to be
      // opened before its project can be viewed or scrapped.
      await openDetail()
      await detail().viewResearch()
    },
  ],
  [
    'PATCH researches/scrap',
    async () => {
      await openDetail()
      await detail().scrapResearch()
    },
  ],
]
/**
 * Declared below the table that uses them, which works because the functions in the table run only
 * once a test calls them.
 */
const detail = useResearchDetailScreenStore.getState
const openDetail = () => detail().setScreenInfo({ researchId: 'project-banking-app', silent: true })

// The index in the title tells apart the rows that share a request, such as the two for the credit
// histories.
test.each(askForOwnData)('a late answer to %s is dropped (%#)', async (request, ask) => {
  // Each request is tried with two successors: nobody, so that a visitor is left, and another
  // member. An answer could be wrongly accepted in one case and dropped in the other.
  for (const next of ['a visitor', 'newcomer']) {
    await platform.startAnew()
    platform.member('member').activities.researchDraft = { title: '쓰다 만 프로젝트' }
    await platform.logIn('member')
    const slow = platform.slowDown(request)
    // Not awaited here, since it cannot end before `deliver`; awaiting it at once would block the
    // test.
    const asking = ask()
    await slow.asked
    await user().logout()
    if (next === 'newcomer') await platform.logIn(next)
    // Taken after the change of person and just before the late answer. The topics are compared as
    // well, because they live on the device and not in the stores.
    const before = [readPersonalState(), readTopics()]
    slow.deliver()
    await asking
    await platform.calm()
    expect([readPersonalState(), readTopics()]).toEqual(before)
  }
})

test('a visitor asks for no notifications, and a refresh that one member began keeps no other from refreshing', async () => {
  const notifications = useNotificationStore.getState
  await notifications().refreshNotifications({ force: true })
  // Even a forced refresh must send nothing while nobody is logged in.
  expect(platform.countRequests('GET v1/users/notifications')).toBe(0)

  await platform.logIn('regular')
  const slow = platform.slowDown('GET v1/users/notifications')
  const asking = notifications().refreshNotifications({ force: true })
  await slow.asked
  // The second member comes in while the refresh of the first still hangs, and without a logout in
  // between. A mark that a refresh is running must therefore not be carried over from one to the
  // other.
  await platform.logIn('member')
  slow.deliver()
  await asking
  // The message is made after the late answer, so only a refresh that really asks the server can
  // find it.
  platform.operate('send-notification', { category: 'ETC', title: '새 소식' })
  await notifications().refreshNotifications({ force: true })
  expect(notifications().notifications.ETC[0].title).toBe('새 소식')
})

test('a sign-up whose answer was lost is told as done at the next try', async () => {
  expect(await signUp()).toBe(true)
  // The restart makes the app forget that the sign-up succeeded, while the account stays in the
  // world. To the app this looks like an answer that never came.
  restartApp()
  // Calls signup itself and not the helper, which would put a fresh code into the world. This try
  // repeats the code of the first one.
  expect(
    await user().signup({
      accountType: 'EMAIL',
      email,
      password,
      authCode: '012345',
      nickname: '새로운이웃',
      nicknameChangable: false,
    }),
  ).toBe(false)
  expect(shownText()).toBe('이미 가입한 이메일이에요. 로그인해 주세요')
})

// Ways in and out

test.each([
  ['login', 'POST v1/auth/login', () => user().emailLogin(credentials('member'))],
  ['sign-up', 'POST v1/users', () => signUp()],
])('a %s that was given up takes over nobody who has come or gone since', async (_, request, enter) => {
  // The late answer meets two situations: in the first round another member is logged in, in the
  // second that member has already logged out again. Neither may be replaced by the person who
  // gave up.
  for (const present of ['regular', '']) {
    await platform.startAnew()
    const late = platform.slowDown(request)
    const entering = enter()
    await late.asked
    // slowDown holds back a single request, so this login gets through although in the first case
    // it may go to the same address.
    await platform.logIn('regular')
    if (!present) await user().logout()
    const before = readPersonalState()
    late.deliver()
    await entering
    await platform.calm()
    expect(readPersonalState()).toEqual(before)
  }
})

test('of several logins that hang only the newest counts, and the others fail without a word', async () => {
  // Three logins are sent one after another and held back: one that is right, one with a wrong
  // password and one for another member. They are answered in the order in which they were sent.
  const logIns = []
  for (const given of [
    credentials('member'),
    { ...credentials('member'), password: '?' },
    credentials('regular'),
  ]) {
    const late = platform.slowDown('POST v1/auth/login')
    const entering = user().emailLogin(given)
    await late.asked
    logIns.push({ late, entering })
  }
  for (const { late, entering } of logIns) {
    // Checked before each delivery. By the third round a success and a refusal have already
    // arrived, and neither may have logged anyone in or shown a message.
    expect([user().isLoggedIn(), shownText()]).toEqual([false, undefined])
    late.deliver()
    await entering
  }
  expect(user().user.email).toBe(credentials('regular').email)
})

test.each([
  ['EMAIL', {}, email],
  ['KAKAO', { kakaoAccessToken: 'kakao-token' }, null],
  ['APPLE', { appleUserId: 'apple', appleAuthCode: 'apple-code', appleIdentityToken: 'apple-token' }, null],
] as const)(
  'a sign-up by %s proves whose account it is, and so does the next login',
  async (type, proof, kept) => {
    // Tells the world whom the outside services vouch for: 'kakao-token' stands for the email
    // address and 'apple-code' for the Apple user. A sign-up that brings another token or code
    // finds no match here.
    const { kakaoAccounts, appleSignIns } = platform.world.outside
    kakaoAccounts.set('kakao-token', email)
    appleSignIns.set('apple-code', 'apple')
    // From here on the spies record what is written to the console, the refused sign-up included,
    // so that it can be searched for secrets at the end.
    const logged = [vi.spyOn(console, 'log'), vi.spyOn(console, 'error'), vi.spyOn(console, 'warn')]

    const wrongProof = { authCode: '999999', kakaoAccessToken: 'other', appleAuthCode: 'other' }
    // The wrong values are spread last and replace the right ones, so one object serves all three
    // types. A refused sign-up must leave neither a token on the device nor a member in the store.
    expect(await signUp({ accountType: type, ...proof, ...wrongProof })).toBe(false)
    expect([await getStorage('JWT'), user().isLoggedIn()]).toEqual([null, false])
    expect(await signUp({ accountType: type, ...proof })).toBe(true)
    expect(await getStorage('EMAIL')).toBe(kept)
    // Kept aside because the logout clears it from the store, and the log is searched for this
    // token as well as for that of the later login.
    const { jwt } = user()
    await user().logout()

    const logIn = {
      EMAIL: () => user().emailLogin({ email, password }),
      KAKAO: () => user().kakaoLogin({ email, kakaoAccessToken: 'kakao-token' }),
      APPLE: () =>
        user().appleLogin({
          appleUserId: 'apple',
          appleAuthCode: 'apple-code',
          appleIdentityToken: 'apple-token',
        }),
    }
    expect(await logIn[type]()).toEqual({ success: true })
    expect([await getStorage('JWT'), await getStorage('EMAIL')]).toEqual([user().jwt, kept])

    const log = JSON.stringify(logged.flatMap(({ mock }) => mock.calls))
    for (const secret of [jwt, user().jwt, password, '012345', 'kakao-token', 'apple-code', 'apple-token'])
      expect(log).not.toContain(secret)
    vi.restoreAllMocks()
  },
)

test('the emotion that a visitor picked goes to the first account that is made with it, and to no other', async () => {
  // The first sign-up uses the emotion up: it moves into the daily emotions of the new account and
  // disappears from the app store.
  useAppStore.getState().setOnboardingEmotion('JOY')
  expect(await signUp()).toBe(true)
  expect(routine().dailyEmotions).toMatchObject([{ mainEmotion: 'JOY' }])
  expect(useAppStore.getState().onboardingEmotion).toBeUndefined()

  await user().logout()
  // The second emotion is followed by a login instead of a sign-up. After the logout it has to be
  // gone, so that no later account can receive it.
  useAppStore.getState().setOnboardingEmotion('SADNESS')
  await platform.logIn('newcomer')
  await user().logout()
  expect(useAppStore.getState().onboardingEmotion).toBeUndefined()
})

test('the vote of a visitor pays whoever signs up, and stands in their credit history', async () => {
  const { vote } = await loadFeed()
  await votes().participateVote({ vote, selectedOptionIndexes: [1] })
  expect(await signUp()).toBe(true)
  // The payment may still be under way when signUp returns, so the credit is read only after
  // everything has come to rest.
  await platform.calm()
  expect(user().user.credit).toBe(10)
  // toMatchObject also compares the length of a list, so the vote has to be the one entry in the
  // history: 10 earned, with a balance of 10.
  expect(useCreditHistoryStore.getState().creditHistories).toMatchObject([{ scale: 10, balance: 10 }])
})

test('what comes after the sign-up is news to the member, though they have never pressed the bell', async () => {
  await signUp()
  platform.operate('send-notification', { category: 'ETC', title: '새 소식' })
  await useNotificationStore.getState().refreshNotifications({ force: true })
  const { notifications } = useNotificationStore.getState()
  // The time of the last check must have a usable value from the sign-up on, or nothing could
  // count as newer than it.
  expect(hasNewNotification(notifications, user().userNotificationSetting.lastCheck)).toBe(true)
})

test('a message that starts the app is read, also in the list that the login brings later', async () => {
  const member = platform.member('member')
  const [news] = member.activities.notifications.VOTE
  // Marked as unread in the world, so that checkNotification has something to change.
  Object.assign(news, { checked: false })
  // A session on the device lets the app log in by its token, which is the request held back on
  // the next line.
  await setStorage('JWT', openSession(platform.world, member))
  const login = platform.slowDown('POST v1/auth/login/jwt')
  const entering = platform.logIn('member')
  await login.asked
  const checking = useNotificationStore.getState().checkNotification({ notificationId: news._id })
  // Waits until the world has noted the message as read while the login is still unanswered, so
  // the check cannot depend on the login being finished.
  await vi.waitFor(() => expect(member.activities.notifications.VOTE[0].checked).toBe(true))
  login.deliver()
  await Promise.all([entering, checking])
  // The login brings a list of its own, which must not turn the message back into an unread one.
  expect(useNotificationStore.getState().notifications.VOTE[0]).toMatchObject({
    _id: news._id,
    checked: true,
  })
})

test('alarms follow the switches of the member, and a visitor gets them all', async () => {
  await platform.logIn('member')
  expect(await user().setUserNotificationSetting({ event: false })).toBe(true)
  // With the switch for events off, three topics remain of the four that a visitor gets.
  expect(readTopics()).toEqual(['RESEARCH_RECOMM', 'VOTE_RECOMM', 'NOTICE'])

  // Makes the next call to this path fail once. The switch must then stand where it was, the
  // member must be told, and the topics must stay as they are.
  platform.operate('fail-calls', { kind: 'ERROR', calls: 1, path: 'notifications/setting' })
  expect(await user().setUserNotificationSetting({ appPush: false })).toBe(false)
  expect([user().userNotificationSetting.appPush, shownText()]).toEqual([true, '알림 설정에 실패했습니다'])
  expect(readTopics()).toHaveLength(3)

  // Off and on again: the first answer comes last.
  const first = platform.slowDown('PATCH users/notifications/setting')
  // Switching off is asked first and answered last. The newer choice has to win, so the topic must
  // still be there after the late answer.
  const switchingOff = user().setUserNotificationSetting({ notice: false })
  await first.asked
  await user().setUserNotificationSetting({ notice: true })
  first.deliver()
  await switchingOff
  expect(readTopics()).toContain('NOTICE')

  // A logout must succeed on the device even when the server answers it with an error: the member
  // is gone, the token is cleared and the topics are again those of a visitor.
  platform.operate('fail-calls', { kind: 'ERROR', calls: 1, path: 'auth/logout' })
  await user().logout()
  expect([user().isLoggedIn(), await getStorage('JWT')]).toEqual([false, ''])
  expect(readTopics()).toHaveLength(4)

  // A switch of the last member, whose answer is late.
  await platform.logIn('member')
  const slow = platform.slowDown('PATCH users/notifications/setting')
  const switching = user().setUserNotificationSetting({ appPush: false })
  await slow.asked
  // The next member logs in while the switch of the last one still hangs. The late answer would
  // turn alarms off, but the newcomer has to keep all four topics.
  await platform.logIn('newcomer')
  slow.deliver()
  await switching
  expect(readTopics()).toHaveLength(4)
})

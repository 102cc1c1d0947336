/*
 * Runs the vote store and the category screen store against a simulated platform whose `world`
 * holds the votes as the server knows them. Tests typically log a member in or stay a visitor,
 * arrange a failure, a lost answer or a slow reply, call store actions, and then compare the
 * stores, the toast or modal shown, and the platform's own numbers. `findVote` copies a vote as
 * the world has it at that moment, so a copy taken before an action serves as the old state and a
 * fresh one as the new. Where replies must cross, `slowDown` gives `asked` to wait for and
 * `deliver` to let the reply through, and that order is what these tests check.
 */
import { expect, test, vi } from 'vitest'
import { client } from '@/Api/client'
import { now, setClock } from '@/Helper/clock'
import { getJsonStorage } from '@/Helper/storage'
import { useToastStore } from '@/Helper/toast'
import type { VoteParticipation } from '@/Model/vote'
import { useAppStore } from '@/Store/appStore'
import { getContentsDoneToday } from '@/Store/dailyContentState'
import { useUserStore } from '@/Store/Member/userStore'
import { restartApp, shownText, startPlatform } from '@/Store/testPlatform'
import { useCommunityCategoryScreenStore } from './communityCategoryScreenStore'
import { useVoteStore } from './voteStore'

const platform = startPlatform()
/**
 * These are the `getState` functions themselves, so `votes()` reads the state of the moment. A
 * state kept in a variable would not show what a later action has set.
 */
const votes = useVoteStore.getState
const category = useCommunityCategoryScreenStore.getState
const app = useAppStore.getState

const findVote = (voteId: string) => {
  const vote = platform.world.votes.get(voteId)
  if (!vote) throw new Error(`There is no sample vote ${voteId}`)
  // A copy keeps its counts when the platform changes the vote later, and a test can alter it
  // without touching the world.
  return structuredClone(vote)
}
const answer = (voteId: string) =>
  votes().participateVote({ vote: findVote(voteId), selectedOptionIndexes: [0] })

// Voting

test("a visitor's votes outlast a start that forgot them, and none gets lost between two", async () => {
  // A record may leave out what was sent.
  vi.spyOn(client, 'post').mockResolvedValueOnce({
    unread: { updatedVote: findVote('vote-brunch'), newVoteNonMemberParticipation: { _id: 'first' } },
  })
  // The record in this reply has only an `_id`. The stored list must still name 'vote-brunch', so
  // the vote's id has to come from the vote and not from the record.
  await answer('vote-brunch')
  restartApp()
  // Both votes start in the same moment. If each saved a list it had read before the other was
  // done, the later save would drop the earlier vote.
  await Promise.all([answer('vote-name-cat'), answer('vote-golden-seat')])
  const kept = await getJsonStorage<VoteParticipation[]>('VOTE_PARTICIPATIONS')
  // The ids are sorted because two votes sent together may finish in either order.
  expect(kept?.map(({ voteId }) => voteId).sort()).toEqual([
    'vote-brunch',
    'vote-golden-seat',
    'vote-name-cat',
  ])
})

test('a vote cast just now is the one of the day, though its record has no time', () => {
  // The cast is needed because the record lacks fields that the type demands, `voteId` and
  // `createdAt` among them.
  const newVoteParticipation = { _id: 'new', selectedOptionIndexes: [0] } as VoteParticipation
  votes().spreadVoteParticipated({ vote: findVote('vote-brunch'), newVoteParticipation })
  expect(getContentsDoneToday().VOTE).toBe(true)
})

test('a visitor whose phone has no push service votes all the same', async () => {
  window.tolvane = { pushToken: 'failure' }
  await answer('vote-brunch')
  expect(votes().voteParticipations).toMatchObject([{ voteId: 'vote-brunch' }])
})

// The invitation comes once per day, and these rows place the change of day at 07:00. 06:30 and
// 06:59 fall on one day, 06:30 and 07:00 on two, and 07:00 and 23:59 on one again.
test.each([
  ['06:30', '06:59', false],
  ['06:30', '07:00', true],
  ['07:00', '23:59', false],
])('a visitor who votes at %s and at %s is invited twice: %s', async (first, second, invited) => {
  const voteAt = async (time: string, voteId: string) => {
    // The string names no time zone, so it is read as local time, and the 07:00 boundary is tested
    // as a local hour.
    setClock(() => new Date(`2030-03-05T${time}:00`).getTime())
    // A new mock for each vote makes `lastCall` tell of that vote alone; undefined then means that
    // no modal was asked for.
    const showAppModal = vi.fn()
    useAppStore.setState({ showAppModal })
    await answer(voteId)
    return showAppModal.mock.lastCall?.[0]
  }
  expect(await voteAt(first, 'vote-brunch')).toBe('INDUCE_LOGIN_BY_VOTE_CREDIT')
  expect(await voteAt(second, 'vote-name-cat')).toBe(invited ? 'INDUCE_LOGIN_BY_VOTE_CREDIT' : undefined)
})

// Each row gets one check further: without a login the login modal stops the vote, without a
// certificate the next one does, and the third member fails only the gender condition and is
// offered the result for credit instead.
test.each([
  [undefined, 'REQUIRE_LOGIN'],
  ['newcomer', 'REQUIRE_CERTIFICATE'],
  ['kakao', 'CONFIRM_PAY_CREDIT_FOR_VOTE_RESULT'],
])('a vote for women only, pressed by %s: %s, and nothing is sent', async (who, modal) => {
  if (who) await platform.logIn(who)
  const conditions = { useGenderScreening: true, targetGenders: ['FEMALE' as const] }
  const vote = { ...findVote('vote-brunch'), conditions }
  expect(await votes().participateVote({ vote, selectedOptionIndexes: [0] })).toBeNull()
  // Some modals open a little after they are asked for, so the state is read once the platform is
  // calm.
  await platform.calm()
  expect([app().appModalVisible, app().appModalType]).toEqual([true, modal])
  expect(platform.countRequests('POST votes/participate')).toBe(0)
})

test.each([undefined, 'newcomer'])('one vote is cast once, whatever is pressed meanwhile: %s', async who => {
  if (who) await platform.logIn(who)
  const vote = findVote('vote-brunch')
  const cast = (index: number) => votes().participateVote({ vote, selectedOptionIndexes: [index] })
  // Both calls start before either has an answer. The first, with option 1, must go through, and
  // the second must give null without replacing that choice.
  const [first, second] = await Promise.all([cast(1), cast(2)])
  expect([first, second]).toEqual([expect.anything(), null])
  expect(votes().voteParticipations.map(({ selectedOptionIndexes }) => selectedOptionIndexes)).toEqual([[1]])
  const { participantsNum, nonMemberParticipantsNum } = findVote('vote-brunch')
  // The sum of both counters makes one check fit the visitor and the member, whichever counter
  // their vote raises.
  expect(participantsNum + nonMemberParticipantsNum).toBe(
    vote.participantsNum + vote.nonMemberParticipantsNum + 1,
  )
})

// Visitors and members vote through different requests, so each row names the one whose answer
// gets lost.
test.each([
  [undefined, 'POST votes/participate/public'],
  ['newcomer', 'POST votes/participate'],
])('a vote whose answer was lost shows with its choice at the next press: %s', async (who, request) => {
  if (who) await platform.logIn(who)
  const vote = findVote('vote-brunch')
  const cast = (index: number) => votes().participateVote({ vote, selectedOptionIndexes: [index] })
  // The platform takes this vote and only its answer is lost. Choice 1 therefore counts already,
  // although the app reports a failure.
  platform.loseAnswer(request)
  await cast(1)
  expect(shownText()).toBe('투표 참여에 실패했습니다')
  // The toast is cleared so that the check for no toast at the end speaks of the last press alone.
  useToastStore.setState({ toast: undefined })

  // The second press meets an error, which does not settle whether the first vote was taken. The
  // app has to go on treating it as unanswered.
  platform.operate('fail-calls', { kind: 'ERROR', calls: 1, path: 'votes/participate' })
  expect(await cast(2), 'a platform that broke down tells nothing').toBeNull()
  useToastStore.setState({ toast: undefined })

  // These counts are read after the lost vote, so they include it. The third press must return the
  // same numbers, which shows that no second vote was added.
  const { nonMemberParticipantsNum, participantsNum } = findVote('vote-brunch')
  expect(await cast(2)).toMatchObject({ updatedVote: { nonMemberParticipantsNum, participantsNum } })
  expect(shownText()).toBeUndefined()
  // The kept choice is 1, the one the platform took, though 2 was pressed twice since.
  expect(votes().voteParticipations).toMatchObject([{ voteId: vote._id, selectedOptionIndexes: [1] }])
})

test('a refusal is shown when it tells nothing: the first try was answered, or the vote has closed', async () => {
  await platform.logIn('newcomer')
  const vote = findVote('vote-brunch')
  const cast = () => votes().participateVote({ vote, selectedOptionIndexes: [0] })
  platform.operate('fail-calls', { kind: 'ERROR', calls: 1, path: 'votes/participate' })
  await cast()
  // The vote is closed in the world only. The copy in `vote` still looks open, so the app learns
  // of the closing from the platform's refusal.
  Object.assign(platform.world.votes.get(vote._id) ?? {}, { closed: true })
  expect(await cast()).toBeNull()
  expect(shownText()).toBe('마감된 투표예요')
  expect(votes().voteParticipations).toEqual([])
})

test('who pays for a result sees it, and has less credit', async () => {
  await platform.logIn('linked')
  const { credit } = useUserStore.getState().user
  expect(await votes().payCreditAndRevealVoteResult(findVote('vote-brunch'))).toBe(true)
  await platform.calm()
  // A result that was paid for is kept as a participation without choices, which tells it apart
  // from a vote that was cast.
  expect(votes().voteParticipations[0]).toMatchObject({ voteId: 'vote-brunch', selectedOptionIndexes: [] })
  expect(useUserStore.getState().user.credit).toBe(credit - 100)
})

test('a result that was paid for shows though its answer was lost', async () => {
  await platform.logIn('linked')
  const { credit } = useUserStore.getState().user
  platform.loseAnswer('POST votes/show-result')
  expect(await votes().payCreditAndRevealVoteResult(findVote('vote-brunch'))).toBe(true)
  await platform.calm()
  expect(shownText()).toBeUndefined()
  expect(votes().voteParticipations[0]).toMatchObject({ voteId: 'vote-brunch', selectedOptionIndexes: [] })
  // The fee is 100 and may be taken once only. A second payment after the lost answer would leave
  // 200 less.
  expect(useUserStore.getState().user.credit).toBe(credit - 100)
})

const showResult = (voteId: string) => votes().payCreditAndRevealVoteResult(findVote(voteId))
const showStatistics = (voteId: string) => votes().issueVoteStatTicket({ voteId, voteTitle: '' })

test.each([
  ['the result of another vote', () => showResult('vote-name-cat')],
  ['the statistics of the same vote', () => showStatistics('vote-brunch')],
])('what was paid for %s does not pay for a result that failed before', async (_, payOther) => {
  await platform.logIn('linked')
  // `user` is the platform's own record, so its credit shows what was really charged and not what
  // the app believes.
  const { user } = platform.member('linked')
  const { credit } = user
  platform.operate('fail-calls', { kind: 'ERROR', calls: 1, path: 'votes/show-result' })
  expect(await showResult('vote-brunch')).toBe(false)
  // The elements are evaluated in order, so the credit is read after the payment has finished. The
  // failed try cost nothing and the other purchase costs 100.
  expect([await payOther(), user.credit]).toEqual([true, credit - 100])
  // The result that failed before must now be charged for itself, which makes 200 in all. If the
  // other payment were mistaken for this one, the credit would stay at 100 less.
  expect([await showResult('vote-brunch'), user.credit]).toEqual([true, credit - 200])
})

test('a result that was asked for in vain is not free for who cannot pay afterwards', async () => {
  await platform.logIn('linked')
  platform.member('linked').user.credit = 0
  const pay = () => votes().payCreditAndRevealVoteResult(findVote('vote-brunch'))
  platform.operate('fail-calls', { kind: 'ERROR', calls: 1, path: 'votes/show-result' })
  // The first press meets the arranged error and the second is refused for want of credit. Neither
  // may reveal the result or leave a participation.
  expect([await pay(), await pay()]).toEqual([false, false])
  expect(shownText()).toBe('크레딧이 부족해요. 지금 0크레딧이 있어요')
  expect(votes().voteParticipations).toEqual([])
})

// The number in each row is the expected change of the balance: a vote earns 10, while a result or
// statistics cost 100. A member who starts with 500 would end with 510 or 400.
test.each([
  ['a vote whose answer was lost', 'POST votes/participate', 10, () => answer('vote-brunch')],
  [
    'a result whose answer was lost',
    'POST votes/show-result',
    -100,
    () => votes().payCreditAndRevealVoteResult(findVote('vote-brunch')),
  ],
  ['statistics', '', -100, () => votes().issueVoteStatTicket({ voteId: 'vote-brunch', voteTitle: '' })],
  [
    'statistics whose answer was lost',
    'POST votes/stat',
    -100,
    () => votes().issueVoteStatTicket({ voteId: 'vote-brunch', voteTitle: '' }),
  ],
])('the balance follows %s', async (_, lost, change, act) => {
  await platform.logIn('linked')
  const { credit } = useUserStore.getState().user
  platform.loseAnswer(lost)
  await act()
  await platform.calm()
  expect(useUserStore.getState().user.credit).toBe(credit + change)
})

test('a vote that is gone by the time of the answer leaves the feeds without a word', async () => {
  await platform.logIn('newcomer')
  // The feeds are filled first; on empty feeds the last check would pass without proving anything.
  await app().loadInitialData()
  const vote = findVote('vote-brunch')
  Object.assign(platform.world.votes.get(vote._id) ?? {}, { deleted: true })
  // 'DELETED' differs from the null of a refused vote, so a caller can tell a vote that is gone
  // from one that merely failed.
  expect(await votes().participateVote({ vote, selectedOptionIndexes: [0] })).toBe('DELETED')
  expect(shownText()).toBeUndefined()
  expect([...votes().votes, ...votes().homeVotes].some(({ _id }) => _id === vote._id)).toBe(false)
})

test('a scrap shows in the opened list, and leaves it when it is taken back', async () => {
  await platform.logIn('newcomer')
  await votes().toggleVoteScrap('vote-brunch')
  expect(votes().scrappedVotes.map(({ _id }) => _id)).toEqual(['vote-brunch'])
  // The same call now goes the other way, because the first one left a scrap of this vote in
  // `voteScraps`.
  await votes().toggleVoteScrap('vote-brunch')
  expect(votes().scrappedVotes).toEqual([])
})

// Feeds

test('a feed that was asked for before a vote was cast keeps its count', async () => {
  await votes().refreshVotes()
  const slowFeed = platform.slowDown('GET v1/votes')
  const refreshing = votes().refreshVotes()
  // Waiting for `asked` makes sure that the feed was requested before the vote is cast. Otherwise
  // the reply could hold the new count already and the test would prove nothing.
  await slowFeed.asked
  await answer('vote-brunch')
  slowFeed.deliver()
  await refreshing
  const { nonMemeberResult } = findVote('vote-brunch')
  expect(votes().votes.find(({ _id }) => _id === 'vote-brunch')).toMatchObject({ nonMemeberResult })
})

test('the feed of the community reaches its end once, and begins anew after a refresh', async () => {
  await votes().refreshVotes()
  const firstPage = votes().votes
  while (!votes().noMoreOlderVotes) await votes().getOlderVotes({})
  const ids = votes().votes.map(({ _id }) => _id)
  expect(ids.length).toBeGreaterThan(firstPage.length)
  // A set drops repeated ids, so equal sizes mean that no vote came on two pages.
  expect(new Set(ids).size).toBe(ids.length)

  const asked = platform.countRequests('GET v1/votes')
  await votes().getOlderVotes({})
  expect(shownText()).toBe('더 가져올 투표가 없습니다')
  // At the end of the feed the toast is all that happens; the unchanged count proves that no
  // request went out.
  expect(platform.countRequests('GET v1/votes')).toBe(asked)

  // A refresh needs both the recent and the hot votes. With the hot ones failing, the recent feed
  // must keep its full length and its end as well.
  platform.operate('fail-calls', { kind: 'ERROR', calls: 1, path: 'votes/hot' })
  await votes().refreshVotes()
  expect([votes().votes.length, votes().noMoreOlderVotes]).toEqual([ids.length, true])
  await votes().refreshVotes()
  // After a refresh that succeeds, the list is back to its first page and older votes can be asked
  // for again.
  expect([votes().votes, votes().noMoreOlderVotes]).toEqual([firstPage, false])
})

test('an older page that arrives after a refresh is dropped: other votes are last by then', async () => {
  const addHotVote = (index: number) => {
    // Each index lies one second later than the one before, so the vote with the highest index is
    // the newest.
    const beenHotAt = new Date(now().getTime() + index * 1_000).toISOString()
    const vote = { ...findVote('vote-brunch'), _id: `hot-${index}`, createdAt: beenHotAt, beenHotAt }
    platform.world.addVote(vote)
    platform.world.hotVotes.add(vote)
  }
  for (let index = 0; index < 25; index += 1) addHotVote(index)
  await votes().refreshVotes()
  const slowPages = [platform.slowDown('GET v1/votes'), platform.slowDown('GET votes/hot')]
  const older = [votes().getOlderVotes({}), votes().getOlderHotVotes()]
  // Both older pages must be under way before the refresh, since they are asked for from the last
  // votes of the old lists.
  await Promise.all(slowPages.map(({ asked }) => asked))
  // One more hot vote shifts the pages by one. If the old page were appended after the refresh,
  // the vote pushed off the first page would be missing between the two.
  addHotVote(25)
  await votes().refreshVotes()
  const refreshed = [votes().votes, votes().hotVotes]
  for (const page of slowPages) page.deliver()
  await Promise.all(older)
  expect([votes().votes, votes().hotVotes]).toEqual(refreshed)
})

const [food, office] = [
  { value: 'FOOD', label: '음식' },
  { value: 'OFFICE', label: '직장인' },
]
const categoriesShown = () => new Set(category().selectedCategoryVotes.map(vote => vote.category))

/** Enough votes for two pages. */
const fillCategory = ({ value }: typeof food) => {
  for (let index = 0; index < 25; index += 1) {
    // The votes are one minute apart, going back from now, which gives them a definite order for
    // paging.
    const createdAt = new Date(now().getTime() - index * 60_000).toISOString()
    platform.world.addVote({
      ...findVote('vote-brunch'),
      _id: `${value}-${index}`,
      category: value,
      createdAt,
    })
  }
}

test('a category shows its own votes, whatever arrives late from the one before', async () => {
  fillCategory(food)
  fillCategory(office)
  const slowFirst = platform.slowDown('GET v1/votes')
  const first = category().getCategoryVotes(food.value)
  await slowFirst.asked
  await category().getCategoryVotes(office.value)
  category().setSelectedCategory(office)
  // The reply for FOOD arrives when OFFICE is already shown. It must neither bring its votes in
  // nor leave `inProgress` set.
  slowFirst.deliver()
  await first
  expect([categoriesShown(), category().inProgress]).toEqual([new Set(['OFFICE']), false])

  const slowPage = platform.slowDown('GET v1/votes')
  const older = category().getOlderCategoryVotes()
  await slowPage.asked
  category().clearStates()
  await category().getCategoryVotes(food.value)
  // Two older pages are now held back at once, one for the category that was left and one for the
  // category that is open.
  const slowFood = platform.slowDown('GET v1/votes')
  const olderFood = category().getOlderCategoryVotes()
  await slowFood.asked
  slowPage.deliver()
  await older
  // The late OFFICE page must not switch `gettingOlder` off, because that flag belongs to the FOOD
  // page still on its way.
  expect([categoriesShown(), category().gettingOlder]).toEqual([new Set(['FOOD']), true])
  slowFood.deliver()
  await olderFood
  expect(category().gettingOlder).toBe(false)
  expect(category().selectedCategoryVotes.length).toBeGreaterThan(25)
})

test('a category that closes empties itself, but not the one opened meanwhile', async () => {
  category().setSelectedCategory(food)
  await platform.calm()

  // Only `setTimeout` is faked, so promises go on as usual while the test decides when the delayed
  // clearing is due.
  const timers = vi.useFakeTimers({ toFake: ['setTimeout'] })
  category().clearStatesAfterClosing()
  // The new category is opened while the clearing of the old one is still waiting. When its time
  // has passed, the clearing must leave the new votes alone.
  const opening = category().getCategoryVotes(office.value)
  timers.advanceTimersByTime(1_000)
  timers.useRealTimers()
  await opening
  expect(categoriesShown()).toEqual(new Set(['OFFICE']))

  category().clearStatesAfterClosing()
  // Nothing is opened this time, so the clearing does its work. Real timers run here, and the
  // check is repeated until the list is empty.
  await vi.waitFor(() => expect(category().selectedCategoryVotes).toEqual([]))
})

test('a refresh of a category lets its older votes be asked for again', async () => {
  fillCategory(food)
  category().setSelectedCategory(food)
  await platform.calm()
  while (!category().noMoreOlderVotes) await category().getOlderCategoryVotes()
  const all = category().selectedCategoryVotes.length
  // Without an argument the selected category is loaded again, which cuts the list back to one
  // page of 20.
  await category().getCategoryVotes()
  expect(category().selectedCategoryVotes).toHaveLength(20)
  // A single call has to bring back the rest. If the refresh had left the end of the list marked
  // as reached, the length would stay at 20.
  await category().getOlderCategoryVotes()
  expect(category().selectedCategoryVotes).toHaveLength(all)
})

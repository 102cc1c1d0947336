/*
 * Tests the comment store without a screen, against a simulated platform that can delay, fail or
 * lose single answers. openComments builds a store for one vote, and contentsOf reads its rows in
 * the order in which the list shows them. Many cases hold a request at a chosen moment, change
 * something meanwhile and then let the answer through, so the order of the steps is what they
 * test.
 */
import { expect, onTestFinished, test, vi } from 'vitest'
import { client } from '@/Api/client'
import { now, setClock } from '@/Helper/clock'
import { useToastStore } from '@/Helper/toast'
import { HOUR } from '@/Model/durations'
import { BlankVote } from '@/Model/vote'
import { useUserStore } from '@/Store/Member/userStore'
import { shownText, startPlatform } from '@/Store/testPlatform'
import { getCommentPlaceholder } from './Section/commentPlaceholder'
import { sortComments } from './sortComments'
import { createVoteDetailComments } from './VoteDetailCommentProvider'
import { createVoteDetail } from './VoteDetailProvider'

const platform = startPlatform()

/**
 * Each call creates a detail store of its own, so two stores opened on one vote share only the
 * platform and the app-wide stores.
 */
const openComments = (voteId: string) => {
  const vote = platform.world.votes.get(voteId)
  return createVoteDetailComments({ detail: createVoteDetail({ vote }) })
}
const contentsOf = (store: ReturnType<typeof openComments>) =>
  sortComments(store.getState()).map(({ content }) => content)

test('a comment stays when the first page, asked for before, arrives after it', async () => {
  await platform.logIn('newcomer')
  const store = openComments('vote-cafe-ad')
  const firstPage = platform.slowDown('GET v1/votes/vote-cafe-ad/comments')
  const loading = store.getState().getComments()
  // The comment must be written after the page was asked for, or the case would not arise.
  await firstPage.asked
  store.getState().setCommentInput('첫 댓글')
  await store.getState().uploadComment()
  firstPage.deliver()
  await loading
  // The answer was asked for before the comment existed and must not wipe it out.
  expect(contentsOf(store)).toEqual(['첫 댓글'])
})

test('a fresh first page wins over a page that is still on its way, and paging goes on behind it', async () => {
  const store = openComments('vote-one-thing')
  const readToTheEnd = async () => {
    // Four further pages have to reach the end of this vote; the comparison with commentsNum below
    // would fail if they didn't.
    for (let page = 0; page < 4; page++) await store.getState().getNewerComments()
  }
  await store.getState().getComments()
  const nextPage = platform.slowDown('GET v1/votes/vote-one-thing/comments')
  // Not awaited, because its answer is held back while a new first page overtakes it.
  const late = store.getState().getNewerComments()
  await nextPage.asked
  await store.getState().getComments()
  const first = contentsOf(store)
  nextPage.deliver()
  await late
  // The late page belongs to the list from before the reload and must leave no rows behind.
  expect(contentsOf(store)).toEqual(first)

  await readToTheEnd()
  const all = contentsOf(store)
  expect(all.slice(0, first.length)).toEqual(first)
  // The set has as many texts as the vote has comments, so none is missing. The length check after
  // it shows that none stands twice. Both rely on the texts of this vote being different from one
  // another.
  expect(new Set(all).size).toBe(platform.world.votes.get('vote-one-thing')?.commentsNum)
  expect(all).toHaveLength(new Set(all).size)

  // A second reading from the start must give the same rows in the same order.
  await store.getState().getComments()
  await readToTheEnd()
  expect(contentsOf(store)).toEqual(all)
})

test('words that the platform never answers stay for another try', async () => {
  // The timeout belongs to the shared client, so it is put back even if the test fails.
  const { timeout } = client.defaults
  onTestFinished(() => {
    client.defaults.timeout = timeout
  })
  await platform.logIn('newcomer')
  const store = openComments('vote-cafe-ad')
  store.getState().setCommentInput('들리나요?')
  // Set before the sending starts, so that the silent call gives up after one second.
  client.defaults.timeout = 1_000
  platform.operate('fail-calls', { kind: 'SILENCE', calls: 1, path: 'v1/votes/comments' })
  const sending = store.getState().uploadComment()
  // The normal timeout may return only once the request is out, since a request takes its timeout
  // when it is made.
  await vi.waitFor(() => expect(platform.countRequests('POST v1/votes/comments')).toBe(1))
  // The look for it gets its time.
  client.defaults.timeout = timeout
  await sending
  expect(store.getState()).toMatchObject({ commentInput: '들리나요?', commentUploading: false })
  expect(shownText()).toBe('투표 댓글 등록에 실패했습니다')
})

const longVote = 'vote-one-thing'
/**
 * Answers are counted along with comments, so one helper serves both kinds of rows in the table.
 */
const countOnPlatform = (text: string) =>
  (platform.world.voteComments.get(longVote) ?? [])
    .flatMap(comment => [comment, ...(comment.replies ?? [])])
    .filter(({ content }) => content === text).length

test.each([
  ['a comment', 'newcomer', false],
  ['a reply', 'newcomer', true],
  ["a visitor's comment", undefined, false],
])('%s whose answer is lost stands once, and its credit shows', async (_, who, isReply) => {
  const creditEvent = { modalImageUrl: '', modalButton: { text: '' } }
  // The three cases share one prepared vote: the visitor needs the permission to comment, and the
  // members' cases need the credit event.
  Object.assign(platform.world.votes.get(longVote) ?? {}, { allowNonMemberComment: true, creditEvent })
  if (who) await platform.logIn(who)
  const store = openComments(longVote)
  await store.getState().getComments()
  // A target turns the next sending into an answer to this comment.
  if (isReply) store.setState({ targetComment: store.getState().comments.items[3] })
  store.getState().setCommentInput('한 번만')
  platform.loseAnswer('POST v1/votes/comments')
  await store.getState().uploadComment()
  // An empty input and no toast show that the lost answer was treated as a success.
  expect([store.getState().commentInput, shownText()]).toEqual(['', undefined])
  expect(contentsOf(store).filter(content => content === '한 번만')).toHaveLength(1)
  expect(countOnPlatform('한 번만')).toBe(1)
  await platform.calm()
  // A visitor has no credit to compare. For a member the balance on the phone must match the
  // platform's, although the answer that would have told of it was lost.
  if (who) expect(useUserStore.getState().user.credit).toBe(platform.member(who).user.credit)
})

test('words of which nobody knows are looked for at the next press, also hours later', async () => {
  await platform.logIn('newcomer')
  const store = openComments(longVote)
  store.getState().setCommentInput('들렸나요?')
  platform.loseAnswer('POST v1/votes/comments')
  // The comment arrives, but its answer is lost and the look for it fails too, so the outcome
  // stays unknown.
  platform.operate('fail-calls', { kind: 'ERROR', calls: 1, path: `${longVote}/comments` })
  await store.getState().uploadComment()
  expect([store.getState().commentInput, shownText()]).toEqual([
    '들렸나요?',
    expect.stringContaining('처리 결과를 확인하지 못했습니다'),
  ])
  const later = now().getTime() + 3 * HOUR
  // The clock stands still at three hours later, which a memory of the failed sending has to
  // outlast.
  setClock(() => later)
  await store.getState().uploadComment()
  // The count of 1 shows that the second press found the comment instead of sending it again.
  expect([store.getState().commentInput, countOnPlatform('들렸나요?'), shownText()]).toEqual([
    '',
    1,
    undefined,
  ])
})

test('words that may be there already are not sent again unseen, nor for the member who came meanwhile', async () => {
  await platform.logIn('newcomer')
  const store = openComments(longVote)
  const send = store.getState().uploadComment
  store.getState().setCommentInput('한 번만')
  // Three failures cover two presses: the sending and the look after it in the first, and the look
  // in the second.
  platform.operate('fail-calls', { kind: 'ERROR', calls: 3, path: 'comments' })
  for (let press = 0; press < 2; press += 1) {
    // Clears the toast, so that the text checked below comes from this press and not from the one
    // before.
    useToastStore.setState({ toast: null })
    await send()
    expect(shownText()).toMatch(/^처리 결과를 확인하지 못했습니다/)
  }
  // Two presses made one sending, because the second only looked.
  expect(platform.countRequests('POST v1/votes/comments')).toBe(1)

  const look = platform.slowDown(`GET v1/votes/${longVote}/comments`)
  const sending = send()
  await look.asked
  // The member changes while the look for the old words is under way.
  await platform.logIn('member')
  look.deliver()
  await sending
  // The words of the member before must not go out under the new member's name.
  expect(countOnPlatform('한 번만')).toBe(0)
})

test('the same words from another day, further down, are not taken for those that failed', async () => {
  await platform.logIn('newcomer')
  const earlier = platform.world.voteComments.get(longVote)?.[22]
  // Makes an existing comment the newcomer's own, with exactly the words that will be sent.
  Object.assign(earlier ?? {}, { authorId: platform.member('newcomer').user._id, content: '화이팅!' })
  const store = openComments(longVote)
  await store.getState().getComments()
  store.getState().setCommentInput('화이팅!')
  platform.operate('fail-calls', { kind: 'ERROR', calls: 1, path: 'v1/votes/comments' })
  await store.getState().uploadComment()
  // The words stay in the input, so the earlier comment was not mistaken for the failed one.
  expect(store.getState().commentInput).toBe('화이팅!')
  await store.getState().uploadComment()
  // Two on the platform: the one from before and the one sent by the second press.
  expect([store.getState().commentInput, countOnPlatform('화이팅!')]).toEqual(['', 2])
})

test('what is written while a comment is sent keeps all that was set for it', async () => {
  await platform.logIn('newcomer')
  const store = openComments('vote-quit-or-stay')
  await store.getState().getComments()
  const [answered, other] = store.getState().comments.items
  // Holds the answer to a sending, runs the given change after the request has left, and only then
  // lets the answer through.
  const sendAnd = async (meanwhile: () => void) => {
    const answer = platform.slowDown('POST v1/votes/comments')
    const sending = store.getState().uploadComment()
    await answer.asked
    meanwhile()
    answer.deliver()
    await sending
  }
  // New words typed during the sending keep the target and the anonymity, as they may have been
  // written with both in mind.
  store.setState({ commentInput: '첫째', commentAnonymous: true, targetComment: answered })
  await sendAnd(() => store.getState().setCommentInput('둘째'))
  expect(store.getState()).toMatchObject({
    commentInput: '둘째',
    commentAnonymous: true,
    targetComment: answered,
  })

  // Here the words stay as they were sent, so the input is emptied, but the target chosen
  // meanwhile survives.
  await sendAnd(() => store.getState().setTargetComment(other))
  expect(store.getState()).toMatchObject({ commentInput: '', commentAnonymous: true, targetComment: other })

  store.getState().setCommentInput('셋째')
  // The switch pressed meanwhile keeps its new position, while the untouched target is cleared
  // with the words.
  await sendAnd(store.getState().toggleCommentAnonymous)
  expect(store.getState()).toMatchObject({ commentAnonymous: false, targetComment: undefined })
})

test('the switch follows an anonymous vote until it is pressed, and a sending leaves it as it is', async () => {
  await platform.logIn('newcomer')
  // Two votes that differ in their anonymity alone.
  const [anonymous, named] = [true, false].map(flag => ({ ...BlankVote, anonymous: flag }))
  const open = () => createVoteDetailComments({ detail: createVoteDetail({ voteId: 'vote-cafe-ad' }) })

  const pressed = open().getState
  pressed().toggleCommentAnonymous()
  pressed().setCommentState(named)
  // The vote that arrives later is not anonymous, yet the pressed switch stays on.
  expect(pressed().commentAnonymous).toBe(true)

  const sent = open().getState
  sent().setCommentState(anonymous)
  expect(sent().commentAnonymous).toBe(true)
  sent().setCommentInput('누구게')
  await sent().uploadComment()
  expect(sent().commentAnonymous).toBe(true)
  const [{ anonymous: hidden }] = platform.world.voteComments.get('vote-cafe-ad') ?? []
  // The flag must also have reached the platform, not just the switch on the screen.
  expect(hidden).toBe(true)
})

test.each([
  ['an answer on the first page', 3, true],
  ['a comment on the second page', 30, false],
])('whoever spoke anonymously in %s goes on so, unless they press the switch', async (_, place, isAnswer) => {
  const comment = platform.world.voteComments.get(longVote)?.[place]
  if (!comment) throw new Error(`There is no comment ${place}`)
  // Lets the newcomer be the one who spoke anonymously, either in an answer added to comment 3 or
  // as comment 30 itself.
  const own = { authorId: platform.member('newcomer').user._id, anonymous: true }
  if (isAnswer) comment.replies = [{ ...comment, _id: 'own', parentCommentId: comment._id, ...own }]
  else Object.assign(comment, own)

  const visitor = openComments(longVote)
  onTestFinished(visitor.getState().followMember())
  const pressed = openComments(longVote)
  // Two presses bring the switch back to false but still count as pressed, which tells a chosen
  // false from an untouched one.
  pressed.getState().toggleCommentAnonymous()
  pressed.getState().toggleCommentAnonymous()
  const readSwitches = async () => {
    // The login makes the following store load by itself, and that must settle before the pages
    // are read here.
    await platform.calm()
    for (const store of [visitor, pressed]) {
      await store.getState().getComments()
      // The second page is needed for the case in which the own comment stands there.
      await store.getState().getNewerComments()
    }
    return [visitor, pressed].map(store => store.getState().commentAnonymous)
  }
  expect(await readSwitches()).toEqual([false, false])
  await platform.logIn('newcomer')
  // Only the untouched switch follows the newcomer's earlier anonymous comment.
  expect(await readSwitches()).toEqual([true, false])
  await platform.logIn('member')
  // The next member didn't write that comment, so the switch falls back.
  expect(await readSwitches()).toEqual([false, false])
})

test('who logs in on a vote finds their likes and their words, but not those of the member before', async () => {
  const store = openComments('vote-quit-or-stay')
  const stopFollowing = store.getState().followMember()
  onTestFinished(stopFollowing)
  await store.getState().getComments()
  const [comment] = store.getState().comments.items
  const reactions = [{ _id: 'like', commentId: comment._id, type: 'LIKE' as const }]
  const { _id } = platform.member('newcomer').user
  // Likes are kept per member and vote, so only the newcomer's login brings this one.
  platform.world.voteCommentReactions.set(`${_id}/vote-quit-or-stay`, reactions)

  store.getState().setCommentInput('방문자의 말')
  await platform.logIn('newcomer')
  await platform.calm()
  // The words were written before the login and stay, and the reload fetched the likes.
  expect(store.getState()).toMatchObject({ commentInput: '방문자의 말', commentReactions: reactions })
  await platform.logIn('member')
  await platform.calm()
  // From member to member nothing is carried over, neither words nor likes.
  expect(store.getState()).toMatchObject({ commentInput: '', commentReactions: [] })
})

test('behind a new comment the next page waits, if there is one, until it is wanted', async () => {
  await platform.logIn('newcomer')
  const writeAndReachEnd = async (voteId: string) => {
    const store = openComments(voteId)
    await store.getState().getComments()
    store.getState().setCommentInput('새 댓글')
    // Only setTimeout is faked, so promises go on as usual and the delayed scrolling can be
    // skipped ahead.
    const timers = vi.useFakeTimers({ toFake: ['setTimeout'] })
    await store.getState().uploadComment()
    // A slow phone takes its time to the end.
    timers.advanceTimersByTime(10_000)
    timers.useRealTimers()
    // Not awaited, because on the long vote this page stays pending until showNextPage is called.
    store.getState().getNewerComments()
    await platform.calm()
    return store
  }
  const short = await writeAndReachEnd('vote-quit-or-stay')
  // Nothing follows on the short vote, so no link may be offered.
  expect(short.getState().showNextPage).toBeUndefined()

  const long = await writeAndReachEnd('vote-one-thing')
  expect(contentsOf(long).at(-1)).toBe('새 댓글')
  const { length } = contentsOf(long)
  long.getState().showNextPage?.()
  await platform.calm()
  expect(contentsOf(long).length).toBeGreaterThan(length)
  // The page goes in above the new comment, which stays the last row.
  expect(contentsOf(long).at(-1)).toBe('새 댓글')
})

test("pinned comments come with the first page that arrives, also after a comment of one's own", async () => {
  await platform.logIn('newcomer')
  const comments = platform.world.voteComments.get('vote-quit-or-stay') ?? []
  comments[0].fixed = true
  const store = openComments('vote-quit-or-stay')
  // The first page fails, so the comment is written into a list that has never been loaded.
  platform.operate('fail-calls', { kind: 'ERROR', calls: 1, path: 'comments' })
  await store.getState().getComments()
  store.getState().setCommentInput('첫 줄')
  await store.getState().uploadComment()
  expect(contentsOf(store)).toEqual(['첫 줄'])
  await store.getState().getComments()
  // The pinned comment leads the list even though a row stood there before the page came.
  expect(contentsOf(store)[0]).toBe(comments[0].content)
})

test.each([
  ['the author of the vote, who may be anonymous', { authorId: 'author' }, '글쓴이님에게 답글 다는 중'],
  ['anybody else', { authorId: 'other' }, '수달님에게 답글 다는 중'],
  ['somebody who left', { authorId: 'other', author: undefined }, '(삭제된 사용자)님에게 답글 다는 중'],
])('the input names whom an answer is for: %s', (_, target, text) => {
  const vote = { authorId: 'author', commentsNum: 1 }
  // The target is spread last, so an undefined author in the table removes the nickname given
  // before it.
  expect(getCommentPlaceholder(vote, { author: { nickname: '수달' }, ...target })).toBe(text)
})

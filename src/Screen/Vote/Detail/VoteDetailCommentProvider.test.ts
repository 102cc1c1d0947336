import { expect, onTestFinished, test } from 'vitest'
import { client } from '@/Api/client'
import { BlankVote } from '@/Model/vote'
import { shownText, startPlatform } from '@/Store/testPlatform'
import { getCommentPlaceholder } from './Section/commentPlaceholder'
import { sortComments } from './sortComments'
import { createVoteDetailComments } from './VoteDetailCommentProvider'
import { createVoteDetail } from './VoteDetailProvider'

const platform = startPlatform()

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
  await firstPage.asked
  store.getState().setCommentInput('첫 댓글')
  await store.getState().uploadComment()
  firstPage.deliver()
  await loading
  expect(contentsOf(store)).toEqual(['첫 댓글'])
})

test('a fresh first page wins over a page that is still on its way, and paging goes on behind it', async () => {
  const store = openComments('vote-one-thing')
  const readToTheEnd = async () => {
    for (let page = 0; page < 4; page++) await store.getState().getNewerComments()
  }
  await store.getState().getComments()
  const nextPage = platform.slowDown('GET v1/votes/vote-one-thing/comments')
  const late = store.getState().getNewerComments()
  await nextPage.asked
  await store.getState().getComments()
  const first = contentsOf(store)
  nextPage.deliver()
  await late
  expect(contentsOf(store)).toEqual(first)

  await readToTheEnd()
  const all = contentsOf(store)
  expect(all.slice(0, first.length)).toEqual(first)
  expect(new Set(all).size).toBe(platform.world.votes.get('vote-one-thing')?.commentsNum)
  expect(all).toHaveLength(new Set(all).size)

  await store.getState().getComments()
  await readToTheEnd()
  expect(contentsOf(store)).toEqual(all)
})

test('words that the platform never answers stay for another try', async () => {
  const { timeout } = client.defaults
  onTestFinished(() => {
    client.defaults.timeout = timeout
  })
  await platform.logIn('newcomer')
  const store = openComments('vote-cafe-ad')
  store.getState().setCommentInput('들리나요?')
  client.defaults.timeout = 100
  platform.slowDown('POST v1/votes/comments')
  await store.getState().uploadComment()
  expect(store.getState()).toMatchObject({ commentInput: '들리나요?', commentUploading: false })
  expect(shownText()).toBe('투표 댓글 등록에 실패했습니다')
})

test('what is written while a comment is sent keeps all that was set for it', async () => {
  await platform.logIn('newcomer')
  const store = openComments('vote-quit-or-stay')
  await store.getState().getComments()
  const [answered, other] = store.getState().comments.items
  const sendAnd = async (meanwhile: () => void) => {
    const answer = platform.slowDown('POST v1/votes/comments')
    const sending = store.getState().uploadComment()
    await answer.asked
    meanwhile()
    answer.deliver()
    await sending
  }
  store.setState({ commentInput: '첫째', commentAnonymous: true, targetComment: answered })
  await sendAnd(() => store.getState().setCommentInput('둘째'))
  expect(store.getState()).toMatchObject({
    commentInput: '둘째',
    commentAnonymous: true,
    targetComment: answered,
  })

  await sendAnd(() => store.getState().setTargetComment(other))
  expect(store.getState()).toMatchObject({ commentInput: '', commentAnonymous: false, targetComment: other })

  store.getState().setCommentInput('셋째')
  await sendAnd(store.getState().toggleCommentAnonymous)
  expect(store.getState()).toMatchObject({ commentAnonymous: true, targetComment: undefined })
})

test('the switch follows an anonymous vote only until it is pressed, or a comment is sent', async () => {
  await platform.logIn('newcomer')
  const [anonymous, named] = [true, false].map(flag => ({ ...BlankVote, anonymous: flag }))
  const open = () => createVoteDetailComments({ detail: createVoteDetail({ voteId: 'vote-cafe-ad' }) })

  const pressed = open().getState
  pressed().toggleCommentAnonymous()
  pressed().setCommentState(named)
  expect(pressed().commentAnonymous).toBe(true)

  const sent = open().getState
  sent().setCommentState(anonymous)
  expect(sent().commentAnonymous).toBe(true)
  sent().setCommentInput('누구게')
  await sent().uploadComment()
  sent().setCommentState(anonymous)
  expect(sent().commentAnonymous).toBe(false)
  const [{ anonymous: hidden }] = platform.world.voteComments.get('vote-cafe-ad') ?? []
  expect(hidden).toBe(true)
})

test('who logs in on a vote finds their likes and their words, but not those of the member before', async () => {
  const store = openComments('vote-quit-or-stay')
  const stopFollowing = store.getState().followMember()
  onTestFinished(stopFollowing)
  await store.getState().getComments()
  const [comment] = store.getState().comments.items
  const reactions = [{ _id: 'like', commentId: comment._id, type: 'LIKE' as const }]
  const { _id } = platform.member('newcomer').user
  platform.world.voteCommentReactions.set(`${_id}/vote-quit-or-stay`, reactions)

  store.getState().setCommentInput('방문자의 말')
  await platform.logIn('newcomer')
  await platform.calm()
  expect(store.getState()).toMatchObject({ commentInput: '방문자의 말', commentReactions: reactions })
  await platform.logIn('member')
  await platform.calm()
  expect(store.getState()).toMatchObject({ commentInput: '', commentReactions: [] })
})

test('behind a new comment the next page waits, if there is one, until it is wanted', async () => {
  await platform.logIn('newcomer')
  const writeAndReachEnd = async (voteId: string) => {
    const store = openComments(voteId)
    await store.getState().getComments()
    store.getState().setCommentInput('새 댓글')
    await store.getState().uploadComment()
    store.getState().getNewerComments()
    await platform.calm()
    return store
  }
  const short = await writeAndReachEnd('vote-quit-or-stay')
  expect(short.getState().showNextPage).toBeUndefined()

  const long = await writeAndReachEnd('vote-one-thing')
  expect(contentsOf(long).at(-1)).toBe('새 댓글')
  const { length } = contentsOf(long)
  long.getState().showNextPage?.()
  await platform.calm()
  expect(contentsOf(long).length).toBeGreaterThan(length)
  expect(contentsOf(long).at(-1)).toBe('새 댓글')
})

test("pinned comments come with the first page that arrives, also after a comment of one's own", async () => {
  await platform.logIn('newcomer')
  const comments = platform.world.voteComments.get('vote-quit-or-stay') ?? []
  comments[0].fixed = true
  const store = openComments('vote-quit-or-stay')
  platform.operate('fail-calls', { kind: 'ERROR', calls: 1, path: 'comments' })
  await store.getState().getComments()
  store.getState().setCommentInput('첫 줄')
  await store.getState().uploadComment()
  expect(contentsOf(store)).toEqual(['첫 줄'])
  await store.getState().getComments()
  expect(contentsOf(store)[0]).toBe(comments[0].content)
})

test.each([
  ['the author of the vote, who may be anonymous', { authorId: 'author' }, '글쓴이님에게 답글 다는 중'],
  ['anybody else', { authorId: 'other' }, '수달님에게 답글 다는 중'],
  ['somebody who left', { authorId: 'other', author: undefined }, '(삭제된 사용자)님에게 답글 다는 중'],
])('the input names whom an answer is for: %s', (_, target, text) => {
  const vote = { authorId: 'author', commentsNum: 1 }
  expect(getCommentPlaceholder(vote, { author: { nickname: '수달' }, ...target })).toBe(text)
})

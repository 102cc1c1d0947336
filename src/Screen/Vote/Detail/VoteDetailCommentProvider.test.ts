import { expect, onTestFinished, test } from 'vitest'
import { client } from '@/Api/client'
import { shownText, startPlatform } from '@/Store/testPlatform'
import { sortComments } from './sortComments'
import { createVoteDetailComments } from './VoteDetailCommentProvider'
import { createVoteDetail } from './VoteDetailProvider'

const platform = startPlatform()

const openComments = (voteId: string) => createVoteDetailComments(createVoteDetail({ voteId }))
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

test('words and target that change while a comment is sent belong to the next one', async () => {
  await platform.logIn('newcomer')
  const store = openComments('vote-quit-or-stay')
  await store.getState().getComments()
  const [, answered] = store.getState().comments
  store.getState().setCommentInput('첫째')
  const answer = platform.slowDown('POST v1/votes/comments')
  const sending = store.getState().uploadComment()
  await answer.asked
  store.getState().setCommentInput('둘째')
  store.getState().setTargetComment(answered)
  answer.deliver()
  await sending
  expect(store.getState()).toMatchObject({ commentInput: '둘째', targetComment: answered })
})

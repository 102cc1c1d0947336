import { expect, test } from 'vitest'
import { startPlatform } from '@/Store/testPlatform'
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
  await store.getState().getComments()
  const nextPage = platform.slowDown('GET v1/votes/vote-one-thing/comments')
  const late = store.getState().getNewerComments()
  await nextPage.asked
  await store.getState().getComments()
  nextPage.deliver()
  await late
  const first = contentsOf(store)
  await store.getState().getNewerComments()
  await store.getState().getNewerComments()
  const all = contentsOf(store)
  expect(all.slice(0, first.length)).toEqual(first)
  expect(all).toHaveLength(46)
  expect(new Set(all).size).toBe(46)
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

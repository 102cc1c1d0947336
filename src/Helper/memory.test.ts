/*
 * Checks `createMemory` against a small store: fields that changed after a question keep their
 * value when its answer comes, and the others take the answer's. Each test asks with `remember`,
 * writes meanwhile, then lets the answer in.
 */
import { expect, test } from 'vitest'
import { create } from 'zustand'
import { createMemory } from './memory'

interface Member {
  nickname: string
  credit: number
  product?: string
}

/**
 * A fresh store and memory for each test, so that no moments carry over.
 */
const start = () => {
  const useStore = create<{ user: Member }>(() => ({ user: { nickname: '톨바', credit: 100 } }))
  const remember = createMemory(
    () => useStore,
    ({ user }) => user,
  )
  const read = () => useStore.getState().user
  const write = (user: Member) => useStore.setState({ user })
  return { remember, read, write }
}

test('what has changed since the question stays, the rest of the answer counts', () => {
  const { remember, read, write } = start()
  const { takeIn } = remember()
  write({ ...read(), credit: 105 })
  // Away and back again is a change, too.
  write({ ...read(), credit: 100, product: '커피' })
  takeIn({ nickname: '새 이름', credit: 105 }, write)
  expect(read()).toEqual({ nickname: '새 이름', credit: 100, product: '커피' })
})

test('of two answers the one that was asked for later counts, whichever comes first', () => {
  const { remember, read, write } = start()
  // In order 1 the later answer, 120, comes first and marks the credit with its question's moment;
  // the earlier 110 then finds a newer value and leaves it.
  for (const order of [0, 1]) {
    const [first, second] = [remember(), remember()]
    const answers = [
      () => first.takeIn({ ...read(), credit: 110 }, write),
      () => second.takeIn({ ...read(), credit: 120 }, write),
    ]
    answers[order]()
    answers[1 - order]()
    expect(read().credit).toBe(120)
    write({ ...read(), credit: 100 })
  }
})

test('what the member changed is no older than a question that was asked meanwhile', () => {
  const { remember, read, write } = start()
  const change = remember()
  const question = remember()
  // This write comes after both questions, so the nickname is newer than `question`, whose old one
  // is dropped.
  write(change.newest({ nickname: '새 이름', credit: 100 }))
  question.takeIn({ nickname: '톨바', credit: 100 }, write)
  expect(read().nickname).toBe('새 이름')
})

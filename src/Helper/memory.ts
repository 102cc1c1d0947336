import type { StoreApi } from 'zustand'

type Fields = Record<string, unknown>

export type RememberFields<Held> = () => {
  /** The answer, but with the present value of whatever has changed since the question. */
  newest: <Answer extends Partial<Held>>(answer: Answer) => Answer
  /** For an answer that only tells how things stood at the question: a later one's may replace what `write` stores. */
  takeIn: <Answer extends Partial<Held>, Result>(answer: Answer, write: (newest: Answer) => Result) => Result
}

/**
 * An answer may be older than what a store holds by now: the member has done something since it was asked for, or a later
 * question was answered first. Remembers of each field of a record how new its value is:
 * `const { newest } = remember()`, wait, `set({ user: newest(reply.updatedUser) })`.
 */
export const createMemory = <State, Held extends object>(
  getStore: () => Pick<StoreApi<State>, 'getState' | 'subscribe'>,
  read: (state: State) => Held,
): RememberFields<Held> => {
  let moment = 0
  const changedAt = new Map<string, number>()
  let isFollowing = false

  /** What was there before the first question is older than any answer. */
  const follow = () => {
    if (isFollowing) return
    isFollowing = true
    getStore().subscribe((state, earlier) => {
      const held = read(state) as Fields
      const before = read(earlier) as Fields
      if (held === before) return
      moment += 1
      for (const name of Object.keys({ ...before, ...held }))
        if (held[name] !== before[name]) changedAt.set(name, moment)
    })
  }

  return () => {
    follow()
    moment += 1
    const asked = moment
    const isNewerHere = (name: string) => (changedAt.get(name) ?? 0) > asked

    const newest = <Answer extends Partial<Held>>(answer: Answer): Answer => {
      const held = read(getStore().getState()) as Fields
      const newer = [...changedAt.keys()].filter(isNewerHere).map(name => [name, held[name]])
      return { ...answer, ...Object.fromEntries(newer) }
    }

    return {
      newest,
      takeIn: (answer, write) => {
        const taken = Object.keys(answer).filter(name => !isNewerHere(name))
        const result = write(newest(answer))
        for (const name of taken) changedAt.set(name, asked)
        return result
      },
    }
  }
}

export type RememberRecords<Item> = () => {
  newest: (item: Item) => Item
  takeIn: <Result>(item: Item, write: (newest: Item) => Result) => Result
}

/** The same for records that a store keeps by their ids: `const { newest } = rememberVotes()`, wait, `votes.map(newest)`. */
export const createRecordMemory = <State, Item extends { _id: string }>(
  getStore: () => Pick<StoreApi<State>, 'getState' | 'subscribe'>,
  read: (state: State) => Record<string, Item>,
): RememberRecords<Item> => {
  const remember = createMemory(getStore, read)
  return () => {
    const { newest, takeIn } = remember()
    return {
      newest: item => newest({ [item._id]: item })[item._id],
      takeIn: (item, write) => takeIn({ [item._id]: item }, items => write(items[item._id])),
    }
  }
}

/** For a list of such records: `const withChanges = keepingNewest(rememberVotes)`, `await withChanges(axiosGetVotes({}))`. */
export const keepingNewest =
  <Item>(remember: RememberRecords<Item>) =>
  async (asked: Promise<Item[] | null>): Promise<Item[] | null> => {
    const { newest } = remember()
    return (await asked)?.map(newest) ?? null
  }

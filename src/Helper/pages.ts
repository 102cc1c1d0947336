import { newestOnly } from './newestOnly'

/** A list that comes in pages, and what it knows of them. */
export interface Pages<Item> {
  items: Item[]
  /** The first page is on its way: there is none yet, or it shall take the place of them all. */
  loading: boolean
  /** The last try for a first page brought nothing. */
  failed: boolean
  gettingOlder: boolean
  noMore: boolean
}

export const noPages: Pages<never> = {
  items: [],
  loading: false,
  failed: false,
  gettingOlder: false,
  noMore: false,
}

/** For a list whose parts stand in fields of a store under names of their own. */
export const pagesIn = <Item, State>(names: Record<keyof Pages<Item>, keyof State>) => {
  const parts = Object.entries(names) as [keyof Pages<Item>, keyof State][]
  return {
    read: (state: State) =>
      Object.fromEntries(parts.map(([part, name]) => [part, state[name]])) as unknown as Pages<Item>,
    /** The fields to set for what has changed. */
    write: (changed: Partial<Pages<Item>>) =>
      Object.fromEntries(
        parts.filter(([part]) => part in changed).map(([part, name]) => [name, changed[part]]),
      ) as Partial<State>,
  }
}

/** For a page that brings more than the list's own records. */
interface FullPage<Item> {
  items: Item[]
  /** Keeps the rest. Not called for a page that has been overtaken. */
  accept: () => void
}

interface Settings<Item> {
  /** Where the list is kept: in a field of its own, or in fields that have other names. */
  read: () => Pick<Pages<Item>, 'items' | 'loading' | 'gettingOlder' | 'noMore'>
  write: (changed: Partial<Pages<Item>>) => void
  /** Brings the page behind `last`, without it the first one; null when it didn't come, `quietly` without a toast. */
  load: (last: Item | undefined, quietly: boolean) => Promise<Item[] | FullPage<Item> | null>
}

const open = <Item>(page: Item[] | FullPage<Item>): FullPage<Item> =>
  Array.isArray(page) ? { items: page, accept: () => {} } : page

/** What stands behind the first page, when the new one still reaches it. */
export const findOlder = <Item extends { _id: string }>(items: Item[], firstPage: Item[]) => {
  const last = items.findIndex(({ _id }) => _id === firstPage.at(-1)?._id)
  const arrived = new Set(firstPage.map(({ _id }) => _id))
  return last < 0 ? [] : items.slice(last + 1).filter(({ _id }) => !arrived.has(_id))
}

/**
 * Loads a list page by page. A page that has been overtaken by a refresh, by a cleared list or by a record at its end
 * goes nowhere, and presses and scrolls ask for each page once.
 */
export const createPages = <Item extends { _id: string }>({ read, write, load }: Settings<Item>) => {
  const askForFirst = newestOnly()
  const askForOlder = newestOnly()

  const putFirst = (items: Item[]) => {
    askForFirst()
    askForOlder()
    write({ items, loading: false, failed: false, gettingOlder: false, noMore: false })
  }

  return {
    /** Puts a first page that came in another way in the place of all others. */
    putFirst,

    /**
     * Puts the first page in the place of all others: at an opening, a pull, a press on "다시 시도". `anew` asks also while
     * one is on its way, which would answer another question: that of another member, or from before a change. With
     * `keepOlder` the pages behind the first one stay, unless so much is new that something would be missing in between.
     * `quietly` is for a page that nobody has asked for.
     */
    getFirst: async ({ anew = false, keepOlder = false, quietly = false } = {}) => {
      if (read().loading && !anew) return
      const isNewest = askForFirst()
      write({ loading: true, failed: false })
      const page = await load(undefined, quietly)
      if (!isNewest()) return
      if (!page) return write({ loading: false, failed: true })
      const { items, accept } = open(page)
      accept()
      const older = keepOlder ? findOlder(read().items, items) : []
      if (older.length === 0) return putFirst(items)
      write({ items: [...items, ...older], loading: false })
    },

    getOlder: async () => {
      const { items, loading, gettingOlder, noMore } = read()
      const last = items.at(-1)
      if (!last || loading || gettingOlder || noMore) return
      const isNewest = askForOlder()
      write({ gettingOlder: true })
      const page = await load(last, false)
      if (!isNewest()) return
      const present = read().items
      if (!page || present.at(-1)?._id !== last._id) return write({ gettingOlder: false })
      const known = new Set(present.map(({ _id }) => _id))
      const { items: arrived, accept } = open(page)
      const added = arrived.filter(({ _id }) => !known.has(_id))
      accept()
      write({
        gettingOlder: false,
        ...(added.length > 0 ? { items: [...present, ...added] } : { noMore: true }),
      })
    },

    /** Empties the list; what is still on its way belongs to nobody. */
    clear: () => {
      askForFirst()
      askForOlder()
      write(noPages)
    },
  }
}

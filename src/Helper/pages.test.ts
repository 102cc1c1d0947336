/*
 * Drives `createPages` with pages that the test delivers by hand, so the test decides which answer
 * comes first. `startList` keeps the list in a variable and notes each request in `asked`, in the
 * order of asking. The tests then look at the rows and flags that `write` has left.
 */
import { expect, test } from 'vitest'
import { createPages, noPages, type Pages } from './pages'

interface Row {
  _id: string
}

const rows = (...ids: string[]): Row[] => ids.map(_id => ({ _id }))

/** A list whose pages arrive when the test says so. */
const startList = () => {
  let pages: Pages<Row> = noPages
  const asked: { last?: string; bring: (page: Row[] | null) => Promise<void> }[] = []
  const list = createPages<Row>({
    read: () => pages,
    write: changed => {
      pages = { ...pages, ...changed }
    },
    load: last =>
      new Promise(resolve => {
        const bring = async (page: Row[] | null) => {
          resolve(page)
          // A timer fires after the pending promise steps, so the list has written its result
          // before the next expectation.
          await new Promise(settled => setTimeout(settled))
        }
        asked.push({ last: last?._id, bring })
      }),
  })
  return { list, asked, ids: () => pages.items.map(({ _id }) => _id), read: () => pages }
}

test('pages follow each other to the end, and each is asked for once', async () => {
  const { list, asked, ids, read } = startList()
  list.getFirst()
  list.getFirst()
  list.getOlder()
  expect(asked).toHaveLength(1)
  await asked[0].bring(rows('a', 'b'))
  list.getOlder()
  list.getOlder()
  expect(asked[1].last).toBe('b')
  // `b` is known already and is dropped; only `c` is added.
  await asked[1].bring(rows('b', 'c'))
  expect(ids()).toEqual(['a', 'b', 'c'])
  list.getOlder()
  await asked[2].bring([])
  list.getOlder()
  expect(asked).toHaveLength(3)
  expect(read()).toMatchObject({ noMore: true, gettingOlder: false })
})

test('a page that failed can be asked for again, and what was there stays', async () => {
  const { list, asked, ids, read } = startList()
  list.getFirst()
  await asked[0].bring(null)
  expect(read()).toMatchObject({ failed: true, loading: false })
  list.getFirst()
  expect(read().failed).toBe(false)
  await asked[1].bring(rows('a'))
  list.getOlder()
  // A failed older page leaves `noMore` false, so the next call asks a fourth time.
  await asked[2].bring(null)
  list.getOlder()
  expect(asked).toHaveLength(4)
  expect(ids()).toEqual(['a'])
})

test('late pages go nowhere: a refresh or a cleared list has overtaken them', async () => {
  const { list, asked, ids, read } = startList()
  list.getFirst()
  await asked[0].bring(rows('a', 'b'))
  list.getOlder()
  list.getFirst()
  // Putting this page in place also outdates the older request, so `c` is dropped when it comes.
  await asked[2].bring(rows('new', 'a'))
  await asked[1].bring(rows('c'))
  expect(ids()).toEqual(['new', 'a'])
  expect(read().gettingOlder).toBe(false)

  list.getFirst()
  // Clearing also resets `loading`; otherwise the next `getFirst` would return without asking.
  list.clear()
  list.getFirst()
  await asked[3].bring(rows('of the last filter'))
  expect(read()).toMatchObject({ items: [], loading: true })
  await asked[4].bring(rows('z'))
  expect(ids()).toEqual(['z'])
})

// Old rows stay only from behind the first page's last row: `d, b` meets `a, b, c, d` at `b`,
// which leaves `c, d`, and the repeated `d` is dropped. `newer` is not among the old rows, so they
// all go and `noMore` becomes false.
test.each([
  ['a new one on top', rows('new', 'a'), ['new', 'a', 'b', 'c', 'd']],
  ['one deleted and one moved up', rows('d', 'b'), ['d', 'b', 'c']],
  ['too much for one page', rows('new', 'newer'), ['new', 'newer']],
  ['nothing left', [], []],
])('a reload that keeps older pages finds %s', async (_, firstPage, expected) => {
  const { list, asked, ids, read } = startList()
  list.putFirst(rows('a', 'b'))
  list.getOlder()
  await asked[0].bring(rows('c', 'd'))
  list.getOlder()
  await asked[1].bring([])
  list.getFirst({ keepOlder: true })
  await asked[2].bring(firstPage)
  expect(ids()).toEqual(expected)
  // The end is still known where the last rows are.
  expect(read()).toMatchObject({ loading: false, noMore: expected.length > 2 })
})

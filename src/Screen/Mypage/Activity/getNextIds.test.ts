/*
 * Checks how the next page of ids is picked from all ids and the records on show.
 */
import { expect, test } from 'vitest'
import { getNextIds } from './getNextIds'

const ids = Array.from({ length: 45 }, (_, index) => `${index + 1}`)
const shown = (...given: string[]) => given.map(_id => ({ _id }))

// Walks through the list as a reader would: after 40 records the slice from 40 on holds just 5.
test('45 records come in pages of 20, 20 and 5, and nothing after them', () => {
  expect(getNextIds(ids, [])).toEqual(ids.slice(0, 20))
  expect(getNextIds(ids, shown(...ids.slice(0, 20)))).toEqual(ids.slice(20, 40))
  expect(getNextIds(ids, shown(...ids.slice(0, 40)))).toEqual(ids.slice(40))
  expect(getNextIds(ids, shown(...ids))).toEqual([])
})

// Columns: title, all ids, ids on show, expected. In the first row the second "a" falls away, so
// only "c" follows "b".
test.each([
  ['what was taken part in twice counts once', ['a', 'b', 'a', 'c'], ['a', 'b'], ['c']],
  ['what came on top since then is known', ['new', 'a', 'b'], ['new', 'a'], ['b']],
  ['a record whose id is gone ends the list', ['a', 'b'], ['x'], []],
  ['what names no record is passed over', ['a', undefined, 'b'], ['a'], ['b']],
])('%s', (_, given, present, next) => {
  expect(getNextIds(given as string[], shown(...present))).toEqual(next)
})

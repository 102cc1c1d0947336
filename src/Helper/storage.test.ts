/*
 * Checks that a stored list survives unusable contents and simultaneous changes.
 */
import { expect, test } from 'vitest'
import { changeStoredList, getJsonStorage, getStorage, getStoredList, setStorage } from './storage'

const vote = { _id: '', voteId: 'vote', selectedOptionIndexes: [0], createdAt: '2030-03-04T12:00:00.000Z' }

// Text that isn't JSON and JSON that isn't a list both read as empty; in a real list only the
// unusable entries are dropped.
test.each([
  ['no list', []],
  ['{}', []],
  // A visitor's vote that met a broken server once left this behind.
  [JSON.stringify([null, 1, { ...vote, voteId: undefined }, vote]), [vote]],
])('two changes at once are both kept on top of %s', async (kept, usable) => {
  await setStorage('VOTE_PARTICIPATIONS', kept)
  expect(await getStoredList('VOTE_PARTICIPATIONS')).toEqual(usable)
  const add = (_id: string) => changeStoredList('VOTE_PARTICIPATIONS', votes => [...votes, { ...vote, _id }])
  // The second change starts without waiting for the first. If both built on the same old list,
  // one vote would be lost.
  await Promise.all([add('1'), add('2')])
  expect(await getJsonStorage('VOTE_PARTICIPATIONS')).toEqual([
    ...usable,
    { ...vote, _id: '1' },
    { ...vote, _id: '2' },
  ])
  expect(await getStorage('never written')).toBeNull()
})
